import { makeText } from '../../kit/text.ts';
import type { TeamSetup } from '../teams/setup.ts';

export const treasureSetup: TeamSetup = {
  id: 'treasure',
  minPlayers: 1,
  maxPlayers: 10,
  maxCmds: 40,
  options: [
    {
      key: 'size',
      label: makeText('اندازه‌ی ماز', 'Maze size'),
      values: [
        { v: 15, label: makeText('کوچک ۱۵', 'Small 15') },
        { v: 21, label: makeText('متوسط ۲۱', 'Medium 21') },
        { v: 27, label: makeText('بزرگ ۲۷', 'Large 27') },
        { v: 35, label: makeText('غول ۳۵', 'Giant 35') },
      ],
    },
  ],
  defaults: { size: 21 },
  rounds: () => 1,
};
