import { useEffect, useRef, useState } from 'react';
import {
  getTeacherClass,
  type TeacherClassDetail,
  type TeacherQuestion,
} from '../../account/class-calls.ts';
import type { ServiceError } from '../../account/session-request.ts';

const REFRESH_MS = 60_000;

/**
 * A class as it was last received, read again each minute. If a reading fails, what is shown stays;
 * a reading that began before a change is dropped, since it may lack that change.
 */
export function useClassDetail(id: string) {
  const [detail, setDetail] = useState<TeacherClassDetail>();
  const [error, setError] = useState<ServiceError>();
  const changes = useRef(0);
  const isShown = useRef(true);

  const load = async () => {
    const begun = changes.current;
    const result = await getTeacherClass(id);
    if (!isShown.current || changes.current !== begun) return;
    if (result.ok) setDetail(result.data);
    setError(result.ok ? undefined : result.error);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: one timer for each class
  useEffect(() => {
    isShown.current = true;
    void load();
    const timer = setInterval(load, REFRESH_MS);
    return () => {
      isShown.current = false;
      clearInterval(timer);
    };
  }, [id]);

  /** Shows what the reply to a change brought. */
  const change = (part: Partial<TeacherClassDetail>) => {
    changes.current += 1;
    setDetail((shown) => shown && { ...shown, ...part });
  };
  return {
    detail,
    error,
    load,
    change,
    changeQuestions: (questions: TeacherQuestion[]) => change({ questions }),
  };
}
