import { ImageSource, Texture } from 'pixi.js';
import { bodyTextureOf, type RobotCustomization } from '../customize/robot-customization.ts';
import type { WornPictures } from './robot-standard.ts';

const WORN = ['bodyTexture', 'facePhoto'] as const;
type Worn = (typeof WORN)[number];

const addressOf = (customization: RobotCustomization, worn: Worn): string | undefined => {
  if (worn === 'bodyTexture') return bodyTextureOf(customization);
  const { facePhoto } = customization;
  return typeof facePhoto === 'string' && facePhoto.startsWith('data:image/')
    ? facePhoto
    : undefined;
};

/** The decoded pictures that the robot wears; one that cannot be decoded is left out. */
export class RobotPictures {
  private readonly wanted: Partial<Record<Worn, string>> = {};
  private readonly loaded: Partial<Record<Worn, { address: string; texture: Texture }>> = {};

  /** The pictures that the robot wears, as far as they are ready now. */
  of(customization: RobotCustomization): WornPictures {
    const pictures: WornPictures = {};
    for (const worn of WORN) {
      const picture = this.loaded[worn];
      if (picture?.address === addressOf(customization, worn)) pictures[worn] = picture?.texture;
    }
    return pictures;
  }

  /** Loads what the robot wears and is not ready yet; true when there is something new to draw. */
  async load(customization: RobotCustomization): Promise<boolean> {
    const news = await Promise.all(
      WORN.map((worn) => this.loadOne(worn, addressOf(customization, worn))),
    );
    return news.includes(true);
  }

  private async loadOne(worn: Worn, address: string | undefined): Promise<boolean> {
    this.wanted[worn] = address;
    if (!address || this.loaded[worn]?.address === address) return false;
    const image = new Image();
    image.src = address;
    try {
      await image.decode();
    } catch {
      return false;
    }
    // Meanwhile another one may have been chosen, or the view may be gone.
    if (this.wanted[worn] !== address) return false;
    this.loaded[worn]?.texture.destroy(true);
    const texture = new Texture({ source: new ImageSource({ resource: image }) });
    this.loaded[worn] = { address, texture };
    return true;
  }

  destroy(): void {
    for (const worn of WORN) {
      this.loaded[worn]?.texture.destroy(true);
      delete this.loaded[worn];
      delete this.wanted[worn];
    }
  }
}
