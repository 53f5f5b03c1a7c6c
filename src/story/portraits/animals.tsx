import { Cheeks, Eyes, HEAD, Lit, Muzzle, OpenEyes, SHOULDERS, Smile, Whiskers } from './face.tsx';

/** A fluffy head with pointed ears, as cats have. */
const FLUFFY =
  'M-21-9q6-9 21-9t21 9q3 8 3 14q5 1 9 0q-2 5-7 7q3 2 6 1q-4 7-13 8q-9 5-19 5t-19-5q-9-1-13-8q3 1 6-1q-5-2-7-7q4 1 9 0q0-6 3-14z';
const CAT_EARS = 'M-24-2q-4-20-1-32q10 5 18 16zM24-2q4-20 1-32q-10 5-18 16z';
const EAR_INSIDES = 'M-21-10q-2-9-1-17q6 4 10 9zM21-10q2-9 1-17q-6 4-10 9z';

export const Didirud = () => (
  <g transform="translate(0 5)">
    <path
      d="M24 54q18-8 13-24q-4-10-11-5"
      fill="none"
      stroke="#e8d9a8"
      strokeWidth="11"
      strokeLinecap="round"
    />
    <path
      d="M24 54q18-8 13-24q-4-10-11-5"
      fill="none"
      stroke="#fef3c7"
      strokeWidth="8"
      strokeLinecap="round"
    />
    <Lit d="M-24 58q0-28 14-34h20q14 6 14 34z" fill="#fef3c7" />
    <path d="M-12 26l4 5l4-3l4 6l4-6l4 3l4-5q4 22-12 24q-16-2-12-24z" fill="#fffdf2" />
    <Lit d={CAT_EARS} fill="#fef3c7" />
    <path d={EAR_INSIDES} fill="#fb7185" />
    <Lit d={FLUFFY} fill="#fef3c7" />
    <path d="M-5-18l3-6l3 4l4-4l0 7z" fill="#fef3c7" />
    <Eyes x={9.5} y={1} rx={3.4} ry={5} color="#0c4a6e" />
    <path d="M-3.500 8h7l-3.500 4z" fill="#fb7185" />
    <Muzzle y={14} color="#0c4a6e" />
    <Whiskers y={11} />
  </g>
);

export const Nabat = () => (
  <g transform="translate(-2 5)">
    <path
      d="M20 54q24-2 20-22q-3-11-12-6"
      fill="none"
      stroke="#c2410c"
      strokeWidth="11"
      strokeLinecap="round"
    />
    <path
      d="M20 54q24-2 20-22q-3-11-12-6"
      fill="none"
      stroke="#fb923c"
      strokeWidth="8"
      strokeLinecap="round"
    />
    <Lit d="M-23 58q0-28 14-34h18q14 6 14 34z" fill="#fb923c" />
    <path
      d="M-20 42h9M-21 49h9M20 42h-9M21 49h-9"
      stroke="#c2410c"
      strokeWidth="3"
      strokeLinecap="round"
    />
    <Lit d={CAT_EARS} fill="#fb923c" />
    <path d={EAR_INSIDES} fill="#fecaca" />
    <Lit d="M-24 4q0-21 24-21t24 21q0 20-24 20t-24-20z" fill="#fb923c" />
    <path d="M-5-17l1 8M0-18v9M5-17l-1 8" stroke="#c2410c" strokeWidth="3" strokeLinecap="round" />
    <ellipse cy="13" rx="10" ry="7" fill="#ffe4c7" />
    <ellipse cx="-10" cy="1" rx="5.500" ry="6" fill="#86efac" />
    <ellipse cx="10" cy="1" rx="5.500" ry="6" fill="#86efac" />
    <ellipse cx="-10" cy="1" rx="1.800" ry="5" fill="#14532d" />
    <ellipse cx="10" cy="1" rx="1.800" ry="5" fill="#14532d" />
    <circle cx="-12" cy="-1.500" r="1.300" fill="#fff" />
    <circle cx="8" cy="-1.500" r="1.300" fill="#fff" />
    <path d="M-3.500 8h7l-3.500 3.500z" fill="#fb7185" />
    <Muzzle y={13.5} color="#7c2d12" />
    <Whiskers y={10} color="#ffe4c7" />
  </g>
);

