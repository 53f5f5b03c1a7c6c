import {
  at,
  backdrop,
  bird,
  bloom,
  cloud,
  crown,
  fir,
  halo,
  land,
  leaves,
  mirrored,
  ripples,
  shades,
  sky,
  tree,
  tuft,
} from './kit.ts';

const SHADE = '#6b2a7a';

const PALM = `<path d="M-14 0q18-110 4-220l24-6q26 112 10 226z" fill="#c98a4b"/><path d="M8 0q16-110 0-222l6-3q26 112 10 225z" fill="#96593a"/>
  <g fill="#14806c"><path d="M6-220q-60-70-140-14q66-12 96 20q30 14 44-6z"/><path d="M6-220q-74-22-110 58q52-40 86-28q24 0 24-30z"/><path d="M4-224q-20-84-104-78q56 18 68 58q18 26 36 20z"/></g>
  <g fill="#2fb38c"><path d="M6-220q60-70 140-14q-66-12-96 20q-30 14-44-6z"/><path d="M6-220q74-22 110 58q-52-40-86-28q-24 0-24-30z"/><path d="M4-224q30-82 104-74q-56 14-68 54q-18 26-36 20z"/></g>
  <circle cx="-6" cy="-208" r="13" fill="#8a4f2d"/><circle cx="16" cy="-204" r="12" fill="#6f3d22"/>`;

/** A boat folded from a page. */
const PAPER_BOAT = `<path d="M-92-26L92-26L56 26q-56 14-112 0z" fill="#fff"/><path d="M0-26h92L56 26q-20 6-44 9z" fill="#c9d6f2"/>
  <path d="M-52-26L0-96L52-26z" fill="#fff"/><path d="M0-96L52-26H0z" fill="#dbe5f8"/><path d="M-70-14h44M-62-2h40M-54 10h30" stroke="#9db4e0" stroke-width="4" stroke-linecap="round"/>`;

const STARFISH = `<path d="M0-26q6 0 9 16q16 0 17 6q0 6-13 13q6 14 1 18q-5 3-14-8q-9 11-14 8q-5-4 1-18q-13-7-13-13q1-6 17-6q3-16 9-16z" fill="#fb7185"/><path d="M0-14v10M-3 4l-7 6M4 4l7 6" stroke="#ffd0d8" stroke-width="4" stroke-linecap="round"/>`;

