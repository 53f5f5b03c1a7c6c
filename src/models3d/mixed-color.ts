import { Color } from 'three';

/** A colour on the way from one to another, in linear light. */
export const mixedColor = (color: string, other: string, share: number): string =>
  `#${new Color(color).lerp(new Color(other), share).getHexString()}`;
