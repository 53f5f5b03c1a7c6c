const PICTURE_DATA_URL = /^data:image\/(png|jpe?g|webp);base64,/i;

/** True for a PNG, JPEG or WebP picture as a data URL of at most `maxLength` characters. */
export const isPictureDataUrl = (value: unknown, maxLength: number): value is string =>
  typeof value === 'string' && value.length <= maxLength && PICTURE_DATA_URL.test(value);

/** The most characters of a child's picture, so that it fits into the device's storage. */
const LONGEST_AVATAR = 1_500_000;

/** A picture the child chose or drew. */
export const isAvatarDataUrl = (value: unknown): value is string =>
  isPictureDataUrl(value, LONGEST_AVATAR);
