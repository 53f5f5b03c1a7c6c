/*
 * Checks how heard phrases become commands, where voice input is offered, and when listening
 * resumes. The last test drives the recognizer's callbacks by hand under fake timers, collecting
 * commands, unknown phrases and errors in one list, so their order is checked too.
 */
import { expect, test, vi } from 'vitest';
import { hasVoiceInput, matchVoiceCommand, startVoiceCommands } from './voice-commands.ts';

test('a phrase names the command it contains', () => {
  // The order of the keyword table decides, not the order of speech: "stop painting" also contains
  // "painting", but the `stopPaint` row comes first.
  const phrases = {
    'GO FORWARD ': 'forward',
    'please turn right': 'turnRight',
    'go back': 'backward',
    'go left': 'turnLeft',
    'let us go': 'forward',
    'good dog': undefined,
    'stop painting': 'stopPaint',
    'erase paint': 'erasePaint',
    'left then right': 'turnLeft',
    'رنگ کن لطفاً': 'startPaint',
    سلام: undefined,
    ' ': undefined,
  };
  for (const [heard, command] of Object.entries(phrases)) {
    expect(matchVoiceCommand(heard), heard).toBe(command);
  }
});

test('only a browser hears: the recognizer of the desktop program has no service', () => {
  vi.stubGlobal('SpeechRecognition', class {});
  const canHear = (address: string) => {
    vi.stubGlobal('window', { location: new URL(address) });
    return hasVoiceInput();
  };
  expect(canHear('https://example.org/play/')).toBe(true);
  expect(canHear('app://bundle/index.html')).toBe(false);
  vi.unstubAllGlobals();
  expect(hasVoiceInput()).toBe(false);
});

test('listening starts again after a pause, but not without a microphone', () => {
  vi.useFakeTimers();
  class FakeRecognizer {
    starts = 0;
    onresult = (_event: object) => {};
    onerror = (_event: object) => {};
    onend = () => {};
    start = () => {
      this.starts += 1;
    };
    abort = () => this.onend();
    /** Reports the results of this start so far. */
    hear = (...phrases: string[]) =>
      this.onresult({
        results: phrases.map((transcript) => Object.assign([{ transcript }], { isFinal: true })),
      });
  }
  let recognizer!: FakeRecognizer;
  // An arrow function can't be called with `new`; a plain one can, and the object it returns
  // becomes the result.
  vi.stubGlobal('webkitSpeechRecognition', function recognition() {
    recognizer = new FakeRecognizer();
    return recognizer;
  });
  const calls: string[] = [];
  const listen = () =>
    startVoiceCommands((command) => calls.push(command), {
      onUnknown: (heard) => calls.push(`${heard}?`),
      onError: (message) => calls.push(`error ${message}`),
    })!;

  const listening = listen();
  recognizer.hear('left');
  // Results pile up within one start: "left" was handled before, so only "hello" is new.
  recognizer.hear('left', 'hello');
  // An end without an error restarts at once and counts results from zero, so "right" at index 0
  // is heard.
  recognizer.onend();
  recognizer.hear('right');
  expect(calls.splice(0)).toEqual(['turnLeft', 'hello?', 'turnRight']);

  // After a passing error the restart waits 500 ms, so the count stays at 2 until the clock moves.
  recognizer.onerror({ error: 'network' });
  recognizer.onend();
  expect(recognizer.starts).toBe(2);
  vi.advanceTimersByTime(1000);
  expect(recognizer.starts).toBe(3);
  // The fake's `abort` calls `onend` immediately; `stopped` must already be set by then, or
  // listening would start a fourth time.
  listening.stop();
  recognizer.hear('left');
  vi.advanceTimersByTime(1000);
  expect([recognizer.starts, calls.splice(0)]).toEqual([3, ['error network']]);

  listen();
  // A lasting error schedules no restart, however long the wait.
  recognizer.onerror({ error: 'not-allowed' });
  recognizer.onend();
  vi.advanceTimersByTime(60_000);
  expect([recognizer.starts, calls]).toEqual([1, ['error not-allowed']]);
  vi.useRealTimers();
});
