import { expect, inject, test } from 'vitest';
import { type GameId, gameOf } from '../src/hub/games.ts';
import { LEVEL_CARDS } from '../src/hub/levels.ts';
import type { BilingualText } from '../src/kit/text.ts';
import {
  leaveOutGraphicsCard,
  openPage,
  returningChild,
  signedInChild,
  withoutGraphics,
} from './browser.ts';

leaveOutGraphicsCard();

/** Where each game opens, and which page of the hub its way out leads to. */
const GAME_DOORS: Record<GameId, [to: string, back: '' | 'games/']> = {
  treasure: ['games/treasure-race/', 'games/'],
  football: ['games/robot-football/', 'games/'],
  paint: ['games/team-painting/', 'games/'],
  blink: ['games/blink-memory/', 'games/'],
  island: ['games/variable-island/', 'games/'],
  '3d': ['games/3d-adventure/', ''],
  main: ['games/bexi-story/', ''],
  journeys: ['games/forest-story/', ''],
  vimby3d: ['games/bexi-runs/', ''],
  crashball: ['games/crash-ball/', ''],
  party: ['games/party/', ''],
  mines: ['games/mine-hunter/', ''],
  bugs: ['games/bug-hunter/', ''],
  'bexi-ch2': ['games/bexi-story/', ''],
};

const LEVELS = Object.fromEntries(LEVEL_CARDS.map(({ id, name }) => [id, name]));

/** The names of other buttons, and texts by which to recognise a screen. */
const TEXTS = {
  child: { fa: 'نیکا', en: 'Nika' },
  run: { fa: '▶ اجرا', en: '▶ Run' },
  lesson: { fa: 'سلام بکسی!', en: 'Hello, Bexi!' },
  practice: { fa: 'تمرین آزاد', en: 'Free practice' },
  special: { fa: 'مراحل ویژه', en: 'Special levels' },
  laboratory: { fa: 'آزمایشگاه آزاد', en: 'Free laboratory' },
  robot: { fa: 'رباتِ خود خودت', en: 'Your very own robot' },
  looks: { fa: '🎨 شخصی‌سازی بکسی', en: '🎨 Customize Bexi' },
  chooseMap: { fa: 'انتخاب نقشهٔ آماده', en: 'Choose a map' },
  maps: { fa: '🗺️ انتخاب نقشه', en: '🗺️ Choose a map' },
  stats: { fa: 'آمار من', en: 'My stats' },
  certificates: { fa: 'گواهی پایان لیگ', en: 'League certificates' },
  logOut: { fa: 'خروج از اکانت', en: 'Log out' },
  myClass: { fa: 'کلاس من', en: 'My class' },
  classCode: { fa: 'کد کلاس داری؟', en: 'Have a class code?' },
};
type TextName = keyof typeof TEXTS;

/** From an address, by one or more buttons, to another that shows a text, and back out of it. */
type Door = [
  from: string,
  buttons: (BilingualText | TextName)[],
  to: string,
  shows: TextName | null,
  back: string,
];

const DOORS: Door[] = [
  ...(Object.keys(GAME_DOORS) as GameId[]).map((id): Door => {
    const [to, back] = GAME_DOORS[id];
    return ['games/', [gameOf(id).card.title], to, null, back];
  }),
  ['learn/', [LEVELS.firstStep!], 'learn/first-steps/', 'special', 'learn/'],
  ['learn/', [LEVELS.primary!], 'learn/primary/', 'special', 'learn/'],
  ['learn/', [LEVELS.secondary!], 'learn/secondary/', 'special', 'learn/'],
  ['learn/', [LEVELS.advanced!], 'workshop/', 'run', 'learn/'],
  ['learn/primary/', ['lesson'], 'learn/primary/', 'run', 'learn/primary/'],
  ['learn/primary/', ['practice'], 'workshop/', 'run', 'learn/primary/'],
  ['learn/primary/', ['special'], 'workshop/', 'special', 'learn/primary/'],
  ['workshop/', ['laboratory'], 'workshop/', 'run', 'learn/'],
  ['workshop/', ['robot'], 'workshop/', 'looks', 'workshop/'],
  ['workshop/', ['chooseMap'], 'workshop/', 'maps', 'workshop/'],
  ['games/', ['stats'], '', 'certificates', ''],
  ['games/', ['child'], 'games/', 'logOut', 'games/'],
  ['games/', ['child', 'myClass'], 'classroom/', 'classCode', ''],
];

/** What the way out of a screen or dialog is called. */
const WAY_OUT = {
  fa: /^([‹←→] ?)?(بازگشت|خروج|خانه|بستن)$/,
  en: /^([‹←→] ?)?(back|exit|home|close|خانه)$/i,
};

test.each(['fa', 'en'] as const)(
  'every door opens, and the way out of it leads where a child expects (%s)',
  async (lang) => {
    const site = inject('site');
    const child = { ...returningChild(lang), ...(await signedInChild(TEXTS.child[lang])) };
    const { page, errors } = await openPage('about:blank', child, { reducedMotion: 'reduce' });
    await withoutGraphics(page);
    const address = () => page.url().replace(site, '');
    for (const [from, buttons, to, shows, back] of DOORS) {
      const names = buttons.map((button) => (typeof button === 'string' ? TEXTS[button] : button));
      const name = `${from} → ${names.map(({ en }) => en).join(' → ')}`;
      await page.goto(site + from);
      for (const button of names) {
        await page.getByRole('button', { name: button[lang] }).last().click();
      }
      await expect.poll(address, { message: name }).toBe(to);
      if (shows) await page.getByText(TEXTS[shows][lang]).first().waitFor();
      const dialog = page.getByRole('dialog');
      const opened = (await dialog.count()) ? dialog : page;
      const wayOut = opened.getByRole('button', { name: WAY_OUT[lang] }).first();
      await expect.poll(() => wayOut.count(), { message: `a way out of ${name}` }).toBe(1);
      await wayOut.click();
      await expect.poll(address, { message: `out of ${name}` }).toBe(back);
      await dialog.waitFor({ state: 'detached' });
    }
    // A world that can't be drawn here says so.
    expect(errors.filter((error) => !/render|WebGL/i.test(error))).toEqual([]);
  },
);

test('Escape leads back one step, but never away from a program or a drawing', async () => {
  const { page } = await openPage(`${inject('site')}learn/first-steps/`, {
    ...returningChild('en'),
    ...(await signedInChild('Nika')),
  });
  const heading = (name: string) => page.getByRole('heading', { name });
  await page.getByRole('button', { name: TEXTS.lesson.en }).click();
  await heading(TEXTS.lesson.en).waitFor();
  await page.keyboard.press('Escape');
  expect(await heading(TEXTS.lesson.en).isVisible()).toBe(true);

  await page.goto(`${inject('site')}games/bug-hunter/`);
  await page.getByRole('button', { name: /One step short/ }).click();
  await heading('One step short').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: /One step short/ }).waitFor();
  await page.keyboard.press('Escape');
  await heading('What will we create today?').waitFor();
});
