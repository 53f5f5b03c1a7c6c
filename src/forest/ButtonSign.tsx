/** The lines of the signs on round buttons, in a square of 24. */
const SIGNS = {
  back: 'M9 5L4 10l5 5M4 10h10a5 5 0 0 1 0 10h-3',
  left: 'M15 4L7 12l8 8',
  right: 'M9 4l8 8-8 8',
  jump: 'M12 20V5M5 12l7-7 7 7',
  retry: 'M20 12a8 8 0 1 1-2.5-5.8M20 3v5h-5',
  next: 'M4 12h16M13 5l7 7-7 7',
  map: 'M9 5L3.5 7.5v12L9 17l6 2.5 5.5-2.5v-12L15 7.5zM9 5v12M15 7.5v12',
} as const;

interface ButtonSignProps {
  name: keyof typeof SIGNS;
  /** It points in the page's reading direction. */
  turns?: boolean;
}

export const ButtonSign = ({ name, turns = false }: ButtonSignProps) => (
  <svg viewBox="0 0 24 24" aria-hidden="true" className={`forest-sign ${turns ? 'turns' : ''}`}>
    <path d={SIGNS[name]} />
  </svg>
);
