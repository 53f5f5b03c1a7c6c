import {
  at,
  backdrop,
  bird,
  bloom,
  bunting,
  cloud,
  cottage,
  crown,
  halo,
  land,
  lantern,
  mirrored,
  pane,
  shaded,
  sky,
  sleepingCat,
  stars,
  tree,
} from './kit.ts';

/** A row of pale houses far behind. */
const FAR_TOWN = (color: string) =>
  `<path d="M0 540V400h90v-50l44-40l44 40v30h80v-90h110v70h60v-50l50-44l50 44v80h70V330h90v60h60v-80l44-60l44 60v80h90v-60h110v50h70v-80l50-40l50 40v60h90V320h110v70h60v-40l44-40l44 40v190zM1380 540v-130h220v130z" fill="${color}"/>`;

const AWNING = (x: number, y: number, count: number, width: number, colors: readonly string[]) =>
  Array.from(
    { length: count },
    (_, index) =>
      `<path d="M${x + index * width} ${y}h${width}v52q-${width / 2} 30-${width} 0z" fill="${colors[index % 2]}"/>`,
  ).join('');

/** The baker's shop, and his cart, with somebody on top of it. */
export const VILLAGE_DAY = backdrop(
  sky([0, '#7dd3fc'], [0.5, '#cdeefb'], [0.85, '#fef3c7']),
  halo(270, 190, 360, '#fffbe0'),
  '<circle cx="270" cy="190" r="60" fill="#fffdf0"/>',
  cloud(540, 96, 0.56),
  cloud(1240, 120, 0.9),
  '<path d="M0 490q220-90 430-30q280-70 560 0q300-60 610 10v140H0z" fill="#bae6d8"/>',
  at(
    250,
    580,
    0.96,
    cottage(250, 130, {
      wall: '#fde7c3',
      roof: '#38a9c9',
      ridge: '#a5e3f2',
      door: '#f59e0b',
      glass: '#e0f7ff',
      frame: '#96674f',
    }),
  ),
  at(
    1350,
    576,
    0.92,
    cottage(250, 130, {
      wall: '#f7d9e0',
      roof: '#7c6fd6',
      ridge: '#c9c1ff',
      door: '#2dd4a7',
      glass: '#e0f7ff',
      frame: '#96674f',
    }),
  ),
  at(480, 580, 0.66, tree('#86dba0', '#3aa56f')),
  at(1160, 578, 0.6, tree('#86dba0', '#3aa56f')),
  land('566q400-16 800-8t800 8', '#f1d9a4'),
  '<path d="M560 600h480l60 24H500z" fill="#6b2a7a" opacity=".18"/>',
  // The shop.
  `<path d="M600 602V380h400v222z" fill="#fff3dc"/>${shaded('M912 602V380h88v222z')}<path d="M566 384L640 262h320l74 122q4 12-10 12H576q-14 0-10-12z" fill="#ee6f62"/>${shaded('M880 262h80l74 122q4 12-10 12h-90z')}<path d="M588 372l62-100" stroke="#ffc2b4" stroke-width="10" stroke-linecap="round"/>
  <path d="M880 266v-60h44v60z" fill="#e8b08a"/><path d="M902 196q-20-20 0-36q20-18 2-40" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round" opacity=".8"/>
  <rect x="632" y="440" width="190" height="112" rx="8" fill="#8a5a48"/><rect x="642" y="450" width="170" height="92" rx="4" fill="#ffe9b8"/><path d="M642 500h170" stroke="#c98a5e" stroke-width="7"/>
  <g fill="#d98a3f"><ellipse cx="676" cy="488" rx="22" ry="11"/><ellipse cx="728" cy="488" rx="22" ry="11"/><ellipse cx="780" cy="488" rx="22" ry="11"/><circle cx="672" cy="528" r="13"/><circle cx="706" cy="528" r="13"/><circle cx="742" cy="528" r="13"/><circle cx="780" cy="528" r="13"/></g>
  <path d="M858 602V470q0-10 10-10h72q10 0 10 10v132z" fill="#8a5a48"/><path d="M868 602V470h72v132z" fill="#159a94"/><rect x="880" y="484" width="48" height="50" rx="6" fill="#d6f5f2"/><circle cx="930" cy="556" r="5" fill="#fde047"/>`,
  AWNING(616, 400, 8, 46, ['#fff', '#fb7185']),
  // The sign is a pretzel.
  '<path d="M760 300q-26-34 12-36q28 4 28 40q0-36 28-40q38 2 12 36q-20 24-40 30q-20-6-40-30z" fill="none" stroke="#ffd27a" stroke-width="11"/>',
  // The cart.
  at(
    1120,
    660,
    1,
    `<path d="M-90-74H80l-14 54H-76z" fill="#d98f5f"/>${shaded('M40-74h40l-14 54H26z')}<path d="M76-66l80 24" stroke="#96593a" stroke-width="10" stroke-linecap="round"/><g fill="#f3c27a"><ellipse cx="-56" cy="-80" rx="26" ry="13"/><ellipse cx="44" cy="-80" rx="26" ry="13"/></g><path d="M-34-90h60v14h-60z" fill="#5b5180"/><circle cx="-34" r="28" fill="#7a452d"/><circle cx="-34" r="15" fill="#ffe7c4"/><path d="M-34-26v52M-60 0h52" stroke="#7a452d" stroke-width="5"/>`,
  ),
  at(1118, 570, 0.8, sleepingCat()),
  '<path d="M700 606h260q30 90 130 160t160 134H440q40-80 130-134t130-160z" fill="#ffedc6"/><path d="M660 668h90M820 650h120M600 730h150M840 740h170M700 810h220" stroke="#dfc08a" stroke-width="8" stroke-linecap="round"/>',
  '<path d="M0 800q110-50 230-14t160 114H0zM1230 900q70-84 180-92t190-20v112z" fill="#2f9e5f"/>',
  at(90, 860, 2.2, bloom('#fb7185')),
  at(210, 880, 1.8, bloom('#fff', '#fbbf24')),
  at(1490, 870, 2.1, bloom('#fde047', '#b45309')),
);