/** His teeth just look like that. */
export const Wolf = () => (
  <g transform="translate(0 4)">
    <Lit d={SHOULDERS} fill="#475569" />
    <path d="M-13 26l5 7l4-4l4 8l4-8l4 4l5-7q2 24-13 26q-15-2-13-26z" fill="#94a3b8" />
    <Lit d="M-23-4q-5-22-1-34q10 6 17 18zM23-4q5-22 1-34q-10 6-17 18z" fill="#475569" />
    <path d="M-21-14q-2-9 0-16q6 5 9 11zM21-14q2-9 0-16q-6 5-9 11z" fill="#1e293b" />
    <Lit
      d="M-22-9q8-10 22-10t22 10q2 8 3 14q6 2 9 1q-3 7-11 9q-9 12-23 12t-23-12q-8-2-11-9q3 1 9-1q1-6 3-14z"
      fill="#475569"
    />
    <path d="M-13 9q0-8 13-9q13 1 13 9q0 13-13 15q-13-2-13-15z" fill="#334155" />
    <path d="M-18-5q8-3 13 3q-7 4-13-3zM18-5q-8-3-13 3q7 4 13-3z" fill="#fde047" />
    <path
      d="M-11-4.500v4.500M11-4.500v4.500"
      stroke="#0f172a"
      strokeWidth="2.600"
      strokeLinecap="round"
    />
    <path d="M-5 5q0-4 5-4t5 4q-2 4-5 4t-5-4z" fill="#0f172a" />
    <path
      d="M-9 14q9 5 18 0"
      fill="none"
      stroke="#0f172a"
      strokeWidth="2.200"
      strokeLinecap="round"
    />
    <path d="M-7 15l2.500 5l2.500-4zM7 15l-2.500 5l-2.500-4z" fill="#fff" />
  </g>
);

export const Crow = () => (
  <g transform="translate(-3 4)">
    <Lit d="M-30 58q-4-30 12-38h20q18 8 20 38z" fill="#312e81" />
    <path d="M-26 32q-8 14-5 26h20q2-18-15-26z" fill="#1e1b4b" />
    <Lit d="M-23-2q0-22 24-22q21 2 21 22q0 24-22 24t-23-24z" fill="#312e81" />
    <path d="M-12-22q-2-9 5-13q-1 6 2 8q1-7 7-9q-2 7 1 12z" fill="#312e81" />
    <path d="M17-4q17-1 26 7q-13 7-26 6z" fill="#fbbf24" />
    <path d="M17 3q14 0 26 0q-13 7-26 6z" fill="#d97706" />
    <path d="M-16-13q5-7 13-7" fill="none" stroke="#6366f1" strokeWidth="3" strokeLinecap="round" />
    <circle cx="5" cy="-5" r="7.500" fill="#fde047" />
    <circle cx="6.500" cy="-4" r="4" fill="#0f172a" />
    <circle cx="5" cy="-6" r="1.500" fill="#fff" />
  </g>
);

export const Butterfly = () => (
  <g transform="translate(0 3)">
    <g opacity="0.92">
      <Lit
        d="M-4-4q-8-30-30-27q-16 4-9 22q6 16 39 14zM4-4q8-30 30-27q16 4 9 22q-6 16-39 14z"
        fill="#a855f7"
      />
      <Lit
        d="M-4 6q-28-2-30 14q0 16 15 14q13-4 15-22zM4 6q28-2 30 14q0 16-15 14q-13-4-15-22z"
        fill="#ec4899"
      />
    </g>
    <circle cx="-27" cy="-16" r="5.500" fill="#fde047" />
    <circle cx="27" cy="-16" r="5.500" fill="#fde047" />
    <circle cx="-22" cy="21" r="4" fill="#fbcfe8" />
    <circle cx="22" cy="21" r="4" fill="#fbcfe8" />
    <path
      d="M-4-22q-3-12-11-14M4-22q3-12 11-14"
      fill="none"
      stroke="#475569"
      strokeWidth="2.200"
      strokeLinecap="round"
    />
    <circle cx="-16" cy="-37" r="3" fill="#fde047" />
    <circle cx="16" cy="-37" r="3" fill="#fde047" />
    <path d="M-5-4h10l-2 34q-3 6-6 0z" fill="#475569" />
    <Lit d="M-13-13a13 13 0 1 1 26 0a13 13 0 1 1-26 0z" fill="#64748b" />
    <Eyes x={5.2} y={-14} rx={2.8} ry={3.6} color="#0f172a" />
    <Smile y={-7} width={7} color="#0f172a" />
  </g>
);

