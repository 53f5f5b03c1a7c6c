import type { ReactNode } from 'react';

/** A titled box beside the map. */
export function EditorPanel({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className="min-w-0 rounded-card bg-white p-3 shadow-card">
      <h2 className="mb-2 px-1 font-extrabold">{title}</h2>
      {children}
    </section>
  );
}
