import type { Part } from '../parts/part.ts';

/** A cage around the captive, who stands in the middle. */
export const cageParts = (color: string): readonly Part[] => [
  {
    parts: [
      ...Array.from({ length: 6 }, (_, bar): Part => {
        const angle = (bar * Math.PI) / 3;
        return {
          tube: [0.05, 0.05, 1.5],
          sides: 6,
          at: [0.55 * Math.cos(angle), 0.75, 0.55 * Math.sin(angle)],
          color: bar % 2 ? '#f9fafb' : color,
        };
      }),
      { tube: [0.68, 0.68, 0.12], sides: 12, at: [0, 1.55, 0], color },
    ],
    rough: 0.5,
  },
];
