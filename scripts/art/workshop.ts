/** Bexi at work: what a child can make and try out itself. */
import { BEXI_COLORS, bexi } from './bexi.ts';
import { part } from './parts.ts';
import { cardPicture, glow, sky, standing } from './scenery.ts';

const can = (x: number, y: number, color: string) => `
  <g transform="translate(${x} ${y})"><ellipse cy="-1" rx="30" ry="6" fill="#172554" opacity=".25"/>
    <path d="M-24-44h48v38q0 7-24 7t-24-7z" fill="#94a3b8"/><path d="M-24-44h40v44q-8 1-16 1q-24 0-24-7z" fill="#e2e8f0"/>
    <path d="M-24-44h48v14q-4 8-8 0q-4-6-8 2v10q-5 8-10 0v-10q-4-8-9 0q-6 8-13-2z" fill="${color}"/>
    <ellipse cy="-44" rx="24" ry="7" fill="${color}"/><ellipse cy="-44" rx="24" ry="7" fill="#fff" opacity=".35"/></g>`;

const PINK_BEXI = { ...BEXI_COLORS, body: '#f472b6', rim: '#be185d', shine: '#fce7f3' };

const SPLASHES = [
  [92, 92, '#a7f3d0'],
  [352, 60, '#fde68a'],
  [598, 216, '#bae6fd'],
]
  .map(
    ([x, y, color]) =>
      `<g fill="${color}" transform="translate(${x} ${y})"><circle r="22"/><circle cx="24" cy="-12" r="11"/><circle cx="-20" cy="16" r="12"/><circle cx="16" cy="20" r="9"/><circle cx="40" cy="8" r="5"/><circle cx="-34" cy="-12" r="6"/></g>`,
  )
  .join('');

const PAINTS = cardPicture(
  sky('#fbcfe8', '#fce7f3', '#fdf2f8'),
  `${SPLASHES}
  <g transform="translate(150 40)"><rect width="120" height="110" rx="14" fill="#fff"/><rect x="9" y="9" width="102" height="92" rx="8" fill="#7dd3fc"/><path d="M9 78q30-26 52-8q24-22 50-4v27q0 8-8 8H17q-8 0-8-8z" fill="#86efac"/><circle cx="86" cy="32" r="11" fill="#fde047"/><path d="M60 9v92M9 54h102" stroke="#fff" stroke-width="7"/></g>
  <path d="M0 318h640v82H0z" fill="#f9a8d4"/><path d="M0 318h640v9H0z" fill="#f472b6" opacity=".6"/>
  <ellipse cx="330" cy="370" rx="270" ry="24" fill="#fbcfe8"/>`,
  `<path d="M416 366l34-290M548 366l-34-290" stroke="#92400e" stroke-width="13" stroke-linecap="round"/><path d="M482 60v40" stroke="#92400e" stroke-width="13" stroke-linecap="round"/>
  <rect x="394" y="92" width="180" height="194" rx="10" fill="#a8a29e"/><rect x="390" y="88" width="180" height="194" rx="10" fill="#fffbeb"/>
  <circle cx="480" cy="182" r="76" fill="#fef08a"/>
  <g transform="translate(480 104) scale(1.580)">${bexi({ colors: PINK_BEXI, eyes: 'happy', arms: [24, 140] })}</g>
  <rect x="380" y="282" width="204" height="14" rx="7" fill="#b45309"/>`,
  standing(212, 376, 226, { arms: [20, 104], gaze: [1, -0.1], antenna: 6 }),
  `<g transform="translate(334 268) rotate(8)"><path d="M-22 12L44-24" stroke="#b45309" stroke-width="10" stroke-linecap="round"/><path d="M38-30l16 16q14-10 16-30q-20-4-32 14z" fill="#f472b6"/><path d="M34-22l10 10" stroke="#e2e8f0" stroke-width="9" stroke-linecap="round"/></g>
  ${can(66, 384, '#2dd4a7')}${can(330, 388, '#ffd23f')}${can(392, 392, '#38bdf8')}${can(602, 386, '#f472b6')}`,
);

