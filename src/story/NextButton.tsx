import { type ReactNode, useEffect, useRef } from 'react';

interface Props {
  onClick: () => void;
  children: ReactNode;
}

/** The button that leads on. It takes the focus, so that a key or a gamepad continues the story. */
export function NextButton({ onClick, children }: Props) {
  const button = useRef<HTMLButtonElement>(null);
  useEffect(() => button.current?.focus({ preventScroll: true }), []);
  return (
    <button ref={button} type="button" className="btn-main" onClick={onClick}>
      {children}
    </button>
  );
}
