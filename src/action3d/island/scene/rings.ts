import { BufferAttribute, Color, RingGeometry } from 'three';

/** One of the circles between which a ring fades from colour to colour. */
export type RingStop = readonly [radius: number, color: string, opacity?: number];

const SEGMENTS = 96;

/** How far the coast strays from its radius on the way round: it is no perfect circle. */
const waver = (angle: number): number =>
  0.22 * Math.sin(5 * angle) + 0.16 * Math.sin(11 * angle + 1) + 0.08 * Math.sin(17 * angle);

/** A flat ring whose colours lie in its vertices; `wavers` says how much its circles follow the coast. */
export function fadingRing(stops: readonly RingStop[], wavers = 1): RingGeometry {
  const ring = new RingGeometry(0, 1, SEGMENTS, stops.length - 1).rotateX(-Math.PI / 2);
  const position = ring.getAttribute('position') as BufferAttribute;
  const colors = new BufferAttribute(new Float32Array(4 * position.count), 4);
  const shade = new Color();
  for (let index = 0; index < position.count; index++) {
    const [radius, color, opacity = 1] = stops[Math.floor(index / (SEGMENTS + 1))]!;
    const angle = (2 * Math.PI * (index % (SEGMENTS + 1))) / SEGMENTS;
    const out = radius + (radius > 0 ? wavers * waver(angle) : 0);
    position.setXYZ(index, out * Math.cos(angle), 0, -out * Math.sin(angle));
    shade.set(color);
    colors.setXYZW(index, shade.r, shade.g, shade.b, opacity);
  }
  ring.setAttribute('color', colors);
  ring.computeBoundingSphere();
  return ring;
}