/** The house of the rescue team: whoever calls is heard. */
export const RESCUE_HQ = backdrop(
  sky([0, '#4bb7ee'], [0.5, '#bfe9fa'], [0.85, '#fff7e0']),
  halo(240, 210, 340, '#fffbe6'),
  '<circle cx="240" cy="210" r="54" fill="#fffdf0"/>',
  cloud(480, 120, 0.6),
  cloud(1330, 110, 0.9),
  FAR_TOWN('#b9dbea'),
  land('540h1600', '#c9d3de'),
  '<path d="M470 606h700l70 26H400z" fill="#3a2a6c" opacity=".2"/>',
  // The hall with its great door, and the tower with the bell.
  `<path d="M1000 606V250h130v356z" fill="#f7694f"/>${shaded('M1096 606V250h34v356z')}<path d="M984 256h162v-20H984z" fill="#fff3e0"/><path d="M1004 236v-70h122v70z" fill="#fff3e0"/>${shaded('M1094 236v-70h32v70z')}<path d="M990 170l75-58l75 58z" fill="#5b5180"/><path d="M1044 232v-14q0-34 21-34t21 34v14z" fill="#fbbf24"/>
  ${pane(1034, 310, 62, 60, '#d6f1ff', '#fff3e0')}${pane(1034, 420, 62, 60, '#d6f1ff', '#fff3e0')}
  <path d="M520 606V330q0-16 16-16h464v292z" fill="#ff8064"/>${shaded('M930 606V314h70v292z')}<path d="M502 322h504v-26H502z" fill="#fff3e0"/>
  <path d="M640 606V440q0-14 14-14h280q14 0 14 14v166z" fill="#fff3e0"/><path d="M656 606V442h276v164z" fill="#4a3f78"/><path d="M656 442h276v30H656z" fill="#d8dfea"/><path d="M656 456h276" stroke="#a9b4c8" stroke-width="4"/>
  ${pane(552, 440, 58, 66, '#d6f1ff', '#fff3e0')}`,
  // The van looks out.
  `<path d="M686 604v-70q0-40 40-40h130q40 0 40 40v70z" fill="#fb923c"/>${shaded('M860 604v-108q36 4 36 38v70z')}<path d="M710 548v-18q0-18 18-18h126q18 0 18 18v18z" fill="#c9f0ff"/><path d="M762 494v-14h58v14z" fill="#38bdf8"/><circle cx="714" cy="572" r="12" fill="#fff6c4"/><circle cx="868" cy="572" r="12" fill="#fff6c4"/><path d="M752 570h78v14h-78z" fill="#7a3f2c"/><path d="M700 604h40v16h-40zM842 604h40v16h-40z" fill="#2b2150"/>`,
  // A lifebelt is the sign.
  '<circle cx="792" cy="364" r="42" fill="none" stroke="#fff" stroke-width="22"/><path d="M792 322v-22M792 428v-22M750 364h-22M856 364h-22" stroke="#ef4444" stroke-width="22" transform="rotate(45 792 364)"/>',
  at(340, 600, 0.8, tree('#86dba0', '#3aa56f')),
  at(1300, 600, 0.9, tree('#7fd598', '#35a06c')),
  '<path d="M656 612h276q50 100 130 160t160 128H380q60-70 140-128t136-160z" fill="#e6ecf2"/><path d="M786 640h16v40h-16zM782 716h24v54h-24zM776 812h36v70h-36z" fill="#fbbf24"/>',
  '<path d="M0 900V780h300l50 120zM1600 900V770h-320l-60 130z" fill="#8f9cb4"/><path d="M0 780h300l12 28H0zM1600 770h-320l-14 28h334z" fill="#d8dfea"/>',
  at(180, 800, 1.6, bloom('#fb7185', '#fde047')),
  at(1440, 796, 1.6, bloom('#fde047', '#b45309')),
);

