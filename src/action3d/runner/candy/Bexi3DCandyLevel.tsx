import type { GameWays } from '../../../gamekit/GameHud.tsx';
import type { Lang } from '../../../kit/text.ts';
import { Bexi3DRunner } from '../RunnerScreen.tsx';
import { CANDY_LEVEL } from './level.ts';

/** The chase of the False King. No level of the road leads here yet. */
export const Bexi3DCandyLevel = (props: GameWays & { lang: Lang }) => (
  <Bexi3DRunner {...props} config={CANDY_LEVEL} />
);
