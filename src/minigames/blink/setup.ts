import { makeText } from '../../kit/text.ts';
import type { TeamSetup } from '../teams/setup.ts';

export const blinkSetup: TeamSetup = {
  id: 'blink',
  minPlayers: 1,
  maxPlayers: 10,
  maxCmds: 30,
  options: [
    {
      key: 'seconds',
      label: makeText('چند ثانیه روشن بمونه؟', 'Seconds shown'),
      values: [
        { v: 1, label: makeText('۱ ثانیه', '1 s') },
        { v: 2, label: makeText('۲ ثانیه', '2 s') },
        { v: 3, label: makeText('۳ ثانیه', '3 s') },
        { v: 5, label: makeText('۵ ثانیه', '5 s') },
      ],
    },
    {
      key: 'size',
      label: makeText('اندازه', 'Size'),
      values: [
        { v: 7, label: makeText('کوچک', 'Small') },
        { v: 9, label: makeText('متوسط', 'Medium') },
        { v: 11, label: makeText('بزرگ', 'Large') },
      ],
    },
  ],
  defaults: { seconds: 3, size: 9 },
  rounds: () => 1,
};
