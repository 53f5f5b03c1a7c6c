/** The coins that earn two and three stars. */
const STAR_COINS = { two: 35, three: 60 };

export const courseStarsForCoins = (coins: number): 1 | 2 | 3 =>
  coins >= STAR_COINS.three ? 3 : coins >= STAR_COINS.two ? 2 : 1;