/** The shore of an island, with a hut at the end of its landing stage. */
export const OCEAN_REEF = backdrop(
  sky([0, '#2fa8e8'], [0.5, '#9fe0f7'], [0.82, '#fff1cf']),
  halo(290, 190, 380, '#fff6cf'),
  '<circle cx="290" cy="190" r="62" fill="#fffdf0"/>',
  cloud(540, 110, 0.55),
  cloud(1180, 150, 0.95),
  cloud(1490, 80, 0.5),
  '<path d="M0 486q120-52 230-40q90-46 190 4q80 8 120 40zM1180 488q80-40 170-34q90-50 250-22v60h-420z" fill="#8fd3d8"/>',
  shades('sea', [0, '#37c2cf'], [0.4, '#1796b8'], [1, '#0b5f8f']),
  land('484h1600', 'url(#sea)'),
  ripples(504, '#d8fbff'),
  // The beach, with palms left and right of the hut.
  '<path d="M300 560q120-60 330-62q190-8 370 2q200 6 330 66q-90 44-260 50q-250 24-520 4q-180-10-250-60z" fill="#0f6f94" opacity=".35"/>',
  '<path d="M320 548q120-58 320-60q190-8 360 0q200 8 310 62q-90 40-250 46q-250 22-500 4q-170-10-240-52z" fill="#f3cf94"/><path d="M320 548q120-58 320-60q190-8 360 0q200 8 310 62q-90 22-250 22q-250 14-500 2q-170-4-240-26z" fill="#ffe7b8"/>',
  at(470, 536, 1, PALM),
  mirrored(1150, 540, 0.86, PALM),
  at(1262, 552, 0.56, PALM),
  // The hut.
  `<path d="M640 470l170-160l170 160z" fill="#d9904a"/><path d="M810 310l170 160H880z" fill="${SHADE}" opacity=".28"/><path d="M664 462l146-138" stroke="#ffd08a" stroke-width="12" stroke-linecap="round"/>
  <path d="M628 478q20 14 36 0q20 14 36 0q20 14 36 0q20 14 36 0q20 14 36 0q20 14 36 0q20 14 36 0q20 14 36 0q20 14 36 0q20 14 36 0l-16-22H644z" fill="#e8ab5f"/>
  <path d="M670 478h280v92H670z" fill="#fff0d2"/><path d="M880 478h70v92h-70z" fill="${SHADE}" opacity=".2"/><path d="M670 478h280v14H670z" fill="${SHADE}" opacity=".14"/>
  <path d="M776 570v-52a34 34 0 0 1 68 0v52z" fill="#0f8f9c"/><circle cx="832" cy="540" r="5" fill="#fde047"/>
  <rect x="694" y="508" width="50" height="38" rx="8" fill="#8fe0f2" stroke="#b96f4a" stroke-width="6"/><rect x="872" y="508" width="50" height="38" rx="8" fill="#8fe0f2" stroke="#b96f4a" stroke-width="6"/>
  <path d="M810 356v-2" stroke="#b96f4a" stroke-width="10"/><circle cx="810" cy="404" r="20" fill="#fff0d2" stroke="#b96f4a" stroke-width="7"/>`,
  // The landing stage runs towards the child.
  shades('planks', [0, '#d9a066'], [1, '#8f5a3c']),
  '<path d="M762 570h96l150 330H600z" fill="url(#planks)"/><path d="M756 604h112M742 642h140M724 690h178M700 750h226M672 824h286" stroke="#7a4a2f" stroke-width="6" opacity=".6"/>',
  '<path d="M744 640v-44M880 640v-44M704 742v-62M926 742v-62" stroke="#a8653f" stroke-width="20" stroke-linecap="round"/>',
  at(1092, 690, 0.86, PAPER_BOAT, -4),
  at(560, 600, 0.7, STARFISH, 14),
  // Coral in the lower corners.
  '<path d="M0 900V742q40-30 58 10q6 40-6 70q30-40 66-24q30 26-16 60q60-20 96 12q24 18 30 30zM1600 900V730q-44-20-58 24q-4 36 8 62q-34-40-72-18q-26 30 24 58q-66-16-104 18q-16 12-20 26z" fill="#e8567f"/>',
  '<path d="M0 900v-92q50-22 70 20q40-20 70 20q30 20 34 52zM1600 900v-96q-54-18-72 24q-44-16-72 24q-24 20-28 48z" fill="#a12c66"/>',
);

const ARCH = (x: number, width: number) =>
  `<path d="M${x} 610v-40q${width / 2}-96 ${width} 0v40z" fill="#2f7f9c"/><path d="M${x} 572q${width / 2}-96 ${width} 0" fill="none" stroke="#fff1d8" stroke-width="14"/>`;

const DUCK = `<path d="M-30 0q-4-24 16-26q4-26 24-24q20 4 14 24q22 4 16 26q-34 12-70 0z" fill="#fff"/><path d="M-14-14q14-8 28 2q-8 14-26 8z" fill="#d5e3f3"/><circle cx="12" cy="-38" r="3" fill="#2b2150"/><path d="M24-36q14 0 16 6q-8 6-18 3z" fill="#f59e0b"/>`;

