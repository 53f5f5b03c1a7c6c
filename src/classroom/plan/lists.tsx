import type { ReactNode } from 'react';

interface Props {
  items: readonly ReactNode[];
}

// biome-ignore-start lint/suspicious/noArrayIndexKey: the lists never change while they are shown
export const BulletList = ({ items }: Props) => (
  <ul className="list-disc ps-6">
    {items.map((item, index) => (
      <li key={index}>{item}</li>
    ))}
  </ul>
);

/** Numbered in the digits of the text around it. */
export const NumberedList = ({ items }: Props) => (
  <ol className="list-[persian] ps-6">
    {items.map((item, index) => (
      <li key={index}>{item}</li>
    ))}
  </ol>
);
// biome-ignore-end lint/suspicious/noArrayIndexKey: the lists never change while they are shown
