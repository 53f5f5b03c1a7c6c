/*
 * Builds SVG scenes of an obstacle course out of text fragments: one card and three level
 * pictures. Small functions place a coin, a barrel, an island or a leaping Bexi at a point, and
 * each scene hands its fragments to cardPicture, listed from the sky to the foreground. LAND and
 * ARCH serve more than one scene, so a change to them shows in each; the level pictures shrink and
 * move the arch with a transform instead of redrawing it. The constants are evaluated from top to
 * bottom on import, so a fragment has to be declared above the scene that uses it.
 */
import { type BexiPose, bexi } from './bexi.ts';
import { part } from './parts.ts';
import { cardPicture, glow, sky, standing } from './scenery.ts';

/**
 * The obstacle course: on its card, the road leads over a gap and past a barrel to a bright arch;
 * the pictures of its levels show what waits there.
 */

const coin = (x: number, y: number, size: number) => `
  <g transform="translate(${x} ${y}) scale(${size})"><ellipse cx="3" rx="17" ry="20" fill="#c2760c"/><ellipse rx="17" ry="20" fill="#ffd23f"/>
    <ellipse rx="9" ry="12" fill="none" stroke="#f59e0b" stroke-width="4"/><path d="M-10-8q3-6 8-8" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round"/></g>`;

/**
 * Shared by the card and the training picture. Both hills span x -20 to 660, and the nearer one
 * closes at y 310. Nothing is painted below that, so in the card the gap between the two roads
 * shows the layer that came before.
 */
const LAND = `
  ${part('cloud', 300, 82, { size: 0.6, opacity: 0.9 })}${part('cloud', 606, 70, { size: 0.7 })}
  <path d="M-20 226q120-50 250-22t190-12t240-4v80H-20z" fill="#a9dcc4"/>
  <path d="M-20 262q90-46 210-26t200 2t270-18v90H-20z" fill="#7cc98a"/>`;

/** The far road with the arch, the gap, and the near road on which Bexi stands. */
const ROAD = `
  <path d="M300 296h304v34q-20 24-60 26H360q-44-4-60-28z" fill="#8a5f3c"/><path d="M480 296h124v34q-20 24-60 26h-30z" fill="#6b2a7a" opacity=".26"/>
  <path d="M330 254h244l34 44H294z" fill="#5cc06c"/><path d="M372 254h160l22 44H346z" fill="#f1e8d6"/>
  <path d="M426 254l-10 44M478 254l10 44M362 272h180" stroke="#cdbf9f" stroke-width="3.5"/>
  <path d="M-20 352h366l52 60H-20z" fill="#5cc06c"/><path d="M40 352h250l40 60H10z" fill="#f1e8d6"/>
  <path d="M112 352l-22 60M206 352l12 60M28 378h280" stroke="#cdbf9f" stroke-width="4"/>
  <path d="M346 352l52 60h-16l-50-60z" fill="#fff" opacity=".6"/>`;

/**
 * Five balls along the arch, from left to right. The colors decide how many there are, but the
 * divisor in the angle is fixed, so another color needs another divisor too.
 */