export const Snail = () => (
  <g transform="translate(-1 4)">
    <path d="M-36 30q0-6 8-6h38q4-20 8-26h15q10 22-2 36q-6 8-16 8h-44q-7-1-7-12z" fill="#65a30d" />
    <path d="M-37 28q0-6 8-6h38q4-20 8-26h14q10 22-2 36q-6 7-15 7h-44q-6-1-7-11z" fill="#a3e635" />
    <path
      d="M19-4q-3-12-7-15M28-4q2-12 6-15"
      fill="none"
      stroke="#4d7c0f"
      strokeWidth="3"
      strokeLinecap="round"
    />
    <circle cx="11" cy="-22" r="5.500" fill="#fff" />
    <circle cx="35" cy="-22" r="5.500" fill="#fff" />
    <circle cx="12" cy="-21" r="2.800" fill="#1f2937" />
    <circle cx="34" cy="-21" r="2.800" fill="#1f2937" />
    <Smile x={24} y={7} width={9} color="#3f6212" />
    <Lit d="M-38 4a23 23 0 1 1 46 0a23 23 0 1 1-46 0z" fill="#fb923c" />
    <g fill="none" stroke="#9a3412" strokeWidth="3.500" strokeLinecap="round">
      <path d="M2 8a17 17 0 1 1-10-20" />
      <path d="M-7 8a9.500 9.500 0 1 1-4-13" />
    </g>
    <circle cx="-15" cy="4" r="3.500" fill="#9a3412" />
    <path d="M-33-4q2-8 8-12" fill="none" stroke="#fed7aa" strokeWidth="3" strokeLinecap="round" />
  </g>
);

export const Rabbit = () => (
  <g transform="translate(0 9)">
    <Lit d="M-24 54q0-26 14-32h20q14 6 14 32z" fill="#fafafa" />
    <Lit d="M-18-10q-9-34 1-40q11 2 11 38zM18-10q9-34-1-40q-11 2-11 38z" fill="#fafafa" />
    <path
      d="M-15-14q-5-24 0-29q6 4 6 28zM15-14q5-24 0-29q-6 4-6 28z"
      fill="#fb7185"
      opacity="0.8"
    />
    <Lit d="M-23 2q0-20 23-20t23 20q0 21-23 21t-23-21z" fill="#fafafa" />
    <Cheeks x={15} y={9} />
    <Eyes x={9.5} y={0} rx={3.6} ry={4.6} color="#1f2937" />
    <path d="M-3 6.500h6l-3 3.500z" fill="#fb7185" />
    <Muzzle y={12} color="#64748b" />
    <path d="M-2.500 14.500h5v5h-5z" fill="#fff" stroke="#94a3b8" strokeWidth="1" />
    <Whiskers y={9} />
  </g>
);

export const Bird = () => (
  <g transform="translate(-4 2)">
    <path d="M-6 34v9M6 34v9" stroke="#fb923c" strokeWidth="3.500" strokeLinecap="round" />
    <path d="M-24 10q-14-6-20-16q0 16 10 26z" fill="#0284c7" />
    <Lit d="M-30 10q0-34 32-36q26 1 27 26q2 36-28 36q-29 0-31-26z" fill="#38bdf8" />
    <path d="M-6-25q0-9 7-12q0 6 3 8q2-5 7-6q-2 6 0 10z" fill="#0ea5e9" />
    <path d="M4 33q-15-3-14-17q8-12 22-8q14 8 10 20q-8 7-18 5z" fill="#fef3c7" />
    <path d="M-25 4q12-4 22 4q0 16-13 15q-10-7-9-19z" fill="#0ea5e9" />
    <path d="M27-10q13 1 18 7q-8 6-19 5z" fill="#fb923c" />
    <circle cx="13" cy="-9" r="7" fill="#fff" />
    <circle cx="14.500" cy="-8" r="3.800" fill="#0c4a6e" />
    <circle cx="13" cy="-10" r="1.400" fill="#fff" />
    <path
      d="M-20-6q4-11 14-14"
      fill="none"
      stroke="#bae6fd"
      strokeWidth="3.500"
      strokeLinecap="round"
    />
  </g>
);

