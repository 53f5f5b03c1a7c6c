import { makeText } from '../../kit/text.ts';
import { numberOption, type TeamSetup } from '../teams/setup.ts';

export const footballSetup: TeamSetup = {
  id: 'football',
  minPlayers: 2,
  maxPlayers: 4,
  allowedCounts: [2, 4],
  maxCmds: 4,
  options: [
    {
      key: 'rounds',
      label: makeText('چند دور؟', 'Rounds'),
      values: [
        { v: 6, label: makeText('۶ دور', '6') },
        { v: 8, label: makeText('۸ دور', '8') },
        { v: 12, label: makeText('۱۲ دور', '12') },
      ],
    },
  ],
  defaults: { rounds: 8 },
  rounds: (options) => numberOption(footballSetup, options, 'rounds'),
};
