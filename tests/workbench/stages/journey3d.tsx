import { ALL_LEVELS } from '../../../src/adventure3d/levels/all-levels.ts';
import { JourneyScreen } from '../../../src/adventure3d/road/RoadScreen.tsx';
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import '../picture-quality.ts';

/**
 * The road of the 3D adventure with everything done before `&level=c3-4`, where the walk begins;
 * with `&won`, that level is done, too.
 */
const search = new URLSearchParams(location.search);
const level = search.get('level') ?? 'c1-4';
const ids = ALL_LEVELS.map(({ id }) => id);
const done = new Set(ids.slice(0, ids.indexOf(level) + Number(search.has('won'))));
const stay = () => {};

export default function Journey3dStage() {
  return (
    <I18nProvider>
      <JourneyScreen
        done={done}
        startFrom={level}
        onPlay={stay}
        onOpenEditor={stay}
        onExit={stay}
      />
    </I18nProvider>
  );
}