export const Pigeon = () => (
  <g transform="translate(3 3)">
    <path d="M-4 35v8M8 35v8" stroke="#fb7185" strokeWidth="3.500" strokeLinecap="round" />
    <path d="M22 14q17-2 23 6q-10 9-23 6z" fill="#64748b" />
    <Lit
      d="M-20-14q2-16 16-16t15 15q1 8 8 12q14 8 11 24q-6 16-28 15q-22-2-23-26q0-8 1-24z"
      fill="#cbd5e1"
    />
    <path d="M-20-6q14 8 31 0q2 5 5 7q-18 12-37 2z" fill="#34d399" opacity="0.55" />
    <path d="M0 10q16-6 27 4q0 17-17 16q-10-8-10-20z" fill="#94a3b8" />
    <path
      d="M7 17q9-1 16 3M9 23q7 0 12 2"
      fill="none"
      stroke="#64748b"
      strokeWidth="2.500"
      strokeLinecap="round"
    />
    <path d="M-19-18q-12 0-16 6q8 5 17 3z" fill="#f59e0b" />
    <circle cx="-9" cy="-18" r="5.500" fill="#fff" />
    <circle cx="-10" cy="-17" r="3" fill="#7c2d12" />
    <circle cx="-11" cy="-18.500" r="1.100" fill="#fff" />
  </g>
);

const ROUND_EARS =
  'M-31-16a10 10 0 1 1 20 0a10 10 0 1 1-20 0zM11-16a10 10 0 1 1 20 0a10 10 0 1 1-20 0z';
const WIDE_HEAD = 'M-29 2q0-24 29-24t29 24q0 25-29 25t-29-25z';

export const Bear = () => (
  <g transform="translate(0 1)">
    <Lit d={SHOULDERS} fill="#8a6038" />
    <Lit d={ROUND_EARS} fill="#a97a4f" />
    <circle cx="-22" cy="-17" r="5" fill="#7c4a26" />
    <circle cx="20" cy="-17" r="5" fill="#7c4a26" />
    <Lit d={WIDE_HEAD} fill="#a97a4f" />
    <ellipse cx="-1" cy="11" rx="14" ry="11" fill="#f5e6d3" />
    <Eyes x={12} y={-3} rx={3.2} ry={4} />
    <path d="M-7 4q0-4 6-4t6 4q-2 5-6 5t-6-5z" fill="#3b2415" />
    <Muzzle x={-1} y={12} />
  </g>
);

export const Dog = () => (
  <g transform="translate(0 2)">
    <Lit d={SHOULDERS} fill="#d19c62" />
    <path d="M-18 29q18 9 36 0v6q-18 9-36 0z" fill="#dc2626" />
    <circle cy="38" r="4" fill="#fde047" />
    <Lit d="M-25-1q0-23 25-23t25 23q0 26-25 26t-25-26z" fill="#e0b07a" />
    <ellipse cx="-1" cy="11" rx="14" ry="11.500" fill="#f5e6d3" />
    <Lit
      d="M-14-23q-20-2-22 14q-2 22 5 26q9 0 11-19zM14-23q20-2 22 14q2 22-5 26q-9 0-11-19z"
      fill="#b45309"
    />
    <Eyes x={9.5} y={-4} rx={3.3} ry={4.2} />
    <path d="M-5 14q4 4 9 0q1 12-4.500 12t-4.500-12z" fill="#fb7185" />
    <path d="M-7 4q0-4 6-4t6 4q-2 5-6 5t-6-5z" fill="#3b2415" />
    <Muzzle x={-1} y={12} />
  </g>
);

export const Panda = () => (
  <g transform="translate(0 1)">
    <Lit d={SHOULDERS} fill="#1f2937" />
    <Lit d={ROUND_EARS} fill="#374151" />
    <Lit d={WIDE_HEAD} fill="#f8fafc" />
    <ellipse cx="-12" cy="-1" rx="8" ry="10" transform="rotate(22 -12 -1)" fill="#1f2937" />
    <ellipse cx="11" cy="-1" rx="8" ry="10" transform="rotate(-22 11 -1)" fill="#1f2937" />
    <OpenEyes x={11} y={-3} rx={4.2} />
    <path d="M-6 8q0-3 5-3t5 3q-2 4-5 4t-5-4z" fill="#111827" />
    <Muzzle x={-1} y={15} color="#111827" />
  </g>
);

