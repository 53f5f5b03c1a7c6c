/** Why a call can be refused: the code in its reply, and the HTTP status that goes with it. */
const STATUS = {
  invalid: 400,
  phone: 400,
  device: 401,
  'wrong-current': 403,
  disabled: 403,
  'not-teacher': 403,
  'not-found': 404,
  'no-class': 404,
  'no-user': 404,
  /** The caller has gone; nobody reads this. */
  gone: 408,
  duplicate: 409,
  used: 409,
  'own-class': 409,
  full: 409,
  limit: 429,
  rate: 429,
} as const;

type RefusalCode = keyof typeof STATUS;

/** Thrown anywhere in a call, it becomes the call's reply. */
export class Refusal extends Error {
  readonly code: RefusalCode;

  constructor(code: RefusalCode) {
    super(code);
    this.code = code;
  }

  get status(): number {
    return STATUS[this.code];
  }
}
