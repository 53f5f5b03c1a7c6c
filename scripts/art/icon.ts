import { bexi } from './bexi.ts';

/** The viewBox of Bexi's own shape, with a little air around it. */
export const BEXI_VIEW = '-52 -4 104 104';

export const svg = (viewBox: string, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${content}</svg>`;

interface IconShape {
  /** Corner radius in hundredths of the icon; 0 where the system cuts the icon itself. */
  radius: number;
  /** Bexi's height in hundredths of the icon. */
  height: number;
}

/** The app's icon: Bexi on a small hill in the evening, its bulb lit. */
export function appIcon({ radius, height }: IconShape): string {
  const ground = 50 + height / 2;
  return svg(
    '0 0 100 100',
    `<defs>
    <linearGradient id="sky" x2="0" y2="1"><stop stop-color="#4338ca"/><stop offset="1" stop-color="#7c3aed"/></linearGradient>
    <radialGradient id="glow"><stop stop-color="#fef3c7" stop-opacity=".6"/><stop offset="1" stop-color="#fbcfe8" stop-opacity="0"/></radialGradient>
    <clipPath id="shape"><rect width="100" height="100" rx="${radius}"/></clipPath>
  </defs>
  <g clip-path="url(#shape)">
    <rect width="100" height="100" fill="url(#sky)"/>
    <circle cx="50" cy="${ground - height * 0.925}" r="${height * 0.4}" fill="url(#glow)"/>
    <ellipse cx="50" cy="${ground + 22}" rx="75" ry="30" fill="#2dd4a7"/>
    <ellipse cx="50" cy="${ground}" rx="${height * 0.4}" ry="${height * 0.05}" fill="#0f766e" opacity=".45"/>
    <g transform="translate(50 ${ground - height}) scale(${height / 100})">${bexi()}</g>
  </g>`,
  );
}
