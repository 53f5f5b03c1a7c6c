import { blinkSetup } from '../blink/setup.ts';
import { footballSetup } from '../football/setup.ts';
import { paintSetup } from '../paint/setup.ts';
import { treasureSetup } from '../treasure/setup.ts';
import type { TeamSetup } from './setup.ts';

/** The team games that can be played in a room of the web service, by their ids. */
export const TEAM_SETUPS: ReadonlyMap<unknown, TeamSetup> = new Map(
  [blinkSetup, footballSetup, paintSetup, treasureSetup].map((setup) => [setup.id, setup]),
);
