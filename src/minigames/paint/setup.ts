import { makeText } from '../../kit/text.ts';
import type { TeamSetup } from '../teams/setup.ts';
import { PAINT_TEMPLATES } from './templates.ts';

export const paintSetup: TeamSetup = {
  id: 'paint',
  minPlayers: 1,
  maxPlayers: 4,
  maxCmds: 30,
  options: [
    {
      key: 'template',
      label: makeText('چی بکشیم؟', 'What to paint'),
      values: [
        ...Object.entries(PAINT_TEMPLATES).map(([id, { emoji, name }]) => ({
          v: id,
          label: makeText(`${emoji} ${name.fa}`, `${emoji} ${name.en}`),
        })),
        { v: 'free', label: makeText('🖼️ آزاد', '🖼️ Free') },
      ],
    },
  ],
  defaults: { template: 'heart' },
  rounds: () => 1,
};
