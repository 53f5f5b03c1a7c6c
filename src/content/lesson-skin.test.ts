import { expect, test } from 'vitest';
import { makeText } from '../kit/text.ts';
import { lessonSkin } from './lesson-skin.ts';
import type { SkinId } from './skin-id.ts';

test('the world follows from the texts, then from the week, then from the chapter', () => {
  const cases: [fa: string, en: string, chapter: number, week: number | undefined, SkinId][] = [
    ['', 'Fishing under the Stars', 1, undefined, 'ocean'],
    ['', 'The streets', 1, undefined, 'forest'],
    ['ماه کامل', '', 1, undefined, 'space'],
    ['ماهی', '', 1, undefined, 'ocean'],
    ['پله‌های ماهر', '', 2, undefined, 'farm'],
    ['از روی پل‌ها', '', 2, undefined, 'ocean'],
    ['', '', 1, 13, 'ocean'],
    ['', '', 1, 36, 'snow'],
    ['', '', 3, 0, 'ocean'],
    ['', '', 9, undefined, 'snow'],
    ['', '', 0, undefined, 'none'],
  ];
  for (const [fa, en, chapter, week, skin] of cases) {
    const lesson = { title: makeText('', en), description: makeText(fa, ''), chapter };
    expect(lessonSkin(lesson, week), `${fa}${en} ${chapter} ${week}`).toBe(skin);
    expect(lessonSkin({ ...lesson, skin: 'none' }, week)).toBe('none');
  }
});
