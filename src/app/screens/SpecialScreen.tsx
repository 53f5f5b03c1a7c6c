import { SpecialLevelsHub } from '../../hub/SpecialLevelsHub.tsx';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';

export default function SpecialScreen({ route: { mode }, root }: ScreenProps<RouteOf<'special'>>) {
  return (
    <SpecialLevelsHub
      onBack={() => root.go({ name: 'lessons', mode })}
      onSelect={(lesson) => root.go({ name: 'specialLesson', lesson, mode })}
    />
  );
}