export const Frog = () => (
  <g transform="translate(0 3)">
    <Lit d={SHOULDERS} fill="#16a34a" />
    <Lit
      d="M-25-17a12 12 0 1 1 24 0a12 12 0 1 1-24 0zM1-17a12 12 0 1 1 24 0a12 12 0 1 1-24 0z"
      fill="#22c55e"
    />
    <Lit d="M-33 6q2-24 33-24t33 24q-4 21-33 21t-33-21z" fill="#22c55e" />
    <OpenEyes x={13} y={-17} rx={7.5} />
    <circle cx="-24" cy="9" r="5" fill="#86efac" />
    <circle cx="22" cy="9" r="5" fill="#86efac" />
    <path d="M-4-1h.1M3-1h.1" stroke="#15803d" strokeWidth="3" strokeLinecap="round" />
    <path
      d="M-18 8q17 13 34 0"
      fill="none"
      stroke="#14532d"
      strokeWidth="2.600"
      strokeLinecap="round"
    />
  </g>
);

export const Moon = () => (
  <>
    <circle r="41" fill="#fde68a" opacity="0.16" />
    <circle r="35" fill="#fde68a" opacity="0.2" />
    <Lit d="M-30 0a30 30 0 1 1 60 0a30 30 0 1 1-60 0z" fill="#fde68a" rim={2.4} />
    <circle cx="-18" cy="-15" r="5" fill="#fcd34d" />
    <circle cx="13" cy="-19" r="3.600" fill="#fcd34d" />
    <circle cx="18" cy="13" r="4.600" fill="#fcd34d" />
    <g fill="none" stroke="#b45309" strokeWidth="2.500" strokeLinecap="round">
      <path d="M-16-2q4.500 5 9 0M6-2q4.500 5 9 0M-8 11q7.500 7 15 0" />
    </g>
    <Cheeks x={18} y={6} />
  </>
);

export const Chick = () => (
  <g transform="translate(-2 3)">
    <path d="M-7 33v8M6 33v8" stroke="#f97316" strokeWidth="3.500" strokeLinecap="round" />
    <Lit d="M-29 8q0-36 29-36t29 36q0 27-29 27t-29-27z" fill="#fde047" />
    <path d="M-5-27q-2-9 3-12q1 5 4 6q1-5 5-5q-1 6-1 11z" fill="#facc15" />
    <path d="M-25 8q12-5 20 3q0 14-12 13q-9-5-8-16z" fill="#facc15" />
    <path d="M27-3q12 2 16 7q-8 5-17 3z" fill="#f97316" />
    <ellipse cx="14" cy="-7" rx="3.800" ry="4.800" fill="#422006" />
    <circle cx="12.600" cy="-9" r="1.500" fill="#fff" />
    <circle cx="13" cy="4" r="4" fill="#fb7185" opacity="0.5" />
    <path
      d="M-20-7q4-11 13-14"
      fill="none"
      stroke="#fef9c3"
      strokeWidth="3.500"
      strokeLinecap="round"
    />
  </g>
);

/** The narrator is a star in the night sky. */
export const Narrator = () => (
  <>
    <circle r="35" fill="#1e293b" />
    <path d="M0-21Q3-3 21 0Q3 3 0 21Q-3 3-21 0Q-3-3 0-21z" fill="#cbd5e1" />
    <path d="M0-21Q3-3 21 0L0 0z" fill="#f1f5f9" opacity="0.7" />
    <circle cx="17" cy="-17" r="2" fill="#cbd5e1" />
    <circle cx="-18" cy="15" r="1.600" fill="#cbd5e1" />
  </>
);

