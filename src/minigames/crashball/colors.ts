/** Marks each side everywhere: keeper, goal, score and name. */
export const SIDE_COLORS = ['#22d3ee', '#fb7185', '#fbbf24', '#34d399'] as const;
/** The arena's own lights. */
export const ACCENT = '#22e3ff';
