import { useMediaQuery } from '../kit/window-shape.ts';

/** Whether the code editor shows its key bar: on touch devices and in narrow windows. */
export const useTouchKeys = (): boolean => useMediaQuery('(pointer: coarse), (max-width: 639px)');
