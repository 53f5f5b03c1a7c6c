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
} from '../../kit/speech.ts';
import type { Lang } from '../../kit/text.ts';
import { runDirectCommand } from './direct-command.ts';
import { VoicePackPicker } from './VoicePackPicker.tsx';
import { hasVoiceInput, startVoiceCommands, type VoiceListening } from './voice-commands.ts';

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
    <Dialog
      title={lang === 'fa' ? '🎙️ صدا' : '🎙️ Voice'}
      onClose={onClose}
      className="h-full max-w-md justify-self-end"
    >
      <div className="grid gap-8">
        {hasSpeech() ? (
          <>
            <SpeechSection lang={lang} />
            <VoicePackPicker lang={lang} />
          </>
        ) : (
          <p>
            {lang === 'fa'
              ? 'این مرورگر نمی‌تونه حرف بزنه، پس ربات ساکت می‌مونه.'
              : 'This browser cannot speak, so the robot stays silent.'}
          </p>
        )}
        <ListeningSection lang={lang} world={world} renderer={renderer} />
      </div>
    </Dialog>
  );
}

function SpeechSection({ lang }: { lang: Lang }) {
  const [settings, setSettings] = useState(loadVoiceSettings);
  useEffect(() => setVoiceSettings(settings), [settings]);
  const change = (part: Partial<VoiceSettings>) => setSettings({ ...settings, ...part });

  return (
    <section>
      <h3 className="font-extrabold">🔊 {lang === 'fa' ? 'ربات حرف بزنه' : 'Robot speaks'}</h3>
      <label className="flex min-h-12 items-center gap-3">
        <input
          type="checkbox"
          className="size-5"
          checked={settings.enabled}
          onChange={(event) => change({ enabled: event.target.checked })}
        />
        {lang === 'fa' ? 'هر دستور رو با صدا اعلام کن' : 'Speak each command'}
      </label>
      <div className={settings.enabled ? undefined : 'opacity-55'}>
        <SliderRow
          label={lang === 'fa' ? 'بلندی' : 'Volume'}
          value={settings.volume}
          range={[0, 1, 0.05]}
          percent
          onChange={(volume) => change({ volume })}
        />
        <SliderRow
          label={lang === 'fa' ? 'سرعت' : 'Speed'}
          value={settings.rate}
          range={[0.5, 2, 0.1]}
          onChange={(rate) => change({ rate })}
        />
        <SliderRow
          label={lang === 'fa' ? 'زیر و بمی' : 'Pitch'}
          value={settings.pitch}
          range={[0.5, 1.8, 0.1]}
          onChange={(pitch) => change({ pitch })}
        />
      </div>
      <button
        type="button"
        className="btn-quiet mt-2"
        onClick={() =>
          speakWith(lang === 'fa' ? 'سلام، من بکسی هستم' : 'Hi, I am Bexi', lang, { trial: true })
        }
      >
        🔉 {lang === 'fa' ? 'صدا رو امتحان کن' : 'Test voice'}
      </button>
    </section>
  );
}

interface SliderProps {
  label: string;
  value: number;
  range: readonly [min: number, max: number, step: number];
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

const LISTENING_TEXTS = {
  fa: {
    title: 'تو حرف بزن، ربات گوش بده',
    unsupported: 'مرورگرت از تشخیص صدا پشتیبانی نمی‌کنه. Chrome یا Edge امتحان کن.',
    note: 'وقتی فعاله می‌تونی بگی «جلو»، «راست»، «چپ»، «عقب»، «بردار»، «بگذار» تا ربات حرکت کنه.',
    start: 'شروع گوش دادن',
    stop: 'توقف گوش دادن',
    heard: 'شنیدم: ',
    noWorld: 'برای شنیدن، اول وارد یک درس یا تمرین آزاد شو',
  },
  en: {
    title: 'You speak, robot listens',
    unsupported: 'This browser does not support voice input. Try Chrome or Edge.',
    note: 'When active you can say "forward", "right", "left", "back", "pick up", "put down" to move the robot.',
    start: 'Start listening',
    stop: 'Stop listening',
    heard: 'Heard: ',
    noWorld: 'Open a lesson or free practice to listen',
  },
} satisfies Record<Lang, unknown>;

function ListeningSection({ lang, world, renderer }: Omit<Props, 'onClose'> & { lang: Lang }) {
  const texts = LISTENING_TEXTS[lang];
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
      setError(texts.noWorld);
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
      <h3 className="font-extrabold">🎤 {texts.title}</h3>
      {!hasVoiceInput() ? (
        <p className="mt-2">{texts.unsupported}</p>
      ) : (
        <>
          <p className="my-2 text-ink-soft">{texts.note}</p>
          <button type="button" className="btn-quiet" onClick={isListening ? stop : start}>
            {isListening ? (
              <>
                <span className="size-3 animate-pulse rounded-full bg-red-600" /> ⏹ {texts.stop}
              </>
            ) : (
              <>🎤 {texts.start}</>
            )}
          </button>
        </>
      )}
      <div ref={messages}>
        {heard && (
          <p role="status" className="mt-2">
            {texts.heard}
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
