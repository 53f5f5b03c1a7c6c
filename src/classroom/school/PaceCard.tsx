import type { ClassChange, TeacherClass } from '../../account/class-calls.ts';
import { LAST_WEEK, type LeagueWeek } from '../../content/leagues/league-week.ts';
import { formatCount } from '../../kit/digits.ts';
import type { Lang } from '../../kit/text.ts';

const TEXTS = {
  title: { fa: 'ریتم کلاس', en: 'Class pace' },
  about: {
    fa: 'هفته‌ای که تا آن باز است را انتخاب کن. با «قفل ریتم»، بچه‌ی تندرو نمی‌تواند جلوتر از کلاس برود.',
    en: 'Pick the week the class is open up to. With “lock pace”, a fast child cannot run ahead.',
  },
  openUpTo: { fa: 'باز تا هفته‌ی', en: 'Open up to week' },
  free: { fa: 'همه (آزاد)', en: 'All (free)' },
  lock: { fa: 'قفل ریتم', en: 'Lock pace' },
  previous: { fa: 'هفته‌ی قبل', en: 'Prev week' },
  next: { fa: 'هفته‌ی بعد', en: 'Next week' },
};

interface Props {
  cls: TeacherClass;
  weeks: readonly LeagueWeek[];
  isBusy: boolean;
  lang: Lang;
  onChange: (change: ClassChange) => void;
}

/** Up to which week a class may go. */
export function PaceCard({ cls: { currentWeek, lockPace }, weeks, isBusy, lang, onChange }: Props) {
  const isInPlan = currentWeek === 0 || weeks.some(({ week }) => week === currentWeek);
  return (
    <section className="class-card class-pace flex flex-wrap items-center justify-between gap-2">
      <h2 className="basis-full text-lg font-extrabold">🗓️ {TEXTS.title[lang]}</h2>
      <p className="basis-full text-ink-soft">{TEXTS.about[lang]}</p>
      <label className="flex min-w-0 flex-auto basis-80 items-center gap-3 font-semibold">
        <span className="shrink-0">{TEXTS.openUpTo[lang]}</span>
        <select
          value={currentWeek}
          disabled={isBusy}
          onChange={({ target }) => onChange({ currentWeek: Number(target.value) })}
          className="field min-w-0 flex-1"
        >
          <option value={0}>{TEXTS.free[lang]}</option>
          {weeks.map(({ week, title }) => (
            <option key={week} value={week}>
              {formatCount(week, lang)} — {title[lang]}
            </option>
          ))}
          {!isInPlan && <option value={currentWeek}>{formatCount(currentWeek, lang)}</option>}
        </select>
      </label>
      <label className="flex min-h-12 items-center gap-2 font-semibold">
        <input
          type="checkbox"
          checked={lockPace}
          disabled={isBusy}
          onChange={({ target }) => onChange({ lockPace: target.checked })}
          className="size-6 accent-sky-700"
        />
        🔒 {TEXTS.lock[lang]}
      </label>
      <div className="flex grow gap-2">
        <button
          type="button"
          disabled={isBusy || currentWeek === 0}
          onClick={() => onChange({ currentWeek: currentWeek - 1 })}
          className="btn-quiet flex-1 px-3 whitespace-nowrap"
        >
          {TEXTS.previous[lang]}
        </button>
        <button
          type="button"
          disabled={isBusy || currentWeek === LAST_WEEK}
          onClick={() => onChange({ currentWeek: currentWeek + 1 })}
          className="btn-quiet flex-1 px-3 whitespace-nowrap"
        >
          {TEXTS.next[lang]} <span className="rtl:-scale-x-100">▶</span>
        </button>
      </div>
    </section>
  );
}
