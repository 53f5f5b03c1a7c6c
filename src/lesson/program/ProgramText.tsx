/** What reads from the right in one go: a string, a comment, or a single Persian word. */
const PIECES =
  /("[^"\n]*"|'[^'\n]*'|(?<=#|\/\/)[^\n]+|\p{Script=Arabic}[\p{Script=Arabic}\p{M}_\u200c]*)/u;

/**
 * Program text that is only shown, for an element laid out left to right. Each Persian word stands
 * by itself: otherwise the brackets behind it would change sides with what is in them.
 */
export const ProgramText = ({ code }: { code: string }) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no identity but their place
  code.split(PIECES).map((piece, place) => (place % 2 ? <bdi key={place}>{piece}</bdi> : piece));
