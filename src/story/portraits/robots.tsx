import { type ReactNode, useId } from 'react';
import { bodyTextureOf, loadRobotCustomization } from '../../looks/robot-customization.ts';
import { Lit } from './face.tsx';

interface HeadProps {
  from: string;
  to: string;
  line: string;
  bulb: string;
  children: ReactNode;
}

/** A robot's rounded head. A gradient shared by all would vanish with a hidden drawing. */
function RobotHead({ from, to, line, bulb, children }: HeadProps) {
  const id = useId();
  return (
    <>
      <linearGradient id={id} x2="0" y2="1">
        <stop stopColor={from} />
        <stop offset="1" stopColor={to} />
      </linearGradient>
      <rect
        x="-30"
        y="-30"
        width="60"
        height="60"
        rx="14"
        fill={`url(#${id})`}
        stroke={line}
        strokeWidth="2"
      />
      {children}
      <path d="M0-30v-10" stroke={line} strokeWidth="3" />
      <circle cy="-42" r="4" fill={bulb} />
    </>
  );
}

const RobotEyes = ({ pupil }: { pupil: string }) => (
  <>
    <ellipse cx="-12" cy="-5" rx="6" ry="7" fill="#fff" />
    <ellipse cx="12" cy="-5" rx="6" ry="7" fill="#fff" />
    <circle cx="-12" cy="-3" r="3" fill={pupil} />
    <circle cx="12" cy="-3" r="3" fill={pupil} />
  </>
);

/** She wears the look that the child has chosen. */
export const Bexi = () => (
  <>
    <RobotHead from="#7dd3fc" to="#0891b2" line="#075985" bulb="#fde047">
      <BexiSkinImage />
    </RobotHead>
    <RobotEyes pupil="#0e7490" />
    <circle cx="-13" cy="-6" r="1" fill="#fff" />
    <circle cx="11" cy="-6" r="1" fill="#fff" />
    <path d="M-7 12Q0 18 7 12" fill="none" stroke="#082f49" strokeWidth="2" strokeLinecap="round" />
  </>
);

/** What the child has drawn on its robot, with a plate that keeps the face readable. */
export function BexiSkinImage() {
  const id = useId();
  const texture = bodyTextureOf(loadRobotCustomization());
  if (!texture) return null;
  return (
    <>
      <clipPath id={id}>
        <rect x="-29" y="-29" width="58" height="58" rx="13" />
      </clipPath>
      <image
        href={texture}
        x="-29"
        y="-29"
        width="58"
        height="58"
        preserveAspectRatio="xMidYMid slice"
        clipPath={`url(#${id})`}
      />
      <rect x="-22" y="-16" width="44" height="36" rx="8" fill="#0a1a2a" opacity="0.45" />
    </>
  );
}

export const Noghreh = () => (
  <>
    <RobotHead from="#f1f5f9" to="#94a3b8" line="#475569" bulb="#fbbf24">
      {null}
    </RobotHead>
    <RobotEyes pupil="#7c3aed" />
    <path d="M-6 12Q0 16 6 12" fill="none" stroke="#1e293b" strokeWidth="2" strokeLinecap="round" />
  </>
);

export const Beep = () => (
  <>
    <path d="M-9 24v14M9 24v14" stroke="#3f6212" strokeWidth="6" strokeLinecap="round" />
    <path d="M0-26v-9" stroke="#3f6212" strokeWidth="4" />
    <rect x="-26" y="-40" width="52" height="6" rx="3" fill="#94a3b8" />
    <rect x="-26" y="-40" width="26" height="3" rx="1.5" fill="#e2e8f0" />
    <Lit d="M-27 0a27 27 0 1 1 54 0a27 27 0 1 1-54 0z" fill="#a3e635" />
    <path d="M-28.800-1.800a27 27 0 0 1 54 0q-27 7-54 0z" fill="#bef264" />
    <circle cy="-3" r="13" fill="#fff" />
    <circle cy="-2" r="8" fill="#0ea5e9" />
    <circle cy="-2" r="4" fill="#082f49" />
    <circle cx="-3" cy="-6" r="2.6" fill="#fff" />
    <path
      d="M-8 15q8 6 16 0"
      fill="none"
      stroke="#3f6212"
      strokeWidth="2.5"
      strokeLinecap="round"
    />
  </>
);

/** Where the squares of Pixel's face are: two eyes, then the mouth. */
const PIXELS = [
  [-16, -14],
  [8, -14],
  [-12, 6],
  [-4, 10],
  [4, 10],
  [12, 6],
] as const;

export const Pixel = () => (
  <>
    <rect x="-7" y="26" width="14" height="9" fill="#64748b" />
    <rect x="-20" y="33" width="40" height="7" rx="3.5" fill="#94a3b8" />
    <Lit d="M-34-24q0-8 8-8h52q8 0 8 8v44q0 8-8 8h-52q-8 0-8-8z" fill="#cbd5e1" />
    <rect x="-29" y="-27" width="54" height="44" rx="5" fill="#022c22" />
    <rect x="-29" y="-27" width="54" height="7" rx="3.5" fill="#34d399" opacity="0.25" />
    <g fill="#34d399" transform="translate(-2 -3)">
      {PIXELS.map(([x, y], index) => (
        <rect
          key={`${x} ${y}`}
          x={index < 2 ? x : x - 4}
          y={y}
          width={index < 2 ? 9 : 7}
          height={index < 2 ? 11 : 4.5}
          rx="1"
        />
      ))}
    </g>
  </>
);
