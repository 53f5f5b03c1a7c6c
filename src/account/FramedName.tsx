import { flairEmoji, frameStyle } from './name-look.ts';

interface Props {
  name: string;
  /** From a board's row. A missing or unknown id gives the first entry of its table. */
  flair?: string;
  frame?: string;
}

/** A child's name as the boards show it. */
export function FramedName({ name, flair, frame }: Props) {
  const { fa, en, bg, ring } = frameStyle(frame);
  return (
    <span
      title={`${fa} · ${en}`}
      style={{ background: `${bg}, white`, borderColor: ring, boxShadow: `0 0 10px ${ring}55` }}
      className="inline-flex max-w-full gap-1 rounded-full border-2 px-2 align-middle font-semibold sm:px-3"
    >
      <span>{flairEmoji(flair || 'star')}</span>
      {/* A long name loses its end, whichever way it is written. */}
      <bdi className="truncate">{name}</bdi>
    </span>
  );
}
