import { useLedCamera } from '../../../gamekit/use-led-camera.ts';
import { useMediaQuery } from '../../../kit/window-shape.ts';
import { SceneCamera } from '../../../models3d/SceneResolution.tsx';
import type { Walker } from '../rules.ts';

/** Where the camera stands, seen from the robot, and where it looks. */
const CAMERA = { height: 7.2, behind: 9.5, looks: { height: 0.7, ahead: 2 } };

/** How much it sees. With less, an upright phone would show no more than the next pad. */
const FOV = { upright: 62, wide: 46 };

/** It follows the robot along the road. */
export function RoadCamera({ walker }: { walker: Walker }) {
  const isUpright = useMediaQuery('(orientation: portrait)');
  useLedCamera(
    [walker.x, 0.6, walker.z - CAMERA.looks.ahead],
    () => ({
      from: [walker.x, CAMERA.height, walker.z + CAMERA.behind],
      at: [walker.x, CAMERA.looks.height, walker.z - CAMERA.looks.ahead],
    }),
    { glide: 0.09, turn: 0.12 },
  );
  return (
    <SceneCamera
      position={[walker.x, CAMERA.height, walker.z + CAMERA.behind]}
      fov={isUpright ? FOV.upright : FOV.wide}
    />
  );
}
