import { clampValue } from '../../kit/clamp-number.ts';
import { toPersianDigits } from '../../kit/digits.ts';
import type { Lang } from '../../kit/text.ts';
import { type ForestSign, type SignDiagram, TILE } from '../levels/level.ts';
import type { ForestState } from '../state.ts';
import {
  type Brush,
  body,
  box,
  disc,
  fill,
  fontOf,
  line,
  oval,
  placed,
  shade,
  stroke,
  tint,
  write,
} from './brush.ts';
import { isInView, readableSize, type View } from './view.ts';

/** A running player passes an owl in half a second, too fast to read what it says. */
export const SPEAKS_ON_SECONDS = 3;

/** Breaks a text at its spaces into lines no wider than `width`, unless a line is a single word. */
function wrapText(c: Brush, text: string, width: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = lines.length > 0 ? `${lines.at(-1)} ${word}` : word;
    if (lines.length > 0 && c.measureText(longer).width <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

const BOARD_LINES = 3;
const BOARD_TEXT = 13;
const BUBBLE_TEXT = 14;

function drawBoard(c: Brush, text: string): void {
  oval(c, 0, 1, 20, 4.5, 'rgba(26,20,70,.2)');
  box(c, -5, -52, 10, 54, 3, shade('#92400e', 0.5));
  box(c, -4, -52, 8, 53, 2.4, '#92400e');
  box(c, -4, -52, 2.6, 53, 1.3, '#b45309');
  box(c, -62, -98, 124, 55, 10, shade('#b45309', 0.5));
  box(c, -60, -98, 120, 50, 8, '#b45309');
  box(c, -56, -94, 112, 42, 6, shade('#fde68a', 0.14));
  box(c, -56, -93, 112, 41, 6, '#fde68a');
  for (const x of [-51, 51]) for (const y of [-89, -57]) disc(c, x, y, 1.8, '#b45309');
  c.font = fontOf(BOARD_TEXT);
  const lines = wrapText(c, text, 104);
  const first = -73 - (15 * (lines.length - 1)) / 2;
  for (const [index, words] of lines.slice(0, BOARD_LINES).entries()) {
    write(c, words, 0, first + 15 * index, BOARD_TEXT, '#78350f');
  }
}

function drawOwl(c: Brush, time: number): void {
  oval(c, 0, 1, 20, 4.5, 'rgba(26,20,70,.2)');
  body(c, '#78350f', () => c.roundRect(-13, -25, 26, 26, 4), 2.6, 4);
  oval(c, 0, -25, 13, 4, '#c08a55');
  stroke(c, 1.3, '#8f5c2e', () => c.ellipse(0, -25, 7.5, 2.2, 0, 0, 2 * Math.PI));
  placed(c, 0, -27 + 1.4 * Math.sin(2 * time), () => {
    const feathers = '#9a6a42';
    for (const x of [-4, 4]) line(c, 3, '#f59e0b', [x, -1], [x, 2]);
    body(
      c,
      feathers,
      () => {
        c.moveTo(-15, -35);
        c.quadraticCurveTo(-9, -27, 0, -28);
        c.quadraticCurveTo(9, -27, 15, -35);
        c.bezierCurveTo(18, -18, 15, 0, 0, 0);
        c.bezierCurveTo(-15, 0, -18, -18, -15, -35);
      },
      2.6,
      3,
    );
    oval(c, 0, -9, 8.6, 8, '#e9d2ae');
    for (const [x, y] of [
      [-3.4, -12],
      [3.4, -12],
      [0, -7.4],
    ]) {
      stroke(c, 1.5, '#b98d5f', () => c.arc(x, y, 2.2, 0.2, Math.PI - 0.2));
    }
    for (const side of [-1, 1]) {
      oval(c, 12.6 * side, -12, 3.6, 8, shade(feathers, 0.3));
      disc(c, 6 * side, -21, 6.6, '#f6e7cd');
      disc(c, 6 * side, -21, 4.6, '#fbbf24');
      disc(c, 6 * side, -20.6, 2.6, '#1f2937');
      disc(c, 6 * side - 1, -22, 1, '#ffffff');
    }
    // It is nearly asleep.
    const isAsleep = time % 5 > 3.4;
    for (const side of [-1, 1]) {
      fill(c, tint(feathers, 0.1), () => {
        const lid = isAsleep ? 1 : 0.35;
        c.ellipse(6 * side, -21, 6.8, 6.8, 0, Math.PI * (1.5 - lid / 2), Math.PI * (1.5 + lid / 2));
      });
      if (isAsleep) stroke(c, 1.6, '#5b3a1e', () => c.arc(6 * side, -22, 4, 0.3, Math.PI - 0.3));
    }
    fill(c, '#f59e0b', () => {
      c.moveTo(-2.8, -18);
      c.lineTo(2.8, -18);
      c.lineTo(0, -12.6);
    });
  });
}

/** A white bubble whose tail ends at the origin; it reaches `left` and `right` at most. */
function drawBubble(c: Brush, lines: readonly string[], left: number, right: number): void {
  c.font = fontOf(BUBBLE_TEXT);
  const width = Math.max(...lines.map((words) => c.measureText(words).width + 28));
  const height = 20 * lines.length + 16;
  const first = width / 2 - left;
  const middle = clampValue(0, first, Math.max(first, right - width / 2));
  const y = -10;
  const outline = () => {
    c.roundRect(middle - width / 2, y - height, width, height, 12);
    c.moveTo(-8, y - 1);
    c.lineTo(0, 0);
    c.lineTo(8, y - 1);
  };
  c.save();
  c.translate(0, 3);
  fill(c, 'rgba(26,20,70,.28)', outline);
  c.restore();
  fill(c, '#fffbeb', outline);
  for (const [index, words] of lines.entries()) {
    write(c, words, middle, y - height + 19 + 20 * index, BUBBLE_TEXT, '#1f2937');
  }
}

const INK = '#1f2937';

function labelled(c: Brush, text: string, x: number, y: number, w: number, h: number): void {
  box(c, x - w / 2 - 2, y - h / 2 - 1, w + 4, h + 5, 8, 'rgba(26,20,70,.28)');
  box(c, x - w / 2 - 1, y - h / 2 - 1, w + 2, h + 2, 7, INK);
  box(c, x - w / 2 + 1, y - h / 2 + 1, w - 2, h - 2, 5, '#ffffff');
  write(c, text, x, y + 1, 11, INK);
}

function drawArrow(c: Brush, from: number, to: number, y: number): void {
  const way = Math.sign(to - from);
  line(c, 2, INK, [from, y], [to, y]);
  for (const side of [-0.5, 0.5]) {
    line(c, 2, INK, [to, y], [to - 7 * way * Math.cos(side), y + 7 * Math.sin(side)]);
  }
}

const TEXTS = {
  oneStep: { fa: 'یه کار', en: 'one step' },
  threeTimes: { fa: '× ۳', en: '× 3' },
};

const DIAGRAMS: Readonly<Record<SignDiagram, (c: Brush, lang: Lang) => void>> = {
  steps(c, lang) {
    const way = lang === 'fa' ? -1 : 1;
    for (const n of [0, 1, 2]) {
      const x = 56 * (n - 1) * way;
      labelled(c, lang === 'fa' ? toPersianDigits(n + 1) : `${n + 1}`, x, 0, 40, 26);
      if (n > 0) drawArrow(c, x - 34 * way, x - 23 * way, 0);
    }
  },
  loop(c, lang) {
    labelled(c, TEXTS.oneStep[lang], 0, -10, 64, 24);
    box(c, -32, 8, 64, 22, 11, 'rgba(255,251,235,.94)');
    write(c, TEXTS.threeTimes[lang], -9, 20, 12, INK);
    // Round and round.
    stroke(c, 2.4, '#0284c7', () => c.arc(16, 19, 6, 0.5, 1.75 * Math.PI));
    line(c, 2.4, '#0284c7', [17, 10.4], [20.6, 14.6], [15.6, 16.6]);
  },
  list(c) {
    for (const n of [0, 1, 2]) labelled(c, `[${n}]`, 40 * (n - 1), 0, 34, 24);
  },
};

const T = TILE;
const footOf = ({ x, y }: ForestSign) => [x * T + T / 2, y * T] as const;

export function drawSigns(c: Brush, { level, time }: ForestState, view: View, lang: Lang): void {
  const size = readableSize(view, BOARD_TEXT);
  for (const sign of level.signs) {
    const [x, y] = footOf(sign);
    if (!isInView(view, x, 400)) continue;
    if (sign.kind === 'owl') placed(c, x, y, () => drawOwl(c, time));
    else placed(c, x, y, () => drawBoard(c, sign.text[lang]), { size });
  }
}

/** What a sign adds for a player nearby; it lies over everything, or Bexi's head would hide it. */
export function drawSpeech(c: Brush, sign: ForestSign, view: View, lang: Lang): void {
  const [x, y] = footOf(sign);
  if (!isInView(view, x, 0)) return;
  if (sign.kind === 'owl') {
    const lines = [sign.text, sign.extra].flatMap((text) => (text ? [text[lang]] : []));
    const size = readableSize(view, BUBBLE_TEXT);
    const [left, right] = [(x - view.x - 8) / size, (view.x + view.w - 8 - x) / size];
    placed(c, x, y - 98, () => drawBubble(c, lines, left, right), { size });
  } else if (sign.diagram) {
    const size = readableSize(view, BOARD_TEXT);
    placed(c, x, y - 150 * size, () => DIAGRAMS[sign.diagram!](c, lang), { size });
  }
}