/** A plump red bird with a letter in its beak. */
export const Messenger = () => (
  <g transform="translate(3 3)">
    <path d="M20 4q16-14 22-10q0 14-16 24z" fill="#991b1b" />
    <Lit d="M-30 6q0-36 28-36q31 2 31 36q0 29-30 29t-29-29z" fill="#dc2626" />
    <path d="M-8-28q-4-10 3-13q1 5 4 6q2-6 7-6q-2 7 0 12z" fill="#b91c1c" />
    <path d="M-20 20q2-14 18-14t18 14q-4 14-18 14t-18-14z" fill="#fef3c7" />
    <path d="M10 0q16-3 20 8q-2 15-13 14q-10-8-7-22z" fill="#b91c1c" />
    <OpenEyes x={9} y={-9} rx={6} />
    <path d="M-9 0q9-5 18 0q-4 8-9 8t-9-8z" fill="#f59e0b" />
    <path
      d="M-17 7h27v17h-27z"
      fill="#fffbeb"
      stroke="#991b1b"
      strokeWidth="1.500"
      transform="rotate(-7)"
    />
    <path
      d="M-17 7l13.500 9l13.500-9"
      fill="none"
      stroke="#991b1b"
      strokeWidth="1.500"
      transform="rotate(-7)"
    />
  </g>
);

/** A grey squirrel with a seedling. */
export const Gardener = () => (
  <g transform="translate(3 4)">
    <Lit d="M-12 54q-34-8-30-48q4-26 22-24q12 4 6 15q-7-4-8 4q0 24 18 36z" fill="#94a3b8" />
    <Lit d="M-20 56q0-26 13-32h16q14 6 14 32z" fill="#94a3b8" />
    <path d="M-9 56q-2-20 9-22q12 2 10 22z" fill="#e2e8f0" />
    <Lit d="M-18-12q-4-19 1-24q8 3 10 17zM18-12q4-19-1-24q-8 3-10 17z" fill="#a8b3c2" />
    <Lit d="M-23 2q0-21 23-21t23 21q0 20-23 20t-23-20z" fill="#a8b3c2" />
    <OpenEyes x={10} y={-3} rx={5.5} />
    <ellipse cy="10" rx="9" ry="6" fill="#e2e8f0" />
    <path d="M-3.500 6h7l-3.500 4z" fill="#1f2937" />
    <path d="M-2.600 13h5.200v5h-5.200z" fill="#fff" stroke="#94a3b8" strokeWidth="1" />
    <path d="M22 56v-18" stroke="#15803d" strokeWidth="3" />
    <path d="M22 40q-12 0-11-11q11 0 11 11zM22 38q0-12 12-13q1 12-12 13z" fill="#22c55e" />
  </g>
);

/** A lion cub with its drum. */
export const Drummer = () => (
  <g transform="translate(0 1)">
    <Lit d={SHOULDERS} fill="#f59e0b" />
    <Lit d={ROUND_EARS} fill="#fbbf24" />
    <circle cx="-22" cy="-17" r="5" fill="#d97706" />
    <circle cx="20" cy="-17" r="5" fill="#d97706" />
    <Lit d={WIDE_HEAD} fill="#fbbf24" />
    <path d="M-12-16q-3-14 6-13q3-8 8-1q9-4 8 6q5 5-2 9q-5 4-9 0q-8 4-11-1z" fill="#d97706" />
    <ellipse cx="-1" cy="10" rx="12" ry="8.500" fill="#fef3c7" />
    <Eyes x={12} y={-1} color="#7c2d12" />
    <path d="M-5 4h8l-4 4.500z" fill="#fb7185" />
    <Muzzle x={-1} y={11} color="#7c2d12" />
    <path d="M-21 35h42l-4 20h-34z" fill="#fb7185" />
    <path d="M-14 37l5 18M0 37v18M14 37l-5 18" stroke="#be123c" strokeWidth="2" />
    <ellipse cy="35" rx="21" ry="6" fill="#fef3c7" stroke="#b45309" strokeWidth="1.500" />
    <path d="M-30 22L-8 34M30 22L8 34" stroke="#7c2d12" strokeWidth="3" strokeLinecap="round" />
  </g>
);

