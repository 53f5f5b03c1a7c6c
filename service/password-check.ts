/**
 * Checks the passwords that callers send. A whole school can send its own at once, from one
 * address, so they wait in line. Only wrong ones count, by where they came from, so that nobody's
 * guesses keep other children out.
 */
import type { FastifyRequest } from 'fastify';
import type { Calls } from './calls.ts';
import { first } from './database.ts';
import { checkPassword, NO_PASSWORD } from './password-hash.ts';
import type { Turn } from './password-queue.ts';
import { networkOf } from './rate-limits.ts';
import { Refusal } from './refusal.ts';
import type { Account } from './sessions.ts';

interface Guess {
  /** Without an account no password is right. */
  account: Pick<Account, 'id' | 'password'> | undefined;
  password: string;
  /** If left out, the device counts as new. */
  deviceId?: string;
  /** What a wrong password counts against, unless the device has a count of its own. */
  countsFor: string;
}

/**
 * How a request's passwords wait: addresses take turns; one that has sent many wrong ones goes last
 * or has to pause. Devices that the account knows never wait for a stranger's guesses.
 */
export function turnOf(
  { attempts }: Calls,
  request: FastifyRequest,
  isKnownDevice = false,
): Required<Turn> {
  const network = networkOf(request.ip);
  return {
    line: isKnownDevice ? `known devices at ${network}` : network,
    yields: () => !isKnownDevice && attempts.isSpent('address', network),
    rests: () =>
      !isKnownDevice && attempts.isSpent('flood', network) && attempts.isSpent('pace', network),
    begin: () => {
      if (request.socket.destroyed) throw new Refusal('gone');
      if (!isKnownDevice) attempts.count('pace', network);
    },
  };
}

export async function knowsPassword(
  calls: Calls,
  request: FastifyRequest,
  { account, password, deviceId, countsFor }: Guess,
): Promise<boolean> {
  const { db, attempts } = calls;
  const isKnownDevice =
    account !== undefined &&
    deviceId !== undefined &&
    (await first(db, [
      'SELECT 1 FROM devices WHERE account_id = ? AND device_id = ?',
      account.id,
      deviceId,
    ])) !== undefined;
  const [kind, who] = isKnownDevice
    ? (['device', `${account.id} ${deviceId}`] as const)
    : (['account', countsFor] as const);
  if (attempts.isSpent(kind, who)) throw new Refusal('rate');

  const turn = turnOf(calls, request, isKnownDevice);
  let isCounted = false;
  let isWrong = false;
  try {
    const isRight = await checkPassword(password, account?.password ?? NO_PASSWORD, {
      ...turn,
      begin: () => {
        turn.begin();
        attempts.take(kind, who); // Others may have spent the tries in the meantime.
        isCounted = true;
      },
    });
    isWrong = !isRight;
  } finally {
    if (isCounted && !isWrong) attempts.giveBack(kind, who);
  }
  if (isWrong) {
    const network = networkOf(request.ip);
    attempts.count('address', network);
    attempts.count('flood', network);
  }
  return !isWrong;
}
