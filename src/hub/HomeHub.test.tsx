import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { LEVEL_LESSONS } from '../content/lessons/level-lessons.ts';
import { fakeStorage } from '../kit/fake-storage.ts';
import { I18nProvider } from '../kit/i18n.tsx';
import type { Lang } from '../kit/text.ts';
import { recordAttempt, setLastLesson } from '../progress/lesson-attempts.ts';
import { currentLevel } from './current-level.ts';
import { GAME_CARDS } from './games.ts';
import { HomeHub } from './HomeHub.tsx';
import type { HomeHubProps } from './hub-props.ts';
import { type HubActions, type HubTarget, openHubTarget } from './hub-targets.ts';

const { stored } = fakeStorage();

const nothing = () => {};
const ACTIONS = {
  ...{ onView: nothing, onLevel: nothing, onStory: nothing, onContinue: nothing },
  ...{ onRestart: nothing, onCustomize: nothing, onMap: nothing, onMapPicker: nothing },
  ...{ onPractice: nothing, onAccount: nothing, onHelp: nothing, onToggleLang: nothing },
  ...{ onAbout: nothing, onReset: nothing, onStats: nothing },
};

/** The hub's page, and the texts of one kind of element on it. */
function show(props: Partial<HomeHubProps>, lang: Lang = 'en') {
  stored.set('vorel-dune:lang', lang);
  const page = renderToStaticMarkup(
    <I18nProvider>
      <HomeHub
        {...ACTIONS}
        {...{ view: 'choice', accountLabel: 'Sign in', leaderboard: 'XP' }}
        {...{ completed: 0, pieces: 0, ...props }}
      />
    </I18nProvider>,
  );
  const plain = (html: string) =>
    html
      .replace(/<[^>]+>/g, '')
      .replaceAll('&amp;', '&')
      .trim();
  return {
    text: plain(page),
    all: (tag: string) =>
      [...page.matchAll(new RegExp(`<${tag}[ >].*?</${tag}>`, 'g'))].map(([html]) => plain(html)),
    current: plain(/<button[^>]+aria-current.*?<\/button>/.exec(page)![0]),
  };
}

test('the games are on the home page and on their own page, the second chapter only on the latter', () => {
  expect(show({}).all('h3')).toHaveLength(4 + 13 + 3);
  expect(show({ view: 'stories' }).all('h3')).toEqual([
    ...GAME_CARDS.map(({ title }) => title.en),
    'Bexi’s adventure (chapter 2)',
  ]);
});

test('a child is greeted by name, and led back to a story that it has begun', () => {
  expect(show({ name: '' }).text).toContain('👋 Hello, little explorer!');
  expect(show({ name: '' }, 'fa').text).toContain('👋 سلام کاوشگر کوچولو!');
  expect(show({ name: 'Sara', view: 'learn' }).text).toContain('Hello, Sara!');
  expect(show({ completed: 3 }, 'fa').text).toContain('۳ مرحله رفتی؛ بریم سراغ بعدی.');
  expect(show({ completed: 0 }, 'fa').text).not.toContain('بریم سراغ بعدی');

  const gate = show({ view: 'story-gate', completed: 12, pieces: 15 });
  expect([gate.current, ...gate.all('h1')]).toEqual(['Games', 'Games & adventures']);
  expect(gate.text).toContain('12 missions completed and 15 pieces collected.');
});

test('the level of every lesson is known without the lessons', () => {
  expect(currentLevel()).toBe('firstStep');
  for (const { id, mode } of LEVEL_LESSONS) {
    setLastLesson(id);
    expect(currentLevel(), id).toBe(mode);
  }
  // A special level belongs to none of the levels: the lessons before it decide.
  setLastLesson('sp-01');
  expect(currentLevel()).toBe('firstStep');
  for (const id of ['fs-01', 'pr-04', 'sp-01']) recordAttempt(id, true);
  expect(currentLevel()).toBe('primary');
});

test('the lesson plan’s targets lead where the cards do, and other keys nowhere', () => {
  const callOf = (key: string) => {
    const calls: unknown[] = [];
    const actions = new Proxy({} as HubActions, {
      get: (_, name) => (argument?: unknown) => calls.push(name, argument),
    });
    openHubTarget(key as HubTarget, actions);
    return calls;
  };
  expect(callOf('advanced')).toEqual(['onLevel', 'advanced']);
  expect(callOf('bexi-ch2')).toEqual(['onStory', 'bexi-ch2']);
  expect(callOf('mapPicker')).toEqual(['onMapPicker', undefined]);
  for (const key of ['mines', 'bugs', 'practice', 'toString']) expect(callOf(key), key).toEqual([]);
});
