import { beforeEach, expect, test, vi } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { initVoice, setVoiceSettings, speakWith } from '../kit/robot-voice.ts';
import { speakCommand } from './speak-command.ts';

const { stored } = fakeStorage();
let said: { text: string; lang: string; volume: number; rate: number; pitch: number }[] = [];
let tones: number[] = [];

const audioParam = { setValueAtTime: () => {}, exponentialRampToValueAtTime: () => {} };
class FakeAudio {
  state = 'running';
  createGain = () => ({ gain: audioParam, connect: () => {} });
  createOscillator = () => ({
    frequency: { ...audioParam, setValueAtTime: (frequency: number) => tones.push(frequency) },
    connect: (next: unknown) => next,
    start: () => {},
    stop: () => {},
  });
}

beforeEach(() => {
  said = [];
  tones = [];
  vi.stubGlobal('AudioContext', FakeAudio);
  vi.stubGlobal('speechSynthesis', {
    getVoices: () => [
      { lang: 'de-DE', default: true },
      { lang: 'en-GB', default: false },
    ],
    cancel: () => {},
    speak: (utterance: (typeof said)[number]) => said.push({ ...utterance }),
  });
  vi.stubGlobal(
    'SpeechSynthesisUtterance',
    class {
      constructor(public text: string) {}
    },
  );
});

test('the robot speaks only while speech is on, with the settings that were stored', () => {
  stored.set('bexi:robot-custom:v1', '{"sound":"beep"}');
  initVoice();
  speakCommand('jump', 'en');
  expect([said, tones]).toEqual([[], [660]]);

  stored.set('bexi:voice:v1', '{"enabled":true,"rate":"fast"}');
  initVoice();
  speakCommand('jump', 'en');
  speakCommand('startPaint', 'en');
  expect(said).toMatchObject([
    { text: 'jumped', lang: 'en-GB', volume: 0.9, rate: 1.1, pitch: 1.15 },
  ]);
  expect(tones).toHaveLength(3);

  setVoiceSettings({ enabled: true, volume: 0.5, rate: 1, pitch: 1 });
  speakWith('سلام', 'fa', { pitch: 2 });
  expect(said[1]).toMatchObject({ lang: 'de-DE', volume: 0.5, rate: 1, pitch: 2 });
});
