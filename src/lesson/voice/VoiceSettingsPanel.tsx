import { useEffect, useRef, useState } from 'react';
import type { GridWorld } from '../../engine/world.ts';
import type { WorldRenderer } from '../../engine/world-renderer.ts';
import { Dialog } from '../../kit/Dialog.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import {
  hasSpeech,
  loadVoiceSettings,
  setVoiceSettings,
  speakWith,
  type VoiceSettings,
} from '../../kit/robot-voice.ts';
import type { BilingualText, Lang } from '../../kit/text.ts';
import { runDirectCommand } from './run-voice-command.ts';
import { VoicePackPicker } from './VoicePackPicker.tsx';
import { hasVoiceInput, startVoiceCommands, type VoiceListening } from './voice-commands.ts';

const TITLE: BilingualText = { fa: '🎙️ صدا', en: '🎙️ Voice' };
const SILENT: BilingualText = {
  fa: 'این مرورگر نمی‌تونه حرف بزنه، پس ربات ساکت می‌مونه.',
  en: 'This browser cannot speak, so the robot stays silent.',
};

/** How far the child can change the robot's voice. */
const RANGES = {
  volume: [0, 1, 0.05],
  rate: [0.5, 2, 0.1],
  pitch: [0.5, 1.8, 0.1],
} satisfies Record<string, SliderRange>;

interface Props {
  onClose: () => void;
  /** The screen's world and its view, which voice commands drive. */
  world: GridWorld | null | undefined;
  renderer: WorldRenderer | null | undefined;
}

/** Everything the robot says and hears. */
export function VoiceSettingsPanel({ onClose, world, renderer }: Props) {
  const { lang } = useI18n();
  return (
    <Dialog title={TITLE[lang]} onClose={onClose} className="h-full max-w-md justify-self-end">
      <div className="grid gap-8">
        {hasSpeech() ? (
          <>
            <SpeechSection lang={lang} />
            <VoicePackPicker lang={lang} />
          </>
        ) : (
          <p>{SILENT[lang]}</p>
        )}
        <ListeningSection lang={lang} world={world} renderer={renderer} />
      </div>
    </Dialog>
  );
}

const SPEECH = {
  title: { fa: '🔊 ربات حرف بزنه', en: '🔊 Robot speaks' },
  speakCommands: { fa: 'هر دستور رو با صدا اعلام کن', en: 'Speak each command' },
  volume: { fa: 'بلندی', en: 'Volume' },
  rate: { fa: 'سرعت', en: 'Speed' },
  pitch: { fa: 'زیر و بمی', en: 'Pitch' },
  test: { fa: '🔉 صدا رو امتحان کن', en: '🔉 Test voice' },
  hello: { fa: 'سلام، من بکسی هستم', en: 'Hi, I am Bexi' },
};

function SpeechSection({ lang }: { lang: Lang }) {
  const [settings, setSettings] = useState(loadVoiceSettings);
  useEffect(() => setVoiceSettings(settings), [settings]);
  const change = (part: Partial<VoiceSettings>) => setSettings({ ...settings, ...part });

  return (
    <section>
      <h3 className="font-extrabold">{SPEECH.title[lang]}</h3>
      <label className="flex min-h-12 items-center gap-3">
        <input
          type="checkbox"
          className="size-5"
          checked={settings.enabled}
          onChange={(event) => change({ enabled: event.target.checked })}
        />
        {SPEECH.speakCommands[lang]}
      </label>
      {/* The sliders still work while speech is off: the test button uses them. */}
      <div className={settings.enabled ? undefined : 'text-black opacity-55 *:*:accent-blue-600'}>
        <SliderRow
          label={SPEECH.volume[lang]}
          value={settings.volume}
          range={RANGES.volume}
          percent
          onChange={(volume) => change({ volume })}
        />
        <SliderRow
          label={SPEECH.rate[lang]}
          value={settings.rate}
          range={RANGES.rate}
          onChange={(rate) => change({ rate })}
        />
        <SliderRow
          label={SPEECH.pitch[lang]}
          value={settings.pitch}
          range={RANGES.pitch}
          onChange={(pitch) => change({ pitch })}
        />
      </div>
      <button
        type="button"
        className="btn-quiet mt-2"
        onClick={() => speakWith(SPEECH.hello[lang], lang, { trial: true })}
      >
        {SPEECH.test[lang]}
      </button>
    </section>
  );
}