/** Wide water between two quays, and what stands in it. */
const river = (...inTheWater: string[]) =>
  backdrop(
    sky([0, '#6ec6f2'], [0.5, '#cdeefb'], [0.8, '#fff0c9']),
    halo(320, 230, 400, '#fff4c4'),
    '<circle cx="320" cy="230" r="58" fill="#fffdf0"/>',
    cloud(520, 96, 0.6),
    cloud(1230, 130, 0.9),
    cloud(80, 300, 0.5),
    // A town far away.
    '<path d="M0 500v-60h60v-40l30-30l30 30v24h70v-50l24-60l24 60v40h90v-30l34-30l34 30v56h130v70zM1600 500v-80h-70v-36l-36-34l-36 34v30h-90v-60l-22-56l-22 56v76h-90v34h-120v36z" fill="#b3dbe4"/>',
    '<path d="M0 520q160-40 420-22q380 10 760-4q240-18 420 14v80H0z" fill="#9fd7b8"/>',
    shades('river', [0, '#8fdcec'], [0.35, '#3fa6cf'], [1, '#1f5f9c']),
    land('560h1600', 'url(#river)'),
    ripples(640, '#e4fbff', 6),
    ...inTheWater,
    at(1010, 690, 0.9, DUCK),
    at(1090, 700, 0.5, DUCK),
    at(1138, 706, 0.46, DUCK),
    // The quays.
    shades('quay', [0, '#dcb48f'], [1, '#8a5f58']),
    '<path d="M0 560h250q40 0 40 34l-30 306H0zM1600 548h-270q-44 0-44 34l40 318h274z" fill="url(#quay)"/><path d="M0 560h250q40 0 40 22q0 8-12 8H0zM1600 548h-270q-44 0-44 22q0 8 14 8h300z" fill="#ffe2bd"/>',
    '<g stroke="#9c6c5a" stroke-width="5" opacity=".6"><path d="M0 660h262M0 750h256M120 600v60M190 660v90M60 750v90M1310 660h290M1318 750h282M1420 590v70M1500 660v90"/></g>',
    '<g fill="#6b3f4a"><rect x="206" y="506" width="26" height="62" rx="10"/><rect x="1352" y="494" width="26" height="62" rx="10"/></g>',
    at(110, 566, 0.72, tree('#72cf86', '#2f9e6a')),
    at(1500, 556, 0.6, tree('#8ad691', '#3aa56f')),
  );

/** An old bridge over the river. */
export const RIVER_BRIDGE = river(
  // The bridge.
  `<path d="M260 610q20-96 120-112q200-60 420-62t420 62q100 16 120 112z" fill="#f0c9a0"/><path d="M1080 470q80 14 140 28q100 16 120 112h-260z" fill="${SHADE}" opacity=".2"/>
  ${ARCH(380, 190)}${ARCH(630, 340)}${ARCH(1030, 190)}
  <path d="M252 500q250-90 548-92t548 92" fill="none" stroke="#d98f6a" stroke-width="30" stroke-linecap="round"/><path d="M256 490q250-86 544-88" fill="none" stroke="#ffd9b0" stroke-width="8" stroke-linecap="round"/>
  <g stroke="#b9684a" stroke-width="9" stroke-linecap="round"><path d="M330 466v-46M430 440v-46M530 420v-46M1070 420v-46M1170 440v-46M1270 466v-46"/></g>`,
  // A small tower in its middle, for the one who minds it.
  `<path d="M736 408v-96h128v96z" fill="#fff1d8"/><path d="M832 312h32v96h-32z" fill="${SHADE}" opacity=".2"/><path d="M716 318l84-84l84 84q4 10-8 10H724q-12 0-8-10z" fill="#ee6f62"/><path d="M800 234l84 84q4 10-8 10h-44z" fill="${SHADE}" opacity=".25"/>
  <path d="M774 408v-40a26 26 0 0 1 52 0v40z" fill="#1f8a8a"/><path d="M800 234v-30" stroke="#a8653f" stroke-width="6"/><path d="M803 204q24-10 44 2q-18 6-10 18q-20-8-34 0z" fill="#fde047"/>`,
  '<path d="M420 612q380 26 760 0l40 26q-420 34-840 0z" fill="#123f5c" opacity=".22"/>',
);

/** How high a bridge of boards stands above the water at a place, in pixels of the picture. */
const deckAt = (x: number): number => 528 - 84 * Math.sin((Math.PI * (x - 250)) / 1090);

const BOARD_ENDS = Array.from({ length: 26 }, (_, index) => 268 + index * 42);
const PIERS = [400, 590, 795, 1000, 1190];
const RAIL_POSTS = [300, 400, 495, 590, 692, 795, 898, 1000, 1095, 1190, 1290];
const deckLine = (lift: number, from = 250, to = 1340) =>
  Array.from({ length: 21 }, (_, index) => from + ((to - from) * index) / 20)
    .map((x, index) => `${index ? 'L' : 'M'}${x.toFixed()} ${(deckAt(x) - lift).toFixed()}`)
    .join('');

