import { type ComponentProps, type ReactNode, useId, useState } from 'react';

interface LoginFieldProps extends Omit<ComponentProps<'input'>, 'value' | 'onChange'> {
  label: string;
  /** What the field is for. */
  note?: string;
  value: string;
  onText: (text: string) => void;
  /** What is wrong with the text; it shows once the child has left the field. */
  complaint?: string | false;
  /** A button inside the field's end. */
  children?: ReactNode;
}

/** A text field of the sign-in form under its label. */
export function LoginField({
  label,
  note,
  value,
  onText,
  complaint,
  children,
  ...input
}: LoginFieldProps) {
  const [wasLeft, setWasLeft] = useState(false);
  const id = useId();
  const said = wasLeft && value !== '' && complaint;

  return (
    <div>
      <label htmlFor={id} className="font-semibold">
        {label}
      </label>
      {note && (
        <p id={`${id}-note`} className="text-ink-soft">
          {note}
        </p>
      )}
      <div className="relative mt-1">
        <input
          {...input}
          id={id}
          value={value}
          onChange={(event) => onText(event.target.value)}
          onBlur={() => setWasLeft(true)}
          aria-invalid={Boolean(said)}
          aria-describedby={said ? `${id}-complaint` : note && `${id}-note`}
          className="h-12 w-full rounded-2xl border-2 border-ink/20 bg-white px-4 text-lg placeholder:text-ink-soft/70 aria-invalid:border-rose-500 rtl:text-right"
        />
        {children}
      </div>
      {said && (
        <p id={`${id}-complaint`} className="mt-1 text-rose-700">
          {said}
        </p>
      )}
    </div>
  );
}
