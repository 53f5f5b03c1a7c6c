import { useTransition } from 'react';
import { SpecialLevelsHub } from '../../hub/SpecialLevelsHub.tsx';
import { WaitSign } from '../../kit/WaitSign.tsx';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';

export default function SpecialLevelsRoute({
  route: { mode },
  root,
}: ScreenProps<RouteOf<'special'>>) {
  // Most of a level has come with the lessons: no loading screen in between.
  const [isOpening, open] = useTransition();
  return (
    <>
      <SpecialLevelsHub
        onBack={() => root.go({ name: 'lessons', mode })}
        onSelect={(lesson) => open(() => root.go({ name: 'specialLesson', lesson, mode }))}
      />
      {isOpening && <WaitSign />}
    </>
  );
}
