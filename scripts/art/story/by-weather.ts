/*
 * Builds five wide story scenes as SVG markup, once, when the module loads. Each constant is a
 * single backdrop call whose arguments run from the sky through distant hills to the dark
 * foreground corners. SVG paints later shapes over earlier ones, so argument order is depth: in
 * the flood, the near water has to come after the cottage to cover its lower walls. Shapes share
 * one coordinate space, 1600 across and down to y 900, while those handed to at are drawn around
 * their own zero point. Gradients link by name only, so the 'flood' given to shades must match
 * url(#flood) exactly.
 */
import {
  at,
  backdrop,
  bird,
  bloom,
  cloud,
  cottage,
  crown,
  fir,
  halo,
  land,
  lantern,
  leaves,
  mirrored,
  rain,
  ripples,
  shaded,
  shades,
  sky,
  stars,
  tree,
  tuft,
} from './kit.ts';

/** A storm over the hills, and one dry place. */
export const STORMY_NIGHT = backdrop(
  sky([0, '#3a3d92'], [0.5, '#7d92d8'], [0.85, '#d3e4ff']),
  halo(330, 350, 420, '#fff', 0.8),
  crown(
    [
      [60, 60, 190],
      [330, 20, 150],
      [560, 70, 130],
      [800, 10, 190],
      [1060, 60, 160],
      [1300, 20, 210],
      [1540, 90, 170],
      [200, 150, 90],
      [1180, 160, 90],
    ],
    '#4f57b0',
    '#9aa8ec',
  ),
  '<path d="M340 190l-40 120h42l-34 90l96-128h-46l50-82z" fill="#fffbe0"/>',
  '<path d="M0 500q200-100 420-40q240-60 460 0q300-60 720 0v150H0z" fill="#7fa3dc"/>',
  at(1390, 540, 0.8, fir('#4a7abf', '#3a63a6')),
  at(1480, 546, 0.6, fir('#4a7abf', '#3a63a6')),
  '<path d="M0 560q260-60 520-20q300-40 600 6q260-40 480 0v120H0z" fill="#4a7abf"/>',
  // The rock with its cave.
  halo(800, 540, 300, '#f97316', 0.5),
  '<path d="M500 626q-10-90 50-150q20-110 120-140q40-70 140-60q90-14 130 60q90 30 100 130q70 60 60 160z" fill="#6a76bd"/><path d="M940 336q90 30 100 130q70 60 60 160h-170q70-130 10-290z" fill="#17154a" opacity=".32"/><path d="M560 470q24-94 112-126q44-60 120-58" fill="none" stroke="#b3c0f2" stroke-width="12" stroke-linecap="round"/>',
  '<path d="M670 628q-20-190 130-210q150 20 130 210z" fill="#2b2a6e"/><path d="M700 628q-10-150 100-170q110 20 100 170z" fill="#8a4f6c"/><path d="M740 628q0-90 60-100q60 10 60 100z" fill="#ffb766"/>',
  '<path d="M560 560l40-30M1010 520l36 30M640 430l20-30" stroke="#4d589f" stroke-width="7" stroke-linecap="round"/>',
  land('610q400-20 800-8t800 8', '#2f5f9f'),
  '<path d="M740 616h120q30 60 90 110q80 70 100 174H560q40-110 110-174q50-50 70-110z" fill="#c98a86" opacity=".75"/>',
  // A tree that holds on to its hill.
  `<path d="M1190 630q30-120 80-190l24 14q-44 80-50 176z" fill="#232868"/>${crown(
    [
      [1330, 400, 84],
      [1420, 400, 60],
      [1260, 420, 50],
      [1486, 430, 36],
    ],
    '#36488f',
    '#26326f',
  )}`,
  // Puddles, and a boot.
  '<ellipse cx="420" cy="690" rx="120" ry="16" fill="#8fb0ea"/><ellipse cx="1180" cy="700" rx="90" ry="12" fill="#8fb0ea"/><path d="M380 690h50M1160 700h34" stroke="#fff" stroke-width="4" stroke-linecap="round"/>',
  at(
    300,
    690,
    0.9,
    '<path d="M-24-70h40v40q40 6 40 30h-80z" fill="#fbbf24"/><path d="M-24-70h40v12h-40z" fill="#fff2c4"/><path d="M-24-8h80v10h-80z" fill="#b45309"/>',
  ),
  rain('#e6efff'),
  '<path d="M0 900V730q100-20 150 40t110 130zM1600 900V710q-110 0-160 70t-90 120z" fill="#1f3f73"/>',
  at(60, 880, 1.3, leaves('#3a63a6', '#27488a')),
);

