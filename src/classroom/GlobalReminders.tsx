import { useEffect } from 'react';
import { initMusic } from '../celebration/music.ts';
import { startQuestionPoller } from './question-poller.ts';

/** What goes on for as long as the program runs: the music, and word of a teacher's new questions. */
export function GlobalReminders() {
  useEffect(initMusic, []);
  return <TeacherQuestionPoller />;
}

export function TeacherQuestionPoller() {
  useEffect(startQuestionPoller, []);
  return null;
}
