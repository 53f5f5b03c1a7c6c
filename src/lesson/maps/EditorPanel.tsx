import type { ReactNode } from 'react';

interface Props {
  title: string;
  className?: string;
  children: ReactNode;
}

/** A titled box beside the map. */
export function EditorPanel({ title, className = '', children }: Props) {
  return (
    <section className={`min-w-0 rounded-card bg-white p-3 shadow-card ${className}`}>
      <h2 className="mb-2 px-1 leading-6 font-extrabold">{title}</h2>
      {children}
    </section>
  );
}
