const CODE = /[a-z][\w ()[\]{}=+*/<>.,"'-]*[\w)\]}"']/gi;

/**
 * A text whose pieces of code keep their own direction. Otherwise the brackets of `jump()` would
 * stand before the word in a Persian sentence.
 */
export const withCode = (text: string): string => text.replace(CODE, '\u2066$&\u2069');
