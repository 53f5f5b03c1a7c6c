import { type ReactNode, useRef } from 'react';

interface Props {
  onChoose: (file: File) => void;
  children: ReactNode;
}

/** Lets the child pick a picture from the device. */
export function PictureButton({ onChoose, children }: Props) {
  const chooser = useRef<HTMLInputElement>(null);
  return (
    <>
      <input
        ref={chooser}
        type="file"
        hidden
        accept="image/png,image/jpeg,image/webp"
        onChange={({ target }) => {
          const file = target.files?.[0];
          // So that the same file can be chosen again.
          target.value = '';
          if (file) onChoose(file);
        }}
      />
      <button type="button" onClick={() => chooser.current?.click()} className="look-key look-flat">
        {children}
      </button>
    </>
  );
}
