/** What every card picture begins with: its size, its light, and Bexi on the ground. */
import { type BexiPose, bexi } from './bexi.ts';
import { scene } from './parts.ts';

const CARD = { width: 640, height: 400 };

/** A picture for a card of the hub. */
export const cardPicture = (...layers: readonly string[]): string =>
  scene(CARD.width, CARD.height, layers.join(''));

/** Colours from the top down to the horizon. */
export function sky(...colors: readonly string[]): string {
  const stops = colors.map(
    (color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`,
  );
  return `<linearGradient id="sky" x2="0" y2="1">${stops.join('')}</linearGradient>
    <rect width="${CARD.width}" height="${CARD.height}" fill="url(#sky)"/>`;
}

export const glow = (x: number, y: number, radius: number, color: string): string => `
  <radialGradient id="glow${x}"><stop stop-color="${color}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>
  <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#glow${x})"/>`;

/** Bexi on the ground at a point, over its shadow. */
export const standing = (x: number, y: number, height: number, pose: BexiPose = {}): string => `
  <ellipse cx="${x}" cy="${y - 2}" rx="${height * 0.38}" ry="${height * 0.05}" fill="#172554" opacity=".3"/>
  <g transform="translate(${x} ${y - height}) scale(${height / 100})">${bexi(pose)}</g>`;
