/**
 * What a player holds down, by keys and by buttons alike. The rules of a game read `held` once a
 * frame and then call `seen`, so that a tap shorter than a frame isn't missed.
 */
export interface HeldFlags<Flag extends string> {
  readonly held: Readonly<Record<Flag, boolean>>;
  readonly press: (flag: Flag) => void;
  readonly release: (flag: Flag) => void;
  /** Lets go of everything, as when the window loses the focus. */
  readonly releaseAll: () => void;
  readonly seen: () => void;
}

export function heldFlags<Flag extends string>(flags: readonly Flag[]): HeldFlags<Flag> {
  const held = Object.fromEntries(flags.map((flag) => [flag, false])) as Record<Flag, boolean>;
  /** Pressed since the last frame, and whether they are still down. */
  const fresh = new Map<Flag, boolean>();
  return {
    held,
    press: (flag) => {
      if (!held[flag]) fresh.set(flag, true);
      held[flag] = true;
    },
    release: (flag) => {
      if (fresh.has(flag)) fresh.set(flag, false);
      else held[flag] = false;
    },
    releaseAll: () => {
      fresh.clear();
      for (const flag of flags) held[flag] = false;
    },
    seen: () => {
      for (const [flag, isDown] of fresh) held[flag] = isDown;
      fresh.clear();
    },
  };
}

/** What a button needs of them. */
export type PressedFlags<Flag extends string> = Pick<HeldFlags<Flag>, 'press' | 'release'>;

const PAD = { up: 'fwd', down: 'back', left: 'left', right: 'right' } as const;

/** The flags under the names of the arrows, for games in which up means ahead. */
export const padFlags = (
  flags: PressedFlags<(typeof PAD)[keyof typeof PAD]>,
): PressedFlags<keyof typeof PAD> => ({
  press: (arrow) => flags.press(PAD[arrow]),
  release: (arrow) => flags.release(PAD[arrow]),
});

/** Which way two held controls push together: -1, 0 or 1. */
export const pushOf = (back: boolean, forward: boolean): number => Number(forward) - Number(back);
