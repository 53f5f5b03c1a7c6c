import { useI18n } from '../../kit/i18n.tsx';
import {
  GRAPHICS_QUALITIES,
  getGraphicsQuality,
  setGraphicsQuality,
  useQualityStep,
} from '../../models3d/scene-quality.ts';
import { CHAPTERS } from '../levels/chapters.ts';
import { piecesText, qualityLabel, TEXTS } from './texts.ts';

interface RoadBarProps {
  /** The index of the furthest chapter. */
  chapter: number;
  pieces: number;
  total: number;
  onBackpack: () => void;
  onQuality: () => void;
  onOpenEditor: () => void;
  onExit: () => void;
}

/** The chapter, what the child has won back, and the buttons that lead off the road. */
export function RoadBar({
  chapter,
  pieces,
  total,
  onBackpack,
  onQuality,
  onOpenEditor,
  onExit,
}: RoadBarProps) {
  const { lang } = useI18n();
  return (
    <header className="relative flex flex-wrap items-center justify-end gap-2">
      <div className="game-plate me-auto max-sm:px-4">
        <p className="text-sm font-semibold text-[#d9d0ff] max-sm:sr-only low-game:sr-only">
          {TEXTS.caption[lang]}
        </p>
        <h1 className="text-xl leading-snug font-extrabold max-sm:text-base low-game:text-base">
          {CHAPTERS[chapter]!.title[lang]}
        </h1>
      </div>
      <div className="rounded-2xl bg-white/94 px-4 py-2 font-semibold max-xl:hidden">
        <p className="mb-1 leading-tight">{piecesText(pieces, total)[lang]}</p>
        <PiecesBar got={pieces} total={total} />
      </div>
      <button type="button" onClick={onBackpack} className="game-pill">
        <span aria-hidden="true">🎒</span>
        <span className="max-lg:sr-only">{TEXTS.backpack[lang]}</span>
      </button>
      <QualityButton onChange={onQuality} />
      <button type="button" onClick={onOpenEditor} className="game-pill max-md:px-3">
        {TEXTS.mapMaker[lang]}
      </button>
      <button type="button" onClick={onExit} className="game-pill max-md:px-3">
        {TEXTS.exit[lang]}
      </button>
    </header>
  );
}

/** How much of the chess set is back; the text beside it says the same. */
const PiecesBar = ({ got, total }: { got: number; total: number }) => (
  <span aria-hidden="true" className="block h-1.5 overflow-hidden rounded-full bg-violet-200">
    <span
      className="block h-full rounded-full bg-violet-500"
      style={{ width: `${Math.min(100, (100 * got) / total)}%` }}
    />
  </span>
);

function QualityButton({ onChange }: { onChange: () => void }) {
  const { lang } = useI18n();
  const { tier } = useQualityStep();
  const quality = getGraphicsQuality();
  return (
    <button
      type="button"
      title={TEXTS.quality[lang]}
      onClick={() => {
        const next = (GRAPHICS_QUALITIES.indexOf(quality) + 1) % GRAPHICS_QUALITIES.length;
        setGraphicsQuality(GRAPHICS_QUALITIES[next]!);
        onChange();
      }}
      className="game-pill"
    >
      <span aria-hidden="true">🎚</span>
      <span className="max-lg:sr-only">{qualityLabel(quality, tier, lang === 'fa')}</span>
    </button>
  );
}
