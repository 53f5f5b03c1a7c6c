import { useEffect } from 'react';
import { initMusic } from '../celebration/music.ts';
import { startQuestionPoller } from './question-poller.ts';

/** What runs all the time: the music, and notices of a teacher's new questions. */
export function GlobalReminders() {
  useEffect(initMusic, []);
  return <TeacherQuestionPoller />;
}

export function TeacherQuestionPoller() {
  useEffect(startQuestionPoller, []);
  return null;
}
