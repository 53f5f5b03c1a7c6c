import type { SkinId } from '../content/skin-id.ts';
import type { MapCustomization } from '../looks/map-customization.ts';
import type { ModePalette } from './theme-colors.ts';

/**
 * What decides how everything in a world is drawn. The renderer makes a new record whenever any field
 * changes, so what is derived from a decor (floor colours, say) may be kept in a WeakMap keyed by it.
 */
export interface WorldDecor {
  /** The mode's palette with the host's override laid over it. */
  readonly theme: ModePalette;
  /** The theme draws everything as stickers, with thick outlines in `ink`. */
  readonly sticker: boolean;
  /** A 24-bit number. */
  readonly ink: number;
  readonly skin: SkinId;
  readonly map: MapCustomization;
}
