import { toPersianDigits } from '../../kit/digits.ts';
import { type BilingualText, makeText } from '../../kit/text.ts';
import type { GraphicsQuality, QualityTier } from '../../models3d/scene-quality.ts';
import { CHAPTERS } from '../levels/chapters.ts';

export const TEXTS = {
  caption: { fa: 'بکسی سه‌بعدی — نقشه‌ی سفر', en: 'Bexi 3D — Journey' },
  backpack: { fa: 'کوله‌پشتی', en: 'Backpack' },
  chessSet: { fa: 'کوله‌پشتی — دستِ شطرنج', en: 'Backpack — Chess set' },
  quality: {
    fa: 'کیفیت تصویر — اگر بازی کند است روی «سبک» بگذار',
    en: 'Graphics quality — pick «low» if the game stutters',
  },
  mapMaker: { fa: 'ساخت نقشه', en: 'Map maker' },
  exit: { fa: 'خروج', en: 'Exit' },
  jump: { fa: 'پرش', en: 'JUMP' },
  go: { fa: 'ورود', en: 'GO' },
  enter: { fa: 'وارد شو', en: 'Enter' },
  replay: { fa: 'بازیِ دوباره', en: 'Replay' },
  fight: { fa: 'نبرد با باس', en: 'Fight boss' },
  roam: { fa: 'توی جنگل بگرد و برو روی یه مرحله', en: 'Roam the jungle and step on a level' },
  crossBridge: {
    fa: 'فصل ۱ کامل شد! از روی پلِ آبنباتی رد شو ← دنیای کندی 🍬',
    en: 'Chapter 1 complete! Cross the candy bridge → Candy World 🍬',
  },
  keys: {
    fa: 'با ◄►▲▼ یا WASD آزادانه بگرد · Space برای پرش · Enter برای ورود به مرحله',
    en: 'Roam freely with WASD/arrows · Space to jump · Enter to play the pad you stand on',
  },
} as const satisfies Record<string, BilingualText>;

export const piecesText = (got: number, total: number): BilingualText =>
  makeText(`${got} از ${total} مهره`, `${got} / ${total} pieces`);

/** Why the robot was stopped at a bridge or beside it. */
export function stoppedText(kind: 'boss' | 'water', bridge: number): BilingualText {
  if (kind === 'water') {
    return makeText(
      '🌊 آب عمیقه! فقط از روی پل می‌شه رد شد.',
      '🌊 Deep water! Only the bridge crosses the river.',
    );
  }
  if (bridge === 0) {
    return makeText(
      '🌉 پلِ آبنباتی بسته‌ست — اول شاهِ قلابی رو شکست بده!',
      '🌉 The candy bridge is closed — beat the False King first!',
    );
  }
  const chapter = bridge + 1;
  const { title } = CHAPTERS[chapter]!;
  return makeText(
    `🌉 پلِ ${title.fa} بسته‌ست — اول باسِ فصل ${toPersianDigits(chapter)} رو شکست بده!`,
    `🌉 The bridge to ${title.en} is closed — beat the chapter ${chapter} boss first!`,
  );
}

const QUALITY_LABELS: Readonly<Record<QualityTier, BilingualText>> = {
  low: { fa: 'سبک', en: 'low' },
  mid: { fa: 'معمولی', en: 'normal' },
  high: { fa: 'زیبا', en: 'best' },
};

/** The name of the chosen quality; for "auto" also the tier it has settled on. */
export function qualityLabel(
  setting: GraphicsQuality,
  resolved: QualityTier,
  isPersian: boolean,
): string {
  const lang = isPersian ? 'fa' : 'en';
  if (setting !== 'auto') return QUALITY_LABELS[setting][lang];
  return `${isPersian ? 'خودکار' : 'auto'} (${QUALITY_LABELS[resolved][lang]})`;
}
