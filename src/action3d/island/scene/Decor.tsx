import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { SceneLabel } from '../../../gamekit/SceneLabel.tsx';
import { ContactDiscs } from '../../../models3d/ContactDiscs.tsx';
import { Model } from '../../../models3d/parts/Model.tsx';
import { ModelInstances } from '../../../models3d/parts/ModelInstances.tsx';
import { TUFT } from '../../../models3d/props/props.ts';
import { ISLAND_TERRACES } from '../layout.ts';
import { BIRDS } from '../models/animals.ts';
import { JUNGLE } from '../models/jungle.ts';
import { CHEST, PEBBLE, SIGN, SIGN_FACE, STONES, TERRACES } from '../models/landmarks.ts';
import {
  CHEST_PLACE,
  JUNGLE_PLACES,
  PEBBLE_PLACES,
  SHADES,
  SIGN_PLACE,
  STONE_PLACES,
  TUFT_PLACES,
} from './decor-places.ts';

const SIGN_TEXT = 'ساحلِ شروع';

/** All that stands on the island and never changes. */
export const IslandDecor = () => (
  <>
    <ContactDiscs places={SHADES} />
    <ModelInstances parts={PEBBLE} places={PEBBLE_PLACES} castShadow={false} />
    <ModelInstances parts={TUFT} places={TUFT_PLACES} castShadow={false} />
    <ModelInstances parts={STONES} places={STONE_PLACES} receiveShadow />
    <ModelInstances parts={JUNGLE} places={JUNGLE_PLACES} castShadow={false} />
    {ISLAND_TERRACES.map(({ id, pos }, index) => (
      <Model key={id} parts={TERRACES[index]!} position={[pos.x, 0, pos.z]} receiveShadow />
    ))}
    <Model parts={CHEST} position={CHEST_PLACE} rotation-y={-0.4} />
    <group position={SIGN_PLACE} rotation-y={0.2}>
      <Model parts={SIGN} />
      <SceneLabel position={[0, SIGN_FACE.height, SIGN_FACE.front]} isPainted>
        <p
          dir="rtl"
          className="text-[20px] leading-none font-semibold whitespace-nowrap text-[#fff3d6]"
        >
          {SIGN_TEXT}
        </p>
      </SceneLabel>
    </group>
    <IslandBirds />
  </>
);

function IslandBirds() {
  const flock = useRef<Group>(null);
  useFrame(({ clock }) => {
    flock.current!.rotation.y = 0.12 * clock.elapsedTime;
  });
  return <Model ref={flock} parts={BIRDS} />;
}
