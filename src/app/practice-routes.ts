import type { ReadyMap } from '../content/ready-maps.ts';
import type { Lang } from '../kit/text.ts';
import type { RouteOf } from './route.ts';

const PLAYGROUND = { fa: 'زمین آزاد ادونس', en: 'Advanced Playground' };

type PracticeRoute = RouteOf<'practice'>;

/** Practice on a ready map; its goal follows from its id. */
export const readyMapRoute = ({ id, title, config }: ReadyMap, lang: Lang): PracticeRoute => ({
  name: 'practice',
  config,
  title: title[lang],
  sampleId: id,
});

/** An empty field for typed programs, with the robot's sensors beneath them. */
export const advancedPlaygroundRoute = (lang: Lang): PracticeRoute => ({
  name: 'practice',
  mode: 'secondary',
  title: PLAYGROUND[lang],
  showSensors: true,
});
