import {
  Component,
  lazy,
  type ReactNode,
  Suspense,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type BilingualText, directionOf, makeText } from '../kit/text.ts';
import {
  type LoadMascotScene,
  MASCOT_SPEECH,
  type MascotCommand,
  type MascotSceneProps,
  useOnScreen,
  useReducedMotion,
} from './mascot.ts';

/** A scene that hasn't begun to draw by then counts as failed. */
const READY_WITHIN_MS = 20_000;

const WAITING = makeText('بکسی داره آماده می‌شه…', 'Bexi is getting ready…');
const FAILED = makeText('بکسی این‌جا منتظر ماجراجوییه!', 'Bexi is ready for an adventure!');

const COMMANDS: { type: MascotCommand; name: BilingualText; icon: string }[] = [
  { type: 'forward', name: makeText('یه قدم', 'Step'), icon: 'M12 20V5M6 11l6-6 6 6' },
  {
    type: 'jump',
    name: makeText('بپر', 'Jump'),
    icon: 'M5 20h14M4 15c2-13 14-13 16 0M16 12l4 3 2-4',
  },
  { type: 'spin', name: makeText('بچرخ', 'Spin'), icon: 'M20 12a8 8 0 1 1-3-6.2M17 2v4h-4' },
];

interface Props {
  fa: boolean;
  loadScene: LoadMascotScene;
}

/** The hub's corner where the child gives Bexi its first orders. */
export function MascotPlayground({ fa, loadScene }: Props) {
  const lang = fa ? 'fa' : 'en';
  const widget = useRef<HTMLElement>(null);
  const visible = useOnScreen(widget);
  const reduced = useReducedMotion();
  const [paused, setPaused] = useState(false);
  const [phase, setPhase] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const [action, setAction] = useState<MascotSceneProps['action']>({ id: 0, type: 'jump' });
  const [busy, setBusy] = useState(false);
  const [speech, setSpeech] = useState<keyof typeof MASCOT_SPEECH>('hello');
  // A loaded component remembers a failed load for good, so every attempt has its own.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  const Scene = useMemo(() => lazy(loadScene), [loadScene, attempt]);

  const fail = () => {
    setPhase('failed');
    setBusy(false);
  };
  useEffect(() => {
    if (!visible || phase !== 'loading') return;
    const timer = setTimeout(() => setPhase('failed'), READY_WITHIN_MS);
    return () => clearTimeout(timer);
  }, [visible, phase]);

  const retry = () => {
    setPhase('loading');
    setAttempt(attempt + 1);
    // The new scene has nothing to catch up on.
    setAction({ id: 0, type: 'jump' });
  };
  const command = (type: MascotCommand) => {
    setSpeech(type);
    setBusy(true);
    setAction({ id: action.id + 1, type });
  };

  const failed = phase === 'failed';
  const fallback = <StillPicture fa={fa} />;
  const says = failed ? FAILED : phase === 'loading' ? WAITING : MASCOT_SPEECH[speech];
  return (
    <section
      ref={widget}
      dir={directionOf(lang)}
      className="flex w-full max-w-md flex-col gap-3 rounded-card bg-white p-4 text-ink shadow-card"
    >
      <div className="flex items-center justify-between gap-2">
        <p className="flex items-center gap-2 font-extrabold">
          <span aria-hidden="true" className="size-2.5 rounded-full bg-mint" />
          {fa ? 'جزیرهٔ بکسی' : 'Bexi’s island'}
        </p>
        <button
          type="button"
          aria-pressed={paused}
          aria-label={fa ? 'توقف حرکت خودکار' : 'Pause automatic motion'}
          onClick={() => setPaused(!paused)}
          className="btn-quiet px-4"
        >
          {paused ? (fa ? 'پخش حرکت' : 'Play motion') : fa ? 'توقف حرکت' : 'Pause motion'}
        </button>
      </div>

      <div
        role="img"
        aria-label={
          fa
            ? 'مسکات سه‌بعدی بکسی روی جزیرهٔ بازی؛ با دکمه‌های زیر حرکتش بده'
            : 'Bexi on a 3D toy island. Use the buttons below to move the robot.'
        }
        className="relative h-72 overflow-hidden rounded-2xl bg-linear-to-b from-sky-200 to-sky-50"
      >
        <MascotBoundary key={attempt} fallback={fallback} onFail={fail}>
          {failed ? (
            fallback
          ) : (
            <Suspense fallback={fallback}>
              <Scene
                action={action}
                active={visible && (busy || !(paused || reduced))}
                reduced={reduced}
                onReady={() => setPhase((now) => (now === 'loading' ? 'ready' : now))}
                onDone={() => setBusy(false)}
                onFail={fail}
              />
            </Suspense>
          )}
        </MascotBoundary>
      </div>

      <p
        role="status"
        className="rounded-2xl bg-sky/15 px-4 py-3 text-center text-lg font-semibold"
      >
        {says[lang]}
      </p>
      {failed && (
        <button type="button" onClick={retry} className="btn-quiet">
          {fa ? 'سه‌بعدی رو دوباره امتحان کن' : 'Try the 3D scene again'}
        </button>
      )}
      {/* biome-ignore lint/a11y/useSemanticElements: buttons, not fields of a form */}
      <div
        role="group"
        aria-label={fa ? 'بازی با بکسی' : 'Play with Bexi'}
        className="grid grid-cols-3 gap-2"
      >
        {COMMANDS.map(({ type, name, icon }) => (
          <button
            key={type}
            type="button"
            disabled={phase !== 'ready' || busy}
            onClick={() => command(type)}
            className="btn-main px-3"
          >
            <svg aria-hidden="true" viewBox="0 0 24 24" className="size-6 shrink-0">
              <path
                d={icon}
                fill="none"
                stroke="currentColor"
                strokeWidth="2.6"
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </svg>
            {name[lang]}
          </button>
        ))}
      </div>
      <p className="text-center text-ink-soft">
        {failed
          ? fa
            ? 'فعلاً نمای تصویری فعاله؛ می‌تونی سه‌بعدی رو دوباره امتحان کنی.'
            : 'Showing the illustrated view. You can retry 3D.'
          : fa
            ? 'دکمه‌ها رو بزن، یا جزیره رو با انگشت بچرخون.'
            : 'Try a command, or drag to look around the island.'}
      </p>
    </section>
  );
}

/** Stands in for the scene while it loads and after it failed. */
const StillPicture = ({ fa }: { fa: boolean }) => (
  <div className="flex h-full flex-col items-center justify-center gap-3 p-4">
    <img src="sprites/robot.svg" alt="" className="min-h-0 flex-1" />
    <p className="font-semibold">
      {fa ? 'این هم بکسی، دوست رباتی تو!' : 'Meet Bexi, your robot friend!'}
    </p>
  </div>
);

interface BoundaryProps {
  fallback: ReactNode;
  onFail: () => void;
  children: ReactNode;
}

/** Shows the fallback from the first error of the scene on. */
class MascotBoundary extends Component<BoundaryProps, { broken: boolean }> {
  override state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  override componentDidCatch() {
    this.props.onFail();
  }

  override render() {
    return this.state.broken ? this.props.fallback : this.props.children;
  }
}
