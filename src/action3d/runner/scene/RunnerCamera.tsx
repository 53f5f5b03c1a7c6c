import type { PictureCore } from '../../../gamekit/free-room.ts';
import { useFreeRoom } from '../../../gamekit/use-free-room.ts';
import { useLedCamera } from '../../../gamekit/use-led-camera.ts';
import { SceneCamera } from '../../../models3d/SceneResolution.tsx';
import { isFlyingMode, type RunnerLevelConfig, runnerMode } from '../level-record.ts';
import type { RunnerPhase, RunnerState } from '../state.ts';

/** From the far end of the road down to the runner's feet. */
const ROAD: PictureCore = { from: 0.3, to: 0.95, slim: 1.3 };
/** Cards lie low, so the road is seen above them. */
const CARD: PictureCore = { ...ROAD, to: 0.6 };

interface RunnerCameraProps {
  g: RunnerState;
  cfg: RunnerLevelConfig;
  phase: RunnerPhase;
}

/** It keeps behind the runner, and looks at the finish when the boss is beaten. */
export function RunnerCamera({ g, cfg, phase }: RunnerCameraProps) {
  useFreeRoom(phase === 'intro' || phase === 'boss' ? CARD : ROAD);
  const flies = isFlyingMode(runnerMode(cfg));
  useLedCamera(
    [0, 1.4, 0],
    () => {
      const { px, py, pz } = g;
      const isOver = g.phase === 'boss';
      return {
        from: [isOver ? 0 : 0.55 * px, 0.4 * py + 3.4, isOver ? cfg.endZ + 8 : pz + 7.4],
        at: [0.4 * px, 1.2 + (flies ? 0.55 * py : 0), pz - 5],
      };
    },
    { glide: 0.1, turn: 0.12 },
  );
  return <SceneCamera position={[0, 3.6, 13]} fov={52} />;
}
