import { useI18n } from '../kit/i18n.tsx';
import { makeText } from '../kit/text.ts';
import type { HubPageProps } from './hub-props.ts';
import { PictureCard } from './PictureCard.tsx';

/** What a child makes and tries out, in short for the home page and at length for the workshop. */
const TOOLS = [
  {
    id: 'customize',
    emoji: '🎨',
    picture: 'illustrations/bexi-paints.svg',
    tone: '[--tone:var(--color-pink-700)]',
    title: makeText('شخصی‌سازی بکسی', 'Customize Bexi'),
    text: makeText(
      'اسم، فونت، رنگ، چشم‌ها، عکس خودت، جشن برد و…',
      'Name, font, colours, eyes, your photo, win party…',
    ),
    atLength: {
      title: makeText('رباتِ خود خودت', 'Your very own robot'),
      text: makeText(
        'اسم، فونت، رنگ، چشم‌ها، عکس خودت و جشن برد رو به سلیقهٔ خودت عوض کن.',
        'Name, font, colours, eyes, your photo and win party — your way.',
      ),
      action: makeText('طراحی ربات', 'Style my robot'),
    },
  },
  {
    id: 'map',
    emoji: '🗺️',
    picture: 'illustrations/bexi-explores.svg',
    tone: '[--tone:var(--color-cyan-700)]',
    title: makeText('نقشه‌ی خودت رو بساز', 'Build your own map'),
    text: makeText('یک مسیر تازه بساز و ذخیره‌اش کن.', 'Build a new route and save it.'),
    atLength: {
      title: makeText('دنیای تو، نقشهٔ تو', 'Your world, your map'),
      text: makeText(
        'یک مسیر تازه بساز و نقشه‌ات رو ذخیره کن.',
        'Build a new route and save your map.',
      ),
      action: makeText('ساختن نقشه', 'Build a map'),
    },
  },
  {
    id: 'practice',
    emoji: '🧪',
    picture: 'illustrations/bexi-experiments.svg',
    tone: '[--tone:var(--color-teal-700)]',
    title: makeText('آزمایشگاه آزاد', 'Free laboratory'),
    text: makeText('بدون مرحله، هر کدی دوست داری امتحان کن.', 'No levels — try any code you like.'),
    atLength: {
      title: makeText('آزمایشگاه آزاد', 'Free laboratory'),
      text: makeText(
        'بدون مرحله، با سنسورها و کدها آزمایش کن.',
        'Experiment freely with sensors and code.',
      ),
      action: makeText('شروع آزمایش', 'Start experimenting'),
    },
  },
] as const;

interface Props extends Pick<HubPageProps, 'isOpen' | 'onCustomize' | 'onMap' | 'onPractice'> {
  /** As the workshop shows them, with the first as its main action. */
  atLength?: boolean;
}

export function ToolCards({ isOpen, atLength = false, ...actions }: Props) {
  const { lang } = useI18n();
  const open = { customize: actions.onCustomize, map: actions.onMap, practice: actions.onPractice };
  return (
    <div className="hub-shelf">
      {TOOLS.filter(({ id }) => isOpen(id)).map((tool, index) => {
        const { title, text } = atLength ? tool.atLength : tool;
        return (
          <PictureCard
            key={tool.id}
            picture={tool.picture}
            tone={tool.tone}
            emoji={atLength ? undefined : tool.emoji}
            title={title[lang]}
            text={text[lang]}
            action={atLength ? tool.atLength.action[lang] : undefined}
            isMain={index === 0}
            onOpen={open[tool.id]}
          />
        );
      })}
    </div>
  );
}
