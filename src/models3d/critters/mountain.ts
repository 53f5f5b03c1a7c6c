import type { Part } from '../parts/part.ts';
import { type Body, critterEyes, LIT } from './face.ts';

const SKIN = '#fcd9b6';
const COAT = { below: 0.1, height: 0.7, radius: 0.32, narrower: 0.04 };

/** A stripe round the coat, which gets narrower upwards. */
const stripe = (height: number): Part => {
  const radiusAt = (y: number) =>
    COAT.radius + 0.008 - (COAT.narrower * (y - COAT.below)) / COAT.height;
  return {
    tube: [radiusAt(height + 0.03), radiusAt(height - 0.03), 0.06],
    at: [0, height, 0],
    color: '#1e3a8a',
  };
};

const sailor =
  (coat: Part, hat: Part): Body =>
  (angry) => [
    {
      parts: [
        coat,
        { ball: 0.25, at: [0, 0.98, 0], color: SKIN, rough: 0.6 },
        hat,
        { box: [0.14, 0.16, 0.22], at: [0.12, 0.08, 0.02], paired: true, color: '#3f2a14' },
      ],
      rough: 0.55,
    },
    critterEyes({ y: 1.02, z: 0.22, angry }),
    { ball: 0.07, at: [-0.1, 1.02, 0.225], scale: [1, 1, 0.6], color: '#111827', rough: 0.6 },
    {
      parts: [{ box: [0.04, 0.5, 0.08], at: [0, 0.1, 0], color: '#cbd5e1', rough: 0.2 }],
      at: [0.34, 0.5, 0.05],
      turn: [0, 0, -0.5],
    },
  ];

const coat = (color: string): Part => ({
  tube: [COAT.radius - COAT.narrower, COAT.radius, COAT.height],
  at: [0, COAT.below + COAT.height / 2, 0],
  color,
  aglow: LIT,
});

export const pirate = sailor(
  { parts: [coat('#f8fafc'), stripe(0.25), stripe(0.45), stripe(0.65)] },
  { dome: 0.26, at: [0, 1.16, 0], color: '#dc2626' },
);

export const captain = sailor(
  {
    parts: [
      coat('#b91c1c'),
      { box: [0.3, 0.55, 0.12], at: [0, 0.5, 0.25], turn: [-0.06, 0, 0], color: '#fbbf24' },
    ],
  },
  {
    parts: [
      { box: [0.7, 0.16, 0.36] },
      { box: [0.44, 0.18, 0.3], at: [0, 0.16, 0] },
      { ball: 0.05, at: [0, 0.04, 0.18], color: '#f8fafc' },
    ],
    at: [0, 1.24, 0],
    color: '#111827',
  },
);

export const parrot: Body = (angry) => [
  {
    parts: [
      { ball: 0.24, at: [0, 0.34, 0], color: '#16a34a' },
      { ball: 0.16, at: [0, 0.62, 0.08], color: '#22c55e' },
    ],
    rough: 0.4,
  },
  {
    cone: [0.06, 0.18],
    at: [0, 0.6, 0.26],
    turn: [Math.PI / 2, 0, 0],
    color: '#f59e0b',
    rough: 0.5,
  },
  critterEyes({ y: 0.66, z: 0.215, gap: 0.07, r: 0.03, angry }),
  {
    parts: [
      {
        box: [0.16, 0.3, 0.06],
        corner: 0.07,
        at: [0.26, 0.4, -0.02],
        turn: [0, 0, 0.4],
        paired: true,
        color: '#dc2626',
      },
      { box: [0.1, 0.3, 0.04], at: [0, 0.2, -0.3], turn: [0.6, 0, 0], color: '#2563eb' },
    ],
    rough: 0.55,
  },
];

export const climber: Body = () => [
  {
    parts: [
      { tube: [0.26, 0.32, 0.8], at: [0, 0.4, 0], color: '#0ea5e9', aglow: LIT },
      { ball: 0.23, at: [0, 0.92, 0], color: SKIN },
      { cone: [0.2, 0.34], at: [0, 1.14, 0], color: '#1d4ed8' },
      { box: [0.36, 0.44, 0.2], corner: 0.06, at: [0, 0.5, -0.32], color: '#a16207' },
    ],
    rough: 0.55,
  },
  critterEyes({ y: 0.96, z: 0.2 }),
];
