import { type ReactNode, Suspense, useEffect, useRef, useState } from 'react';
import { BulletList, NumberedList } from '../../classroom/plan/lists.tsx';
import { usePrint } from '../../classroom/plan/use-print.ts';
import { formatFaNumber } from '../../kit/digits.ts';
import { fetched } from '../../kit/fetched.tsx';
import { GameLoading } from '../../kit/GameLoading.tsx';
import { usePageStart } from '../../kit/use-page-start.ts';
import type { HubTarget } from '../hub-targets.ts';
import { GuidePartCard, KindChip } from './GuidePartCard.tsx';
import {
  AGE_PATHS,
  COMMAND_CHEAT_SHEET,
  CONCEPT_MAP,
  GUIDE_PARTS,
  HOME_WEEK_SCHEDULE,
  PARENT_TIPS,
} from './guide-texts.ts';

const TeacherLessonPlan = fetched(
  async () => (await import('../../classroom/plan/TeacherLessonPlan.tsx')).TeacherLessonPlan,
);

/** Time for an opened card to appear on the page. */
const SCROLL_DELAY_MS = 30;

interface Props {
  /** The language of the program; the guide itself is Persian. */
  fa: boolean;
  onGo: (target: HubTarget) => void;
}

/** The whole program explained to parents and teachers, area by area. */
export function LessonPlanGuide({ fa, onGo }: Props) {
  const [open, setOpen] = useState<ReadonlySet<string>>(new Set([GUIDE_PARTS[0]!.id]));
  const [showsPlan, setShowsPlan] = useState(false);
  usePageStart(showsPlan);
  const area = useRef<HTMLDivElement>(null);
  const scroll = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(scroll.current), []);

  const openAll = () => setOpen(new Set(GUIDE_PARTS.map(({ id }) => id)));
  const print = usePrint(openAll);

  if (showsPlan) {
    return (
      <div className="rounded-card bg-sky-50 py-4">
        <Suspense fallback={<GameLoading />}>
          <TeacherLessonPlan backLabel="برگشت به طرح درس" onBack={() => setShowsPlan(false)} />
        </Suspense>
      </div>
    );
  }

  const toggle = (id: string) => {
    const next = new Set(open);
    if (!next.delete(id)) next.add(id);
    setOpen(next);
  };
  const goToPart = (id: string) => {
    setOpen(new Set(open).add(id));
    clearTimeout(scroll.current);
    scroll.current = setTimeout(() => {
      area.current?.querySelector(`#guide-${id}`)?.scrollIntoView({ behavior: 'smooth' });
    }, SCROLL_DELAY_MS);
  };
  const areAllOpen = GUIDE_PARTS.every(({ id }) => open.has(id));

  return (
    <div ref={area} dir="rtl" lang="fa" className="printed-plan grid grid-cols-1 gap-6">
      {!fa && (
        <p dir="ltr" lang="en" className="rounded-2xl bg-amber-100 px-5 py-3 font-semibold">
          This lesson plan is written in Persian. Use the buttons on each card to open that part of
          the app.
        </p>
      )}
      <header className="flex flex-wrap items-center gap-6 rounded-card bg-white p-6 shadow-card print:shadow-none">
        <div className="grid min-w-0 grow basis-96 grid-cols-1 justify-items-start gap-2">
          <span className="rounded-full bg-sky-100 px-4 py-1 font-semibold">
            📘 طرح درس کامل ویمبی
          </span>
          <h2 className="text-3xl font-extrabold">از اولین قدم تا آخرین مرحله، دونه‌دونه</h2>
          <p className="max-w-prose text-lg">
            این راهنما بخش‌های بازی را به ترتیب پیشنهادی معرفی می‌کند: شروع کار، درس‌ها از تازه‌وارد تا
            ادونس، بازی‌ها، کارگاه و کلاس. برای هر بخش می‌گوید <b>از کجا باز می‌شود</b>،{' '}
            <b>چه کار باید کرد</b>، <b>چطور از آن استفاده کرد</b> و <b>به چه دردی می‌خورد</b>؛ برای
            بچه‌ها، پدر و مادرها و معلم‌ها.
          </p>
        </div>
        <div className="grid gap-2 print:hidden">
          <button
            type="button"
            onClick={() => (areAllOpen ? setOpen(new Set()) : openAll())}
            className="btn-quiet"
          >
            {areAllOpen ? 'بستن همه' : 'باز کردن همه'}
          </button>
          <button type="button" onClick={print} className="btn-quiet">
            🖨️ چاپ طرح درس
          </button>
          <button type="button" onClick={() => setShowsPlan(true)} className="btn-main">
            👩‍🏫 طرح درس ۳۰ جلسه‌ای کلاس
          </button>
        </div>
      </header>

      <Section title="🧭 فهرست بخش‌ها">
        <ol className="grid gap-2 md:grid-cols-2">
          {GUIDE_PARTS.map(({ id, emoji, title, kind }, index) => (
            <li key={id}>
              <button
                type="button"
                onClick={() => goToPart(id)}
                className="flex min-h-12 w-full items-center gap-3 rounded-2xl px-3 text-start hover:bg-ink/5"
              >
                <b className="w-6 font-extrabold">{formatFaNumber(index + 1)}</b>
                <span className="grow font-semibold">
                  {emoji} {title}
                </span>
                <KindChip kind={kind} />
              </button>
            </li>
          ))}
        </ol>
      </Section>

      <Section title="🛤️ مسیر پیشنهادی بر اساس سن">
        <div className="grid gap-4 lg:grid-cols-3 print:grid-cols-3">
          {AGE_PATHS.map(({ emoji, title, age, steps }) => (
            <div key={title} className="break-inside-avoid rounded-2xl bg-amber-50 p-4">
              <h4 className="mb-2 text-lg font-extrabold">
                {emoji} {title} <small className="text-base font-normal text-ink-soft">{age}</small>
              </h4>
              <NumberedList items={steps} />
            </div>
          ))}
        </div>
      </Section>

      {GUIDE_PARTS.map((part, index) => (
        <GuidePartCard
          key={part.id}
          part={part}
          n={index + 1}
          isOpen={open.has(part.id)}
          onToggle={() => toggle(part.id)}
          onGo={onGo}
        />
      ))}

      <Section title="🧠 هر مفهوم کجا یاد گرفته می‌شود؟">
        <Table
          heads={['مفهوم', 'یعنی چه؟', 'کجای ویمبی']}
          rows={CONCEPT_MAP.map(({ concept, meaning, where }) => [
            <b key={concept}>{concept}</b>,
            meaning,
            where.join(' · '),
          ])}
        />
      </Section>

      <Section title="⌨️ دستورها در یک نگاه">
        <p className="mb-2 text-ink-soft">
          در حالت کد، دستورها هم به فارسی کار می‌کنند و هم به انگلیسی. حالت بلوک همین دستورها را به
          شکل بلوک‌های رنگی دارد.
        </p>
        <Table
          heads={['فارسی', 'English', 'چه می‌کند']}
          rows={COMMAND_CHEAT_SHEET.map(({ fa: persian, en, does }) => [
            persian,
            <code key={en} dir="ltr" className="inline-block text-start">
              {en}
            </code>,
            does,
          ])}
        />
      </Section>

      <div className="grid break-inside-avoid gap-6 md:grid-cols-2 print:grid-cols-2">
        <Section title="📅 برنامه‌ی هفتگی پیشنهادی در خانه">
          <BulletList
            items={HOME_WEEK_SCHEDULE.map(({ day, what }) => (
              <>
                <b>{day}:</b> {what}
              </>
            ))}
          />
        </Section>
        <Section title="💛 نکته برای پدر و مادر و معلم">
          <BulletList items={PARENT_TIPS} />
        </Section>
      </div>

      <button
        type="button"
        onClick={() => setShowsPlan(true)}
        className="flex items-center gap-4 rounded-card bg-sky-100 p-5 text-start shadow-card print:hidden"
      >
        <span aria-hidden className="text-5xl">
          👩‍🏫
        </span>
        <span className="grow">
          <b className="block text-lg font-extrabold">طرح درس ۳۰ جلسه‌ای کلاس (برای هر ۴ لیگ)</b>
          برای هر جلسه‌ی ۴۵ دقیقه‌ای: چه درس بدهید، چه بگویید، بچه‌ها کدام درس‌ها را حل کنند و آزمونک
          پایان. برای معلم‌ها و پدر و مادرهایی که ریتم ثابت می‌خواهند.
        </span>
        <span aria-hidden className="text-2xl">
          ›
        </span>
      </button>
    </div>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className="rounded-card bg-white p-5 shadow-card print:shadow-none">
    <h3 className="mb-3 break-after-avoid text-xl font-extrabold">{title}</h3>
    {children}
  </section>
);

interface TableProps {
  heads: readonly string[];
  rows: readonly (readonly ReactNode[])[];
}

// biome-ignore-start lint/suspicious/noArrayIndexKey: the tables never change while they are shown
/** On phones, where three columns wouldn't fit, the cells of a row are stacked. */
const Table = ({ heads, rows }: TableProps) => (
  <table className="w-full text-start max-sm:block">
    <thead className="max-sm:sr-only">
      <tr>
        {heads.map((head) => (
          <th key={head} className="px-2 py-2 text-start font-semibold text-ink-soft">
            {head}
          </th>
        ))}
      </tr>
    </thead>
    <tbody className="max-sm:block">
      {rows.map((cells, row) => (
        <tr key={row} className="break-inside-avoid border-t border-ink/12 max-sm:grid max-sm:py-2">
          {cells.map((cell, column) => (
            <td key={column} className="align-top max-sm:first:font-semibold sm:p-2">
              {cell}
            </td>
          ))}
        </tr>
      ))}
    </tbody>
  </table>
);
// biome-ignore-end lint/suspicious/noArrayIndexKey: the tables never change while they are shown
