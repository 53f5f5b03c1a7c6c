/** Bobs and sways slowly, each in a phase of its own: for whatever floats. */
export { Float as FloatingGroup } from '@react-three/drei';
