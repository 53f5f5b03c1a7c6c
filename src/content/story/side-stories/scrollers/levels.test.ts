/*
 * Checks the scroller level of each chapter in the story tracks against the story's scenes and
 * against its own tiles, then tests the two row helpers alone. A new chapter is covered as soon as
 * its track lists it.
 */
import { expect, test } from 'vitest';
import { STORY_TRACKS } from '../../tracks.ts';
import { checkRowWidth, padRows } from './room.ts';

const chapters = Object.values(STORY_TRACKS).flatMap((track) =>
  (track?.chapters ?? []).map((chapter) => ({ track: track!, id: chapter.id, chapter })),
);

test.each(chapters)(
  '$track.id $id: the gates open its tasks in play order',
  ({ track, chapter }) => {
    const { level } = chapter;
    const ids = track.scenes.map(({ id }) => id);
    // The slice leaves out both the intro and the outro, so only the scenes between them have to
    // match the gates, one for one and in order.
    const scenes = track.scenes.slice(
      ids.indexOf(level.introSceneId) + 1,
      ids.indexOf(level.outroSceneId),
    );
    // Demands at least twelve scenes, so an empty slice can't pass by matching a level without
    // gates.
    expect(scenes.length).toBeGreaterThan(11);
    expect(level.gates.map(({ sceneId }) => sceneId)).toEqual(scenes.map(({ id }) => id));
  },
);

test.each(chapters)('$track.id $id: nothing stands inside a wall', ({ chapter: { level } }) => {
  // A position outside the grid gives undefined, which equals none of the expected tiles and so
  // fails too.
  const cell = ({ x, y }: { x: number; y: number }) => level.tiles[y]?.[x];
  expect(level.gates.filter((gate) => cell(gate) !== '.')).toEqual([]);
  expect(level.signs.filter((sign) => cell(sign) !== '?')).toEqual([]);
  expect(level.lasers.filter((laser) => cell(laser) !== 'L')).toEqual([]);
  // Counts the `?` cells of the whole level, which catches a mark whose room has no sign text and
  // so produces no sign.
  const signs = level.tiles.join('').replace(/[^?]/g, '').length;
  expect(signs).toBe(level.signs.length);
});

test('short rows are filled up, and a row that is too wide is named', () => {
  // Two cells are given, so 28 empty ones bring the row to the full 30.
  expect(padRows(['##'])).toEqual([`##${'.'.repeat(28)}`]);
  const rows = ['.'.repeat(30), '#'.repeat(31)];
  expect(() => checkRowWidth(rows, 'trackCityCh2')).toThrow(
    `trackCityCh2: row 1 is 31 wide, expected 30: "${rows[1]}"`,
  );
});
