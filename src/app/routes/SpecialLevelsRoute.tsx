import { useTransition } from 'react';
import { SpecialLevelsHub } from '../../hub/SpecialLevelsHub.tsx';
import { WaitSign } from '../../kit/WaitSign.tsx';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';

export default function SpecialLevelsRoute({
  route: { mode },
  root,
}: ScreenProps<RouteOf<'special'>>) {
  // Most of a level is already fetched with the lessons, so it opens without a loading screen.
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
