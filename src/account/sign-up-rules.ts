/** What an account may go by. The pages ask before they send, and the web service asks again. */

/** In Latin digits. */
export const MOBILE_NUMBER = /^09\d{9}$/;

/** What an account can be renamed to; a new one may also go by a number. */
export const USER_NAME = /^[a-z][a-z0-9_.]{2,19}$/i;

/** Of what a new account goes by, a number or a name. */
export const SHORTEST_IDENTIFIER = 3;

export const SHORTEST_PASSWORD = 4;
