import { playClick, playUiTone } from './sounds.ts';

interface Note {
  /** In hertz; it glides to `to` where that is given. */
  frequency: number;
  to?: number;
  /** In seconds after the jingle begins. */
  at: number;
  ms: number;
  gain: number;
}

interface Jingle {
  wave: OscillatorType;
  notes: readonly Note[];
}

/** Notes of one length, each `gap` seconds after the one before. */
const evenly = (frequencies: readonly number[], gap: number, ms: number, gain: number): Note[] =>
  frequencies.map((frequency, index) => ({ frequency, at: index * gap, ms, gain }));

const MAJOR_CHORD = [523, 659, 784, 1046];

/** The win sound "auto": a short arpeggio in the voice of the robot's clicks. */
const ARPEGGIOS = new Map<string, Jingle>([
  ['drum', { wave: 'triangle', notes: evenly([130, 130, 196], 0.12, 160, 0.12) }],
  ['chirp', { wave: 'sine', notes: evenly([1200, 1600, 2000], 0.12, 160, 0.05) }],
  ['beep', { wave: 'square', notes: evenly(MAJOR_CHORD, 0.12, 160, 0.05) }],
  ['arcade', { wave: 'square', notes: evenly(MAJOR_CHORD, 0.12, 160, 0.05) }],
]);
const SOFT_ARPEGGIO: Jingle = { wave: 'sine', notes: evenly(MAJOR_CHORD, 0.12, 160, 0.05) };

/** The win sounds a child can choose instead. */
const WIN_JINGLES = new Map<string, Jingle>([
  [
    'fanfare',
    {
      wave: 'sawtooth',
      notes: [
        { frequency: 523, at: 0, ms: 140, gain: 0.035 },
        { frequency: 523, at: 0.13, ms: 140, gain: 0.035 },
        { frequency: 523, at: 0.26, ms: 140, gain: 0.035 },
        { frequency: 659, at: 0.42, ms: 140, gain: 0.035 },
        { frequency: 784, at: 0.58, ms: 140, gain: 0.035 },
        { frequency: 1046, at: 0.74, ms: 520, gain: 0.035 },
      ],
    },
  ],
  ['levelup', { wave: 'square', notes: evenly([392, 494, 587, 784, 988, 1175], 0.07, 110, 0.035) }],
  [
    'coins',
    {
      wave: 'square',
      notes: [0, 0.14, 0.28, 0.42, 0.56].flatMap((at) => [
        { frequency: 988, at, ms: 70, gain: 0.04 },
        { frequency: 1319, at: at + 0.07, ms: 220, gain: 0.04 },
      ]),
    },
  ],
  [
    'tada',
    {
      wave: 'triangle',
      notes: [
        { frequency: 392, at: 0, ms: 160, gain: 0.08 },
        { frequency: 523, at: 0.18, ms: 700, gain: 0.06 },
        { frequency: 659, at: 0.18, ms: 700, gain: 0.06 },
        { frequency: 784, at: 0.18, ms: 700, gain: 0.06 },
      ],
    },
  ],
  [
    'chime',
    { wave: 'sine', notes: evenly([1568, 1319, 1047, 1319, 1568, 2093], 0.16, 600, 0.045) },
  ],
  [
    'magic',
    {
      wave: 'sine',
      notes: Array.from({ length: 10 }, (_, index) => ({
        frequency: 600 + 160 * index,
        to: 1200 + 200 * index,
        at: 0.06 * index,
        ms: 180,
        gain: 0.035,
      })),
    },
  ],
]);

function playJingle(jingle: Jingle | undefined): void {
  for (const { frequency, to, at, ms, gain } of jingle?.notes ?? []) {
    playUiTone(frequency, ms, jingle!.wave, gain, to, at);
  }
}

function playStyleArpeggio(clickStyle: string): void {
  playJingle(ARPEGGIOS.get(clickStyle) ?? SOFT_ARPEGGIO);
}

/** The sound of a win, for a robot with these two choices. */
export function playWinSoundFor(clickStyle?: string, winSound?: string): void {
  if (winSound && winSound !== 'auto') playJingle(WIN_JINGLES.get(winSound));
  else if (clickStyle && clickStyle !== 'none') playStyleArpeggio(clickStyle);
}

/** A command and a win in this voice. */
export function previewSoundStyle(style: string): void {
  if (style === 'none') return;
  playClick(style);
  setTimeout(() => playStyleArpeggio(style), 250);
}
