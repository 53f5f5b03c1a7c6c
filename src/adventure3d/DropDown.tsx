import { type ReactNode, useRef, useState } from 'react';
import { useDismiss } from '../kit/dismiss.ts';

interface DropDownProps {
  label: ReactNode;
  /** Says more about the button than its label. */
  title?: string;
  /** Colours the button. */
  look?: string;
  /** Places the whole; the panel hangs in it, under the button. */
  className: string;
  /** Sizes and places the panel. */
  panel: string;
  children: ReactNode;
}

/** A pill over the scene, under which a panel opens. */
export function DropDown({ label, title, look = '', className, panel, children }: DropDownProps) {
  const [open, setOpen] = useState(false);
  const area = useRef<HTMLDivElement>(null);
  useDismiss(area, open, () => setOpen(false));
  return (
    <div ref={area} className={`pointer-events-none *:pointer-events-auto ${className}`}>
      <button
        type="button"
        title={title}
        aria-expanded={open}
        onClick={() => setOpen(!open)}
        className={`game-pill shrink-0 ${look}`}
      >
        {label}
      </button>
      {open && (
        <div className={`overflow-y-auto rounded-card bg-white text-ink shadow-card ${panel}`}>
          {children}
        </div>
      )}
    </div>
  );
}