/** A small blue fish in diving goggles. */
export const Diver = () => (
  <g transform="translate(-3 2)">
    <path d="M24 0q12-18 21-16q-5 16 0 32q-11 2-21-14z" fill="#facc15" />
    <path d="M-12-22q6-17 22-13q-3 6 1 14z" fill="#facc15" />
    <Lit d="M-37 1q4-26 33-26t33 26q-6 27-33 27t-33-27z" fill="#0ea5e9" />
    <path d="M-32 12q28 6 55 0q-8 16-27 16t-28-16z" fill="#fde68a" />
    <path d="M-3-5q14-3 28 1" fill="none" stroke="#ca8a04" strokeWidth="4" />
    <circle cx="-15" cy="-4" r="12" fill="#e0f2fe" stroke="#facc15" strokeWidth="4" />
    <circle cx="-16" cy="-3" r="5" fill="#0c4a6e" />
    <circle cx="-18" cy="-5.500" r="1.800" fill="#fff" />
    <path d="M4 4q9-3 13 5q-8 6-13-5z" fill="#0369a1" />
    <Smile x={-24} y={14} width={8} color="#b45309" />
    <circle cx="-38" cy="-24" r="3" fill="none" stroke="#bae6fd" strokeWidth="1.500" />
    <circle cx="-33" cy="-33" r="2" fill="none" stroke="#bae6fd" strokeWidth="1.500" />
  </g>
);

/** A sun hat, a vest and a sunflower. */
export const Farmhand = () => (
  <g transform="translate(0 5)">
    <Lit d={SHOULDERS} fill="#facc15" />
    <path d="M-12 22l-8 34h-12q0-28 20-34zM12 22l8 34h12q0-28-20-34z" fill="#92400e" />
    <Lit d={HEAD} fill="#fcd9b6" />
    <Cheeks />
    <Eyes y={1} />
    <Smile y={10} width={13} />
    <Lit d="M-22-9q-1-24 22-24t22 24z" fill="#c2701f" />
    <path d="M-38-6q38-14 76 0q-4 7-15 4q-23-5-46 0q-11 3-15-4z" fill="#92400e" />
    <g fill="#facc15">
      {[0, 60, 120, 180, 240, 300].map((turn) => (
        <circle key={turn} cx="12" cy="-29" r="4" transform={`rotate(${turn} 12 -22)`} />
      ))}
    </g>
    <circle cx="12" cy="-22" r="4.500" fill="#78350f" />
  </g>
);

/** A round suit with a ladybird's wings. */
export const Pilot = () => (
  <g transform="translate(0 4)">
    <Lit d="M-18 28q-24-8-27 12q4 18 27 14zM18 28q24-8 27 12q-4 18-27 14z" fill="#ef4444" />
    <g fill="#fff">
      <circle cx="-34" cy="38" r="3.500" />
      <circle cx="34" cy="38" r="3.500" />
    </g>
    <Lit d="M-22 58v-18q2-16 22-17q20 1 22 17v18z" fill="#f8fafc" />
    <path d="M-22 46h43v7h-43z" fill="#84cc16" />
    <path d="M-9-23q-3-9-8-12M9-23q3-9 8-12" fill="none" stroke="#7c3aed" strokeWidth="2.600" />
    <circle cx="-18" cy="-36" r="4" fill="#ef4444" />
    <circle cx="18" cy="-36" r="4" fill="#ef4444" />
    <Lit d="M-27 0a27 26 0 1 1 54 0a27 26 0 1 1-54 0z" fill="#7c3aed" />
    <circle cx="-1" cy="3" r="19" fill="#fcd9b6" />
    <Cheeks x={13} y={9} />
    <Eyes x={8} y={2} />
    <Smile x={-1} y={10} width={11} />
    <path
      d="M-19-11q5-8 14-9"
      fill="none"
      stroke="#c4b5fd"
      strokeWidth="3.500"
      strokeLinecap="round"
    />
  </g>
);

/** A round green face, mostly snout, with leaves for ears. */
export const Vur = () => (
  <g transform="translate(0 3)">
    <Lit d="M-16-23q-4-16-23-13q-2 16 14 20zM16-23q4-16 23-13q2 16-14 20z" fill="#65a30d" />
    <Lit d="M-34 5a34 33 0 1 1 68 0a34 33 0 1 1-68 0z" fill="#84cc16" />
    <OpenEyes x={12} y={-9} rx={7.5} />
    <ellipse cx="-1" cy="15" rx="24" ry="13" fill="#65a30d" />
    <ellipse cx="-9" cy="9" rx="2.800" ry="2" fill="#365314" />
    <ellipse cx="7" cy="9" rx="2.800" ry="2" fill="#365314" />
    <path
      d="M-13 17q12 9 24 0"
      fill="none"
      stroke="#365314"
      strokeWidth="2.600"
      strokeLinecap="round"
    />
  </g>
);
