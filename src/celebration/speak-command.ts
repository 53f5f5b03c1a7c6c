import { speak } from '../kit/robot-voice.ts';
import type { BilingualText, Lang } from '../kit/text.ts';
import { playClickSound } from './sounds.ts';

/** What the robot says while it carries out a command; it carries out all others in silence. */
const COMMAND_PHRASES: Readonly<Record<string, BilingualText>> = {
  forward: { fa: 'جلو', en: 'forward' },
  backward: { fa: 'عقب', en: 'back' },
  forwardRight: { fa: 'جلو راست', en: 'forward right' },
  forwardLeft: { fa: 'جلو چپ', en: 'forward left' },
  backRight: { fa: 'عقب راست', en: 'back right' },
  backLeft: { fa: 'عقب چپ', en: 'back left' },
  jump: { fa: 'پریدم', en: 'jumped' },
  turnLeft: { fa: 'چپ', en: 'left' },
  turnRight: { fa: 'راست', en: 'right' },
  pickUp: { fa: 'برداشتم', en: 'picked up' },
  putDown: { fa: 'گذاشتم', en: 'put down' },
  paint: { fa: 'رنگ کردم', en: 'painted' },
  erasePaint: { fa: 'پاک کردم', en: 'erased' },
  defuse: { fa: 'خنثی کردم', en: 'defused' },
};

/** Plays the sound and says the words of a robot command; nothing waits for them. */
export function speakCommand(command: string, lang: Lang = 'fa'): void {
  playClickSound();
  const phrase = COMMAND_PHRASES[command];
  if (phrase) speak(phrase[lang], lang);
}
