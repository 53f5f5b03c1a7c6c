/** The picture behind the words of a certificate, and Bexi holding up its stars. */
import { bexi } from './bexi.ts';
import { part, scene } from './parts.ts';

const FLAGS = ['#fb7185', '#fbbf24', '#34d399', '#38bdf8', '#a78bfa', '#fb7185', '#fbbf24'];

/** A string of flags from the upper corner: each hangs from a point of the curve. */
const flags = `<path d="M-12 92Q150 118 318-14" fill="none" stroke="#92400e" stroke-width="2.5"/>${FLAGS.map(
  (color, index) => {
    const u = 0.1 + index * 0.125;
    const x = -12 * (1 - u) ** 2 + 300 * u * (1 - u) + 318 * u * u;
    const y = 92 * (1 - u) ** 2 + 236 * u * (1 - u) - 14 * u * u;
    const tilt = (Math.atan2(26 * (1 - u) - 132 * u, 162 * (1 - u) + 168 * u) * 180) / Math.PI;
    return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${tilt.toFixed(1)})"><path d="M-15 0h30l-12 32q-3 6-6 0z" fill="${color}"/><path d="M4 0h11l-12 32q-1 3-3 3z" fill="#172554" opacity=".22"/></g>`;
  },
).join('')}`;

const WIDTH = 1012;

/** Smaller and smaller stars in a curve down both sides. */
const stars = [
  [286, 246, 0.34],
  [220, 284, 0.27],
  [172, 338, 0.21],
  [144, 404, 0.16],
].flatMap(([x, y, size], index) =>
  [-1, 1].map((side) =>
    part('star', side < 0 ? x! : WIDTH - x!, y!, {
      size,
      color: '#fcd34d',
      turn: side * (14 + index * 12),
    }),
  ),
);

const frame = scene(
  WIDTH,
  679,
  `${flags}<g transform="matrix(-1 0 0 1 ${WIDTH} 0)">${flags}</g>${stars.join('')}
  <path d="M0 604q180-44 380-12t330-6q170-26 302 14v80H0z" fill="#dff3e2"/>
  ${part('pine', 60, 622, { size: 0.92, color: '#86d0a3' })}
  ${part('tree', 142, 636, { size: 1.16, color: '#7fcf90' })}
  ${part('bush', 236, 634, { size: 0.56, color: '#8fd69b' })}
  ${part('house', 868, 630, { size: 1.02, color: '#f7988b' })}
  ${part('tree', 958, 640, { size: 1.2, color: '#7fcf90' })}
  ${part('pine', 792, 626, { size: 0.7, color: '#86d0a3' })}
  <path d="M0 640q220-30 470-8t542-4v51H0z" fill="#bfe8c4"/>
  ${part('flower', 316, 664, { size: 0.42, color: '#fb9bb4' })}
  ${part('flower', 344, 670, { size: 0.3, color: '#fdba74' })}
  ${part('flower', 690, 662, { size: 0.42, color: '#b9a2fb' })}
  ${part('flower', 662, 668, { size: 0.3, color: '#fb9bb4' })}
  ${part('bush', 28, 676, { size: 0.7, color: '#62c07e' })}`,
);

/** Bexi with a star in each hand. */
const award = scene(
  400,
  212,
  `<g transform="translate(200 108)">${part('star', -108, 8, { size: 1.08, color: '#fbbf24', turn: -16 })}${part('star', 108, 8, { size: 1.08, color: '#fbbf24', turn: 16 })}
  <ellipse cy="98" rx="62" ry="7" fill="#1e293b" opacity=".14"/>
  <g transform="translate(0 -68) scale(1.66)">${bexi({ arms: [152, 152], eyes: 'happy', antenna: -6 })}</g></g>`,
);

export const CERTIFICATE_PICTURES = {
  'illustrations/certificate-frame.svg': frame,
  'illustrations/certificate-award.svg': award,
};
