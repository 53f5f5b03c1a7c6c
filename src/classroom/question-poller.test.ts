import { afterEach, expect, test, vi } from 'vitest';
import { fakeDevice } from '../account/fake-device.ts';
import { setMyClasses } from '../account/session.ts';
import { addKeyLayer } from '../kit/key-layers.ts';
import { showNotice } from '../kit/notice.ts';
import { loadSeenQuestions, startQuestionPoller } from './question-poller.ts';

vi.mock(import('../kit/notice.ts'), async (load) => ({ ...(await load()), showNotice: vi.fn() }));

const device = fakeDevice();
let notices: string[] = [];
let stop = () => {};

const question = (id: string, answered = false) => ({ id, text: '?', answered });
const classWith = (...questions: object[]) => ({ id: 'c1', name: '5B', questions });

/** A page in English that keeps the notices it was given. */
function start() {
  notices = [];
  const listeners = new Map<string, () => void>();
  vi.stubGlobal('window', {
    addEventListener: (type: string, listener: () => void) => listeners.set(type, listener),
    removeEventListener: () => listeners.clear(),
  });
  vi.stubGlobal('document', { documentElement: { lang: 'en' } });
  vi.mocked(showNotice).mockImplementation(({ title }) => void notices.push(title));
  stop = startQuestionPoller();
  return { focus: () => listeners.get('focus')?.() };
}

afterEach(() => stop());

test('a child is told once about new, unanswered questions', async () => {
  device.signIn({ classes: [classWith()] as never });
  const classes = [classWith(question('a'), question('b', true), question('c'))];
  device.answer = async () => ({ ok: true, classes });
  const page = start();
  await vi.advanceTimersByTimeAsync(3999);
  expect(device.sent).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(notices).toEqual(['❓ Your teacher posted 2 new questions — tap to answer']);
  expect([...loadSeenQuestions()]).toEqual(['a', 'c']);

  // While the service is out of reach, the questions known so far count.
  classes[0]!.questions.push(question('d'));
  await vi.advanceTimersByTimeAsync(120_000);
  device.answer = async () => ({ status: 500 });
  page.focus();
  await vi.advanceTimersByTimeAsync(10);
  expect(notices.slice(1)).toEqual(['❓ Your teacher posted a new question — tap to answer']);
});

test('news that come while the child is asked something wait for the next check', async () => {
  device.signIn({ classes: [classWith()] as never });
  device.answer = async () => ({ ok: true, classes: [classWith(question('e'))] });
  start();
  const answered = addKeyLayer('language', () => false, {
    current: { role: 'alertdialog' } as HTMLElement,
  });
  await vi.advanceTimersByTimeAsync(4000);
  expect(notices).toEqual([]);
  answered();
  await vi.advanceTimersByTimeAsync(120_000);
  expect(notices).toHaveLength(1);
});

test.each([
  ['a teacher', { role: 'teacher', classes: [classWith()] }],
  ['an account that waits for approval', { approved: false, classes: [classWith()] }],
  ['a child without a class', { classes: [] }],
])('questions are never fetched for %s', async (_, session) => {
  device.signIn(session as never);
  start();
  await vi.advanceTimersByTimeAsync(300_000);
  expect(device.sent).toEqual([]);
  setMyClasses([]);
});