/** The river is everywhere; only tall things stick out of it. */
export const RIVER_FLOOD = backdrop(
  sky([0, '#8fb4cc'], [0.5, '#c3d9de'], [0.85, '#eef4ee']),
  halo(300, 260, 340, '#fffbe6', 0.8),
  cloud(260, 120, 1, '#dfeaf0', '#a9c1d0'),
  cloud(560, 70, 0.7, '#dfeaf0', '#a9c1d0'),
  cloud(1180, 110, 1.1, '#dfeaf0', '#a9c1d0'),
  cloud(1480, 180, 0.8, '#dfeaf0', '#a9c1d0'),
  '<path d="M0 470q220-90 430-30q260-70 520 0q300-60 650 10v130H0z" fill="#b0cbd2"/>',
  at(170, 520, 0.5, tree('#9cc6b8', '#7dadA4')),
  at(1440, 514, 0.5, tree('#9cc6b8', '#7dada4')),
  shades('flood', [0, '#a8cdc6'], [0.3, '#6fa8a8'], [1, '#2f6470']),
  land('500h1600', 'url(#flood)'),
  ripples(540, '#eafaf6', 7),
  // The boat house, up to its windows in water.
  '<path d="M560 612h480l60 20H500z" fill="#1f4a58" opacity=".3"/>',
  at(
    800,
    640,
    1.24,
    cottage(290, 150, {
      wall: '#f0ece0',
      roof: '#e58a3f',
      ridge: '#ffd0a0',
      door: '#3f7f86',
      glass: '#fff0b8',
      frame: '#96674f',
    }),
  ),
  // The nearer water hides the rest of it.
  shades('near', [0, '#78b0ae'], [1, '#2f6470']),
  `<path d="M0 596${'q40-13 80 0'.repeat(20)}V900H0z" fill="url(#near)"/><path d="M560 596${'q40-13 80 0'.repeat(6)}" fill="none" stroke="#eafaf6" stroke-width="6" stroke-linecap="round"/>`,
  ripples(640, '#eafaf6', 6),
  // A hen keeps watch on the ridge.
  at(800, 318, 1.3, bird('#fff', '#c9d6e6')),
  // Tops of a fence and of a sign.
  '<g fill="#b9846a"><path d="M250 640v-54l11-13l11 13v54zM320 646v-54l11-13l11 13v54zM390 652v-54l11-13l11 13v54z"/><path d="M240 604h184v11H240z"/></g><path d="M230 642h60M306 648h60M378 654h60" stroke="#eafaf6" stroke-width="5" stroke-linecap="round"/>',
  `<path d="M1194 660V500h16v160z" fill="#96674f"/><path d="M1130 506h130l34 28l-34 28h-130z" fill="#f3c98b"/>${shaded('M1230 506h30l34 28l-34 28h-30z')}<path d="M1156 534h80" stroke="#96674f" stroke-width="7" stroke-linecap="round"/><path d="M1170 662h64" stroke="#eafaf6" stroke-width="5" stroke-linecap="round"/>`,
  at(1350, 650, 1.1, tree('#7fb8a4', '#4f8f86')),
  '<path d="M1250 652h210" stroke="#eafaf6" stroke-width="6" stroke-linecap="round"/>',
  // A bath tub has set sail.
  at(
    520,
    706,
    0.9,
    '<path d="M-70-34H70q0 44-40 46h-60q-40-2-40-46z" fill="#fff"/><path d="M30-34h40q0 44-40 46H10q24-16 20-46z" fill="#b8cdd6"/><path d="M-80-40H80v12H-80z" fill="#f59e0b"/><path d="M0-40v-80" stroke="#96674f" stroke-width="7"/><path d="M4-118q50 20 46 62H4z" fill="#fb7185"/>',
  ),
  rain('#fff'),
  '<path d="M0 900V760q90-20 140 30t120 110zM1600 900V740q-120 0-160 60t-90 100z" fill="#3c706e"/>',
  at(100, 880, 1.5, tuft('#5f9c8c')),
  at(1500, 880, 1.7, tuft('#5f9c8c')),
);

