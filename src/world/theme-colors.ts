/**
 * The colours of the 2D world on each level of the lessons, and in the site look. All are 24-bit
 * numbers.
 */

/** The checkerboard of the ground. */
export interface FloorColors {
  readonly tileFill: number;
  readonly tileFillAlt: number;
  readonly tileBorder: number;
}

/** What the renderer takes from a lesson's mode, or from the site look. */
export interface ModePalette extends FloorColors {
  readonly background: number;
  readonly wallFill: number;
  readonly wallTop: number;
  readonly wallBorder: number;
  readonly target: number;
  readonly targetCenter: number;
  readonly robotBody: number;
  readonly robotAntenna: number;
  readonly itemBall: number;
  readonly itemBox: number;
  readonly itemGem: number;
  readonly underglow: number;
  /** For pictures of the robot outside the world; the renderer draws none of these five. */
  readonly robotBodyDark: number;
  readonly robotEye: number;
  readonly robotPupil: number;
  readonly shadow: number;
  readonly robotSvgUrl: string;
  /** Everything is drawn as stickers, with thick outlines in `ink`. */
  readonly sticker?: boolean;
  readonly ink?: number;
}

export const MODE_PALETTES = {
  firstStep: {
    background: 0x0b1020,
    tileFill: 0x1e293b,
    tileFillAlt: 0x172033,
    tileBorder: 0x334155,
    wallFill: 0x64748b,
    wallTop: 0x94a3b8,
    wallBorder: 0x334155,
    target: 0xfbbf24,
    targetCenter: 0xfde047,
    robotBody: 0x06b6d4,
    robotBodyDark: 0x0e7490,
    robotEye: 0xffffff,
    robotPupil: 0x0e7490,
    robotAntenna: 0xfbbf24,
    itemBall: 0xfb7185,
    itemBox: 0xa78bfa,
    itemGem: 0x10b981,
    shadow: 0x000000,
    underglow: 0x06b6d4,
    robotSvgUrl: 'sprites/robot.svg',
  },
  primary: {
    background: 0x140820,
    tileFill: 0x2a1c3d,
    tileFillAlt: 0x231733,
    tileBorder: 0x4c2873,
    wallFill: 0x6b21a8,
    wallTop: 0xa855f7,
    wallBorder: 0x4c1d95,
    target: 0xfb923c,
    targetCenter: 0xfdba74,
    robotBody: 0xa855f7,
    robotBodyDark: 0x6b21a8,
    robotEye: 0xffffff,
    robotPupil: 0x4c1d95,
    robotAntenna: 0xfb923c,
    itemBall: 0xec4899,
    itemBox: 0x14b8a6,
    itemGem: 0xf59e0b,
    shadow: 0x000000,
    underglow: 0xa855f7,
    robotSvgUrl: 'sprites/robot-primary.svg',
  },
  secondary: {
    background: 0x1a0808,
    tileFill: 0x2d1818,
    tileFillAlt: 0x251313,
    tileBorder: 0x661f1f,
    wallFill: 0x52525b,
    wallTop: 0x71717a,
    wallBorder: 0x27272a,
    target: 0xfacc15,
    targetCenter: 0xfef08a,
    robotBody: 0xef4444,
    robotBodyDark: 0x991b1b,
    robotEye: 0xffffff,
    robotPupil: 0x7f1d1d,
    robotAntenna: 0xfde047,
    itemBall: 0xfb923c,
    itemBox: 0x60a5fa,
    itemGem: 0xfacc15,
    shadow: 0x000000,
    underglow: 0xef4444,
    robotSvgUrl: 'sprites/robot-secondary.svg',
  },
  site: {
    background: 0xfff7e6,
    tileFill: 0xffffff,
    tileFillAlt: 0xfffaf0,
    tileBorder: 0x2b2150,
    wallFill: 0x9b7bff,
    wallTop: 0xc4b3ff,
    wallBorder: 0x2b2150,
    target: 0xfbb615,
    targetCenter: 0xffd23f,
    robotBody: 0x5ecbf5,
    robotBodyDark: 0x2a9fe0,
    robotEye: 0xffffff,
    robotPupil: 0x2b2150,
    robotAntenna: 0xff5c8a,
    itemBall: 0xff6b6b,
    itemBox: 0xff9f43,
    itemGem: 0x2dd4a7,
    shadow: 0x2b2150,
    underglow: 0x38bdf8,
    robotSvgUrl: 'sprites/robot-site.svg',
    sticker: true,
    ink: 0x2b2150,
  },
} as const satisfies Record<string, ModePalette>;

/** A lesson's mode, or "site" for the site look. */
export type WorldTheme = keyof typeof MODE_PALETTES;