/** Smoke over the bookshop; the ladder is already up. */
export const CITY_FIRE = backdrop(
  sky([0, '#4a3268'], [0.5, '#a8587c'], [0.85, '#ff9a5a']),
  FAR_TOWN('#a85a78'),
  crown(
    [
      [860, 170, 90],
      [980, 120, 110],
      [1120, 90, 130],
      [1290, 60, 150],
      [1480, 30, 170],
      [820, 240, 50],
    ],
    '#7a5c80',
    '#5a3f68',
  ),
  halo(800, 340, 430, '#ff7a2f', 0.85),
  land('556h1600', '#7d4670'),
  `<path d="M170 600V330h240v270z" fill="#8d4f78"/>${shaded('M340 600V330h70v270z', true)}${pane(206, 372, 60, 64, '#ffcf8a', '#5f3a68')}${pane(312, 372, 60, 64, '#6b3f70', '#5f3a68')}${pane(206, 480, 60, 64, '#6b3f70', '#5f3a68')}<path d="M150 334h280v-22H150z" fill="#5f3a68"/>`,
  // The shop.
  `<path d="M600 606V270h400v336z" fill="#f0a884"/>${shaded('M912 606V270h88v336z', true)}<path d="M580 276h440v-26H580z" fill="#5f3a68"/>
  <path d="M640 420v-80a32 32 0 0 1 64 0v80zM768 420v-80a32 32 0 0 1 64 0v80zM896 420v-80a32 32 0 0 1 64 0v80z" fill="#5f3a68"/><path d="M650 412v-70a22 22 0 0 1 44 0v70zM778 412v-70a22 22 0 0 1 44 0v70zM906 412v-70a22 22 0 0 1 44 0v70z" fill="#ffd27a"/>
  <path d="M906 412q-10-40 14-60q0 22 14 26q6-14 4-26q26 30 6 60zM778 412q-6-24 12-40q2 14 14 20q10-10 6-20q20 20 8 40z" fill="#ff6a3a"/>
  <path d="M624 606V490h170v116z" fill="#5f3a68"/><path d="M634 606V500h150v106z" fill="#ffcf8a"/><path d="M644 540h130M644 582h130" stroke="#8a4a3f" stroke-width="6"/><g fill="#38bdf8"><path d="M652 512h12v26h-12zM700 512h14v26h-14zM744 514h12v24h-12z"/></g><g fill="#ef4444"><path d="M668 508h14v30h-14zM728 510h12v28h-12zM660 554h13v26h-13z"/></g><g fill="#2dd4a7"><path d="M684 514h13v24h-13zM690 552h14v28h-14zM740 554h13v26h-13z"/></g>
  <path d="M840 606V500h90v106z" fill="#5f3a68"/><path d="M850 606V510h70v96z" fill="#38a3a8"/><circle cx="908" cy="560" r="5" fill="#fde047"/>`,
  AWNING(608, 446, 8, 48, ['#fff0dc', '#38bdf8']),
  // An open book is the sign.
  '<path d="M742 254q30-16 58 4q28-20 58-4v-44q-30-14-58 6q-28-20-58-6z" fill="#fff7e6"/><path d="M800 258v-42" stroke="#8a4a74" stroke-width="5"/>',
  // The ladder, and the water that answers.
  `<path d="M1250 600L960 330M1290 600L1000 330" stroke="#e6ecf2" stroke-width="11" stroke-linecap="round"/><path d="M1224 572h44M1186 536h42M1146 500h44M1108 464h42M1068 428h44M1030 392h42M992 356h42" stroke="#e6ecf2" stroke-width="8"/>`,
  `<path d="M1200 640v-80q0-14 14-14h250q40 0 50 40l10 54z" fill="#ef4444"/>${shaded('M1430 640v-94h34q40 0 50 40l10 54z', true)}<path d="M1420 590v-26h40q20 0 26 26z" fill="#c9f0ff"/><path d="M1220 580h170v16h-170z" fill="#fff"/><circle cx="1270" cy="642" r="32" fill="#2b2150"/><circle cx="1270" cy="642" r="14" fill="#d8dfea"/><circle cx="1450" cy="642" r="32" fill="#2b2150"/><circle cx="1450" cy="642" r="14" fill="#d8dfea"/>`,
  '<path d="M470 640q60-250 190-290" fill="none" stroke="#9fe3ff" stroke-width="13" stroke-linecap="round"/><path d="M470 640q70-220 200-250" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/>',
  at(
    470,
    660,
    1,
    '<path d="M-22 0v-50q0-18 22-18t22 18V0z" fill="#ef4444"/><path d="M-30-2h60v12h-60zM-32-40h14v14h-14zM18-40h14v14H18z" fill="#b91c1c"/><path d="M-14-52q2-10 12-10" fill="none" stroke="#ffc2b4" stroke-width="5" stroke-linecap="round"/>',
  ),
  '<path d="M0 700h1600M0 780h1600" stroke="#5f3a68" stroke-width="7"/><path d="M620 690h360l40 60H580z" fill="#ffb27a" opacity=".4"/>',
  '<path d="M0 900V740h170l60 160zM1600 900V760h-200l-50 140z" fill="#3c2750"/>',
);