/** A bridge of boards with hardly a nail in it: none lies quite straight, and two are gone. */
export const RIVER_BOARDS = river(
  '<path d="M300 612q500 30 1000 0l40 22q-540 34-1080 0z" fill="#123f5c" opacity=".2"/>',
  ...PIERS.map(
    (x) =>
      `<path d="M${x - 34} ${deckAt(x) + 8}L${x - 46} 640M${x + 34} ${deckAt(x) + 8}L${x + 46} 640" stroke="#8a5433" stroke-width="22" stroke-linecap="round"/><path d="M${x - 38} 540L${x + 42} 600M${x + 38} 540L${x - 42} 600" stroke="#a8693f" stroke-width="10" stroke-linecap="round"/><path d="M${x - 74} 642q74 18 148 0" fill="none" stroke="#e4fbff" stroke-width="6" stroke-linecap="round" opacity=".8"/>`,
  ),
  `<path d="${deckLine(-16)}" fill="none" stroke="#96593a" stroke-width="20" stroke-linecap="round"/>`,
  ...BOARD_ENDS.map((x, index) => {
    if (index === 8 || index === 17) return '';
    const tilt = ((index * 7) % 5) * 3 - 6;
    const color = ['#e0a76c', '#d1935a', '#ecbb82'][index % 3];
    return `<g transform="translate(${x} ${deckAt(x).toFixed()}) rotate(${tilt})"><rect x="-19" y="-9" width="38" height="20" rx="5" fill="${color}"/><path d="M-13-4h26" stroke="#fff0d2" stroke-width="4" stroke-linecap="round" opacity=".6"/></g>`;
  }),
  // One hangs by its last nail.
  `<g transform="translate(${BOARD_ENDS[17]! - 16} ${(deckAt(BOARD_ENDS[17]!) + 6).toFixed()}) rotate(72)"><rect x="-4" y="-10" width="58" height="19" rx="5" fill="#d1935a"/><circle cx="5" r="4" fill="#5b4a5e"/></g>`,
  ...RAIL_POSTS.map(
    (x, index) =>
      `<path d="M${x} ${deckAt(x).toFixed()}l${(index % 3) * 6 - 6}-74" stroke="#a8693f" stroke-width="15" stroke-linecap="round"/>`,
  ),
  `<path d="${RAIL_POSTS.map((x, index) => {
    const [top, tilt] = [deckAt(x) - 62, (index % 3) * 5 - 5];
    const before = RAIL_POSTS[index - 1];
    if (before === undefined) return `M${x + tilt} ${top.toFixed()}`;
    return `Q${(x + before) / 2} ${((deckAt(before) + deckAt(x)) / 2 - 34).toFixed()} ${x + tilt} ${top.toFixed()}`;
  }).join('')}" fill="none" stroke="#fff0d2" stroke-width="8" stroke-linecap="round"/>`,
);

const STONE =
  '<ellipse cy="4" rx="50" ry="10" fill="#123f5c" opacity=".25"/><path d="M-40 2q2-30 34-32q40 0 46 30q-38 10-80 2z" fill="#b79aa0"/><path d="M-30-8q6-18 28-18q26 0 32 16q-28 8-60 2z" fill="#e6d2cc"/>';

const REEDS =
  '<g fill="none" stroke="#2f9e6a" stroke-width="7" stroke-linecap="round"><path d="M0 0q-4-60-20-92M8 0q0-70 6-112M16 0q8-50 28-76"/></g><g stroke="#8a5a3c" stroke-width="13" stroke-linecap="round"><path d="M-19-86l-5-20M14-106v-24"/></g>';

