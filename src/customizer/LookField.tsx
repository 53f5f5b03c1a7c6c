import { cutText } from '../kit/text.ts';

interface Props {
  label: string;
  value: string | undefined;
  placeholder: string;
  /** Longer text is cut off. */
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
    // While empty, the field and its placeholder keep the page's direction.
    dir={value ? 'auto' : undefined}
    onChange={(event) => onChange(cutText(event.target.value, length))}
    className={`look-field ${isShort ? 'look-short' : ''}`}
  />
);
