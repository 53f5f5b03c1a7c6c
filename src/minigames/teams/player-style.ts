import type { CSSProperties } from 'react';

/** Hands a player's colour to the style sheet. */
export const playerStyle = ({ color }: { readonly color: string }): CSSProperties =>
  ({ '--player': color }) as CSSProperties;