type SliderRange = readonly [min: number, max: number, step: number];

interface SliderProps {
  label: string;
  value: number;
  range: SliderRange;
  percent?: boolean;
  onChange: (value: number) => void;
}

function SliderRow({ label, value, range: [min, max, step], percent, onChange }: SliderProps) {
  return (
    <label className="grid min-h-12 grid-cols-[5.5rem_1fr_3.5rem] items-center gap-3">
      {label}
      <input
        type="range"
        className="accent-sky-600"
        {...{ min, max, step, value }}
        onChange={(event) => onChange(Number(event.target.value))}
      />
      <span dir="ltr" className="text-end tabular-nums">
        {percent ? `${Math.round(value * 100)}%` : value.toFixed(2)}
      </span>
    </label>
  );
}

const LISTENING = {
  title: { fa: 'تو حرف بزن، ربات گوش بده', en: 'You speak, robot listens' },
  unsupported: {
    fa: 'مرورگرت از تشخیص صدا پشتیبانی نمی‌کنه. Chrome یا Edge امتحان کن.',
    en: 'This browser does not support voice input. Try Chrome or Edge.',
  },
  note: {
    fa: 'وقتی فعاله می‌تونی بگی «جلو»، «راست»، «چپ»، «عقب»، «بردار»، «بگذار» تا ربات حرکت کنه.',
    en: 'When active you can say "forward", "right", "left", "back", "pick up", "put down" to move the robot.',
  },
  start: { fa: 'شروع گوش دادن', en: 'Start listening' },
  stop: { fa: 'توقف گوش دادن', en: 'Stop listening' },
  heard: { fa: 'شنیدم: ', en: 'Heard: ' },
  noWorld: {
    fa: 'برای شنیدن، اول وارد یک درس یا تمرین آزاد شو',
    en: 'Open a lesson or free practice to listen',
  },
};

function ListeningSection({ lang, world, renderer }: Omit<Props, 'onClose'> & { lang: Lang }) {
  const listening = useRef<VoiceListening | undefined>(undefined);
  const [isListening, setIsListening] = useState(false);
  const [heard, setHeard] = useState('');
  const [error, setError] = useState('');

  function stop() {
    listening.current?.stop();
    listening.current = undefined;
    setIsListening(false);
  }
  useEffect(() => () => listening.current?.stop(), []);

  // The dialog is longer than most windows; what was heard comes into view by itself.
  const messages = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (heard || error) messages.current?.scrollIntoView({ block: 'nearest' });
  }, [heard, error]);

  function start() {
    if (!world || !renderer) {
      setError(LISTENING.noWorld[lang]);
      return;
    }
    setError('');
    listening.current = startVoiceCommands(
      (command, text) => {
        setHeard(text);
        runDirectCommand(world, renderer, command).catch(() => {}); // The view went away meanwhile.
      },
      {
        lang: lang === 'fa' ? 'fa-IR' : 'en-US',
        onUnknown: (text) => setHeard(`${text} (?)`),
        onError: (message) => {
          setError(message);
          stop();
        },
      },
    );
    setIsListening(listening.current !== undefined);
  }

  return (
    <section>
      <h3 className="font-extrabold">🎤 {LISTENING.title[lang]}</h3>
      {!hasVoiceInput() ? (
        <p className="mt-2">{LISTENING.unsupported[lang]}</p>
      ) : (
        <>
          <p className="my-2 text-ink-soft">{LISTENING.note[lang]}</p>
          <button type="button" className="btn-quiet" onClick={isListening ? stop : start}>
            {isListening ? (
              <>
                <span className="size-3 animate-pulse rounded-full bg-red-600" /> ⏹{' '}
                {LISTENING.stop[lang]}
              </>
            ) : (
              <>🎤 {LISTENING.start[lang]}</>
            )}
          </button>
        </>
      )}
      <div ref={messages}>
        {heard && (
          <p role="status" className="mt-2">
            {LISTENING.heard[lang]}
            <bdi>{heard}</bdi>
          </p>
        )}
        {error && (
          <p role="alert" className="mt-2 font-semibold text-amber-800">
            ⚠ {error}
          </p>
        )}
      </div>
    </section>
  );
}