/** A hut above the clouds, and the great lamp that burns every night. */
export const MOUNTAIN_LAB = backdrop(
  sky([0, '#7fa0e6'], [0.5, '#c9cff6'], [0.85, '#ffe6ec']),
  stars(26, 220),
  halo(250, 250, 360, '#fff2dc', 0.9),
  '<circle cx="250" cy="250" r="44" fill="#fffaf0"/>',
  '<path d="M0 520l180-190l110 90l150-180l190 220l120-80l160 130h690V380l-130-130l-160 150l-90-70l-220 190z" fill="#c3cdf2"/>',
  '<path d="M440 240l-66 80l42-12l28 26l30-30l40 22zM1470 250l-70 66l44-8l30 22l30-26l46 26v-30z" fill="#fff"/>',
  cloud(140, 520, 1, '#fff', '#dfe3fb'),
  cloud(1330, 530, 1.2, '#fff', '#dfe3fb'),
  cloud(1100, 480, 0.7, '#fff', '#dfe3fb'),
  land('548h1600', '#dfe3fb'),
  // The ledge.
  shades('snow', [0, '#f8f9ff'], [1, '#b9c5ee']),
  '<path d="M300 620q60-60 180-58q300-30 640-6q160 0 200 60l280 40v244H0V700z" fill="url(#snow)"/><path d="M300 620q60-60 180-58q300-30 640-6q160 0 200 60" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round"/>',
  // The lamp with its light, pointed far away.
  shades('beam', [0, '#fff4b0'], [1, '#fff4b0']),
  '<path d="M1010 300L1600 60v260L1010 352z" fill="#fff6c4" opacity=".55"/>',
  halo(980, 326, 190, '#ffdf7a', 0.9),
  '<path d="M560 604h420l60 24H500z" fill="#5d5aa6" opacity=".22"/>',
  `<path d="M930 600l18-220h64l18 220z" fill="#c98a5e"/>${shaded('M996 600l-2-220h18l18 220z')}<path d="M944 440h72M938 510h84" stroke="#84587a" stroke-width="7"/><path d="M916 380h128v-16H916z" fill="#84587a"/><path d="M936 364v-70q0-14 14-14h60q14 0 14 14v70z" fill="#fff2b0"/><path d="M936 364v-84M966 364v-84M996 364v-84M1024 364v-84" stroke="#84587a" stroke-width="6"/><path d="M924 284q56-66 112 0z" fill="#ef4444"/><path d="M980 250v-20" stroke="#84587a" stroke-width="6"/>`,
  at(
    730,
    602,
    1.1,
    cottage(280, 130, {
      wall: '#c98a5e',
      roof: '#f4f6ff',
      ridge: '#fff',
      door: '#ef4444',
      glass: '#ffe08a',
      frame: '#7a4a3f',
    }),
  ),
  '<path d="M570 560h320M570 520h320" stroke="#a96c48" stroke-width="5" opacity=".5"/>',
  // Twenty winters of snowmen; the newest has a teapot.
  at(
    440,
    620,
    0.9,
    '<circle cy="-34" r="36" fill="#fff"/><circle cy="-92" r="26" fill="#fff"/><path d="M10-68a36 36 0 0 1 12 62a36 36 0 0 0-12-62z" fill="#b9c5ee"/><circle cx="-8" cy="-96" r="3.500" fill="#2b2150"/><circle cx="9" cy="-96" r="3.500" fill="#2b2150"/><path d="M0-90l24 5l-24 5z" fill="#fb923c"/><path d="M-20-116h40v-8h-10q0-16-10-16t-10 16h-10z" fill="#38a3a8"/>',
  ),
  at(1150, 610, 0.8, fir('#5f8fa8', '#46718f')),
  at(1240, 622, 0.6, fir('#5f8fa8', '#46718f')),
  at(330, 640, 0.7, fir('#5f8fa8', '#46718f')),
  '<path d="M700 620h76q14 70 60 130q50 70 60 150H580q20-90 64-150q40-60 56-130z" fill="#dfe6fb"/><path d="M722 660h34M716 700h52M706 750h72" stroke="#a9b9e6" stroke-width="7" stroke-linecap="round"/>',
  '<path d="M0 900V720q80-60 150 10t120 170zM1600 900V700q-120-20-170 70t-90 130z" fill="#8a9cd6"/><path d="M0 736q80-50 146 8M1600 716q-110-20-164 60" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round"/>',
);

