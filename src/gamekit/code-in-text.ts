const CODE = /[a-z][\w ()[\]{}=+*/<>.,"'-]*[\w)\]}"']/gi;
/** Code of up to 20 characters, told from plain words by its signs. */
const SHORT_CODE = /^(?=.*[=({]).{1,20}$/;

/**
 * A text whose pieces of code keep their own direction; short ones aren't broken over two lines.
 * Otherwise the brackets of `jump()` would stand before the word in a Persian sentence.
 */
export const withCode = (text: string): string =>
  text.replace(CODE, (code) => {
    const whole = SHORT_CODE.test(code) ? code.replaceAll(' ', '\u00a0') : code;
    return `\u2066${whole}\u2069`;
  });