/** The pharmacy, early in the morning. */
export const HOSPITAL = backdrop(
  sky([0, '#9fd8f7'], [0.5, '#e3f3fb'], [0.85, '#ffeede']),
  halo(330, 260, 360, '#fffbe6'),
  '<circle cx="330" cy="260" r="50" fill="#fffdf0"/>',
  cloud(520, 110, 0.6, '#fff', '#d3e3f3'),
  cloud(1200, 150, 0.8, '#fff', '#d3e3f3'),
  FAR_TOWN('#cfe3ee'),
  land('550h1600', '#d6e6dc'),
  '<path d="M520 604h600l60 24H460z" fill="#3a2a6c" opacity=".16"/>',
  `<path d="M560 606V340q0-70 70-70h340q70 0 70 70v266z" fill="#f8fffb"/>${shaded('M936 606V270h34q70 0 70 70v266z')}<path d="M560 430h480v18H560z" fill="#2dd4a7"/>
  <path d="M776 300h48v32h32v48h-32v32h-48v-32h-32v-48h32z" fill="#2dd4a7"/><path d="M784 308h20v32h-28" fill="none" stroke="#b5f5e2" stroke-width="6" stroke-linecap="round"/>
  <rect x="590" y="474" width="136" height="94" rx="10" fill="#5f8f86"/><rect x="599" y="483" width="118" height="76" rx="5" fill="#e3fbff"/><path d="M599 526h118" stroke="#9cc6b8" stroke-width="5"/>
  <g><path d="M612 524v-20q0-6 4-8v-6h12v6q4 2 4 8v20z" fill="#f59e0b"/><path d="M646 524v-18q0-6 4-8v-6h12v6q4 2 4 8v18z" fill="#38bdf8"/><path d="M682 524v-22q0-6 4-8v-6h12v6q4 2 4 8v22z" fill="#fb7185"/><path d="M616 556v-16h30v16zM662 556v-20h34v20z" fill="#a78bfa"/></g>
  <path d="M752 606V490q0-14 14-14h68q14 0 14 14v116z" fill="#5f8f86"/><path d="M762 606V488h37v118zM803 606V488h35v118z" fill="#c9f3ff"/><path d="M790 540v20M812 540v20" stroke="#5f8f86" stroke-width="6" stroke-linecap="round"/>
  <rect x="874" y="474" width="136" height="94" rx="10" fill="#5f8f86"/><rect x="883" y="483" width="118" height="76" rx="5" fill="#e3fbff"/><path d="M883 526h118" stroke="#9cc6b8" stroke-width="5"/><g fill="#2dd4a7"><path d="M896 524v-24h20v24zM930 524v-30h18v30zM964 524v-22h22v22z"/></g><circle cx="912" cy="545" r="11" fill="#fde047"/><circle cx="944" cy="545" r="11" fill="#fb7185"/>`,
  // A bench for those who wait, and a cat that waits.
  '<path d="M1100 580h170v12h-170zM1100 546h170v12h-170z" fill="#c98a5e"/><path d="M1116 616v-76M1254 616v-76" stroke="#7a5a4c" stroke-width="9" stroke-linecap="round"/>',
  at(1180, 580, 0.7, sleepingCat('#f3b98a')),
  at(400, 606, 0.8, tree('#a5dfae', '#5fb586')),
  at(1390, 600, 0.74, tree('#a5dfae', '#5fb586')),
  '<path d="M740 610h120q30 80 110 150t130 140H500q50-80 130-140t110-150z" fill="#fff"/><path d="M720 660h160M670 724h260M604 810h392" stroke="#cfdcd6" stroke-width="7"/>',
  '<path d="M0 820q120-40 240-10t150 90H0zM1220 900q70-80 190-84t190-16v100z" fill="#5fb586"/>',
  at(100, 880, 2, bloom('#fff', '#fbbf24')),
  at(220, 890, 1.7, bloom('#fda4af')),
  at(1480, 884, 2, bloom('#fff', '#fbbf24')),
);

