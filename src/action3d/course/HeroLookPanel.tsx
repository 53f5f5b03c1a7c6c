import { DIALOG_PROPS, useDialog } from '../../kit/dialog-keys.ts';
import {
  HERO_BODY_COLORS,
  HERO_EYE_COLORS,
  HERO_HATS,
  HERO_PALETTE,
  type HeroLook,
} from '../../models3d/hero/look.ts';

const { bubble, sun, mint, grape, sky } = HERO_PALETTE;

interface Swatch {
  readonly hex: string;
  readonly fa: string;
}

/** Gives each colour its name among the body's colours; only navy isn't one of them. */
const named = (colors: readonly string[]): Swatch[] =>
  colors.map((hex) => ({
    hex,
    fa: HERO_BODY_COLORS.find((color) => color.hex === hex)?.fa ?? 'سرمه‌ای',
  }));

const COLORS: readonly (readonly [
  name: string,
  field: Exclude<keyof HeroLook, 'hat'>,
  swatches: readonly Swatch[],
])[] = [
  ['رنگ بدن', 'body', HERO_BODY_COLORS],
  ['رنگ دست‌ها', 'arms', HERO_BODY_COLORS],
  ['رنگ چشم', 'eyes', named(HERO_EYE_COLORS)],
  ['قلبِ آنتن', 'heart', named([bubble, sun, mint, grape, sky, '#ff6b6b'])],
];

interface HeroLookPanelProps {
  look: HeroLook;
  onChange: (look: HeroLook) => void;
  onClose: () => void;
}

/** Dresses the hero, who changes at once behind it. */
export function HeroLookPanel({ look, onChange, onClose }: HeroLookPanelProps) {
  const panel = useDialog<HTMLElement>(onClose);
  return (
    <section ref={panel} {...DIALOG_PROPS} aria-label="ظاهر بکسی" className="course-look">
      <header>
        <h2>🎨 بکسی رو خودت بساز</h2>
        <button type="button" aria-label="بستن" onClick={onClose} className="game-pill">
          ✕
        </button>
      </header>
      {COLORS.map(([name, field, swatches]) => (
        <fieldset key={field}>
          <legend>{name}</legend>
          {swatches.map(({ hex, fa }) => (
            <button
              key={hex}
              type="button"
              title={fa}
              aria-label={fa}
              aria-pressed={look[field] === hex}
              onClick={() => onChange({ ...look, [field]: hex })}
              className="swatch"
              style={{ background: hex }}
            />
          ))}
        </fieldset>
      ))}
      <fieldset>
        <legend>کلاه</legend>
        {HERO_HATS.map(({ id, fa }) => (
          <button
            key={id}
            type="button"
            aria-pressed={look.hat === id}
            onClick={() => onChange({ ...look, hat: id })}
          >
            {fa}
          </button>
        ))}
      </fieldset>
    </section>
  );
}