const MAP_CELLS = ['..gg.b', '.w...b', '.w.g..', '...w.g'].flatMap((row, y) =>
  [...row].flatMap((cell, x) => {
    const color = { g: '#86efac', b: '#7dd3fc', w: '#c4b5fd' }[cell];
    return color
      ? `<rect x="${x * 36 + 2}" y="${y * 36 + 2}" width="32" height="32" rx="7" fill="${color}"/>`
      : [];
  }),
);

const MAP = `
  <rect x="-8" y="-8" width="240" height="168" rx="8" fill="#b45309" opacity=".5" transform="translate(7 9)"/>
  <rect x="-8" y="-8" width="240" height="168" rx="8" fill="#fef3c7"/>
  <g transform="translate(4 4)"><path d="M0 36h216M0 72h216M0 108h216M36 0v144M72 0v144M108 0v144M144 0v144M180 0v144" stroke="#fcd34d" stroke-width="3"/>${MAP_CELLS.join('')}
    <path d="M18 126h72v-72h72v14" fill="none" stroke="#ff5c8a" stroke-width="7" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="1 13"/></g>
  ${part('star', 166, 112, { size: 0.4, color: '#facc15' })}
  <rect x="-22" y="-16" width="22" height="184" rx="11" fill="#d97706"/><rect x="-22" y="-16" width="16" height="184" rx="8" fill="#fcd34d"/>
  <rect x="224" y="-16" width="22" height="184" rx="11" fill="#d97706"/><rect x="224" y="-16" width="16" height="184" rx="8" fill="#fcd34d"/>`;

const palm = (x: number, y: number, size: number) => `
  <g transform="translate(${x} ${y}) scale(${size})"><path d="M0 0q-14-60 12-120" fill="none" stroke="#92400e" stroke-width="15" stroke-linecap="round"/><path d="M-3 0q-14-60 12-118" fill="none" stroke="#b45309" stroke-width="8" stroke-linecap="round"/>
    ${[-118, -80, -40, 36, 76, 112].map((turn) => `<path d="M0 0q34-16 62 8q-36-2-62-8z" transform="translate(12 -122) rotate(${turn - 40}) scale(1.150)" fill="${turn < 0 ? '#22c55e' : '#16a34a'}"/>`).join('')}</g>`;

const EXPLORES = cardPicture(
  sky('#38bdf8', '#a5f3fc', '#ecfeff'),
  `${part('cloud', 250, 74, { size: 0.75 })}${part('cloud', 556, 60, { size: 0.6, opacity: 0.9 })}
  <path d="M0 176h640v120H0z" fill="#06b6d4"/><path d="M0 176h640v14H0z" fill="#67e8f9"/>
  <path d="M60 214h70M240 206h50M20 246h60M560 224h60M430 204h40" stroke="#a5f3fc" stroke-width="7" stroke-linecap="round"/>
  <path d="M240 176q30-44 74-20q24-30 60 4q20 4 24 16z" fill="#34d399"/>
  <path d="M52 176l46-60v60z" fill="#fff"/><path d="M104 176v-70l34 70z" fill="#fecdd3"/><path d="M40 182h108q-8 24-28 24H66q-20 0-26-24z" fill="#f43f5e"/>
  <path d="M0 282q150-40 330-16q180 20 310-12v146H0z" fill="#fde68a"/><path d="M0 282q150-40 330-16q180 20 310-12v12q-130 32-310 12q-180-24-330 16z" fill="#fff" opacity=".7"/>
  <path d="M0 356q180-30 340-6q170 20 300-8v60H0z" fill="#fcd34d"/>
  ${palm(596, 300, 1.3)}`,
  `<g transform="translate(312 168) rotate(-3) scale(1.080)">${MAP}</g>`,
  standing(180, 372, 224, { arms: [20, 78], gaze: [1, 0.1], antenna: -6, eyes: 'open' }),
);

