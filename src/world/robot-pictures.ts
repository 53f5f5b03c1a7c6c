import { ImageSource, Texture } from 'pixi.js';
import { bodyTextureOf, type RobotCustomization } from '../looks/robot-customization.ts';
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
  private readonly loaded: Partial<Record<Worn, Texture>> = {};
  private readonly addresses: Partial<Record<Worn, string>> = {};
  /** Replaced, but perhaps still on the robot until it is drawn again. */
  private readonly replaced: Texture[] = [];

  /** The pictures to draw now: an old one stays until the new one is decoded. */
  of(customization: RobotCustomization): WornPictures {
    const pictures: WornPictures = {};
    for (const worn of WORN) {
      if (addressOf(customization, worn)) pictures[worn] = this.loaded[worn];
    }
    return pictures;
  }

  /** Frees the replaced pictures. Call this once the robot is drawn without them. */
  freeReplaced(): void {
    for (const texture of this.replaced.splice(0)) texture.destroy(true);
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
    if (!address) this.replace(worn);
    if (!address || this.addresses[worn] === address) return false;
    const image = new Image();
    image.src = address;
    const decoded = await image.decode().then(
      () => true,
      () => false,
    );
    // Meanwhile another one may have been chosen, or the view may be gone.
    if (this.wanted[worn] !== address) return false;
    const hadOne = this.replace(worn);
    if (!decoded) return hadOne;
    this.loaded[worn] = new Texture({ source: new ImageSource({ resource: image }) });
    this.addresses[worn] = address;
    return true;
  }

  /** Makes room for another picture; true when there was one. */
  private replace(worn: Worn): boolean {
    const texture = this.loaded[worn];
    if (texture) this.replaced.push(texture);
    delete this.loaded[worn];
    delete this.addresses[worn];
    return texture !== undefined;
  }

  destroy(): void {
    for (const worn of WORN) {
      this.replace(worn);
      delete this.wanted[worn];
    }
    this.freeReplaced();
  }
}
