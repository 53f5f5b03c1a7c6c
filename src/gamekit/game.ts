import type { SitePage } from '../kit/site-page.ts';
import type { BilingualText } from '../kit/text.ts';

/** What the hub shows of a game. */
export interface GameCard {
  readonly img: string;
  /** What the game is played with, drawn over a picture that several games share. */
  readonly front?: string;
  /** The card's dark colour. */
  readonly tone: string;
  readonly tag: BilingualText;
  readonly title: BilingualText;
  readonly desc: BilingualText;
}

/**
 * All that the rest of the program knows of a game. It is plain data: the start page holds it for
 * every game, and the build reads it to write the site's pages.
 */
export interface Game {
  readonly id: string;
  /** Names the game's screen and, where several games share one, what it plays. */
  readonly route: { readonly name: string; readonly track?: string };
  /** The game calls the child by name. */
  readonly needsProfile?: true;
  /** The lesson plan doesn't lead to the game. */
  readonly isOutsidePlan?: true;
  /**
   * The game's page of the web site, under the title of its card. A game without one shows the
   * address of the game it shares its screen with.
   */
  readonly page?: Omit<SitePage, 'h1'>;
  readonly card: GameCard;
  /** The game continues another one: its card is only on the page of the games. */
  readonly isSequel?: true;
}
