import { useFrame, useThree } from '@react-three/fiber';
import { useEffect, useRef } from 'react';
import { PerspectiveCamera } from 'three';
import { easedShare } from './frame-steps.ts';
import { type Box, type PictureCore, type PicturePlace, placePicture } from './free-room.ts';

/** What lies over the picture of a game for as long as it is played. */
const PANELS = '.game-hud, .game-foe, .game-console, .game-card, .game-hands, .turret-lanes';
const MEASURE_SECONDS = 0.2;
/** The share of the way that the picture glides in a sixtieth of a second. */
const GLIDE = 0.12;

/**
 * Keeps the picture in what the game's panels leave free of its window, as they are measured there.
 * Hints come and go: their place stays free until `phase` changes, or the picture would rock.
 */
export function useFreeRoom(core: PictureCore, phase: string): void {
  const camera = useThree((state) => state.camera);
  const canvas = useThree((state) => state.gl.domElement);
  const { width, height } = useThree((state) => state.size);
  const seen = useRef({
    since: MEASURE_SECONDS,
    tips: [] as Box[],
    goal: undefined as PicturePlace | undefined,
  });
  const shown = useRef<PicturePlace>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another phase or window has other panels
  useEffect(() => {
    seen.current = { since: MEASURE_SECONDS, tips: [], goal: undefined };
  }, [phase, width, height]);

  useFrame((_, delta) => {
    const now = seen.current;
    now.since += delta;
    if (now.since >= MEASURE_SECONDS) {
      now.since = 0;
      const game = canvas.closest('.game');
      const boxes = (selector: string) =>
        Array.from(game?.querySelectorAll(selector) ?? [], (panel) =>
          panel.getBoundingClientRect(),
        );
      now.tips.push(...boxes('.game-tip'));
      now.tips = now.tips.sort((one, other) => other.bottom - one.bottom).slice(0, 1);
      now.goal = placePicture(width, height, [...boxes(PANELS), ...now.tips], core);
    }
    if (!now.goal || !(camera instanceof PerspectiveCamera)) return;
    const share = shown.current ? easedShare(GLIDE, delta) : 1;
    const from = shown.current ?? now.goal;
    const x = from.x + share * (now.goal.x - from.x);
    const y = from.y + share * (now.goal.y - from.y);
    const scale = from.scale + share * (now.goal.scale - from.scale);
    shown.current = { x, y, scale };
    camera.setViewOffset(scale * width, scale * height, -x, -y, width, height);
  });
}
