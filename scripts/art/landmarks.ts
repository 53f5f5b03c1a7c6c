/**
 * What tells farm, coast and space apart. Drawn like the other parts: about 100 units high,
 * standing on (0, 0), with `currentColor` as the main colour.
 */

const SAIL = `<path d="M-2 0v-52h4v52z" fill="#b45309"/><path d="M3-50h11q3 0 3 3v30q0 3-3 3h-11z" fill="#fffaf0"/>
  <path d="M3-38h14M3-26h14" stroke="#e9cfa8" stroke-width="2.5"/>`;

/**
 * A sail points straight up from (0, 0), so plain rotation around the origin spreads the four like
 * a cross. The windmill then moves the cross to its hub at (0, -84) and tilts it by 20, which puts
 * the sails at 20, 110, 200 and 290 degrees. The hub's circle is painted afterwards and hides
 * where the poles meet.
 */
const SAILS = [0, 90, 180, 270]
  .map((turn) => `<g transform="rotate(${turn})">${SAIL}</g>`)
  .join('');

/**
 * Each number is the middle of a picket, 34 apart. A picket is 10 wide, with a darker strip on its
 * right side: the one at 34 runs from 29 to 39 and its strip from 35 to 39. The rails in `fence`
 * are drawn separately and end at 142, just past the last picket's edge at 141, so a sixth picket
 * at 170 would need longer rails too.
 */
const PICKETS = [0, 34, 68, 102, 136]
  .map(
    (x) =>
      `<path d="M${x - 5} 6v-38l5-6l5 6v38z" fill="#fff6e6"/><path d="M${x + 1} 6v-43l4 5v38z" fill="#efd6b4"/>`,
  )
  .join('');

/** The leaves on the right of a palm. */
const FRONDS = `<path d="M2-78q24-24 50-4q-24-4-34 8q-10 4-16-4z"/><path d="M2-78q26-6 38 20q-18-14-30-10q-8 0-8-10z"/>`;

/**
 * The values are bare SVG fragments without an outer element or ids, so one can be used several
 * times in a picture. Shapes are painted in the order they are written. Shade on the main colour
 * is a see-through dark blue, so it suits whatever colour is given; that is why the palm paints
 * `FRONDS` twice, first in the main colour and then as shade. Hay, fence and wheat have fixed
 * colours and ignore `currentColor`. The fence starts at the origin and runs to the right, so it
 * is not centred like the others.
 */
