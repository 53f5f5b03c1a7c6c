import { asTextList, isRecord, readJson } from '../kit/storage.ts';

const BEST_TIMES_KEY = 'bexi:speed-best:v1';
const NO_HINT_WINS_KEY = 'bexi:nohint-wins:v1';

/** The best speed runs in milliseconds, by level id. */
export const loadBestTimes = (): Record<string, number> =>
  readJson(BEST_TIMES_KEY, (stored) =>
    Object.fromEntries(
      Object.entries(isRecord(stored) ? stored : {}).filter(
        (entry): entry is [string, number] => typeof entry[1] === 'number' && entry[1] > 0,
      ),
    ),
  );

/** The ids of the levels won without hints, in the order of the first such wins. */
export const loadNoHintWins = (): string[] => readJson(NO_HINT_WINS_KEY, asTextList);