/** The same river without its bridge: a sandbank, and stones to the other side. */
export const RIVER_OPEN = river(
  '<path d="M440 606q130-66 330-66t330 66q-60 30-330 32t-330-32z" fill="#123f5c" opacity=".24"/>',
  '<path d="M456 598q130-66 314-66t314 66q-70 24-314 26t-314-26z" fill="#e3b27c"/><path d="M456 598q130-66 314-66t314 66q-80 10-314 10t-314-10z" fill="#ffe3b0"/>',
  '<path d="M600 572q30-12 60 0M820 560q34-12 66 2M720 590q24-8 48 0" fill="none" stroke="#d9a066" stroke-width="5" stroke-linecap="round"/>',
  at(560, 586, 0.8, REEDS),
  mirrored(970, 584, 0.7, REEDS),
  at(1130, 600, 0.7, STONE),
  at(1212, 590, 0.6, STONE),
  at(1284, 580, 0.5, STONE),
  at(370, 604, 0.7, STONE),
);

const TERRACES: readonly (readonly [y: number, left: number, color: string, edge: string])[] = [
  [432, 690, '#b9ec9a', '#7fcf78'],
  [492, 600, '#9fe08a', '#67bd6c'],
  [556, 490, '#82d07c', '#4fa864'],
  [626, 350, '#68bd70', '#3b9159'],
  [704, 190, '#51a865', '#2c7a4d'],
];

/** Green steps up a hill, with birds on all of them. */
export const BIRDS_HILLS = backdrop(
  sky([0, '#8ad0f5'], [0.45, '#d9f1f2'], [0.78, '#ffe6c4']),
  halo(300, 200, 380, '#fff6d0'),
  '<circle cx="300" cy="200" r="60" fill="#fffdf0"/>',
  cloud(560, 120, 0.62),
  cloud(1120, 96, 0.5),
  cloud(1400, 200, 0.95),
  '<path d="M0 500q180-120 360-60q160-90 340-10q240-50 460-10q180-80 440 20v300H0z" fill="#c3e6d0"/>',
  '<path d="M0 560q220-90 430-40q200-60 380-20q260-50 430-4q200-30 360 20v300H0z" fill="#a3d9ab"/>',
  ...TERRACES.map(
    ([y, left, color, edge]) =>
      `<path d="M${left} ${y + 24}q0-24 30-24h${1540 - left * 2}q30 0 30 24v${900 - y}H${left}z" fill="${edge}"/><path d="M${left} ${y + 24}q0-24 30-24h${1540 - left * 2}q30 0 30 24q0 14-26 14H${left + 26}q-26 0-26-14z" fill="${color}"/>`,
  ),
  // The steps in the middle.
  ...TERRACES.map(([y], index) => {
    const half = 34 + index * 16;
    return `<path d="M${800 - half} ${y + 38}h${half * 2}v${60 + index * 6}H${800 - half}z" fill="#e9c79a"/><path d="M${800 - half} ${y + 38}h${half * 2}v12H${800 - half}z" fill="#fff0d2"/><path d="M${800 - half} ${y + 66}h${half * 2}" stroke="#c99f77" stroke-width="6"/>`;
  }),
  // The house of the birds on top.
  `<path d="M796 434V300h12v134z" fill="#a8653f"/><path d="M730 250h140v92q0 10-10 10H740q-10 0-10-10z" fill="#fff3dc"/><path d="M836 250h34v92q0 10-10 10h-24z" fill="${SHADE}" opacity=".2"/>
  <path d="M708 262l92-78l92 78" fill="#fb8795" stroke="#e0607a" stroke-width="18" stroke-linejoin="round" stroke-linecap="round"/>
  <circle cx="768" cy="300" r="19" fill="#6b3f2a"/><circle cx="832" cy="300" r="19" fill="#6b3f2a"/><path d="M752 334h32M816 334h32" stroke="#a8653f" stroke-width="8" stroke-linecap="round"/>`,
  at(772, 306, 0.5, bird('#fde68a', '#f5b93f')),
  at(650, 478, 1, bird('#fff', '#b8cdea')),
  mirrored(960, 478, 0.9, bird('#7dd3fc', '#38a9e0')),
  at(548, 540, 1.1, bird('#fda4af', '#e0607a')),
  mirrored(1080, 540, 1.2, bird('#fff', '#b8cdea')),
  mirrored(450, 604, 1.2, bird('#c4b5fd', '#8b7ae0')),
  at(1160, 606, 1.1, bird('#fde68a', '#f5b93f')),
  at(
    410,
    330,
    0.9,
    '<path d="M-40 0q20-18 40 0q20-18 40 0M50 34q16-14 32 0q16-14 32 0" fill="none" stroke="#5a7a9c" stroke-width="7" stroke-linecap="round"/>',
  ),
  at(70, 640, 1, fir('#3f9e74', '#2b7a5c')),
  at(210, 700, 0.8, fir('#4fae7e', '#338665')),
  at(1540, 640, 1.1, fir('#3f9e74', '#2b7a5c')),
  at(1410, 696, 0.74, fir('#4fae7e', '#338665')),
  '<path d="M0 800q120-50 260-20t160 120H0zM1180 900q60-100 200-110t220-20v130z" fill="#235f44"/>',
  at(90, 880, 1.1, leaves('#3a9463', '#226045')),
  mirrored(1530, 890, 1.2, leaves('#3a9463', '#226045')),
);

