import { useFrame, useThree } from '@react-three/fiber';
import { useRef } from 'react';
import { PerspectiveCamera } from 'three';
import { easedShare } from './frame-steps.ts';
import { type Box, type PictureCore, type PicturePlace, placePicture } from './free-room.ts';

/** What lies over a game's picture, and what may cover it if there isn't room for everything. */
const PANELS = '.game-hud, .game-foe, .game-console, .game-card, .game-hands, [data-panel]';
const SIGNS = '.game-tip, .game-signs';
const MEASURE_SECONDS = 0.2;
/** Hints often follow one another; without this delay the picture would rock. */
const SIGNS_STAY_SECONDS = 3;
/** The share of its way that the picture glides in a sixtieth of a second. */
const GLIDE = 0.12;

const OWN_PLACE: PicturePlace = { x: 0, y: 0, scale: 1 };

/** Keeps the picture in the part of the window that the game's panels leave free. */
export function useFreeRoom(core: PictureCore): void {
  const camera = useThree((state) => state.camera);
  const canvas = useThree((state) => state.gl.domElement);
  const { width, height } = useThree((state) => state.size);
  const room = useRef({
    measured: MEASURE_SECONDS,
    signs: [] as readonly Box[],
    signsSeen: 0,
    goal: OWN_PLACE,
    place: undefined as PicturePlace | undefined,
  });

  useFrame((_, delta) => {
    const now = room.current;
    now.measured += delta;
    now.signsSeen += delta;
    if (now.measured >= MEASURE_SECONDS) {
      now.measured = 0;
      const game = canvas.closest('.game');
      const boxes = (parts: string): Box[] =>
        Array.from(game?.querySelectorAll(parts) ?? [], (part) => part.getBoundingClientRect());
      const [panels, signs] = [boxes(PANELS), boxes(SIGNS)];
      if (signs.length >= now.signs.length || now.signsSeen > SIGNS_STAY_SECONDS) {
        now.signs = signs;
        now.signsSeen = 0;
      }
      now.goal =
        placePicture(width, height, [...panels, ...now.signs], core) ??
        placePicture(width, height, panels, core) ??
        OWN_PLACE;
    }
    if (!(camera instanceof PerspectiveCamera)) return;
    const { goal, place: from = goal } = now;
    const share = easedShare(GLIDE, delta);
    const [x, y, scale] = [
      from.x + share * (goal.x - from.x),
      from.y + share * (goal.y - from.y),
      from.scale + share * (goal.scale - from.scale),
    ];
    now.place = { x, y, scale };
    camera.setViewOffset(scale * width, scale * height, -x, -y, width, height);
  });
}
