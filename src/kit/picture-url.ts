const PICTURE_DATA_URL = /^data:image\/(png|jpe?g|webp);base64,/i;

/** True for a PNG, JPEG or WebP picture as a data URL of at most `maxLength` characters. */
export const isPictureDataUrl = (value: unknown, maxLength: number): value is string =>
  typeof value === 'string' && value.length <= maxLength && PICTURE_DATA_URL.test(value);

/** A picture the child chose or drew, small enough for the device's storage. */
export const isAvatarDataUrl = (value: unknown): value is string =>
  isPictureDataUrl(value, 1_500_000);
