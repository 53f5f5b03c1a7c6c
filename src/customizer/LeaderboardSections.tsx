import { useState } from 'react';
import { FramedName } from '../account/FramedName.tsx';
import { FLAIRS, FRAMES, frameStyle } from '../account/name-look.ts';
import { useI18n } from '../kit/i18n.tsx';
import { makeText } from '../kit/text.ts';
import { loadBadgeIds } from '../progress/badge-store.ts';
import { BADGES } from '../progress/badges.ts';
import { ChoiceKeys, FlatKeys } from './ChoiceKeys.tsx';
import { optionOf } from './option.ts';
import type { Section, SectionProps } from './section.ts';

/** How the child's name looks on the leaderboards. */

function FrameContent({ board }: SectionProps) {
  return (
    <ChoiceKeys
      columns="look-two look-wide-four"
      options={FRAMES.map((frame) => ({ value: frame.id, name: frame }))}
      chosen={board.frame}
      onChoose={board.chooseFrame}
      pictureOf={(id) => {
        const { emoji, bg, ring } = frameStyle(id);
        return (
          <span
            aria-hidden="true"
            style={{ background: bg, borderColor: ring }}
            className="mt-1 mb-1.5 grid h-7 w-4/5 place-items-center rounded-full border-2"
          >
            {emoji}
          </span>
        );
      }}
    />
  );
}

const YOU = makeText('اسم تو', 'You');

function FlairContent({ board }: SectionProps) {
  const { lang } = useI18n();
  const [earned] = useState(loadBadgeIds);
  const flairs = [...FLAIRS, ...BADGES.filter(({ id }) => earned.includes(id))];
  return (
    <>
      <FlatKeys options={flairs.map(optionOf)} chosen={board.flair} onChoose={board.chooseFlair} />
      <p className="mt-4 flex flex-wrap items-center gap-4">
        <FramedName name={YOU[lang]} flair={board.flair} frame={board.frame} />
        <span role="status" className="font-semibold">
          {board.status?.[lang]}
        </span>
      </p>
    </>
  );
}

export const FRAME_SECTION: Section = {
  id: 'frame',
  sign: '🖼️',
  title: makeText('قاب پروفایل در لیدربورد', 'Leaderboard frame'),
  show: (props) => <FrameContent {...props} />,
};

export const FLAIR_SECTION: Section = {
  id: 'flair',
  sign: '🏆',
  title: makeText('نشان کنار اسمم در لیدربورد', 'Leaderboard flair'),
  show: (props) => <FlairContent {...props} />,
};
