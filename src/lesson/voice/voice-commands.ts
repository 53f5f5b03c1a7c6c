/** Listens to the microphone and turns each spoken phrase into a command for the robot. */
import { hearsItself } from '../../kit/robot-voice.ts';
import { isServedOverHttp } from '../../kit/site-base.ts';

/** Browsers have speech recognition under two names, the type library under none. */
interface Recognizer {
  lang: string;
  continuous: boolean;
  interimResults: boolean;
  maxAlternatives: number;
  onresult: ((event: { results: SpeechRecognitionResultList }) => void) | null;
  onerror: ((event: { error?: string }) => void) | null;
  onend: (() => void) | null;
  start(): void;
  abort(): void;
}

type RecognizerClass = new () => Recognizer;

function recognizerClass(): RecognizerClass | undefined {
  const platform = globalThis as {
    SpeechRecognition?: RecognizerClass;
    webkitSpeechRecognition?: RecognizerClass;
  };
  return platform.SpeechRecognition ?? platform.webkitSpeechRecognition;
}

/** What a phrase may contain for each command; the first entry that matches wins. */
const VOICE_KEYWORDS = [
  ['forward', ['جلو', 'برو جلو', 'forward', 'go forward']],
  ['backward', ['عقب', 'برو عقب', 'back', 'backward', 'reverse']],
  ['turnLeft', ['چپ', 'بپیچ چپ', 'left', 'turn left']],
  ['turnRight', ['راست', 'بپیچ راست', 'right', 'turn right']],
  ['pickUp', ['بردار', 'بگیر', 'pick up', 'grab', 'pickup']],
  ['putDown', ['بگذار', 'بنداز', 'put down', 'drop']],
  ['stopPaint', ['توقف رنگ', 'بس کن', 'بسه', 'stop paint', 'stop painting', 'stop']],
  ['erasePaint', ['پاک کن', 'erase', 'erase paint']],
  ['startPaint', ['شروع رنگ', 'رنگ کن', 'نقاشی', 'start paint', 'painting', 'paint']],
  ['defuse', ['خنثی کن', 'خنثی', 'defuse', 'disarm']],
] as const satisfies readonly (readonly [token: string, keywords: readonly string[]])[];

type VoiceCommand = (typeof VOICE_KEYWORDS)[number][0];

/** The command that a heard phrase names, if any. */
export function matchVoiceCommand(heard: string): VoiceCommand | undefined {
  const text = heard.toLowerCase();
  const match = VOICE_KEYWORDS.find(([, keywords]) => keywords.some((word) => text.includes(word)));
  if (match) return match[0];
  // "go" alone means forward, but "go back" and "good" don't.
  return /\bgo\b/.test(text) ? 'forward' : undefined;
}

/** The desktop program has a recognizer that never hears anything: only browsers have its service. */
export const hasVoiceInput = (): boolean => isServedOverHttp() && recognizerClass() !== undefined;

/** Errors that a new start can't mend: no permission, no microphone, no such language. */
const LASTING_ERRORS = [
  'not-allowed',
  'service-not-allowed',
  'audio-capture',
  'language-not-supported',
];

/** The pause before listening again after an error that may pass, in milliseconds. */
const RESTART_DELAY_MS = 500;

interface VoiceOptions {
  /** The recognition language, such as "fa-IR". */
  lang?: string;
  /** A phrase that names no command. */
  onUnknown?: (heard: string) => void;
  onError?: (message: string) => void;
}

export interface VoiceListening {
  /** Ends the listening for good; no callback follows. */
  stop: () => void;
}

/** Listens until stopped; undefined when listening can't start. */
export function startVoiceCommands(
  onCommand: (command: VoiceCommand, heard: string) => void,
  { lang = 'fa-IR', onUnknown, onError }: VoiceOptions = {},
): VoiceListening | undefined {
  const Recognition = recognizerClass();
  if (!Recognition) {
    onError?.('Voice input not supported in this browser');
    return undefined;
  }

  const recognizer = new Recognition();
  recognizer.lang = lang;
  recognizer.continuous = true;
  recognizer.interimResults = false;
  recognizer.maxAlternatives = 3;

  let stopped = false;
  /** How many results of this start have been handled; every start counts from zero. */
  let handled = 0;
  /** The error of this start, if it had one. */
  let error: string | undefined;
  let restart: ReturnType<typeof setTimeout> | undefined;

  const start = () => {
    handled = 0;
    error = undefined;
    recognizer.start();
  };

  recognizer.onresult = ({ results }) => {
    const news = Array.from(results).slice(handled);
    handled = results.length;
    for (const result of news) {
      if (stopped) return;
      // The robot says its commands aloud; obeying itself, it would never stop.
      if (!result.isFinal || hearsItself()) continue;
      const heard = result[0].transcript;
      const command = matchVoiceCommand(heard);
      if (command) onCommand(command, heard);
      else onUnknown?.(heard);
    }
  };

  recognizer.onerror = (event) => {
    if (stopped) return;
    error = event.error || 'Voice error';
    onError?.(error);
  };

  const listenAgain = () => {
    try {
      start();
    } catch {
      // The platform refuses; the child can start it again.
    }
  };

  // Recognition also ends by itself, after a pause or a time limit.
  recognizer.onend = () => {
    if (stopped || LASTING_ERRORS.includes(error ?? '')) return;
    if (error) restart = setTimeout(listenAgain, RESTART_DELAY_MS);
    else listenAgain();
  };

  try {
    start();
  } catch (failure) {
    onError?.(failure instanceof Error ? failure.message : String(failure));
    return undefined;
  }

  return {
    stop: () => {
      stopped = true;
      clearTimeout(restart);
      try {
        recognizer.abort();
      } catch {
        // It had ended by itself.
      }
    },
  };
}
