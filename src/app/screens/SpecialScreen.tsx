import { startTransition } from 'react';
import { SpecialLevelsHub } from '../../hub/SpecialLevelsHub.tsx';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';

export default function SpecialScreen({ route: { mode }, root }: ScreenProps<RouteOf<'special'>>) {
  return (
    <SpecialLevelsHub
      onBack={() => root.go({ name: 'lessons', mode })}
      // The level's own module is tiny: no loading screen in between.
      onSelect={(lesson) => startTransition(() => root.go({ name: 'specialLesson', lesson, mode }))}
    />
  );
}
