import { useState } from 'react';
import type { LeaderboardResult } from '../../account/leaderboard-calls.ts';
import { currentAccount } from '../../account/session.ts';
import { LEAGUE_IDS, type LeagueId } from '../../content/leagues/league-id.ts';
import { formatCount } from '../../kit/digits.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText, Lang } from '../../kit/text.ts';
import { findBadge } from '../../progress/badges.ts';
import { BoardName, rankText } from '../boards/BoardCells.tsx';
import { useBoard } from '../boards/use-board.ts';
import { classErrorText } from './texts.ts';
import { WeekendStarsChip } from './WeekendStarsChip.tsx';

const TEXTS = {
  open: { fa: 'لیدربورد کلاس ›', en: 'Class leaderboard ›' },
  title: { fa: 'لیدربورد کلاس', en: 'Class leaderboard' },
  all: { fa: 'همه', en: 'All' },
  loading: { fa: 'در حال دریافت…', en: 'Loading…' },
  none: { fa: 'هنوز کسی امتیاز نگرفته.', en: 'No points yet.' },
};

const leagueLabel = (number: string): BilingualText => ({ fa: `لیگ ${number}`, en: `L${number}` });

interface Props {
  classId: string;
  defaultLeague: LeagueId;
  /** Open from the start. */
  open?: boolean;
  /** Another value reads the board again. */
  version?: unknown;
}

/** The ranking of a class, over all leagues or in one. */
export function ClassLeaderboard({ open = false, ...board }: Props) {
  const { lang } = useI18n();
  const [isOpen, setOpen] = useState(open);
  if (!isOpen) {
    return (
      <button
        type="button"
        onClick={() => setOpen(true)}
        className="btn-quiet min-h-14 justify-start text-lg"
      >
        🏆 {TEXTS.open[lang]}
      </button>
    );
  }
  return <OpenBoard {...board} lang={lang} />;
}

interface OpenBoardProps extends Omit<Props, 'open'> {
  lang: Lang;
}

function OpenBoard({ classId, defaultLeague, version, lang }: OpenBoardProps) {
  const [league, setLeague] = useState<LeagueId | 'all'>(defaultLeague);
  const board = useBoard({ league, classId }, version);
  const filter = (id: LeagueId | 'all', label: string) => (
    <button key={id} type="button" aria-pressed={id === league} onClick={() => setLeague(id)}>
      {label}
    </button>
  );
  return (
    <section className="grid grid-cols-1 gap-2">
      <h3 className="flex flex-wrap items-center gap-2 text-lg font-extrabold">
        🏆 {TEXTS.title[lang]} <WeekendStarsChip fa={lang === 'fa'} />
      </h3>
      <div className="class-choice overflow-x-auto">
        {filter('all', TEXTS.all[lang])}
        {LEAGUE_IDS.map((id, index) => filter(id, leagueLabel(formatCount(index + 1, lang))[lang]))}
      </div>
      {board === 'loading' && <p role="status">{TEXTS.loading[lang]}</p>}
      {board === 'error' && (
        <p role="alert" className="text-[#a3123a]">
          {classErrorText('network')[lang]}
        </p>
      )}
      {typeof board === 'object' && <Ranks top={board.top} lang={lang} />}
    </section>
  );
}

function Ranks({ top, lang }: { top: LeaderboardResult['top']; lang: Lang }) {
  const count = (value: number) => formatCount(value, lang);
  const myId = currentAccount()?.id;
  if (top.length === 0) return <p>{TEXTS.none[lang]}</p>;
  return (
    <ol className="class-ranks">
      {top.map((row) => (
        <li
          key={row.id}
          className={`grid grid-cols-[2rem_minmax(0,1fr)_auto] items-center gap-x-2 border-t border-ink/12 py-1.5 first:border-0 ${row.id === myId ? 'rounded-xl bg-[#ffe27a]' : ''}`}
        >
          <span className="text-center text-lg font-extrabold">{rankText(row.rank, lang)}</span>
          <span className="min-w-0">
            <BoardName row={row} lang={lang} />
          </span>
          <b className="px-1 font-extrabold">{count(row.score)}</b>
          <span className="col-span-2 col-start-2 flex gap-3 text-ink-soft">
            <span className="grow">
              {(row.topBadges ?? []).map((id) => findBadge(id)?.emoji ?? '').join('')}
            </span>
            <span>🏅 {count(row.badges ?? 0)}</span>
            <span>🔥 {count(row.streak)}</span>
          </span>
        </li>
      ))}
    </ol>
  );
}
