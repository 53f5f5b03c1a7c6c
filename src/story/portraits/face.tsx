/**
 * What all portraits share. They are 100 units wide and high, centred on (0, 0); the frame cuts off
 * their shoulders. The light comes from the upper left.
 */

interface Place {
  x?: number;
  y?: number;
}

interface LitProps {
  d: string;
  fill: string;
  /** How wide the shaded rim on the lower right is. */
  rim?: number;
}

/** A shape with its shaded rim. */
export const Lit = ({ d, fill, rim = 1.8 }: LitProps) => (
  <>
    <path d={d} fill={fill} />
    <path d={d} fill="#3b1d6e" opacity={0.26} />
    <path d={d} fill={fill} transform={`translate(${-rim} ${-rim})`} />
  </>
);

/** A round head. */
export const HEAD = 'M-22 0a22 22 0 1 1 44 0a22 22 0 1 1-44 0z';

/** Shoulders, cut off by the frame. */
export const SHOULDERS = 'M-38 58q0-32 26-36h26q26 4 26 36z';

interface EyesProps extends Place {
  rx?: number;
  ry?: number;
  color?: string;
}

/** Two calm eyes `x` from the middle, a glint in each. */
export const Eyes = ({ x = 9, y = -1, rx = 2.9, ry = 3.7, color = '#2b1608' }: EyesProps) => (
  <>
    {[-x, x].map((at) => (
      <g key={at}>
        <ellipse cx={at} cy={y} rx={rx} ry={ry} fill={color} />
        <circle cx={at - rx * 0.35} cy={y - ry * 0.4} r={rx * 0.38} fill="#fff" />
      </g>
    ))}
  </>
);

/** White eyes that look at the child. */
export const OpenEyes = ({ x = 9, y = -2, rx = 5.5, color = '#1f2937' }: EyesProps) => (
  <>
    {[-x, x].map((at) => (
      <g key={at}>
        <ellipse cx={at} cy={y} rx={rx} ry={rx * 1.1} fill="#fff" />
        <circle cx={at} cy={y + 0.8} r={rx * 0.55} fill={color} />
        <circle cx={at - 1} cy={y - 0.6} r={rx * 0.2} fill="#fff" />
      </g>
    ))}
  </>
);

interface SmileProps extends Place {
  width?: number;
  color?: string;
}

export const Smile = ({ x = 0, y = 10, width = 14, color = '#7c2d12' }: SmileProps) => (
  <path
    d={`M${x - width / 2} ${y}q${width / 2} ${width * 0.45} ${width} 0`}
    fill="none"
    stroke={color}
    strokeWidth={2.4}
    strokeLinecap="round"
  />
);

/** A nose's line and the two curves of an animal's mouth. */
export const Muzzle = ({ x = 0, y = 8, color = '#3b2415' }: SmileProps) => (
  <path
    d={`M${x} ${y - 2.5}v2.500q-4 4.500-8 1M${x} ${y}q4 4.500 8 1`}
    fill="none"
    stroke={color}
    strokeWidth={2.2}
    strokeLinecap="round"
  />
);

export const Cheeks = ({ x = 15, y = 7 }: Place) => (
  <g fill="#fb7185" opacity={0.5}>
    <circle cx={-x} cy={y} r={4.2} />
    <circle cx={x} cy={y} r={4.2} />
  </g>
);

/** Two whiskers on each side. */
export const Whiskers = ({ y = 7, color = '#94a3b8' }: SmileProps) => (
  <path
    d={`M-15 ${y}l-15-3M-15 ${y + 4}l-15 2M15 ${y}l15-3M15 ${y + 4}l15 2`}
    stroke={color}
    strokeWidth={1.4}
    strokeLinecap="round"
  />
);
