import { useThree } from '@react-three/fiber';
import { useLedCamera } from '../../../gamekit/use-led-camera.ts';
import { useI18n } from '../../../kit/i18n.tsx';
import { usePictureShift, useWindowShape } from '../../../models3d/picture-shift.ts';
import { SceneCamera } from '../../../models3d/SceneResolution.tsx';
import { isFlyingMode, type RunnerLevelConfig, runnerMode } from '../level.ts';
import type { RunnerPhase, RunnerState } from '../state.ts';

/** Low windows have the console beside the runner. */
const CONSOLE_REACH = 40;

/**
 * Where the picture begins and how high it is, as shares of the window's height. In upright windows
 * bars and console lie above the road; cards lie below it in all that are small.
 */
const ROOMS = {
  upright: { console: [0.31, 0.62], card: [0.1, 0.5] },
  low: { console: [0, 1], card: [0.08, 0.62] },
  wide: { console: [0, 1], card: [0, 1] },
} as const;

interface RunnerCameraProps {
  g: RunnerState;
  cfg: RunnerLevelConfig;
  phase: RunnerPhase;
}

/** It keeps behind the runner, and looks at the finish when the boss is beaten. */
export function RunnerCamera({ g, cfg, phase }: RunnerCameraProps) {
  const { lang } = useI18n();
  const { width, height } = useThree((state) => state.size);
  const shape = useWindowShape();
  const cover = phase === 'intro' || phase === 'boss' ? 'card' : 'console';
  const [top, share] = ROOMS[shape][cover];
  const aside = shape === 'low' && cover === 'console' ? CONSOLE_REACH : 0;
  const left = (width * (1 - share)) / 2 + (lang === 'fa' ? aside : -aside);
  usePictureShift(left, top * height, share);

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
