import '../../gamekit/game.css';
import { useId } from 'react';
import { type BilingualText, directionOf, type Lang } from '../../kit/text.ts';
import { DropDown } from '../DropDown.tsx';
import {
  CAMERA_OPTIONS,
  ENVIRONMENT_OPTIONS,
  type SceneSettings,
  WEATHER_OPTIONS,
} from './scene-settings.ts';

const TEXTS = {
  toggle: { fa: 'صحنه', en: 'Scene' },
  tooltip: { fa: 'حال‌وهوا، آب‌وهوا و دوربین', en: 'Environment, weather and camera' },
  trail: { fa: '🌈 ردِ درخشان پشتِ بکسی', en: '🌈 Sparkle trail behind Bexi' },
};

const SECTIONS = [
  {
    field: 'env',
    label: { fa: 'حال‌وهوا', en: 'Environment' },
    options: ENVIRONMENT_OPTIONS,
  },
  { field: 'weather', label: { fa: 'آب‌وهوا', en: 'Weather' }, options: WEATHER_OPTIONS },
  { field: 'camera', label: { fa: 'دوربین', en: 'Camera' }, options: CAMERA_OPTIONS },
] as const;

interface SceneSettingsPanelProps {
  /** Whether its texts are in Persian. */
  fa: boolean;
  value: SceneSettings;
  onChange: (settings: SceneSettings) => void;
}

/** The menu for how the scene looks. It sits at the top end of the 3D view that contains it. */
export function SceneSettingsPanel({ fa, value, onChange }: SceneSettingsPanelProps) {
  const lang: Lang = fa ? 'fa' : 'en';
  return (
    <div dir={directionOf(lang)} className="pointer-events-none absolute inset-0">
      <DropDown
        label={
          <>
            <span aria-hidden="true">🎥</span>
            <span className="phone:sr-only low:sr-only">{TEXTS.toggle[lang]}</span>
          </>
        }
        title={TEXTS.tooltip[lang]}
        className="absolute end-3 top-16 bottom-3 phone:top-0 phone:-bottom-30 low:top-0 low:-bottom-30 z-20 flex flex-col items-end gap-2"
        panel="min-h-0 w-64 p-2"
      >
        <h2 className="px-1 font-extrabold">✨ {TEXTS.toggle[lang]}</h2>
        {SECTIONS.map(({ field, label, options }) => (
          <Choice
            key={field}
            label={label[lang]}
            lang={lang}
            options={options}
            chosen={value[field]}
            onPick={(id) => onChange({ ...value, [field]: id })}
          />
        ))}
        <label className="mt-1 flex min-h-12 cursor-pointer items-center gap-2 px-1 text-sm font-semibold">
          <input
            type="checkbox"
            checked={value.trail}
            onChange={(event) => onChange({ ...value, trail: event.target.checked })}
            className="size-5 shrink-0 accent-amber-500"
          />
          {TEXTS.trail[lang]}
        </label>
      </DropDown>
    </div>
  );
}

interface ChoiceProps {
  label: string;
  lang: Lang;
  options: readonly { id: string; emoji: string; label: BilingualText }[];
  chosen: string;
  onPick: (id: string) => void;
}

function Choice({ label, lang, options, chosen, onPick }: ChoiceProps) {
  const labelId = useId();
  return (
    <section aria-labelledby={labelId}>
      <h3 id={labelId} className="mt-1.5 px-1 text-sm font-semibold text-ink-soft">
        {label}
      </h3>
      <div className="grid grid-cols-4 gap-1">
        {options.map((option) => (
          <button
            key={option.id}
            type="button"
            aria-pressed={option.id === chosen}
            onClick={() => onPick(option.id)}
            className="flex min-h-14 flex-col items-center justify-center rounded-xl bg-cream text-xs font-semibold whitespace-nowrap hover:bg-amber-100 aria-pressed:bg-amber-300 aria-pressed:ring-2 aria-pressed:ring-ink aria-pressed:ring-inset"
          >
            <span aria-hidden="true" className="text-2xl leading-tight">
              {option.emoji}
            </span>
            {option.label[lang]}
          </button>
        ))}
      </div>
    </section>
  );
}
