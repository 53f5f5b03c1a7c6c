import { RTL_PIECES } from '../../editor/rtl-pieces.ts';

/** Program text that is only shown, for an element laid out left to right. */
export const ProgramText = ({ code }: { code: string }) =>
  code
    .split(RTL_PIECES)
    // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no identity but their place
    .map((piece, place) => (place % 2 ? <bdi key={place}>{piece}</bdi> : piece));
