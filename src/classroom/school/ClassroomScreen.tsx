import './classroom.css';
import { Suspense, useReducer, useState } from 'react';
import { WAITING } from '../../account/approval-text.ts';
import { LoginDialog } from '../../account/LoginDialog.tsx';
import { currentAccount, isActiveAccount, isSignedIn, isTeacher } from '../../account/session.ts';
import { fetched } from '../../kit/fetched.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { isProjectorMode, setProjectorMode } from '../../kit/projector.ts';
import { directionOf } from '../../kit/text.ts';
import { StudentClasses } from './StudentClasses.tsx';

/** Fetched apart: it comes with the texts of all leagues, which no child needs here. */
const TeacherClasses = fetched(async () => (await import('./TeacherClasses.tsx')).TeacherClasses);

const TEXTS = {
  back: { fa: 'بازگشت', en: 'Back' },
  title: { fa: 'کلاس', en: 'Classroom' },
  about: {
    fa: 'برای مدرسه: معلم کلاس می‌سازه و کد می‌ده، بچه‌ها با کد عضو می‌شن.',
    en: 'For school: the teacher makes a class and shares a code; kids join with it.',
  },
  signInFirst: {
    fa: 'برای استفاده از کلاس باید وارد اکانت بشی.',
    en: 'Sign in to use the classroom.',
  },
  signIn: { fa: 'ورود به اکانت', en: 'Sign in' },
  projector: { fa: 'حالت پروژکتور', en: 'Projector mode' },
  projectorOn: { fa: 'پروژکتور: روشن', en: 'Projector: on' },
  projectorHint: {
    fa: 'حالت پروژکتور: همه‌چیز درشت‌تر — برای نمایش روی تخته',
    en: 'Projector mode: bigger — for the classroom screen',
  },
};

interface Props {
  onBack?: () => void;
}

/** A class at school: for its teacher, or for a child in it. */
export function ClassroomScreen({ onBack }: Props) {
  const { lang } = useI18n();
  const [, noteSignIn] = useReducer((count: number) => count + 1, 0);
  const Role = isTeacher() ? TeacherClasses : StudentClasses;
  return (
    <div dir={directionOf(lang)} className="classroom flex flex-col text-ink">
      <header className="flex flex-wrap items-center gap-x-3 gap-y-1 px-3 py-2 @[60rem]:px-6 print:hidden">
        {onBack && (
          <button type="button" onClick={onBack} className="btn-quiet bg-white/80">
            <span aria-hidden>‹</span>
            {TEXTS.back[lang]}
          </button>
        )}
        <h1 tabIndex={-1} className="text-xl font-extrabold outline-none">
          🏫 {TEXTS.title[lang]}
        </h1>
        <p className="order-1 grow basis-full @[60rem]:order-none @[60rem]:basis-0">
          {TEXTS.about[lang]}
        </p>
        <span className="ms-auto">
          <ProjectorToggle />
        </span>
      </header>
      <Suspense>
        {isActiveAccount() ? (
          <Role key={currentAccount()?.id} />
        ) : (
          <SignInCard onSignedIn={noteSignIn} />
        )}
      </Suspense>
    </div>
  );
}

/** Enlarges the whole program, for a class that reads it from the wall. */
export function ProjectorToggle({ compact = false }: { compact?: boolean }) {
  const { lang } = useI18n();
  const [isOn, setOn] = useState(isProjectorMode);
  const label = (isOn ? TEXTS.projectorOn : TEXTS.projector)[lang];
  const toggle = () => {
    setProjectorMode(!isOn);
    setOn(isProjectorMode()); // A device that stores nothing stays as it was.
  };
  return (
    <button
      type="button"
      aria-pressed={isOn}
      aria-label={label}
      title={TEXTS.projectorHint[lang]}
      onClick={toggle}
      className="btn-quiet bg-white/80 aria-pressed:bg-sun"
    >
      📽️ {!compact && <span className="@max-[40rem]:hidden">{label}</span>}
    </button>
  );
}

function SignInCard({ onSignedIn }: { onSignedIn: () => void }) {
  const { lang } = useI18n();
  const [isOpen, setOpen] = useState(false);
  return (
    <main className="class-card m-auto grid max-w-md justify-items-center gap-4 p-8 text-center text-xl">
      <span aria-hidden className="text-6xl leading-none">
        🔐
      </span>
      {isSignedIn() ? (
        <p>{WAITING[lang]}</p>
      ) : (
        <>
          <p>{TEXTS.signInFirst[lang]}</p>
          <button type="button" onClick={() => setOpen(true)} className="btn-main">
            {TEXTS.signIn[lang]}
          </button>
        </>
      )}
      {isOpen && (
        <LoginDialog initialMode="login" onClose={() => setOpen(false)} onActivated={onSignedIn} />
      )}
    </main>
  );
}
