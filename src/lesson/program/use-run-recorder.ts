import { useEffect, useRef, useState } from 'react';
import { largestCanvas, type RunRecording, startRunRecording } from './run-recording.ts';

/** The last moments of a run (a celebration, a bump) belong on the video. */
const TAIL_MS = 800;
/** A run that hasn't begun by then was refused, for a mistake in the program for example. */
const START_LIMIT_MS = 1000;

/**
 * Records one run from its start to a little after its end. A recording never stays open: it's
 * dropped when the run doesn't begin and when the screen goes away.
 */
export function useRunRecorder(isRunning: boolean, onRun: () => void, baseName: string) {
  const recording = useRef<RunRecording | undefined>(undefined);
  const hasRun = useRef(false);
  const [isRecording, setIsRecording] = useState(false);

  useEffect(() => {
    if (!isRecording) return;
    if (isRunning) {
      hasRun.current = true;
      return;
    }
    const timer = setTimeout(
      async () => {
        const ending = recording.current;
        recording.current = undefined;
        if (hasRun.current) await ending?.stop();
        else ending?.cancel();
        setIsRecording(false);
      },
      hasRun.current ? TAIL_MS : START_LIMIT_MS,
    );
    return () => clearTimeout(timer);
  }, [isRecording, isRunning]);

  useEffect(() => () => recording.current?.cancel(), []);

  function recordRun() {
    const canvas = largestCanvas();
    if (!canvas || recording.current) return;
    recording.current = startRunRecording(canvas, baseName);
    if (!recording.current) return;
    hasRun.current = false;
    setIsRecording(true);
    onRun();
  }

  return { isRecording, recordRun };
}
