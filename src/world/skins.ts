/*
 * Ties each skin id to its label, emoji, floor colours and painters. The helper turns a compact
 * row into a full entry and spreads the painters into it, so the draw hooks sit directly on the
 * skin.
 */
import type { SkinId } from '../content/skin-id.ts';
import type { BilingualText } from '../kit/text.ts';
import { CITY, FARM, FOREST, OCEAN, type SkinPainters, SNOW, SPACE } from './skin-painters.ts';
import type { FloorColors } from './theme-colors.ts';

/** What a world is dressed up as: its floor, its walls and what grows on painted cells. */
interface WorldSkin extends SkinPainters {
  readonly id: SkinId;
  readonly label: BilingualText;
  readonly emoji: string;
  /** The floor's colours while the map palette is "default". */
  readonly floor: FloorColors;
}

/**
 * The three colours are told apart by position alone: fill, alternate fill, border. Without
 * painters the entry has no draw hooks.
 */
const skin = (
  id: SkinId,
  emoji: string,
  fa: string,
  en: string,
  [tileFill, tileFillAlt, tileBorder]: readonly [number, number, number],
  painters: SkinPainters = {},
): WorldSkin => ({
  id,
  emoji,
  label: { fa, en },
  floor: { tileFill, tileFillAlt, tileBorder },
  ...painters,
});

/**
 * The Record type demands an entry for every id. Key and first argument must agree, which the
 * types don't enforce.
 */
export const WORLD_SKINS: Readonly<Record<SkinId, WorldSkin>> = {
  none: skin('none', '⬛', 'ساده', 'Plain', [0x1e293b, 0x172033, 0x334155]),
  city: skin('city', '🏙️', 'شهر', 'City', [0x2b3038, 0x272b33, 0x3d434f], CITY),
  farm: skin('farm', '🌾', 'مزرعه', 'Farm', [0x6b4423, 0x5f3c1e, 0x8a5a2b], FARM),
  ocean: skin('ocean', '🌊', 'اقیانوس', 'Ocean', [0x0e4a5e, 0x0c4255, 0x19708a], OCEAN),
  space: skin('space', '🚀', 'فضا', 'Space', [0x12142e, 0x0e1027, 0x2c2f6b], SPACE),
  forest: skin('forest', '🌲', 'جنگل', 'Forest', [0x2f6b3a, 0x2a6134, 0x3f8a4c], FOREST),
  snow: skin('snow', '❄️', 'برف', 'Snow', [0x8fb8dc, 0x86afd4, 0x6c9cc6], SNOW),
};