/** A block of trimmed hedge, placed by its lower left corner. */
const HEDGE = (x: number, y: number, w: number, h: number, [top, front, dark]: readonly string[]) =>
  `<path d="M${x} ${y}v-${h}q0-20 20-20h${w - 40}q20 0 20 20v${h}z" fill="${front}"/><path d="M${x + w * 0.72} ${y}v-${h + 20}h${w * 0.28 - 20}q20 0 20 20v${h}z" fill="${dark}"/><path d="M${x} ${y - h + 12}v-12q0-20 20-20h${w - 40}q20 0 20 20v12q-${w / 8} 12-${w / 4} 0t-${w / 4} 0t-${w / 4} 0t-${w / 4} 0z" fill="${top}"/>`;

/**
 * Tones are read by position: HEDGE unpacks them as top strip, front face and shaded right side,
 * and the gate below picks them by index, so reordering them would relight both. The rounded top
 * adds 20 to the height passed in: HEDGE(140, 632, 440, 110, GREEN) spans x 140 to 580 and rises
 * from y 632 to 502, its shaded side starting at 140 + 440 * 0.72 = 456.8. Widths must stay above
 * 40, since the corners use 20 each. Hedges further back get a paler set and the nearest ones a
 * deeper set, which gives the maze its distance.
 */
const GREEN = ['#8fe08a', '#43ad6e', '#2c8a5c'];

/** A maze of green walls on a bright morning. */
export const HEDGE_MAZE = backdrop(
  sky([0, '#57c1f2'], [0.5, '#bfeaf7'], [0.85, '#fef3c7']),
  halo(330, 200, 360, '#fffbe0'),
  '<circle cx="330" cy="200" r="58" fill="#fffdf0"/>',
  cloud(560, 90, 0.5),
  cloud(1220, 120, 0.9),
  '<path d="M0 470q260-80 520-20q300-60 560 0q280-50 520 10v120H0z" fill="#bae6d8"/>',
  land('520h1600', '#f3dfae'),
  HEDGE(60, 540, 330, 60, ['#b9ecb0', '#7fcf94', '#66b884']),
  HEDGE(430, 540, 210, 60, ['#b9ecb0', '#7fcf94', '#66b884']),
  HEDGE(960, 540, 240, 60, ['#b9ecb0', '#7fcf94', '#66b884']),
  HEDGE(1240, 540, 330, 60, ['#b9ecb0', '#7fcf94', '#66b884']),
  // The gate, with a bird cut out of leaves on top.
  `<path d="M610 612V420q0-130 190-130t190 130v192H884V440q0-50-84-50t-84 50v172z" fill="${GREEN[1]}"/><path d="M884 612V440q0-50-84-50V290q190 0 190 130v192z" fill="${GREEN[2]}" opacity=".55"/><path d="M624 430q0-126 176-126" fill="none" stroke="${GREEN[0]}" stroke-width="16" stroke-linecap="round"/>`,
  `<path d="M770 292q-10-30 16-40q4-30 34-26q26 4 20 32q22 6 14 34z" fill="${GREEN[1]}"/><path d="M838 232l20 8l-20 8z" fill="#f59e0b"/><circle cx="824" cy="238" r="4" fill="#14442f"/>`,
  ...[
    [650, 500, '#fb7185'],
    [690, 390, '#fff'],
    [900, 360, '#fde047'],
    [948, 470, '#fb7185'],
    [640, 580, '#fde047'],
    [930, 570, '#fff'],
  ].map(([x, y, color]) => `<circle cx="${x}" cy="${y}" r="10" fill="${color}"/>`),
  HEDGE(140, 632, 440, 110, GREEN),
  HEDGE(1022, 632, 420, 110, GREEN),
  // Steps of the path between the walls.
  '<path d="M716 612h168q30 70 100 130t120 158H496q50-100 120-158t100-130z" fill="#ffefcb"/><path d="M690 660h220M640 720h320M576 800h448" stroke="#dcbf8c" stroke-width="7"/>',
  HEDGE(-60, 800, 480, 130, ['#6fcf86', '#2f9462', '#1f744e']),
  HEDGE(1200, 800, 480, 130, ['#6fcf86', '#2f9462', '#1f744e']),
  '<path d="M0 790h420l60 110H0zM1200 790h400v110h-460z" fill="#1f744e"/>',
  at(350, 660, 1.3, bloom('#fb7185')),
  at(1290, 664, 1.4, bloom('#fde68a', '#b45309')),
);

