import type { ReactNode } from 'react';
import { formatFaNumber } from '../../kit/digits.ts';
import { BulletList, NumberedList } from './lists.tsx';
import { quoted, STEP_TIMES, type TeacherSession, withoutEnd } from './teacher-sessions.ts';

/** The weeks of a session, one or two. */
const weeksText = ([first, second]: readonly number[]): string =>
  second === undefined
    ? `هفته‌ی ${formatFaNumber(first!)}`
    : `هفته‌های ${formatFaNumber(first!)} و ${formatFaNumber(second)}`;

interface Props {
  s: TeacherSession;
  /** How the league is taught. */
  teach: string;
  isOpen: boolean;
  onToggle: () => void;
}

/** One session of the plan, each on one sheet when printed. */
export function TeacherSessionCard({ s, teach, isOpen, onToggle }: Props) {
  return (
    <section className="break-inside-avoid rounded-card bg-white shadow-card print:shadow-none print:border print:border-ink/30">
      <h2 className="break-after-avoid">
        <button
          type="button"
          aria-expanded={isOpen}
          onClick={onToggle}
          className="flex w-full items-center gap-4 rounded-card p-4 text-start print:py-2"
        >
          <span className="grid size-12 shrink-0 place-items-center rounded-full bg-sky text-xl font-extrabold">
            {formatFaNumber(s.n)}
          </span>
          <span className="min-w-0 grow">
            <span className="block truncate text-lg font-extrabold print:whitespace-normal">
              جلسه‌ی {formatFaNumber(s.n)}: {s.title}
            </span>
            <span className="text-ink-soft">{weeksText(s.weeks)} از برنامه‌ی بازی · ۴۵ دقیقه</span>
          </span>
          <span aria-hidden className="print:hidden">
            {isOpen ? '▲' : '▼'}
          </span>
        </button>
      </h2>
      {isOpen && <SessionBody s={s} teach={teach} />}
    </section>
  );
}

function SessionBody({ s, teach }: Pick<Props, 's' | 'teach'>) {
  const weeks = weeksText(s.weeks);
  return (
    <div className="grid gap-4 px-5 pb-5 print:block print:space-y-2 print:pb-3">
      <PlanNote icon="🎯" title="هدف جلسه">
        {s.goal}
      </PlanNote>
      <SessionStep time={STEP_TIMES.review} title="سلام و مرور">
        {s.warmup ? (
          <>
            <p>
              از کلاس بپرسید: «<b>{s.warmup.q}</b>»
            </p>
            <p>جواب: {s.warmup.answer}</p>
          </>
        ) : (
          <p>
            خودتان و بکسی، ربات بازی، را معرفی کنید. بعد بپرسید: «ربات از کجا می‌دونه چی کار کنه؟»
            بگذارید حدس بزنند تا خودشان به کلمه‌ی «دستور» برسند. در پایان همه با هم وارد بازی شوند و
            کد کلاس را بزنند.
          </p>
        )}
      </SessionStep>
      <SessionStep time={STEP_TIMES.teaching} title="چه درس بدهید و چه بگویید">
        {s.concepts.length > 0 && <BulletList items={s.concepts} />}
        <p>بگویید: «امروز یاد می‌گیریم: {withoutEnd(s.goal)}.»</p>
        <p>{teach}</p>
      </SessionStep>
      <SessionStep time={STEP_TIMES.practice} title="تمرین عملی در بازی">
        <p>بچه‌ها این درس‌ها را به ترتیب حل کنند ({weeks}):</p>
        <NumberedList items={s.lessons} />
        <p>
          میان بچه‌ها قدم بزنید. به کسی که گیر کرده جواب را نگویید؛ بپرسید: «ربات الان کجاست؟ قدم
          بعدیش چیه؟» در پنل کلاس می‌بینید چه کسی روی کدام درس گیر کرده است.
        </p>
      </SessionStep>
      <SessionStep time={STEP_TIMES.challenge} title="چالش جلسه">
        <p>
          {quoted(s.challenges)} — هر کس تمام کرد، کدش را در «💬 کدها و نظرها» به اشتراک بگذارد. بعد
          یک راه‌حل کوتاه را روی پروژکتور با هم ببینید.
        </p>
      </SessionStep>
      <SessionStep time={STEP_TIMES.closing} title="جمع‌بندی و آزمونک">
        <NumberedList
          items={s.quiz.map(({ q, answer }) => (
            <>
              {q} <b>← {answer}</b>
            </>
          ))}
        />
      </SessionStep>
      <div className="rounded-2xl bg-emerald-50 p-4">
        <h3 className="font-extrabold">✅ آخر این جلسه بچه باید بتواند:</h3>
        <BulletList items={s.outcome} />
      </div>
      <PlanNote icon="🏠" title="تا جلسه‌ی بعد">
        «هفته‌ی باز» کلاس را روی {formatFaNumber(s.weeks.at(-1)!)} بگذارید تا بچه‌ها همین درس‌ها را در
        خانه کامل کنند. یکی از سوال‌های بالا را هم به عنوان «سوال هفتگی معلم» برای کلاس بفرستید.
      </PlanNote>
    </div>
  );
}

interface StepProps {
  /** How long it takes. */
  time: string;
  title: string;
  children: ReactNode;
}

const SessionStep = ({ time, title, children }: StepProps) => (
  <div className="grid gap-1">
    <h3 className="flex items-center gap-2 font-extrabold">
      <span className="rounded-full bg-amber-200 px-3 font-semibold">{time}</span>
      {title}
    </h3>
    {children}
  </div>
);

interface NoteProps {
  icon: string;
  title: string;
  children: ReactNode;
}

const PlanNote = ({ icon, title, children }: NoteProps) => (
  <p>
    <b className="font-extrabold">
      {icon} {title}:{' '}
    </b>
    {children}
  </p>
);
