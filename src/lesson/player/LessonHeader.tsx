import type { Lesson } from '../../content/lesson.ts';
import type { SkinId } from '../../content/skin-id.ts';
import { describeGoal } from '../../engine/judge.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { WORLD_SKINS } from '../../world/skins.ts';
import { learnTheme } from '../list/learn-theme.ts';
import { ProgramText } from '../program/ProgramText.tsx';

const WORLD: BilingualText = { fa: 'دنیای این درس', en: 'This lesson’s world' };

interface Props {
  lesson: Lesson;
  showHint: boolean;
  /** Offers no hint, whatever the lesson has. */
  hideHint?: boolean;
  onToggleHint: () => void;
  skin?: SkinId;
}

/** The task: what to reach, what it teaches, and a sample solution for those who ask. */
export function LessonHeader(props: Props) {
  const { lesson, showHint, hideHint = false, onToggleHint, skin = 'none' } = props;
  const { lang, t } = useI18n();
  const { emoji, label } = WORLD_SKINS[skin];
  const isPro = learnTheme(lesson.mode).kind === 'pro';

  return (
    <>
      <section
        className={`rounded-card shadow-card [grid-area:task] ${isPro ? 'bg-slate-900/80 px-4 py-3 ring-1 ring-emerald-400/50' : 'bg-white p-4 text-lg'}`}
      >
        <div className="flex flex-wrap items-center gap-x-3 gap-y-2 text-base">
          <p className="rounded-full bg-sun px-4 py-1 font-extrabold text-ink">
            {t('lessonGoalLabel')}: <span>{describeGoal(lesson.goal, lang)}</span>
          </p>
          {lesson.concept && (
            <p className="max-sm:order-last">
              • {t('conceptLabel')}: <span>{lesson.concept[lang]}</span>
            </p>
          )}
          {skin !== 'none' && (
            <span title={WORLD[lang]} className="rounded-full bg-sky/15 px-3 py-1">
              {emoji} {label[lang]}
            </span>
          )}
        </div>
        <div className="mt-2 flex flex-wrap items-center justify-end gap-x-4 gap-y-2">
          <p className="min-w-64 flex-1 leading-relaxed font-semibold">
            {lesson.description[lang]}
          </p>
          {lesson.hint && !hideHint && (
            <button
              type="button"
              onClick={onToggleHint}
              className="min-h-12 shrink-0 rounded-full text-base bg-current/8 px-5 font-semibold hover:bg-current/15"
            >
              💡 {t(showHint ? 'lessonHideHint' : 'lessonShowHint')}
            </button>
          )}
        </div>
      </section>
      {showHint && !hideHint && lesson.hint && <HintBox program={lesson.hint[lang]} />}
    </>
  );
}

/** The sample solution; in a wide window it stands beside the world, which has room to spare. */
const HintBox = ({ program }: { program: string }) => (
  <div className="grid [grid-area:hint] wide:ms-3 wide:h-0 wide:min-h-full wide:max-w-72 wide:grid-rows-[minmax(0,1fr)]">
    <pre
      dir="ltr"
      className="max-h-55 overflow-auto rounded-2xl bg-slate-900 p-3 text-left font-mono text-base leading-6 text-slate-100 ring-1 ring-white/15 wide:max-h-none"
    >
      <ProgramText code={program} />
    </pre>
  </div>
);
