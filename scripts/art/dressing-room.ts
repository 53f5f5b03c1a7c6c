/**
 * The room in which a child dresses Bexi. It stands behind and around the robot, so each of its
 * pictures keeps its middle or its upper part free.
 */
import { svg } from './icon.ts';

/**
 * Each row holds the middle of a bulb and its color. The bulb is painted over the lower end of its
 * socket. These points are set by hand and not computed from the wire in SHELF, so a different
 * curve there needs new values here.
 */
const LAMPS = [
  [198, 24, '#38bdf8'],
  [262, 32, '#ffd23f'],
  [330, 33, '#ff8fae'],
  [396, 36, '#2dd4a7'],
  [452, 32, '#ffd23f'],
]
  .map(
    ([x, y, color]) =>
      `<g transform="translate(${x} ${y})"><path d="M-3-12h6v6h-6z" fill="#5b5180"/><circle r="8" fill="${color}"/><circle cx="-2.5" cy="-2.5" r="2.5" fill="#fff"/></g>`,
  )
  .join('');

/** A tin that has been poured from. */
const tin = (x: number, paint: string, surface: string) => `
  <g transform="translate(${x} 130)"><path d="M-19-34h38v30q0 6-19 6t-19-6z" fill="#94a3b8"/><path d="M-19-34h31v36q-6 1-12 1q-19 0-19-7z" fill="#e2e8f0"/>
    <path d="M-19-34h38v12q-3 7-6 0q-3-5-7 2v8q-4 6-8 0v-8q-3-7-7 0q-5 6-10-2z" fill="${paint}"/><ellipse cy="-34" rx="19" ry="5.5" fill="${surface}"/></g>`;

/**
 * The top of the board lies at y 132. The pot and the cup are drawn upwards from their own y 0 and
 * placed at 132, whereas a tin is placed at 130 because its rounded bottom reaches 2 lower. The
 * wire runs from x 160 to 480, past both edges of the 180 to 460 that the picture shows, so its
 * ends stay out of sight.
 */
const SHELF = `
  <path d="M160 20q80 28 160 2t160-2" fill="none" stroke="#7b8fc4" stroke-width="3"/>${LAMPS}
  <path d="M212 142v16l-12 0zM428 142v16l12 0z" fill="#a8653f"/><path d="M190 132h260v12H190z" fill="#c98a5a"/><path d="M190 132h260v5H190z" fill="#f0bd8b"/>
  ${tin(222, '#ff5c8a', '#ffa3bd')}${tin(268, '#38bdf8', '#a5dcfb')}${tin(314, '#ffd23f', '#ffeaa0')}
  <g transform="translate(364 132)"><path d="M-15-26h30l-4 26h-22z" fill="#fb8b6a"/><path d="M6-26h9l-4 26h-9z" fill="#b4533a" opacity=".5"/><path d="M0-24q-24-6-22-30q20 4 22 30q-4-30 8-40q14 20-8 40q12-20 26-18q0 16-26 18z" fill="#34b37a"/></g>
  <g transform="translate(414 132)"><path d="M-16-40h32q0 26-12 30v6h8v4h-24v-4h8v-6q-12-4-12-30z" fill="#ffc928"/><path d="M6-40h10q0 26-12 30v10h8h-8z" fill="#d97706" opacity=".5"/>
    <path d="M-16-34h-8q0 14 11 15M16-34h8q0 14-11 15" fill="none" stroke="#ffc928" stroke-width="4"/><path d="M-9-35q0 12 4 17" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round"/></g>`;

/**
 * Drawn upwards from the middle of the pot's foot. The leaves start at y -50, inside the rim, and
 * come after it, so they seem to grow out over the edge.
 */
const PLANT = `
  <path d="M-22-44h44l-6 44h-32z" fill="#ff8fae"/><path d="M8-44h14l-6 44H4z" fill="#a3265a" opacity=".35"/><path d="M-26-52h52v12h-52z" fill="#ffb3c7"/>
  <path d="M0-50q-34-20-30-62q30 14 30 62q-8-60 6-84q24 36-6 84q8-40 32-48q6 34-32 48z" fill="#34b37a"/><path d="M0-50q-2-50 6-84q24 36-6 84z" fill="#1f8a5b" opacity=".5"/>`;

/**
 * The jar comes last so that its front, which begins at y -62, hides the lower ends of the handles
 * at -60.
 */
const BRUSHES = `
  <path d="M-9-60l-12-50M4-60l2-62M12-60l14-44" stroke="#c98a5a" stroke-width="7" stroke-linecap="round"/>
  <path d="M-27-106q-6-22 0-32q12 8 12 28z" fill="#38bdf8"/><path d="M0-118q-4-24 5-36q10 12 8 36z" fill="#ff5c8a"/><path d="M20-102q2-22 14-28q6 14-2 32z" fill="#ffd23f"/>
  <path d="M-22-62h44v56q0 6-22 6t-22-6z" fill="#8cc4ff"/><path d="M8-62h14v56q0 4-14 5z" fill="#1e4fa8" opacity=".4"/>`;

/**
 * One outline for two paths in FLOOR: a dark copy 7 units lower gives the block its thickness. The
 * notch above and the tab below are both centered on x -8, as they must be for such blocks to fit
 * together.
 */
const BLOCK =
  'M-44-22a8 8 0 0 1 8-8h14q4 0 5 4q2 6 9 6t9-6q1-4 5-4h34a8 8 0 0 1 8 8v26a8 8 0 0 1-8 8H6q-4 0-5 4q-2 5-9 5t-9-5q-1-4-5-4h-14a8 8 0 0 1-8-8z';

/** A tin that fell over, and a block of a program. */
const FLOOR = `
  <path d="M58 112q-34-4-30-20q4-14 30-10q8-18 34-12q24 6 14 20q28 0 24 14q-8 12-72 8z" fill="#ff8fae"/><ellipse cx="142" cy="104" rx="9" ry="4.5" fill="#ff8fae"/><path d="M46 90q6-6 18-5" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".7"/>
  <g transform="translate(26 96) rotate(-64)"><path d="M-34-36h68v66q0 12-34 12t-34-12z" fill="#94a3b8"/><path d="M-34-36h54v76q-8 2-20 2q-34 0-34-12z" fill="#e2e8f0"/><path d="M-34-4h68v16h-68z" fill="#ff5c8a"/><ellipse cy="-36" rx="34" ry="10" fill="#cbd5e1"/><ellipse cy="-36" rx="27" ry="7" fill="#ff5c8a"/></g>
  <g transform="translate(238 102) rotate(-9)"><path d="${BLOCK}" transform="translate(0 7)" fill="#5b21b6"/><path d="${BLOCK}" fill="#a78bfa"/><rect x="2" y="-14" width="34" height="12" rx="6" fill="#fff" opacity=".8"/></g>`;

/**
 * The boxes differ because each cuts its own piece of the room. The table's box ends at y 214,
 * exactly where the plant and the brushes stand, and nothing is drawn between about x 190 and 450,
 * which keeps the middle free. With string keys the type accepts a misspelt path, which yields
 * undefined at run time.
 */
export const DRESSING_ROOM_PICTURES: Readonly<Record<string, string>> = {
  'illustrations/dressing-shelf.svg': svg('180 0 280 160', SHELF),
  'illustrations/dressing-table.svg': svg(
    '120 50 400 164',
    `<g transform="translate(157 214)">${PLANT}</g><g transform="translate(484 214)">${BRUSHES}</g>`,
  ),
  'illustrations/dressing-floor.svg': svg('0 0 280 120', FLOOR),
};
