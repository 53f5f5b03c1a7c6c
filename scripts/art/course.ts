import { part } from './parts.ts';
import { cardPicture, glow, sky, standing } from './scenery.ts';

/** The card of the obstacle course: over a gap and past a barrel the road leads to a bright arch. */

const coin = (x: number, y: number, size: number) => `
  <g transform="translate(${x} ${y}) scale(${size})"><ellipse cx="3" rx="17" ry="20" fill="#c2760c"/><ellipse rx="17" ry="20" fill="#ffd23f"/>
    <ellipse rx="9" ry="12" fill="none" stroke="#f59e0b" stroke-width="4"/><path d="M-10-8q3-6 8-8" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round"/></g>`;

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

const BALLS = ['#ff5c8a', '#2dd4a7', '#9b7bff', '#38bdf8', '#ff9f43'].map((color, index) => {
  const angle = (Math.PI * (index + 1)) / 6;
  const [x, y] = [452 - 96 * Math.cos(angle), 156 - 96 * Math.sin(angle)];
  return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="19" fill="${color}"/><path d="M${(x - 10).toFixed(1)} ${(y - 4).toFixed(1)}q2-7 8-9" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`;
});

const ARCH = `
  ${glow(452, 176, 170, '#fff3b0')}
  <ellipse cx="362" cy="282" rx="26" ry="6" fill="#172554" opacity=".25"/><ellipse cx="556" cy="282" rx="26" ry="6" fill="#172554" opacity=".25"/>
  <rect x="342" y="150" width="28" height="132" rx="10" fill="#ff5c8a"/><path d="M361 152h9v130h-9z" fill="#6b2a7a" opacity=".26"/>
  <rect x="534" y="150" width="28" height="132" rx="10" fill="#38bdf8"/><path d="M553 152h9v130h-9z" fill="#17154a" opacity=".26"/>
  <path d="M356 158a96 96 0 0 1 192 0" fill="none" stroke="#e0a92a" stroke-width="26"/><path d="M353 156a97 97 0 0 1 192-3" fill="none" stroke="#ffd23f" stroke-width="20"/>
  ${BALLS.join('')}`;

/** It rolls towards whoever looks. */
const BARREL = `
  <ellipse cx="474" cy="288" rx="66" ry="9" fill="#172554" opacity=".25"/>
  <g transform="translate(470 246) rotate(-7) scale(.88)"><rect x="-64" y="-46" width="128" height="92" rx="26" fill="#7c5ce0"/><rect x="-64" y="-46" width="128" height="62" rx="24" fill="#9b7bff"/>
    <rect x="-20" y="-50" width="40" height="100" rx="8" fill="#e4daff"/><path d="M-42-47v94M42-47v94" stroke="#3d3183" stroke-width="11"/>
    <path d="M-54-26q1-10 8-13M-12-38h14" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/></g>`;

const COINS = [
  [262, 262, 0.8],
  [296, 222, 0.86],
  [344, 206, 0.92],
]
  .map(([x, y, size]) => coin(x!, y!, size!))
  .join('');

export const COURSE_CARD = cardPicture(
  sky('#4ea5f0', '#a5d8fb', '#e3f4ff'),
  LAND,
  ARCH,
  ROAD,
  BARREL,
  COINS,
  part('bush', 20, 350, { size: 0.7, color: '#34a85e' }),
  standing(142, 376, 216, { arms: [24, 122], gaze: [1, -0.5], antenna: -10, eyes: 'happy' }),
);
