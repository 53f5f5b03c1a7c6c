import type { ReactNode } from 'react';

interface Props {
  text: string;
  onText: (text: string) => void;
  /** What to write, shown while the box is empty. */
  label: string;
  maxLength: number;
  isBusy: boolean;
  onSend: () => void;
  /** What the button reads. */
  children: ReactNode;
  className?: string;
  fieldClass?: string;
}

/** A few lines to write, and the button that sends them. */
export const MessageBox = (props: Props) => (
  <div className={`flex items-end gap-2 ${props.className ?? ''}`}>
    <textarea
      dir="auto"
      rows={2}
      maxLength={props.maxLength}
      value={props.text}
      placeholder={props.label}
      aria-label={props.label}
      onChange={({ target }) => props.onText(target.value)}
      className={`field min-w-0 flex-1 ${props.fieldClass ?? ''}`}
    />
    <button
      type="button"
      disabled={props.isBusy || !props.text.trim()}
      onClick={props.onSend}
      className="btn-main"
    >
      {props.children}
    </button>
  </div>
);
