import { bexi } from './bexi.ts';
import { part, scene } from './parts.ts';

/** The card of the 3D adventure: a road of levels leads through the lands to a lost chess piece. */

const DEFS = `
  <linearGradient id="sky" x2="0" y2="1"><stop stop-color="#5b8df0"/><stop offset=".5" stop-color="#c4b5fd"/><stop offset="1" stop-color="#ffe3ec"/></linearGradient>
  <linearGradient id="river" x2="0" y2="1"><stop stop-color="#7cc4f8"/><stop offset="1" stop-color="#3b82f6"/></linearGradient>
  <radialGradient id="glow"><stop stop-color="#fff3b0"/><stop offset=".25" stop-color="#fff3b0" stop-opacity=".62"/><stop offset=".5" stop-color="#fff3b0" stop-opacity=".3"/><stop offset=".75" stop-color="#fff3b0" stop-opacity=".09"/><stop offset="1" stop-color="#fff3b0" stop-opacity="0"/></radialGradient>
  <linearGradient id="beam" x2="0" y2="1"><stop stop-color="#fff3b0" stop-opacity="0"/><stop offset="1" stop-color="#fff3b0" stop-opacity=".8"/></linearGradient>`;

/** A round step of the road, seen from above: its top, its side, and a light rim. */
const pad = (x: number, y: number, size: number, color: string, side: string) => `
  <g transform="translate(${x} ${y}) scale(${size})"><ellipse cy="16" rx="62" ry="21" fill="${side}"/><rect x="-62" width="124" height="16" fill="${side}"/>
    <ellipse rx="62" ry="21" fill="${color}"/><ellipse rx="49" ry="15" fill="none" stroke="#fff" stroke-width="4" opacity=".55"/></g>`;

const lollipop = (x: number, y: number, size: number, color: string) => `
  <g transform="translate(${x} ${y}) scale(${size})"><rect x="-4" y="-66" width="8" height="66" rx="4" fill="#fff7ed"/>
    <circle cy="-86" r="32" fill="#9d2c5e" opacity=".5"/><circle cx="-2" cy="-88" r="31" fill="${color}"/>
    <path d="M-2-88a8 8 0 0 1 14 4a17 17 0 0 1-32 2a23 23 0 0 1 40-20" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round"/></g>`;

const LANDS = `
  <rect width="640" height="400" fill="url(#sky)"/>
  ${part('cloud', 318, 74, { size: 0.5, opacity: 0.85 })}${part('cloud', 592, 92, { size: 0.7 })}
  <path d="M176 190l58-62q10-9 20 0l44 44l34-30q8-7 17 0l58 52z" fill="#a5b4fc"/><path d="M228 134l6-6q10-9 20 0l12 12q-9 9-16 0q-9 9-22-6z" fill="#fff"/>
  <path d="M-20 204q170-44 330-20t350-14v90H-20z" fill="#e58fba"/><path d="M-20 198q170-44 330-20t350-14v84H-20z" fill="#fbc4de"/>
  ${lollipop(208, 206, 0.5, '#fb7185')}${lollipop(586, 214, 0.92, '#a78bfa')}${lollipop(328, 194, 0.42, '#38bdf8')}
  <path d="M-20 244q180-18 340-4t340-8v76H-20z" fill="#fff"/><path d="M-20 250q180-18 340-4t340-8v76H-20z" fill="url(#river)"/>
  <path d="M34 272h48M214 264h40M566 268h44M520 284h26" stroke="#dbeafe" stroke-width="4" stroke-linecap="round"/>
  <path d="M-20 296q150-28 330-12t350-8v140H-20z" fill="#fff"/><path d="M-20 302q150-28 330-12t350-8v140H-20z" fill="#2f8a4a"/>
  <path d="M-20 312q150-28 330-12t350-8v140H-20z" fill="#5cc06c"/><path d="M330 400q60-52 170-50t160-22v72z" fill="#84d47c"/>`;

const BRIDGE = `
  <path d="M352 322l26-92h54l24 92z" fill="#8a5a2b"/>
  <path d="M376 238h58M372 254h66M368 270h74M363 287h84M358 305h94" stroke="#d39a5c" stroke-width="11"/>
  <path d="M350 326l28-98M460 326l-26-98" stroke="#6f4520" stroke-width="7" stroke-linecap="round"/>`;

/** The white king, whose place a pepper mill has taken. */
const KING = `
  <path d="M372 60h120l22 142H350z" fill="url(#beam)"/><circle cx="432" cy="128" r="168" fill="url(#glow)"/>
  ${pad(432, 206, 1.32, '#fb923c', '#c2410c')}
  <g transform="translate(432 210)">
    <path d="M-46 0q0-17 15-21q15-34 13-74h36q-2 40 13 74q15 4 15 21q-46 14-92 0z" fill="#c9a86a"/>
    <path d="M-46-3q0-17 15-21q15-34 13-74h28q-3 46 10 78q4 12 0 25q-34 2-66-8z" fill="#fff6dc"/>
    <rect x="-29" y="-108" width="58" height="13" rx="6.5" fill="#c9a86a"/><rect x="-29" y="-108" width="48" height="11" rx="5.5" fill="#fff6dc"/>
    <path d="M-23-108q-15-26-9-43q32 12 64 0q6 17-9 43z" fill="#c9a86a"/><path d="M-23-108q-15-26-9-43q24 9 48 5q0 20-8 38z" fill="#fff6dc"/>
    <path d="M0-186v36M-13-173h26" stroke="#c9a86a" stroke-width="12" stroke-linecap="round"/><path d="M-1.5-187v36M-14-174h26" stroke="#fff6dc" stroke-width="8" stroke-linecap="round"/>
    <path d="M-19-142q0 10 4 20M-13-84q0 22-6 40" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/>
  </g>`;

const NEAR = `
  <path d="M286 400l74-70h92l-60 70z" fill="#d9b88a"/>
  ${pad(404, 340, 0.94, '#34d399', '#0f9f70')}${pad(302, 388, 1.2, '#34d399', '#0f9f70')}
  ${part('pine', 508, 352, { size: 0.92, color: '#22a55b' })}${part('tree', 572, 372, { size: 1.2, color: '#2fa85e' })}${part('pine', 632, 386, { size: 1.4, color: '#22a55b' })}
  ${part('mushroom', 478, 384, { size: 0.42, color: '#ef4444' })}${part('bush', 22, 332, { size: 0.7, color: '#34a85e' })}`;

const STARS = [
  [178, 96, 0.13],
  [226, 66, 0.16],
  [284, 50, 0.2],
]
  .map(([x, y, size]) => part('star', x!, y!, { size, color: '#ffd23f' }))
  .join('');

const BEXI = `
  <ellipse cx="142" cy="374" rx="84" ry="13" fill="#14532d" opacity=".4"/>
  <g transform="translate(136 158) scale(2.16)">${bexi({ arms: [18, 118], gaze: [1, -0.6], antenna: 8 })}</g>`;

export const ADVENTURE_CARD = scene(
  640,
  400,
  `<defs>${DEFS}</defs>${LANDS}${BRIDGE}${KING}${NEAR}${STARS}${BEXI}`,
);