/** The great square at noon, with its fountain. */
export const CITY_PLAZA = backdrop(
  sky([0, '#3fb4f0'], [0.5, '#aee3fa'], [0.85, '#fff3d0']),
  halo(290, 150, 330, '#fffbe6'),
  '<circle cx="290" cy="150" r="56" fill="#fffdf0"/>',
  cloud(1220, 110, 0.8),
  cloud(520, 80, 0.44),
  FAR_TOWN('#9fd0e6'),
  // Houses on both sides, and the clock at the end of the street.
  `<path d="M0 590V300h170v290z" fill="#f9c784"/>${shaded('M130 590V300h40v290z')}${pane(36, 350, 60, 70, '#e0f7ff', '#96674f')}${pane(36, 470, 60, 70, '#e0f7ff', '#96674f')}<path d="M0 304h188v-24H0z" fill="#c9704f"/>
  <path d="M196 590V370h190v220z" fill="#fbb0b8"/>${shaded('M336 590V370h50v220z')}${pane(226, 410, 54, 62, '#e0f7ff', '#96674f')}${pane(306, 410, 54, 62, '#e0f7ff', '#96674f')}<path d="M180 376l112-76l112 76z" fill="#8b6fd0"/>
  <path d="M1230 590V350h180v240z" fill="#a5dfc9"/>${shaded('M1364 590V350h46v240z')}${pane(1258, 392, 54, 62, '#e0f7ff', '#5f7f7a')}${pane(1334, 392, 54, 62, '#e0f7ff', '#5f7f7a')}<path d="M1212 356l108-70l108 70z" fill="#ee6f62"/>
  <path d="M1430 590V280h170v310z" fill="#fde0a4"/>${shaded('M1560 590V280h40v310z')}${pane(1466, 330, 60, 70, '#e0f7ff', '#96674f')}${pane(1466, 450, 60, 70, '#e0f7ff', '#96674f')}<path d="M1414 284h186v-22h-186z" fill="#3f8fb0"/>`,
  AWNING(206, 500, 4, 42, ['#fff', '#2dd4bf']),
  AWNING(1240, 490, 4, 40, ['#fff', '#fb923c']),
  land('580h1600', '#f3dfc0'),
  '<path d="M0 620h1600M0 670h1600M0 740h1600M0 830h1600" stroke="#e0c49c" stroke-width="6"/><path d="M560 580L200 900M700 580L560 900M900 580l140 320M1040 580l360 320" stroke="#e0c49c" stroke-width="6"/>',
  // The fountain, with a fish that has seen it all.
  '<ellipse cx="830" cy="636" rx="260" ry="34" fill="#6b2a7a" opacity=".18"/>',
  `<path d="M570 560h460l-30 66q-200 34-400 0z" fill="#e9d3bd"/>${shaded('M930 560h100l-30 66q-40 8-90 12z')}<ellipse cx="800" cy="560" rx="232" ry="30" fill="#fff3e0"/><ellipse cx="800" cy="562" rx="206" ry="22" fill="#4fc3e8"/>
  <path d="M776 560V430h48v130z" fill="#e9d3bd"/>${shaded('M808 560V430h16v130z')}<path d="M690 420h220q-20 44-110 46q-90-2-110-46z" fill="#fff3e0"/>${shaded('M866 420h44q-16 36-76 44z')}<ellipse cx="800" cy="420" rx="110" ry="15" fill="#7fdcf5"/>
  <path d="M770 414q-14-70 30-96q50 20 36 70q20 6 28 26q-50 14-94 0z" fill="#fbbf24"/><path d="M800 318q50 20 36 70q20 6 28 26q-20 6-44 7q20-60-20-103z" fill="#b45309" opacity=".35"/><circle cx="792" cy="350" r="6" fill="#2b2150"/>
  <path d="M800 316q-6-50-70-46q-60 10-70 150M802 316q10-56 74-46q56 14 62 150M800 314q0-40 4-60" fill="none" stroke="#e0f9ff" stroke-width="9" stroke-linecap="round"/><path d="M690 424q-50 20-60 132M910 424q50 20 60 132M740 450v106M860 450v106" fill="none" stroke="#e0f9ff" stroke-width="7" stroke-linecap="round"/>`,
  at(520, 660, 1.1, bird('#b8c4e6', '#8f9ccc')),
  mirrored(590, 690, 1, bird('#fff', '#c9d3ea')),
  at(1120, 676, 1.2, bird('#b8c4e6', '#8f9ccc')),
  '<path d="M0 900V790h210l60 110zM1600 900V780h-230l-60 120z" fill="#b98a6c"/><path d="M0 790h210l12 24H0zM1600 780h-230l-14 24h244z" fill="#e9c7a0"/>',
  at(110, 800, 2, bloom('#ef4444', '#fde047')),
  at(1500, 792, 2, bloom('#a78bfa', '#fde047')),
);

