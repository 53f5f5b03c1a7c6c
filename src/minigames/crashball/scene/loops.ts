import { useFrame } from '@react-three/fiber';
import { useMemo } from 'react';
import { type HeldFlags, pushOf } from '../../../gamekit/held-flags.ts';
import { useLedCamera } from '../../../gamekit/use-led-camera.ts';
import type { Triple } from '../../../models3d/parts/part.ts';
import type { CrashFlow } from '../crash-flow.ts';
import { offlinePlay } from '../offline-play.ts';
import type { CrashBallNet } from '../room-client.ts';
import { inArena, type Side } from '../sides.ts';

export const CRASH_FLAGS = ['left', 'right', 'dash'] as const;
export type CrashKeys = HeldFlags<(typeof CRASH_FLAGS)[number]>;

const at = (side: Side, depth: number, height: number): Triple => {
  const { x, z } = inArena(side, { depth, lateral: 0 });
  return [x, height, z];
};

/** Behind a side's goal. */
export const cameraPos = (side: Side): Triple => at(side, 21, 23);
/** A little beyond the centre. */
const lookedAt = (side: Side): Triple => at(side, -1.5, 0);

interface LoopProps {
  flow: CrashFlow;
  heldKeys: CrashKeys;
  /** If not, only the camera moves. */
  running: boolean;
}

const useCameraBehind = (side: Side) =>
  useLedCamera(lookedAt(side), () => ({ from: cameraPos(side), at: lookedAt(side) }), {
    glide: 0.05,
    turn: 1,
  });

/** Plays the game on this device, frame by frame. */
export function OfflineLoop({ flow, heldKeys, running }: LoopProps) {
  const play = useMemo(offlinePlay, []);
  useCameraBehind(0);
  useFrame((_, seconds) => {
    if (!running) return;
    const { left, right, dash } = heldKeys.held;
    const own = { dir: pushOf(left, right), dash, kick: false };
    flow.playSounds(play(flow.game, flow.state.difficulty, own, seconds));
    heldKeys.seen();
    flow.onTick();
  });
  return null;
}

/** Tells the service what the player's keeper does, and draws what it answers. */
export function OnlineLoop({ flow, net, heldKeys, running }: LoopProps & { net: CrashBallNet }) {
  useCameraBehind(net.mySide);
  useFrame((_, seconds) => {
    if (!running) return;
    const { left, right, dash } = heldKeys.held;
    const dir = pushOf(left, right);
    net.input(dir, false, dash);
    flow.game = net.render(seconds, dir, dash);
    heldKeys.seen();
    flow.onTick();
  });
  return null;
}