const gear = (x: number, y: number, size: number, color: string) => `
  <g transform="translate(${x} ${y}) scale(${size})"><g fill="${color}">${[0, 45, 90, 135].map((turn) => `<rect x="-9" y="-46" width="18" height="92" rx="5" transform="rotate(${turn})"/>`).join('')}<circle r="35"/></g><circle r="14" fill="#ecfdf5"/></g>`;

const flask = (x: number, y: number, size: number, color: string) => `
  <g transform="translate(${x} ${y}) scale(${size})"><path d="M-11-96v38l-34 46q-8 12 6 12h78q14 0 6-12l-34-46v-38z" fill="#fff" opacity=".75"/>
    <path d="M-29-34h58l16 22q8 12-6 12h-78q-14 0-6-12z" fill="${color}"/><path d="M14-34h15l16 22q8 12-6 12H20q10-14-6-34z" fill="#172554" opacity=".2"/>
    <rect x="-17" y="-102" width="34" height="11" rx="5.500" fill="#fff"/><circle cx="-10" cy="-20" r="5" fill="#fff" opacity=".7"/><circle cx="8" cy="-12" r="4" fill="#fff" opacity=".7"/></g>`;

const BUBBLES = [
  [472, 122, 13, '#f9a8d4'],
  [504, 88, 9, '#f9a8d4'],
  [460, 70, 17, '#fbcfe8'],
  [498, 40, 11, '#fbcfe8'],
]
  .map(
    ([x, y, r, color]) =>
      `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/><circle cx="${Number(x) - Number(r) / 3}" cy="${Number(y) - Number(r) / 3}" r="${Number(r) / 4}" fill="#fff"/>`,
  )
  .join('');

/** The lights along the cord under the ceiling. */
const LIGHTS = [
  [60, 44, '#ffd23f'],
  [140, 58, '#ff5c8a'],
  [226, 62, '#38bdf8'],
  [312, 48, '#ffd23f'],
  [396, 34, '#ff5c8a'],
  [566, 34, '#38bdf8'],
]
  .map(
    ([x, y, color]) =>
      `<path d="M${Number(x) - 4} ${Number(y) - 12}h8v8h-8z" fill="#0f766e"/><circle cx="${x}" cy="${Number(y) + 4}" r="10" fill="${color}"/><circle cx="${Number(x) - 3}" cy="${Number(y) + 1}" r="3" fill="#fff" opacity=".8"/>`,
  )
  .join('');

const EXPERIMENTS = cardPicture(
  sky('#5eead4', '#99f6e4', '#ccfbf1'),
  `${glow(320, 60, 240, '#f0fdfa')}
  ${gear(70, 90, 1.15, '#2dd4bf')}${gear(150, 140, 0.7, '#14b8a6')}
  <path d="M0 20q160 56 320 16t320-20" fill="none" stroke="#0f766e" stroke-width="4"/>${LIGHTS}
  <path d="M0 330h640v70H0z" fill="#0f766e"/><path d="M0 330h640v9H0z" fill="#14b8a6"/>`,
  `<path d="M352 292h20v84h-20zM584 292h20v84h-20z" fill="#92400e"/><rect x="326" y="268" width="304" height="34" rx="12" fill="#92400e"/><rect x="326" y="264" width="304" height="28" rx="12" fill="#d97706"/>
  ${flask(478, 264, 1.2, '#f472b6')}${flask(576, 264, 0.72, '#a78bfa')}${BUBBLES}
  <g transform="translate(386 264)">${part('block', 0, -6, { size: 0.8, color: '#ffd23f' })}${part('block', 8, -36, { size: 0.8, color: '#38bdf8' })}${part('block', -6, -66, { size: 0.8, color: '#ff5c8a' })}</g>`,
  standing(200, 376, 226, { arms: [128, 128], eyes: 'happy', antenna: -8 }),
);

export const WORKSHOP_PICTURES = {
  'illustrations/bexi-explores.svg': EXPLORES,
  'illustrations/bexi-paints.svg': PAINTS,
  'illustrations/bexi-experiments.svg': EXPERIMENTS,
};