const BALLOON = (x: number, y: number, size: number, color: string) =>
  at(
    x,
    y,
    size,
    `<path d="M0 46q-8 40 4 90" fill="none" stroke="#fff" stroke-width="3" opacity=".7"/><ellipse rx="36" ry="44" fill="${color}"/><path d="M6-43a36 44 0 0 1 0 86q24-40 0-86z" fill="#17154a" opacity=".22"/><path d="M-20-16q4-14 14-18" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".8"/><path d="M-7 44h14l-7 10z" fill="${color}"/>`,
  );

const FIREWORK = (x: number, y: number, radius: number, color: string) => {
  const rays = Array.from({ length: 14 }, (_, index) => {
    const turn = (index / 14) * 2 * Math.PI;
    const ray = (share: number) =>
      `${(x + Math.cos(turn) * radius * share).toFixed()} ${(y + Math.sin(turn) * radius * share).toFixed()}`;
    return `M${ray(index % 2 ? 0.4 : 0.56)}L${ray(index % 2 ? 0.78 : 1)}`;
  });
  return `${halo(x, y, radius * 1.5, color, 0.4)}<path d="${rays.join('')}" stroke="${color}" stroke-width="7" stroke-linecap="round"/>`;
};

/** Everybody has come to the square, and the stage is ready. */
export const CELEBRATION = backdrop(
  sky([0, '#5a3f9e'], [0.45, '#c8629c'], [0.85, '#ffb36b']),
  stars(40, 240),
  FIREWORK(330, 190, 110, '#fff0b0'),
  FIREWORK(1250, 150, 120, '#9ff0e6'),
  FIREWORK(520, 90, 56, '#ffc2d8'),
  FIREWORK(1060, 90, 50, '#fff0b0'),
  FAR_TOWN('#a4508a'),
  land('556h1600', '#7d4382'),
  halo(800, 420, 400, '#ffb04d', 0.6),
  // The stage.
  `<path d="M560 560V330q0-100 240-100t240 100v230z" fill="#c0397a"/><path d="M600 560V350q0-76 200-76t200 76v210z" fill="#7a1f5c"/><path d="M560 560V330q0-70 100-90q-20 180-60 320zM1040 560V330q0-70-100-90q20 180 60 320z" fill="#ef5f8f"/><path d="M596 560q34-130 44-300M1004 560q-34-130-44-300" fill="none" stroke="#c0397a" stroke-width="7"/>`,
  `<path d="M520 560h560v50H520z" fill="#ffd08a"/>${shaded('M940 560h140v50H940z', true)}<path d="M520 560h560v12H520z" fill="#fff0c4"/><path d="M700 610h200l20 26H680z" fill="#e8a860"/>`,
  // The medal, larger than life.
  halo(800, 440, 170, '#fff0a0', 0.8),
  '<path d="M740 300l40 90h40l40-90h-36l-24 56l-24-56z" fill="#38bdf8"/><circle cx="800" cy="450" r="68" fill="#f59e0b"/><circle cx="794" cy="444" r="60" fill="#fde047"/><circle cx="797" cy="447" r="44" fill="none" stroke="#f59e0b" stroke-width="6"/><path d="M797 480q-34-24-34-44q0-18 17-18q12 0 17 12q5-12 17-12q17 0 17 18q0 20-34 44z" fill="#ef4444"/>',
  bunting(70, 300, 560, 320, 50),
  bunting(1040, 320, 1530, 290, 50),
  BALLOON(440, 420, 1.1, '#2dd4bf'),
  BALLOON(370, 470, 0.9, '#fde047'),
  BALLOON(1170, 420, 1.1, '#a78bfa'),
  BALLOON(1250, 480, 0.9, '#fb923c'),
  at(120, 340, 1.3, lantern('#fbbf24')),
  at(1480, 330, 1.3, lantern('#fb7185')),
  // The backs of those who watch, one of them with long ears, one very tall and at the side.
  '<path d="M0 900V700q20-60 80-60t80 60q20-40 70-40t70 50q20-30 60-30t70 60q20 60 20 160zM1600 900V690q-20-50-70-50t-70 50q-20-30-60-30t-70 50q-20-24-60-20t-70 60q-20 60-20 150z" fill="#4c2c66"/><path d="M200 670q-24-70-6-86q20 10 22 80zM250 670q4-70 24-80q14 20-6 88zM1500 650l-20-54l44 36zM1560 650l24-52v60z" fill="#4c2c66"/><path d="M14 690q20-36 66-36M174 694q16-22 54-22M1310 706q16-22 50-22" fill="none" stroke="#a4608f" stroke-width="6" stroke-linecap="round"/>',
);
