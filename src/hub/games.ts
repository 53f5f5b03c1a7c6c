import { vimby3d } from '../action3d/course/game.ts';
import { island } from '../action3d/island/game.ts';
import { adventure3d } from '../adventure3d/game.ts';
import { forest } from '../forest/game.ts';
import type { Game, GameCard } from '../gamekit/game.ts';
import { blink } from '../minigames/blink/game.ts';
import { bugs } from '../minigames/bugs/game.ts';
import { crashball } from '../minigames/crashball/game.ts';
import { football } from '../minigames/football/game.ts';
import { mines } from '../minigames/mines/game.ts';
import { paint } from '../minigames/paint/game.ts';
import { party } from '../minigames/party/game.ts';
import { treasure } from '../minigames/treasure/game.ts';
import { mainStory, secondChapter } from '../story/games.ts';

/** Every game and story, in the order of the site map. */
export const GAMES = [
  treasure,
  football,
  paint,
  blink,
  party,
  mines,
  bugs,
  adventure3d,
  vimby3d,
  island,
  crashball,
  mainStory,
  secondChapter,
  forest,
] as const satisfies readonly Game[];

type GameRecord = (typeof GAMES)[number];
export type GameId = GameRecord['id'];
export type GameRoute = GameRecord['route'];
/** The games that the lesson plan leads to. */
export type PlannedGameId = Exclude<GameRecord, { isOutsidePlan: true }>['id'];

export const gameOf = (id: GameId): GameRecord => GAMES.find((game) => game.id === id)!;

/** The games whose cards come first in the hub; the others follow. */
const FIRST_GAMES = [
  'treasure',
  'football',
  'paint',
  'blink',
  'island',
  '3d',
  'main',
  'journeys',
  'vimby3d',
  'crashball',
] as const satisfies readonly GameId[];

const CARDS = [...new Set([...FIRST_GAMES, ...GAMES.map(({ id }) => id)])].map((id) => {
  const game = gameOf(id);
  const card: GameCard = game.card;
  return { id, isSequel: 'isSequel' in game, ...card };
});

export const GAME_CARDS = CARDS.filter(({ isSequel }) => !isSequel);

/** Games that continue another one are on the games page only. */
export const SEQUEL_CARDS = CARDS.filter(({ isSequel }) => isSequel);
