import { isAvatarDataUrl } from '../kit/picture-url.ts';
import { loadImage } from './load-image.ts';

/** Turns a picture the child picked into a small data URL that fits the device's storage. */

/** The longer side of a finished picture, in pixels. */
const AVATAR_SIZE = 256;
/** A lossless picture longer than this many characters is stored as a photo instead. */
const MAX_LOSSLESS_LENGTH = 400_000;

type AvatarProblem =
  'not-an-image' | 'read-failed' | 'decode-failed' | 'canvas-unavailable' | 'image-too-large';

const fail = (problem: AvatarProblem) => new Error(problem);

/**
 * The picture as a data URL: "square" keeps its middle, "fit" keeps all of it and only ever shrinks
 * it. Fails with an `AvatarProblem` as the error's message.
 */
export async function imageToAvatar(file: Blob, mode: 'square' | 'fit' = 'square') {
  if (!file.type.startsWith('image/')) throw fail('not-an-image');
  const picture = await loadImage(await readAsDataUrl(file));
  const avatar = mode === 'square' ? squareAvatar(picture) : fittedAvatar(picture);
  if (!isAvatarDataUrl(avatar)) throw fail('image-too-large');
  return avatar;
}

function readAsDataUrl(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(fail('read-failed'));
    reader.readAsDataURL(file);
  });
}

function drawingSurface(width: number, height: number) {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d');
  if (!context) throw fail('canvas-unavailable');
  return { canvas, context };
}

function squareAvatar(picture: HTMLImageElement): string {
  const { naturalWidth, naturalHeight } = picture;
  const side = Math.min(naturalWidth, naturalHeight);
  const { canvas, context } = drawingSurface(AVATAR_SIZE, AVATAR_SIZE);
  // A JPEG has no transparency; see-through parts would turn black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, AVATAR_SIZE, AVATAR_SIZE);
  context.drawImage(
    picture,
    (naturalWidth - side) / 2,
    (naturalHeight - side) / 2,
    side,
    side,
    0,
    0,
    AVATAR_SIZE,
    AVATAR_SIZE,
  );
  return canvas.toDataURL('image/jpeg', 0.82);
}

function fittedAvatar(picture: HTMLImageElement): string {
  const { naturalWidth, naturalHeight } = picture;
  const scale = Math.min(1, AVATAR_SIZE / Math.max(naturalWidth, naturalHeight, 1));
  const width = Math.max(1, Math.round(naturalWidth * scale));
  const height = Math.max(1, Math.round(naturalHeight * scale));
  const { canvas, context } = drawingSurface(width, height);
  context.drawImage(picture, 0, 0, width, height);

  const webp = canvas.toDataURL('image/webp', 0.85);
  // A browser that can't write WebP answers with another kind.
  const avatar = webp.startsWith('data:image/webp') ? webp : canvas.toDataURL('image/png');
  return isAvatarDataUrl(avatar) && avatar.length <= MAX_LOSSLESS_LENGTH
    ? avatar
    : canvas.toDataURL('image/jpeg', 0.8);
}
