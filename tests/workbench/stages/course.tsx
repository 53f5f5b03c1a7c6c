/*
 * Runs one course level by itself, with the level and the spawn point taken from the page's query
 * once on load. The attempt number is the only state and grows with each retry; finishing marks
 * the document body, while leaving replaces its content with a word.
 */
import { useState } from 'react';
import { CourseLevel } from '../../../src/action3d/course/CourseLevelScreen.tsx';
import { COURSE_LEVELS } from '../../../src/action3d/course/levels/levels.ts';
import { I18nProvider } from '../../../src/kit/i18n.tsx';

const query = new URLSearchParams(location.search);
const level = COURSE_LEVELS.find(({ id }) => id === query.get('level')) ?? COURSE_LEVELS[0]!;
/**
 * A missing axis gives null, so `??` later keeps that coordinate of the level's own spawn.
 */
const place = ['x', 'y', 'z'].map((axis) => query.get(axis));

/** A level of the obstacle course, begun at any place: `&level=cloud-peak&y=9&z=-50`. */
const FROM_HERE = {
  ...level,
  spawn: level.spawn.map((value, axis) => Number(place[axis] ?? value)) as [number, number, number],
};

function Stage() {
  const [attempt, setAttempt] = useState(0);
  return (
    <CourseLevel
      level={FROM_HERE}
      attempt={attempt}
      onFinish={() => document.body.setAttribute('data-won', level.id)}
      onExit={() => document.body.replaceChildren('out')}
      onRetry={() => setAttempt(attempt + 1)}
      onLevels={() => document.body.replaceChildren('levels')}
    />
  );
}

export default () => (
  <I18nProvider>
    <Stage />
  </I18nProvider>
);
