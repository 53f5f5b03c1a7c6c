/**
 * Rules for account details. The pages check them before sending, and the service checks again. It
 * alone judges the child's name (`service/name-rules.ts`).
 */

/** In Latin digits. */
export const MOBILE_NUMBER = /^09\d{9}$/;

/** What an account can be renamed to; a new account can also use a number. */
export const USER_NAME = /^[a-z][a-z0-9_.]{2,19}$/i;

/** The fewest characters of a new account's identifier, a number or a name. */
export const SHORTEST_IDENTIFIER = 3;

export const SHORTEST_PASSWORD = 4;