/**
 * Keeps the slot order of GREEN, lightest first, but is used by index only, because these walls
 * slant and HEDGE draws upright blocks. The left wall takes the middle tone and the right wall the
 * darkest. Both end at the gate: the left at x 610, the right at x 990, each from y 380 to 620,
 * which is exactly the gate's outline, so moving one means moving all three. The gate's leafy edge
 * fits that width too, with seven scallops of 48 and a last one of 44 making 380. The corner
 * leaves and wall strokes repeat these colours as literals, so a new palette must be changed there
 * as well.
 */
const NIGHT_GREEN = ['#5a8fc4', '#2c5f8f', '#1d4373'];

/** The maze at midnight. Somebody is looking out of the leaves, kindly. */
export const MAZE_DARK = backdrop(
  sky([0, '#1f1d63'], [0.5, '#46439f'], [0.9, '#8f84dc']),
  stars(90, 400),
  halo(360, 170, 330, '#fff1c4', 0.55),
  '<path d="M380 112a62 62 0 1 0 30 104a54 54 0 0 1-30-104z" fill="#fff6dc"/>',
  '<path d="M0 520h1600v100H0z" fill="#34519b"/>',
  land('580h1600', '#3a5a9a'),
  // Two high walls that run towards the gate.
  `<path d="M0 160l610 220v240L0 900z" fill="${NIGHT_GREEN[1]}"/><path d="M0 160l610 220v26L0 220z" fill="${NIGHT_GREEN[0]}"/><path d="M1600 130L990 380v240l610 280z" fill="${NIGHT_GREEN[2]}"/><path d="M1600 130L990 380v26l610-206z" fill="#3f74a8"/>`,
  '<path d="M120 330l90 30M300 500l70 12M90 560l120 0M420 420l60 16M1180 440l70-20M1400 520l100-10M1290 620l90 16M1480 330l70-26" stroke="#5a8fc4" stroke-width="8" stroke-linecap="round" opacity=".5"/>',
  halo(800, 470, 300, '#f97316', 0.62),
  `<path d="M610 620V380h380v240H900V500q0-70-100-70t-100 70v120z" fill="#24507f"/><path d="M610 392q24-26 48 0q24-26 48 0q24-26 48 0q24-26 48 0q24-26 48 0q24-26 48 0q24-26 48 0q24-26 44 0v-20H610z" fill="${NIGHT_GREEN[0]}"/>`,
  '<path d="M700 620V500q0-70 100-70t100 70v120z" fill="#ffb766"/><path d="M724 620V510q0-56 76-56t76 56v110z" fill="#ffe0a0"/>',
  at(800, 380, 1.1, lantern('#fbbf24')),
  '<path d="M700 616h200q50 90 130 150t150 134H420q60-70 150-134t130-150z" fill="#8f86c4"/><path d="M690 640h220q-30 60-110 60t-110-60z" fill="#ffcf9a" opacity=".55"/>',
  // The eyes.
  halo(1190, 520, 90, '#ffd84d', 0.5),
  '<ellipse cx="1172" cy="520" rx="13" ry="16" fill="#ffe680"/><ellipse cx="1212" cy="518" rx="13" ry="16" fill="#ffe680"/><ellipse cx="1168" cy="522" rx="5" ry="10" fill="#1d1a4a"/><ellipse cx="1208" cy="520" rx="5" ry="10" fill="#1d1a4a"/>',
  ...[
    [470, 600],
    [560, 540],
    [350, 690],
    [1090, 660],
  ].map(
    ([x, y]) =>
      `${halo(x!, y!, 40, '#e9ff8a', 0.7)}<circle cx="${x}" cy="${y}" r="5" fill="#fbffd6"/>`,
  ),
  '<path d="M0 900V740q110-30 160 40t120 120zM1600 900V730q-120-20-170 50t-110 120z" fill="#17225a"/>',
  at(80, 890, 1.4, leaves('#2c5f8f', '#1d4373')),
  mirrored(1520, 895, 1.4, leaves('#2c5f8f', '#1d4373')),
);
