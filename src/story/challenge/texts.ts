/** What a task of a story asks, and what Bexi says about the program for it. */
import type { StoryChallenge, StoryScene } from '../../content/story/story.ts';
import { describeGoal } from '../../engine/goal-texts.ts';
import type { Lang } from '../../kit/text.ts';
import type { TellStatus } from '../../lesson/run/status-line.ts';

const TEXTS = {
  deliverAll: {
    fa: 'هر چیز رو به جای خودش برسون و روی هدف وایسا',
    en: 'Take everything where it belongs, then stand on the target',
  },
  ready: {
    fa: 'بلوک‌ها رو بکش و بنداز یا تو حالت کد تایپ کن، بعد دکمه‌ی اجرا رو بزن.',
    en: 'Drag blocks (or switch to Code) then press Run.',
  },
  solved: { fa: '✓ مأموریت انجام شد!', en: '✓ Mission complete!' },
  missed: {
    fa: 'مأموریت هنوز انجام نشده. دوباره فکر کن!',
    en: 'Mission not complete yet. Think again!',
  },
  lost: {
    fa: '💥 آخ! خوردی بهش — باختی! از اول امتحان کن 💪',
    en: '💥 Ouch! You hit it — you lose! Try again from the start 💪',
  },
};

const RECEIVERS = ['box', 'basket'];

/** The goal in words, which also say when things belong in boxes or baskets. */
export function storyGoalText({ goal, world }: StoryChallenge, lang: Lang): string | undefined {
  if (!goal) return undefined;
  const delivers = goal.kind === 'deliverAndPaint' && goal.paintPositions.length === 0;
  const hasReceiver = world?.items?.some(
    ({ item, position: { x, y } }) =>
      RECEIVERS.includes(item.type) && !world.targets?.some((cell) => cell.x === x && cell.y === y),
  );
  return delivers && hasReceiver ? TEXTS.deliverAll[lang] : describeGoal(goal, lang);
}

/** For programs that only print: the last line of the talk, which says what to do. */
export const lastWords = ({ dialogue }: StoryScene, lang: Lang): string =>
  // Skips lines that begin with "...": they are asides.
  dialogue.findLast((line) => !line[lang].startsWith('...'))?.[lang] ?? '';

/** A problem on a line of the program; the word for "line" is Persian in both languages. */
export const atLine = (text: string, line: number): string => `⚠ ${text} (خط ${line})`;

export const storyLine: TellStatus = (status, bump, lang) => {
  switch (status.kind) {
    case 'success':
      return { text: TEXTS.solved[lang], tone: 'emerald' };
    case 'lost':
      return { text: `⚠ ${TEXTS.lost[lang]}`, tone: 'rose' };
    case 'error':
      return { text: atLine(status.msg[lang], status.line), tone: 'amber' };
    default:
      if (bump) return { text: `⚠ 💥 ${bump[lang]}`, tone: 'amber' };
      return status.kind === 'goalMissed'
        ? { text: `⚠ ${TEXTS.missed[lang]}`, tone: 'amber' }
        : { text: TEXTS.ready[lang], tone: 'muted' };
  }
};