const LILY = `<ellipse rx="40" ry="12" fill="#3aa56f"/><path d="M0 0l38-6a40 12 0 0 0-14-5z" fill="#59b8cf"/><g transform="translate(-8 -6)"><path d="M0 0q-14-8-12-22q12 4 12 22q0-18 12-22q2 14-12 22z" fill="#fbcfe8"/><path d="M0 0q-8-12 0-26q8 14 0 26z" fill="#f9a8d4"/></g>`;

/** A pavilion by a pond, on a sunny morning. */
export const GARDEN_DAY = backdrop(
  sky([0, '#5fc3f5'], [0.55, '#c9edfb'], [0.85, '#fdf6d8']),
  halo(260, 170, 360, '#fff7cf'),
  '<circle cx="260" cy="170" r="64" fill="#fffdf0"/>',
  cloud(520, 100, 0.58),
  cloud(1250, 140, 1),
  cloud(1010, 90, 0.4),
  '<path d="M0 480q200-90 400-40q220-50 420-20q260-60 420 0q180-40 360 20v200H0z" fill="#bfe9d2"/>',
  // A cut hedge behind everything.
  '<path d="M0 560v-70q0-30 30-30h160q30 0 30 30v-16q0-30 30-30h150q30 0 30 30v20q0-30 30-30h680q30 0 30 30v-24q0-30 30-30h150q30 0 30 30v20q0-30 30-30h190v160z" fill="#3f9e74"/><path d="M0 560v-56q0-30 30-30h156q30 0 30 30v-16q0-30 30-30h146q30 0 30 30v20q0-30 30-30h676q30 0 30 30v-24q0-30 30-30h146q30 0 30 30v20q0-30 30-30h194v156z" fill="#5cbb86"/>',
  shades('lawn', [0, '#9fe08a'], [1, '#4fae68']),
  land('548q400-20 800-12t800 10', 'url(#lawn)'),
  // The pavilion.
  `<path d="M560 566h480l40 22H520z" fill="#123f3a" opacity=".18"/><path d="M590 548h420v24H590z" fill="#e8cdb4"/><path d="M576 566h448v16H576z" fill="#fff3dc"/>
  <path d="M640 548V380h320v168z" fill="#2f7f74" opacity=".35"/>
  <g fill="#fffaf0"><rect x="622" y="372" width="24" height="178"/><rect x="726" y="372" width="20" height="178"/><rect x="854" y="372" width="20" height="178"/><rect x="954" y="372" width="24" height="178"/></g>
  <g fill="${SHADE}" opacity=".18"><rect x="638" y="372" width="8" height="178"/><rect x="739" y="372" width="7" height="178"/><rect x="867" y="372" width="7" height="178"/><rect x="970" y="372" width="8" height="178"/></g>
  <path d="M646 548v-50h80v50M746 548v-50M874 548v-50h80v50M646 516h80M874 516h80" fill="none" stroke="#fffaf0" stroke-width="10"/>
  <path d="M580 386q40-110 220-150q180 40 220 150q4 16-14 16H594q-18 0-14-16z" fill="#8b7ae8"/><path d="M800 236q180 40 220 150q4 16-14 16h-116q-10-110-90-166z" fill="#3a1d7a" opacity=".28"/><path d="M614 370q36-76 140-108" fill="none" stroke="#c9bfff" stroke-width="12" stroke-linecap="round"/>
  <path d="M582 390q22 26 44 0q22 26 44 0q22 26 43 0q22 26 44 0q22 26 43 0q22 26 44 0q22 26 43 0q22 26 44 0q22 26 43 0q22 26 44 0" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round"/>
  <path d="M800 238v-26" stroke="#a8653f" stroke-width="7"/><circle cx="800" cy="206" r="12" fill="#fde047"/>`,
  at(
    800,
    548,
    0.6,
    '<ellipse cy="-58" rx="70" ry="14" fill="#e9c79a"/><path d="M-8-50h16v50H-8z" fill="#b9846a"/><path d="M-26-72h40v-26h-40z" fill="#fff"/><path d="M14-92q16 0 14 10t-14 8" fill="none" stroke="#fff" stroke-width="6"/>',
  ),
  at(250, 590, 0.98, tree('#7fd58f', '#35a06c')),
  at(1390, 590, 0.86, tree('#95dd8f', '#4bae6c')),
  ...[420, 470, 520].map((x, index) =>
    at(x, 606 + index * 6, 1, bloom(['#fb7185', '#fff', '#fb923c'][index]!)),
  ),
  ...[1086, 1140, 1196].map((x, index) =>
    at(x, 612 - index * 4, 1, bloom(['#c084fc', '#fde68a', '#fb7185'][index]!, '#fff7d6')),
  ),
  // The pond.
  shades('pond', [0, '#9fe6f2'], [1, '#2f8fc0']),
  '<path d="M420 716q60-66 380-70t390 66q40 60-130 96t-300 14q-330-6-340-106z" fill="#2f7f5c"/><path d="M440 712q60-58 360-60t370 60q40 54-130 86t-290 12q-310-4-310-98z" fill="url(#pond)"/>',
  '<path d="M560 700h90M1010 690h70M690 736h60M900 760h110" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".7"/>',
  at(620, 732, 1, LILY),
  at(980, 722, 1.2, LILY),
  at(1084, 760, 0.8, LILY),
  '<path d="M0 790q120-60 250-20t190 130H0zM1150 900q80-90 210-96t240-30v126z" fill="#2c8f5c"/>',
  at(70, 900, 1.4, leaves('#46b06f', '#23784d')),
  mirrored(1520, 910, 1.4, leaves('#46b06f', '#23784d')),
  at(196, 830, 1.8, bloom('#fb7185')),
  at(1390, 850, 1.9, bloom('#fde047', '#b45309')),
);

