import { formatCount } from '../../kit/digits.ts';
import { type BilingualText, type Lang, makeText } from '../../kit/text.ts';
import { defaultPlayerName } from '../teams/players.ts';
import type { PartyMode, PartyState } from './state.ts';

interface ModeTexts {
  readonly icon: string;
  /** Its drawing among the illustrations. */
  readonly picture: string;
  readonly title: BilingualText;
  readonly desc: BilingualText;
}

/** What a game is called and how it goes, alone and together. */
const MODE_TEXTS: Readonly<Record<PartyMode, { solo: ModeTexts; many: ModeTexts }>> = {
  walls: {
    solo: {
      icon: '🧩',
      picture: 'party-alone',
      title: makeText('حل ماز', 'Solve the maze'),
      desc: makeText(
        'با فلش‌ها راهت رو از گوشه تا پرچم وسط پیدا کن. زمان و تعداد قدم‌هات ثبت می‌شه؛ کمتر بهتر!',
        'Find your way from the corner to the centre flag with the arrows. Time and steps are counted — fewer is better!',
      ),
    },
    many: {
      icon: '🧱',
      picture: 'party-roadblock',
      title: makeText('راهبند', 'Roadblock'),
      desc: makeText(
        'هر نوبت یا یک قدم برو، یا یک بلوک دیوار جلوی رقیب بگذار. اولین نفری که به پرچم وسط برسه برنده‌ست.',
        'Each turn either step once or drop one wall block in a rival’s way. First to the centre flag wins.',
      ),
    },
  },
  dice: {
    solo: {
      icon: '🎲',
      picture: 'party-dice',
      title: makeText('تاس تک‌نفره', 'Solo dice'),
      desc: makeText(
        'تنهایی تاس بنداز: ⬆️ ⬇️ ⬅️ ➡️ ⭐ 🔁 و ۱ تا ۳ قدم. ببین با چند تا پرتاب به پرچم وسط می‌رسی!',
        'Roll solo: ⬆️ ⬇️ ⬅️ ➡️ ⭐ 🔁 plus 1–3 steps. How few rolls can get you to the flag?',
      ),
    },
    many: {
      icon: '🎲',
      picture: 'party-dice',
      title: makeText('تاس و ماز', 'Dice Maze'),
      desc: makeText(
        'تاس بنداز: ⬆️ ⬇️ ⬅️ ➡️ ⭐ 🔁 و ۱ تا ۳ قدم. مثل منچ، ولی توی ماز! شانس تصمیم می‌گیره کی زودتر به وسط می‌رسه.',
        'Roll the dice: ⬆️ ⬇️ ⬅️ ➡️ ⭐ 🔁 plus 1–3 steps. Like Ludo, but in a maze — luck decides who gets to the centre first.',
      ),
    },
  },
};

export const modeTexts = (mode: PartyMode, count: number): ModeTexts =>
  MODE_TEXTS[mode][count === 1 ? 'solo' : 'many'];

export const partyName = ({ players }: PartyState, player: number, lang: Lang): string =>
  players[player]?.name.trim() || defaultPlayerName(player, lang);

export const sizeLabel = (size: number, lang: Lang): string =>
  `${formatCount(size, lang)}×${formatCount(size, lang)}`;

/** What a game calls out for a moment. */
export const FLASHES = {
  wall: makeText('اون‌جا دیواره! 🧱', 'That’s a wall! 🧱'),
  alreadyWall: makeText('این‌جا که خودش دیواره 🧱', 'That’s already a wall 🧱'),
  cutOff: makeText('این‌جا نمی‌شه؛ راه کسی بسته می‌شه 🚧', 'Not here — someone would be cut off 🚧'),
  again: makeText('🔁 دوباره بنداز!', '🔁 Roll again!'),
  free: makeText('⭐ هر طرف که می‌خوای!', '⭐ Pick any direction!'),
  pick: makeText('دیوار! خودت یه طرف انتخاب کن 🧱', 'Wall! Pick a direction yourself 🧱'),
  bump: makeText('بوم! به دیوار خوردی 🧱', 'Bump! Hit a wall 🧱'),
  shutIn: makeText('راهی نمونده؛ نوبت بعدی ⏭️', 'No way out: next player ⏭️'),
};
