/** Makes its children bob and sway slowly, each group in a phase of its own. */
export { Float as FloatingGroup } from '@react-three/drei';