export const LANDMARKS = {
  windmill: `<path d="M-22 0l8-84h28l8 84z" fill="#fff7ed"/><path d="M8-84h6l8 84h-12z" fill="#fed7aa"/>
    <path d="M-18-82q-2-5 3-9l15-13l15 13q5 4 3 9z" fill="currentColor"/><path d="M4-100l11 9q5 4 3 9h-9z" fill="#172554" opacity=".25"/>
    <path d="M-7 0v-16a7 7 0 0 1 14 0v16z" fill="#b45309"/>
    <g transform="translate(0 -84) rotate(20)">${SAILS}<circle r="5" fill="#92400e"/></g>`,

  hay: `<rect x="-30" y="-40" width="64" height="42" rx="10" fill="#dcae5a"/><rect x="-30" y="-40" width="58" height="38" rx="10" fill="#f6d488"/>
    <circle cx="-12" cy="-21" r="19" fill="#fbe3a8"/><circle cx="-12" cy="-21" r="11" fill="none" stroke="#e2b868" stroke-width="3.5"/>
    <circle cx="-12" cy="-21" r="3.5" fill="#e2b868"/>`,

  fence: `<path d="M-6-25h148M-6-12h148" stroke="#ecd0aa" stroke-width="5.5" stroke-linecap="round"/>${PICKETS}`,

  wheat: `<path d="M0 0q-2-20 0-40M-12 0q-4-16-9-32M12 0q4-16 9-32" fill="none" stroke="#d99a2b" stroke-width="4" stroke-linecap="round"/>
    <g fill="#f3b93f"><ellipse cy="-48" rx="6" ry="13"/><ellipse cx="-23" cy="-40" rx="5.5" ry="12" transform="rotate(-16 -23 -40)"/>
    <ellipse cx="23" cy="-40" rx="5.5" ry="12" transform="rotate(16 23 -40)"/></g>`,

  palm: `<path d="M-6 0q8-40 2-76l9-2q10 38 3 78z" fill="#b45309"/><path d="M3 0q6-38 1-77l2-1q10 38 3 78z" fill="#8a4310"/>
    <g fill="currentColor"><path d="M2-78q-24-24-50-4q24-4 34 8q10 4 16-4z"/><path d="M2-78q-26-6-38 20q18-14 30-10q8 0 8-10z"/>
    <path d="M2-80q-10-28-36-26q20 6 24 20q6 8 12 6z"/><path d="M2-80q10-28 36-26q-20 6-24 20q-6 8-12 6z"/>${FRONDS}</g>
    <g fill="#172554" opacity=".25">${FRONDS}</g>`,

  lighthouse: `<path d="M-19 0l6-96h26l6 96z" fill="#fff7ed"/>
    <path d="M-17.5-24l1.5-24h32l1.5 24zM-14.5-72l1.5-24h26l1.5 24z" fill="currentColor"/><path d="M6-96h7l6 96h-11z" fill="#172554" opacity=".18"/>
    <rect x="-17" y="-102" width="34" height="7" rx="3" fill="#475a8a"/><rect x="-9" y="-120" width="18" height="18" fill="#fde047"/>
    <path d="M-14-119q-2-4 2-6l12-8l12 8q4 2 2 6z" fill="currentColor"/><path d="M-6 0v-14a6 6 0 0 1 12 0v14z" fill="#b45309"/>`,

  boat: `<path d="M1-78v62" stroke="#92400e" stroke-width="4"/><path d="M-3-72v52h-34q24-20 34-52z" fill="currentColor"/>
    <path d="M6-64q24 16 28 44h-28z" fill="#fff"/><path d="M-42-14h86q-4 20-20 20h-46q-16 0-20-20z" fill="#b45309"/>
    <path d="M-42-14h86l-2 7h-82z" fill="#f59e0b"/>`,

  rocket: `<path d="M-9-10q-4 14 9 28q13-14 9-28z" fill="#fb923c"/><path d="M-5-10q-2 9 5 17q7-8 5-17z" fill="#fde047"/>
    <path d="M-18-44q-16 12-14 38l16-10zM18-44q16 12 14 38l-16-10z" fill="#e11d48"/>
    <path d="M0-116q24 26 20 72q-2 22-9 34h-22q-7-12-9-34q-4-46 20-72z" fill="#f4f1ff"/><path d="M0-116q24 26 20 72q-2 22-9 34h-9q12-52-2-106z" fill="#c9c2f2"/>
    <path d="M0-116q12 13 17 32q-17 6-34 0q5-19 17-32z" fill="currentColor"/><circle cy="-60" r="10" fill="#475a8a"/><circle cx="-1" cy="-61" r="7" fill="#7dd3fc"/>`,

  planet: `<circle cy="-40" r="34" fill="currentColor"/><path d="M20-67a34 34 0 1 1-46 50q44 6 46-50z" fill="#172554" opacity=".22"/>
    <path d="M-30-26q-30 16-20 20q14 6 56-14q46-22 36-32q-6-5-28 4" fill="none" stroke="#fff" stroke-opacity=".75" stroke-width="6" stroke-linecap="round"/>
    <path d="M-22-52q4-10 14-14" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".45"/>`,

  rock: `<path d="M-32 2q-4-18 12-26q16-12 30 2q18 2 24 24q-34 8-66 0z" fill="#172554" opacity=".35"/>
    <path d="M-33 0q-4-18 12-26q16-12 30 2q14 2 20 22q-32 8-62 2z" fill="currentColor"/>
    <path d="M-24-14q4-8 12-10" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".45"/>`,

  /** Its main colour is the light. */
  lamp: `<path d="M-3 0v-60h6v60z" fill="#2b2a5c"/><ellipse rx="9" ry="3.5" fill="#2b2a5c"/><circle cy="-69" r="11" fill="currentColor"/>
    <path d="M-11-77q11-12 22 0q0 3-4 3h-14q-4 0-4-3z" fill="#2b2a5c"/>`,
} as const;
