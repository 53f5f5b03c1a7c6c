import { Suspense } from 'react';
import { fetched } from '../../kit/fetched.tsx';
import { GameLoading } from '../../kit/GameLoading.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import type { HubPageProps } from '../hub-props.ts';
import { openHubTarget } from '../hub-targets.ts';

const LessonPlanGuide = fetched(
  async () => (await import('../guide/LessonPlanGuide.tsx')).LessonPlanGuide,
);

export function PlanPage(hub: HubPageProps) {
  const { lang } = useI18n();
  return (
    <Suspense fallback={<GameLoading />}>
      <LessonPlanGuide fa={lang === 'fa'} onGo={(target) => openHubTarget(target, hub)} />
    </Suspense>
  );
}
