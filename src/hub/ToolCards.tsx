import { useI18n } from '../kit/i18n.tsx';
import type { HubPageProps } from './hub-props.ts';
import { PictureCard } from './PictureCard.tsx';

/** What a child makes and tries out, in short for the home page and at length for the workshop. */
const TOOLS = [
  {
    id: 'customize',
    emoji: '🎨',
    picture: 'illustrations/bexi-paints.svg',
    tone: 'var(--color-pink-700)',
    title: { fa: 'شخصی‌سازی بکسی', en: 'Customize Bexi' },
    text: {
      fa: 'اسم، فونت، رنگ، چشم‌ها، عکس خودت، جشن برد و…',
      en: 'Name, font, colours, eyes, your photo, win party…',
    },
    atLength: {
      title: { fa: 'رباتِ خود خودت', en: 'Your very own robot' },
      text: {
        fa: 'اسم، فونت، رنگ، چشم‌ها، عکس خودت و جشن برد رو به سلیقهٔ خودت عوض کن.',
        en: 'Name, font, colours, eyes, your photo and win party — your way.',
      },
      action: { fa: 'طراحی ربات', en: 'Style my robot' },
    },
  },
  {
    id: 'map',
    emoji: '🗺️',
    picture: 'illustrations/bexi-explores.svg',
    tone: 'var(--color-cyan-700)',
    title: { fa: 'نقشه‌ی خودت رو بساز', en: 'Build your own map' },
    text: { fa: 'یک مسیر تازه بساز و ذخیره‌اش کن.', en: 'Build a new route and save it.' },
    atLength: {
      title: { fa: 'دنیای تو، نقشهٔ تو', en: 'Your world, your map' },
      text: {
        fa: 'یک مسیر تازه بساز و نقشه‌ات رو ذخیره کن.',
        en: 'Build a new route and save your map.',
      },
      action: { fa: 'ساختن نقشه', en: 'Build a map' },
    },
  },
  {
    id: 'practice',
    emoji: '🧪',
    picture: 'illustrations/bexi-experiments.svg',
    tone: 'var(--color-teal-700)',
    title: { fa: 'آزمایشگاه آزاد', en: 'Free laboratory' },
    text: {
      fa: 'بدون مرحله، هر کدی دوست داری امتحان کن.',
      en: 'No levels — try any code you like.',
    },
    atLength: {
      title: { fa: 'آزمایشگاه آزاد', en: 'Free laboratory' },
      text: {
        fa: 'بدون مرحله، با سنسورها و کدها آزمایش کن.',
        en: 'Experiment freely with sensors and code.',
      },
      action: { fa: 'شروع آزمایش', en: 'Start experimenting' },
    },
  },
] as const;

interface Props extends Pick<HubPageProps, 'onCustomize' | 'onMap' | 'onPractice'> {
  /** Shows the cards as the workshop does: with longer texts, the first as its main action. */
  atLength?: boolean;
}

export function ToolCards({ atLength = false, ...actions }: Props) {
  const { lang } = useI18n();
  const open = { customize: actions.onCustomize, map: actions.onMap, practice: actions.onPractice };
  return (
    <div className="hub-shelf">
      {TOOLS.map((tool, index) => {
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