const BALLS = ['#ff5c8a', '#2dd4a7', '#9b7bff', '#38bdf8', '#ff9f43'].map((color, index) => {
  // Steps of 30 degrees from 30 to 150, which leaves both feet of the arch free. A sixth color
  // would land at 180 degrees, on the right foot.
  const angle = (Math.PI * (index + 1)) / 6;
  // The radius of 96 is that of the arch's band. Both terms are subtracted: the cosine so that the
  // row starts on the left, the sine because y grows downwards in SVG. Index 0 gives about (368.9,
  // 108), index 2 the top at (452, 60).
  const [x, y] = [452 - 96 * Math.cos(angle), 156 - 96 * Math.sin(angle)];
  // One decimal keeps long floating-point tails out of the file. The highlight starts 10 left of
  // the ball's middle and 4 above it, so for the first ball at (358.9, 104.0).
  return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="19" fill="${color}"/><path d="M${(x - 10).toFixed(1)} ${(y - 4).toFixed(1)}q2-7 8-9" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`;
});

/** The goal, in the middle of the far road. */
const ARCH = `
  ${glow(452, 176, 170, '#fff3b0')}
  <ellipse cx="362" cy="282" rx="26" ry="6" fill="#172554" opacity=".25"/><ellipse cx="556" cy="282" rx="26" ry="6" fill="#172554" opacity=".25"/>
  <rect x="342" y="150" width="28" height="132" rx="10" fill="#ff5c8a"/><path d="M361 152h9v130h-9z" fill="#6b2a7a" opacity=".26"/>
  <rect x="534" y="150" width="28" height="132" rx="10" fill="#38bdf8"/><path d="M553 152h9v130h-9z" fill="#17154a" opacity=".26"/>
  <path d="M356 158a96 96 0 0 1 192 0" fill="none" stroke="#e0a92a" stroke-width="26"/><path d="M353 156a97 97 0 0 1 192-3" fill="none" stroke="#ffd23f" stroke-width="20"/>
  ${BALLS.join('')}`;

/** A barrel that rolls towards the viewer, standing on a point. */
const barrel = (x: number, y: number, size: number, turn = -7) => `
  <ellipse cx="${x + 4}" cy="${y}" rx="${75 * size}" ry="${10 * size}" fill="#172554" opacity=".25"/>
  <g transform="translate(${x} ${y - 48 * size}) rotate(${turn}) scale(${size})"><rect x="-64" y="-46" width="128" height="92" rx="26" fill="#7c5ce0"/><rect x="-64" y="-46" width="128" height="62" rx="24" fill="#9b7bff"/>
    <rect x="-20" y="-50" width="40" height="100" rx="8" fill="#e4daff"/><path d="M-42-47v94M42-47v94" stroke="#3d3183" stroke-width="11"/>
    <path d="M-54-26q1-10 8-13M-12-38h14" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/></g>`;

/**
 * Three coins that climb over the gap towards the arch and grow on the way. The exclamation marks
 * satisfy the type checker and test nothing at run time: a row with two numbers would write
 * "undefined" into the scale.
 */
const COINS = [
  [262, 262, 0.8],
  [296, 222, 0.86],
  [344, 206, 0.92],
]
  .map(([x, y, size]) => coin(x!, y!, size!))
  .join('');

/**
 * ROAD is listed after ARCH, so the far edge of the road at y 254 covers the feet of the posts,
 * which go down to 282. The barrel and the coins follow the road in order to lie over it, and Bexi
 * comes last, in front of everything.
 */
export const COURSE_CARD = cardPicture(
  sky('#4ea5f0', '#a5d8fb', '#e3f4ff'),
  LAND,
  ARCH,
  ROAD,
  barrel(470, 288, 0.88),
  COINS,
  part('bush', 20, 350, { size: 0.7, color: '#34a85e' }),
  standing(142, 376, 216, { arms: [24, 122], gaze: [1, -0.5], antenna: -10, eyes: 'happy' }),
);

/** A piece of the course that hangs in the air; x and y are the middle of its top. */
const island = (x: number, y: number, width: number) => `
  <g transform="translate(${x} ${y})"><path d="M${-width / 2} 0h${width}v16q-${width * 0.12} 34-${width * 0.36} 36h-${width * 0.28}q-${width * 0.24}-2-${width * 0.36}-36z" fill="#7a5ab0"/>
    <path d="M${width * 0.12} 0h${width * 0.38}v16q-${width * 0.12} 34-${width * 0.36} 36h-${width * 0.1}z" fill="#2b1a5c" opacity=".28"/>
    <rect x="${-width / 2 - 6}" y="-12" width="${width + 12}" height="24" rx="12" fill="#6fd3a8"/><rect x="${-width / 2 - 6}" y="-14" width="${width + 12}" height="16" rx="8" fill="#a5f0cf"/></g>`;

/** Bexi in the air, its feet at a point. */
const leaping = (x: number, y: number, height: number, pose: BexiPose) =>
  `<g transform="translate(${x} ${y - height}) scale(${height / 100})">${bexi(pose)}</g>`;

/**
 * Drawn around its own foot, with y 0 at the bottom and the plate's top at -46, so that a scene
 * can place it by the point it stands on. Four bars, 9 apart, alternate between 36 and 32 wide and
 * read as a coil.
 */
const SPRING = `
  <path d="M-18 0h36M-16-9h32M-18-18h36M-16-27h32" stroke="#475a8a" stroke-width="6" stroke-linecap="round"/>
  <rect x="-30" y="-44" width="60" height="15" rx="7" fill="#9f1239"/><rect x="-30" y="-46" width="60" height="12" rx="6" fill="#ff5c8a"/>`;

/**
 * Joined without a separator, since the map would otherwise put commas between the paths. In
 * TRAINING the string comes after the rope, so the flags hide the rope where they hang.
 */
const PENNANTS = ['#ff5c8a', '#ffd23f', '#2dd4a7', '#38bdf8', '#9b7bff', '#ff9f43']
  .map((color, index) => {
    // Half of a sine wave imitates the sag of the rope. The added 0.5 makes the row symmetrical:
    // the first and the last flag both hang at y 68.7, the two in the middle at 87.1.
    const [x, y] = [46 + index * 104, 62 + 26 * Math.sin((Math.PI * (index + 0.5)) / 6)];
    // The outline has the color of the filling; with its round joins it softens the three corners.
    return `<path d="M${x} ${y.toFixed(1)}l22 38l22-38z" fill="${color}" stroke="${color}" stroke-width="5" stroke-linejoin="round"/>`;
  })
  .join('');

/**
 * Scaling by 0.92 and moving by -94 brings the arch's middle from x 452 to 322, onto the center
 * line of the path. Its feet land at 282 * 0.92 + 22 = 281, just below the edge of the grass at
 * 280, which is painted afterwards and hides them.
 */
const TRAINING = cardPicture(
  sky('#4ea5f0', '#a5d8fb', '#e3f4ff'),
  LAND,
  `<path d="M-10 56q330 66 660 0" fill="none" stroke="#fff" stroke-width="5"/>${PENNANTS}`,
  `<g transform="translate(-94 22) scale(.92)">${ARCH}</g>`,
  `<path d="M-20 280h680v130H-20z" fill="#5cc06c"/><path d="M258 280h128l150 130H108z" fill="#f1e8d6"/>
  <path d="M322 280v130M226 308h192M172 354h300" stroke="#cdbf9f" stroke-width="4"/>`,
  part('bush', 70, 322, { size: 0.8, color: '#34a85e' }),
  part('flower', 596, 372, { size: 0.56, color: '#fb7185' }),
  part('tree', 560, 300, { size: 1.1, color: '#34a85e' }),
  [coin(208, 350, 0.9), coin(446, 350, 0.9)].join(''),
  standing(330, 388, 176, { arms: [122, 122], eyes: 'happy', antenna: 8 }),
);

/**
 * The road falls from y 150 on the right to 332 on the left, about 0.27 for each unit of x, and is
 * 34 thick. A barrel's point has to lie in that band: at x 418 it covers 215 to 249, and the
 * barrel stands at 230. Moving one sideways therefore means changing its y as well. Bexi's feet at
 * 190 clear the top of the last barrel, which is near 210.
 */
const VALLEY = cardPicture(
  sky('#f472b6', '#fbcfe8', '#fff1e0'),
  `<circle cx="470" cy="108" r="40" fill="#fff3c4"/>${glow(470, 108, 130, '#fff3c4')}
  <path d="M-20 60q70 6 104 70t92 90t120 60v130H-20z" fill="#c2557f"/><path d="M-20 120q50 10 84 70t100 110t110 60v50H-20z" fill="#a33d6b"/>
  <path d="M660 40q-80 20-96 84t-82 96t-140 56v134h318z" fill="#d96c8f"/>`,
  `<path d="M660 170L-20 352v60h680z" fill="#8a4a2f"/><path d="M660 150L-20 332v34l680-182z" fill="#f1d5b0"/><path d="M660 150L-20 332v10l680-182z" fill="#fff0d8"/>`,
  barrel(574, 186, 0.62, -22),
  barrel(418, 230, 0.8, -30),
  `<g fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".85"><path d="M500 148l34-12M506 172l26-8M640 118l24-8"/></g>`,
  barrel(196, 282, 0.74, -14),
  leaping(178, 190, 164, { arms: [120, 96], gaze: [0.8, 1], antenna: -18 }),
);

/**
 * The small arch belongs to the first island: its middle comes to 452 * 0.62 + 242 = 522, the
 * island's x, and its feet to 173, where the grass begins at 172. If one moves, the other must
 * follow. Clouds are listed between the far islands and the near one, so they can veil the far
 * ones without covering Bexi's starting place.
 */
const PEAK = cardPicture(
  sky('#5b3fb5', '#a78bfa', '#fbcfe8'),
  `${part('star', 92, 70, { size: 0.2, color: '#fef08a' })}${part('star', 232, 46, { size: 0.14, color: '#fef08a' })}${part('star', 356, 84, { size: 0.16, color: '#fef08a' })}
  <g transform="translate(242 -2) scale(.62)">${ARCH}</g>`,
  island(522, 186, 190),
  island(330, 262, 118),
  `${part('cloud', 80, 326, { size: 1.5 })}${part('cloud', 590, 350, { size: 1.6 })}${part('cloud', 420, 396, { size: 1.5 })}`,
  island(144, 336, 200),
  `<g transform="translate(206 324) scale(.9)">${SPRING}</g>`,
  [coin(300, 212, 0.76), coin(352, 196, 0.76), coin(404, 166, 0.76)].join(''),
  leaping(206, 232, 158, { arms: [130, 130], gaze: [1, -0.8], antenna: 12 }),
  part('cloud', 40, 408, { size: 1.6 }),
);

/**
 * COURSE_CARD is not in this map and has its own export, so code that goes through these entries
 * does not meet it.
 */
export const COURSE_PICTURES = {
  'illustrations/course-tutorial.svg': TRAINING,
  'illustrations/course-barrel-valley.svg': VALLEY,
  'illustrations/course-cloud-peak.svg': PEAK,
};
