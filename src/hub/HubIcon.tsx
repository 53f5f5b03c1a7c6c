import { HUB_ICONS, type HubIconName } from './hub-icons.ts';

/** A line icon in the colour of the text around it. The arrow points in the reading direction. */
export const HubIcon = ({ name, size = 24 }: { name: HubIconName; size?: number }) => (
  <svg
    aria-hidden="true"
    viewBox="0 0 24 24"
    width={size}
    height={size}
    fill="none"
    stroke="currentColor"
    strokeWidth="1.8"
    strokeLinecap="round"
    strokeLinejoin="round"
    className={`shrink-0 ${name === 'arrow' ? 'ltr:-scale-x-100' : ''}`}
  >
    <path d={HUB_ICONS[name]} />
  </svg>
);
