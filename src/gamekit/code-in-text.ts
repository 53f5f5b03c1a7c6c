const CODE = /[a-z][\w ()[\]{}=+*/<>.,"'-]*[\w)\]}"']/gi;

/**
 * A text whose pieces of code keep their own direction. In a Persian sentence the brackets of
 * `jump()` would else stand before the word.
 */
export const withCode = (text: string): string => text.replace(CODE, '\u2066$&\u2069');
