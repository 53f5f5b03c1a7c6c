import type { SkinId } from '../content/skin-id.ts';
import type { MapCustomization } from '../customize/map-look.ts';
import type { ModePalette } from './skins.ts';

/**
 * The looks that a drawing of the world may read. The renderer makes a new record whenever any field
 * changes, so what is derived from a look (floor colours, say) may be kept in a WeakMap keyed by it.
 */
export interface WorldLook {
  /** The mode's palette with the host's override laid over it. */
  readonly theme: ModePalette;
  /** The sticker look: thick outlines in `ink`. Otherwise the standard look. */
  readonly sticker: boolean;
  /** A 24-bit number. */
  readonly ink: number;
  readonly skin: SkinId;
  readonly map: MapCustomization;
}
