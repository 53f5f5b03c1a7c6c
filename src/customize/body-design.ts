/** A sticker on the robot's body; places and sizes are fractions of the body's square. */
export interface PlacedSticker {
  /** An id of `BODY_STICKERS`. */
  id: string;
  /** The centre. */
  x: number;
  y: number;
  size: number;
  /** Degrees clockwise. */
  rot: number;
}

/** What the child put on the robot's body. */
export interface BodyDesign {
  /** An id of `BODY_PATTERNS`. */
  pattern: string;
  color1: string;
  color2: string;
  /** The freehand layer, a PNG data URL that covers the whole square. */
  drawing?: string;
  /** A photo or logo, an image data URL. */
  image?: string;
  imageFit: 'contain' | 'cover';
  imageX: number;
  imageY: number;
  imageScale: number;
  imageRot: number;
  /** Painted in this order. */
  stickers: PlacedSticker[];
  text: string;
  textFont: string;
  textColor: string;
  textY: number;
  textSize: number;
}
