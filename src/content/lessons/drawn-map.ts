export { drawnMap } from '../../engine/drawn-map.ts';
