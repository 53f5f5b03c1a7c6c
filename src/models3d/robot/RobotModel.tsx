import { Billboard } from '@react-three/drei';
import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group, Texture } from 'three';
import { isAvatarDataUrl } from '../../kit/picture-url.ts';
import { choiceOf } from '../../looks/choice.ts';
import { BODY_SHAPES } from '../../looks/robot-choices.ts';
import { bodyTextureOf, type RobotCustomization } from '../../looks/robot-customization.ts';
import { Model } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { BodyPicture } from './BodyPicture.tsx';
import { BODIES } from './bodies.ts';
import { useRobotCustomization } from './current-look.ts';
import { RobotNameTag } from './RobotNameTag.tsx';
import { antennaEnd, BODY_HEIGHT, robotParts } from './robot-parts.ts';
import { usePicture } from './use-picture.ts';

interface RobotModelProps extends PlacedProps {
  /** 0 looks towards +z. */
  facing?: number;
  /** Where its name stands, if not above its head. */
  nameHeight?: number;
}

/** The child's own robot, as it is dressed now. */
export function RobotModel({ position, facing = 0, scale = 1, nameHeight }: RobotModelProps) {
  const look = useRobotCustomization();
  const body = useRef<Group>(null);
  useFrame(({ clock }) => {
    body.current!.position.y = 0.04 * Math.sin(1.6 * clock.elapsedTime);
    body.current!.rotation.z = 0.015 * Math.sin(1.2 * clock.elapsedTime);
  });
  return (
    <group position={position} rotation-y={facing}>
      <group ref={body} scale={scale}>
        <RobotFigure look={look} nameHeight={nameHeight} />
      </group>
    </group>
  );
}

/** Counts as the head's end, for the name's place, where a photo replaces the whole robot. */
const PHOTO_END = 1.12;

interface RobotFigureProps extends Pick<RobotModelProps, 'nameHeight'> {
  look: RobotCustomization;
}

/** A robot that stands still. */
export function RobotFigure({ look, nameHeight }: RobotFigureProps) {
  const photo = usePicture(isAvatarDataUrl(look.facePhoto) ? look.facePhoto : undefined);
  const picture = usePicture(bodyTextureOf(look));
  if (photo && look.photoMode === 'full') {
    return (
      <>
        <RobotNameTag look={look} headEnd={PHOTO_END} height={nameHeight} />
        <PhotoBadge photo={photo} />
      </>
    );
  }
  const { parts, face = 0 } = BODIES[choiceOf(BODY_SHAPES, look.bodyShape).id];
  return (
    <>
      <RobotNameTag look={look} headEnd={BODY_HEIGHT + antennaEnd(look)} height={nameHeight} />
      <Model parts={robotParts(look, photo !== undefined)} />
      <group position-y={BODY_HEIGHT}>
        {picture && <BodyPicture body={parts} picture={picture} />}
        {photo && (
          <mesh position={[0, 0.06, 0.29 + face]}>
            <planeGeometry args={[0.5, 0.46]} />
            <meshBasicMaterial map={photo} toneMapped={false} />
          </mesh>
        )}
      </group>
    </>
  );
}

/** The child's photo in place of the robot: a round picture that always faces the camera. */
const PhotoBadge = ({ photo }: { photo: Texture }) => (
  <Billboard position-y={0.6}>
    <mesh>
      <circleGeometry args={[0.55, 40]} />
      <meshBasicMaterial map={photo} toneMapped={false} />
    </mesh>
    <mesh position-z={-0.01}>
      <circleGeometry args={[0.6, 40]} />
      <meshBasicMaterial color="#ffffff" toneMapped={false} />
    </mesh>
  </Billboard>
);
