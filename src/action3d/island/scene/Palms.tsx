import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { eased } from '../../../gamekit/frame-steps.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import { PALM } from '../models/landmarks.ts';
import type { IslandHero, Spot } from '../state.ts';
import { PALM_PLACES, type PalmPlace } from './decor-places.ts';

/** How far a palm bends, and where its crown would otherwise hide the hero from the camera. */
const BEND = 0.8;
const HIDES = { from: 1.2, to: 8, aside: 2.8 };

/** Away from the hero, to the side on which the palm stands already. */
function bendOf(palm: Spot, hero: Spot): number {
  const [aside, before] = [palm.x - hero.x, palm.z - hero.z];
  const hides = before > HIDES.from && before < HIDES.to && Math.abs(aside) < HIDES.aside;
  return hides ? (aside < 0 ? BEND : -BEND) : 0;
}

/** The palms step out of the child's view. */
export const IslandPalms = ({ hero }: { hero: IslandHero }) =>
  PALM_PLACES.map((place) => <IslandPalm key={place.id} place={place} hero={hero} />);

function IslandPalm({ place, hero }: { place: PalmPlace; hero: IslandHero }) {
  const { pos, lean, turn, scale } = place;
  const palm = useRef<Group>(null);
  useFrame((_, delta) => {
    const { rotation } = palm.current!;
    rotation.z = eased(rotation.z, lean + bendOf(pos, hero), 0.07, delta);
  });
  return (
    <group ref={palm} position={[pos.x, 0, pos.z]}>
      <Model parts={PALM} rotation-y={turn} scale={scale} />
    </group>
  );
}
