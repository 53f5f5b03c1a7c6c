/** Plain signs are drawn as lines in a square of 28 units, so they look alike on every device. */
const LINES: Readonly<Record<string, string>> = {
  '↑': 'M14 24V5M6 12l8-8l8 8',
  '↓': 'M14 4v19M6 16l8 8l8-8',
  '↗': 'M6 22L21 7M10 6h12v12',
  '↖': 'M22 22L7 7M18 6H6v12',
  '↘': 'M6 6l15 15M10 22h12V10',
  '↙': 'M22 6L7 21M18 22H6V10',
  '↺': 'M7.5 7.5A9.5 9.5 0 1 1 4.5 14M7 2v6.5h6.5',
  '↻': 'M20.5 7.5A9.5 9.5 0 1 0 23.5 14M21 2v6.5h-6.5',
  '❓': 'M9 9.5a5 5 0 1 1 7.5 4.3q-2.5 1.5-2.5 4.2M14 24v.01',
  '♾️': 'M14 14q4-5.5 7.5-5.5a5.5 5.5 0 0 1 0 11q-3.5 0-7.5-5.5t-7.5-5.5a5.5 5.5 0 0 0 0 11q3.5 0 7.5-5.5',
  '⟳': 'M5 12a9.5 9.5 0 0 1 16.5-4M22 3v6h-6M23 16a9.5 9.5 0 0 1-16.5 4M6 25v-6h6',
};

/** The picture on a block, by which children know it before they can read. */
export const BlockSign = ({ sign }: { sign: string }) => (
  <span aria-hidden className="block-sign">
    {LINES[sign] ? (
      <svg aria-hidden viewBox="0 0 28 28">
        <path d={LINES[sign]} />
      </svg>
    ) : (
      sign
    )}
  </span>
);
