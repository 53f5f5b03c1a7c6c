import { cutText } from '../kit/text.ts';

interface Props {
  label: string;
  value: string | undefined;
  placeholder: string;
  /** What is longer is cut off. */
  length: number;
  isShort?: boolean;
  onChange: (text: string) => void;
}

/** One line of the child's own words. */
export const LookField = ({ label, value = '', length, isShort, onChange, ...props }: Props) => (
  <input
    type="text"
    {...props}
    aria-label={label}
    value={value}
    // Empty, it keeps the page's direction, and so does its placeholder.
    dir={value ? 'auto' : undefined}
    onChange={(event) => onChange(cutText(event.target.value, length))}
    className={`look-field ${isShort ? 'look-short' : ''}`}
  />
);
