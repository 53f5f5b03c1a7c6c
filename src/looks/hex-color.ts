/** Colours are stored as #rrggbb texts; the renderers want them as 24-bit numbers. */

export const HEX_COLOR_PATTERN = /^#[0-9a-f]{6}$/i;

/** A stored colour, or `fallback` for a damaged one. */
export const hexColorOr = <Fallback>(value: unknown, fallback: Fallback): string | Fallback =>
  typeof value === 'string' && HEX_COLOR_PATTERN.test(value) ? value : fallback;

const HEX_DIGITS = /^#?([0-9a-f]{3}|[0-9a-f]{6})$/i;

/**
 * The number of a #rgb or #rrggbb text. Stored colours may be damaged: anything else gives
 * `fallback`, white unless the caller knows better.
 */
export function hexToInt(value: unknown, fallback = 0xffffff): number {
  const digits = typeof value === 'string' ? HEX_DIGITS.exec(value)?.[1] : undefined;
  if (digits === undefined) return fallback;
  return Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
}

/** The #rrggbb text of a number. */
export const intToHex = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;

/** Halfway between two #rrggbb colours, channel by channel, a half rounded up. */
export function mixHexColors(a: string, b: string): string {
  const first = hexToInt(a);
  const second = hexToInt(b);
  const mean = (shift: number) =>
    Math.round((((first >> shift) & 0xff) + ((second >> shift) & 0xff)) / 2);
  return intToHex((mean(16) << 16) | (mean(8) << 8) | mean(0));
}