const BLOSSOM_TREE = `<path d="M-34 0q30-130-14-230q40 30 46 74q20-60 74-86q-44 90-18 242z" fill="#a8653f"/><path d="M16 0q10-130 6-156q20-60 50-86q-44 90-18 242z" fill="#7a452d"/>
  ${crown(
    [
      [-110, -270, 96],
      [110, -286, 92],
      [0, -350, 120],
      [-190, -210, 62],
      [186, -220, 60],
      [0, -250, 80],
    ],
    '#fbb6ce',
    '#e77ba6',
  )}
  <g fill="#fff" opacity=".85">${[
    [-150, -290],
    [-80, -350],
    [-20, -420],
    [60, -380],
    [130, -320],
    [-40, -290],
    [70, -270],
    [-190, -220],
    [180, -236],
    [0, -340],
    [-110, -240],
    [110, -220],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="9"/>`)
    .join('')}</g>`;

/** After the watering: everything in bloom, and a piece of a rainbow. */
export const GARDEN_BLOOM = backdrop(
  sky([0, '#77b7f0'], [0.5, '#dbe8fb'], [0.85, '#ffe9ec']),
  halo(250, 190, 360, '#fffbe0'),
  '<circle cx="250" cy="190" r="56" fill="#fffdf0"/>',
  `<g fill="none" stroke-width="15" opacity=".5">${[
    '#fb7185',
    '#fb923c',
    '#fde047',
    '#4ade80',
    '#38bdf8',
    '#a78bfa',
  ]
    .map(
      (color, index) =>
        `<path d="M${870 + index * 15} 560a${330 - index * 15} ${330 - index * 15} 0 0 1 ${660 - index * 30} 0" stroke="${color}"/>`,
    )
    .join('')}</g>`,
  cloud(530, 90, 0.5),
  cloud(1080, 130, 0.66, '#fff', '#dcd8f3'),
  cloud(1500, 190, 0.7, '#fff', '#dcd8f3'),
  '<path d="M0 500q210-80 420-30q200-50 400-10q240-60 430 0q180-30 350 10v200H0z" fill="#cfead6"/>',
  at(120, 520, 0.4, tree('#f3c1d6', '#d99ab8')),
  at(330, 512, 0.34, tree('#bfe6bd', '#93cfa0')),
  at(1190, 512, 0.36, tree('#f3c1d6', '#d99ab8')),
  at(1420, 524, 0.42, tree('#bfe6bd', '#93cfa0')),
  shades('meadow', [0, '#a8e38f'], [1, '#3f9e60']),
  land('540q420-40 800-24t800 20', 'url(#meadow)'),
  '<path d="M620 600h420l60 24H560z" fill="#123f3a" opacity=".16"/>',
  at(800, 606, 0.92, BLOSSOM_TREE),
  // A swing hangs from it.
  '<path d="M900 420v150M964 404v166" stroke="#8d5a3c" stroke-width="5"/><rect x="886" y="566" width="92" height="14" rx="7" fill="#f59e0b"/>',
  // The watering can has done its work.
  `<g transform="translate(600 606)"><ellipse cy="2" rx="70" ry="10" fill="#123f3a" opacity=".2"/><path d="M-44-74h80l8 66q0 10-10 10h-76q-10 0-10-10z" fill="#3f8cf0"/><path d="M16-74h20l8 66q0 10-10 10H18z" fill="#1e2a8a" opacity=".28"/><path d="M-40-30l-62-54l14-14l52 40z" fill="#2f74d6"/><path d="M-112-88q10-22 36-26l6 18z" fill="#6fb1ff"/><path d="M34-66q44-6 40 30q-4 24-36 26" fill="none" stroke="#2563b8" stroke-width="10"/><rect x="-50" y="-82" width="92" height="12" rx="6" fill="#6fb1ff"/></g>`,
  ...Array.from({ length: 16 }, (_, index) => {
    const x = 60 + index * 99 + (index % 3) * 14;
    const y = 664 + (index % 4) * 16;
    if (x > 640 && x < 960) return '';
    return at(x, y, 1.1, bloom(['#fb7185', '#fff', '#c084fc', '#fb923c', '#f472b6'][index % 5]!));
  }),
  '<path d="M720 612h160q20 60 90 110q80 60 130 178H500q60-110 130-178q70-56 90-110z" fill="#ffe3ba"/><path d="M860 612h20q20 60 90 110q80 60 130 178h-90q-90-190-150-288z" fill="#e8b98a" opacity=".6"/>',
  '<path d="M0 800q130-54 250-16t170 116H0zM1180 900q80-90 200-96t220-24v120z" fill="#2a8257"/>',
  at(80, 890, 2.5, bloom('#f472b6')),
  at(220, 910, 2, bloom('#fde68a', '#b45309')),
  at(1510, 900, 2.6, bloom('#fb7185')),
  at(1370, 920, 2, bloom('#c084fc')),
  ...[320, 1280, 1190].map((x, index) => at(x, 900, 1.3 - index * 0.1, tuft('#1f6a48'))),
  at(
    700,
    720,
    0.6,
    '<path d="M0 0q-26-26-34-6q-4 18 34 6q26-26 34-6q4 18-34 6z" fill="#fb923c"/><path d="M0 4v-16" stroke="#6b3f2a" stroke-width="5" stroke-linecap="round"/>',
  ),
);
