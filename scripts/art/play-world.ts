import { bexi } from './bexi.ts';
import { part, scene } from './parts.ts';

/** The card of the variable island: Bexi has found a line of code that shines on the beach. */

const WIDTH = 640;
const HEIGHT = 400;

const DEFS = `
  <linearGradient id="sky" x2="0" y2="1"><stop stop-color="#5cc0f0"/><stop offset="1" stop-color="#e4f8f4"/></linearGradient>
  <linearGradient id="sea" x2="0" y2="1"><stop stop-color="#2a9fd6"/><stop offset="1" stop-color="#7fe5df"/></linearGradient>
  <radialGradient id="glow"><stop stop-color="#fff3b0"/><stop offset=".25" stop-color="#fff3b0" stop-opacity=".62"/><stop offset=".5" stop-color="#fff3b0" stop-opacity=".3"/><stop offset=".75" stop-color="#fff3b0" stop-opacity=".09"/><stop offset="1" stop-color="#fff3b0" stop-opacity="0"/></radialGradient>`;

const SEA = `
  <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>
  ${part('cloud', 300, 92, { size: 0.62, opacity: 0.9 })}
  ${part('cloud', 596, 66, { size: 0.8 })}
  <path d="M214 178q34-34 74-16q40-30 78 0q24-6 36 16z" fill="#7cc9b8"/>
  <rect y="176" width="${WIDTH}" height="120" fill="url(#sea)"/>
  <path d="M40 200h44M150 216h60M330 196h34M20 236h36M560 204h50M250 238h30" stroke="#d8fbf6" stroke-width="4" stroke-linecap="round" opacity=".8"/>
  ${part('boat', 44, 200, { size: 0.46, color: '#ff5c8a' })}`;

const BEACH = `
  <path d="M-20 300q130-62 330-62t350 40v140H-20z" fill="#fff"/>
  <path d="M-20 308q130-62 330-62t350 40v140H-20z" fill="#dcae72"/>
  <path d="M-20 322q130-66 330-66t350 40v140H-20z" fill="#ffe3a3"/>
  <path d="M300 400q-10-40 60-62t160 4q70 20 140 10v60z" fill="#fff0c8"/>`;

/** A crystal with its lit side, its shade and a glint. */
const crystal = (x: number, y: number, size: number, turn: number) => `
  <g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">
    <path d="M0-100L46-18L0 74L-46-18z" fill="#f59e0b"/><path d="M0-100L10-10L0 74L-46-18z" fill="#ffd23f"/>
    <path d="M0-100L46-18L10-10z" fill="#fbb836"/><path d="M-30-22L-6-66" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".85"/>
  </g>`;

/** A line of code without words, which suits both reading directions. */
const LINE = `
  <g transform="translate(444 316)"><rect x="-84" y="-25" width="168" height="54" rx="16" fill="#b45309" opacity=".35"/>
    <rect x="-84" y="-28" width="168" height="52" rx="16" fill="#fff" stroke="#f59e0b" stroke-width="6"/>
    <rect x="-60" y="-10" width="42" height="16" rx="8" fill="#2b2150"/><path d="M-6-6h14M-6 2h14" stroke="#f59e0b" stroke-width="5" stroke-linecap="round"/>
    <g fill="#f59e0b"><circle cx="28" cy="-2" r="8"/><circle cx="50" cy="-2" r="8"/></g></g>`;

const SHELL = `
  <g transform="translate(590 356)"><ellipse cx="6" cy="8" rx="46" ry="9" fill="#b7793f" opacity=".4"/>
    <path d="M-40 2q-8-44 40-50q48 6 40 50q-40 12-80 0z" fill="#c94f82"/><path d="M-40 2q-8-44 38-50q42 8 34 50q-34 10-72 0z" fill="#f58fb8"/>
    <path d="M-2-46q-26 18-24 50M-2-46v52M-2-46q24 18 22 50" fill="none" stroke="#ffc2da" stroke-width="5" stroke-linecap="round"/></g>`;

const STARS = [
  [176, 92, 0.13],
  [222, 62, 0.16],
  [278, 50, 0.2],
]
  .map(([x, y, size]) => part('star', x!, y!, { size, color: '#ffd23f' }))
  .join('');

const FOUND = `
  ${part('palm', 578, 306, { size: 2.3, color: '#34b56a' })}
  ${part('palm', 318, 262, { size: 1.1, color: '#3fbf6e' })}
  <circle cx="438" cy="190" r="190" fill="url(#glow)"/>
  <ellipse cx="444" cy="348" rx="112" ry="22" fill="#f59e0b" opacity=".35"/>
  <ellipse cx="444" cy="346" rx="112" ry="22" fill="none" stroke="#fff" stroke-width="6"/>
  ${crystal(376, 238, 0.52, -16)}${crystal(500, 242, 0.46, 18)}${crystal(438, 196, 1.12, 0)}
  ${LINE}${SHELL}${STARS}`;

const BEXI = `
  <ellipse cx="142" cy="374" rx="84" ry="13" fill="#b7793f" opacity=".45"/>
  <g transform="translate(136 158) scale(2.16)">${bexi({ arms: [18, 112], gaze: [1, -0.5], antenna: 8 })}</g>`;

export const PLAY_WORLD = {
  width: WIDTH,
  height: HEIGHT,
  drawing: scene(WIDTH, HEIGHT, `<defs>${DEFS}</defs>${SEA}${BEACH}${FOUND}${BEXI}`),
};
