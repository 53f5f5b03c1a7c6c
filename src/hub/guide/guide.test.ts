import { expect, test } from 'vitest';
import { lessonsForMode } from '../../content/lessons/level-lessons.ts';
import { READY_MAPS } from '../../content/ready-maps.ts';
import { STORY_TRACKS } from '../../content/story/tracks.ts';
import { parseProgram } from '../../engine/parser.ts';
import { completeBareCommands } from '../../engine/python-style.ts';
import { BADGES } from '../../progress/badges.ts';
import { GUIDE_COUNTS } from './guide-counts.ts';
import { COMMAND_CHEAT_SHEET } from './guide-texts.ts';

test('the counts in the guide are right', () => {
  expect(GUIDE_COUNTS).toEqual({
    firstStep: lessonsForMode('firstStep').length,
    primary: lessonsForMode('primary').length,
    secondary: lessonsForMode('secondary').length,
    mainScenes: STORY_TRACKS.main?.scenes.length,
    chapter2Scenes: STORY_TRACKS['bexi-ch2']?.scenes.length,
    readyMaps: READY_MAPS.length,
    badges: BADGES.length,
  });
});

test('the plain commands of the sheet are programs in both languages', () => {
  for (const { fa, en } of COMMAND_CHEAT_SHEET.slice(0, 9)) {
    for (const text of [fa, en]) {
      for (const command of text.split(/ \/ |، |, /)) {
        expect(() => parseProgram(completeBareCommands(command)), command).not.toThrow();
      }
    }
  }
});
