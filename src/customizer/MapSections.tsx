import { useI18n } from '../kit/i18n.tsx';
import { type BilingualText, makeText } from '../kit/text.ts';
import type { NamedColor } from '../looks/choice.ts';
import { intToHex } from '../looks/hex-color.ts';
import { backgroundCss, MAP_BACKGROUNDS } from '../looks/map-backgrounds.ts';
import {
  DAY_NIGHT_OPTIONS,
  FLOOR_TEXTURES,
  GROUND_COLORS,
  getMapPalette,
  MAP_PALETTES,
  WALL_COLORS,
} from '../looks/map-choices.ts';
import { isDayNightMode, type MapCustomization } from '../looks/map-customization.ts';
import { ChoiceKeys, ColorDots } from './ChoiceKeys.tsx';
import { LookSlider } from './LookSlider.tsx';
import { colorOption, optionOf } from './option.ts';
import type { Section, SectionProps } from './section.ts';

function PaletteContent({ draft, map, locks }: SectionProps) {
  return (
    <ChoiceKeys
      columns="look-three"
      options={MAP_PALETTES.map(({ id, label }) => ({ value: id, name: label }))}
      chosen={map.palette}
      onChoose={(palette) => draft.changeMap({ palette })}
      lockOf={(id) => locks('mapPalette', id)}
      pictureOf={(id) => {
        const { tileFill, tileFillAlt, tileBorder } = getMapPalette(id);
        return (
          <span aria-hidden="true" className="look-bits">
            {[tileFill, tileFillAlt, tileBorder].map((color) => (
              <b key={color} style={{ background: intToHex(color) }} />
            ))}
          </span>
        );
      }}
    />
  );
}

function BackgroundContent({ draft, map }: SectionProps) {
  return (
    <ChoiceKeys
      columns="look-three look-wide-four"
      options={MAP_BACKGROUNDS.map(optionOf)}
      chosen={map.background}
      onChoose={(background) => draft.changeMap({ background })}
      pictureOf={(id) => (
        <span
          aria-hidden="true"
          style={{ background: backgroundCss(id, map.dayNight === 'night') || 'white' }}
          className="look-scene"
        />
      )}
    />
  );
}

const NIGHT_NOTE = makeText(
  '«خودکار» با ساعت دستگاه عوض می‌شه: از ۷ شب تا ۶ صبح شبه.',
  'Auto follows your clock: night from 7 pm to 6 am.',
);

function DayNightContent({ draft, map }: SectionProps) {
  const { lang } = useI18n();
  return (
    <>
      <ChoiceKeys
        columns="look-three"
        options={DAY_NIGHT_OPTIONS.map(optionOf)}
        chosen={map.dayNight}
        onChoose={(id) => isDayNightMode(id) && draft.changeMap({ dayNight: id })}
      />
      <p className="look-note">{NIGHT_NOTE[lang]}</p>
    </>
  );
}

function FloorContent({ draft, map }: SectionProps) {
  return (
    <ChoiceKeys
      options={FLOOR_TEXTURES.map(optionOf)}
      chosen={map.floor ?? 'none'}
      onChoose={(floor) => draft.changeMap({ floor, groundColor: undefined })}
      pictureOf={(id) => (
        <span
          aria-hidden="true"
          style={{ background: FLOOR_TEXTURES.find((floor) => floor.id === id)?.css }}
          className="look-scene"
        />
      )}
    />
  );
}

const ANY_COLOR = makeText('رنگ دلخواه', 'Any colour');
const FROM_THEME = makeText('از تم', 'From theme');
const DEFAULT = makeText('پیش‌فرض', 'Default');

interface MapColorProps extends SectionProps {
  field: 'groundColor' | 'wallColor';
  /** The label of the key that removes the colour. */
  plain: BilingualText;
  colors: readonly NamedColor[];
  /** The colour that the free picker shows while none is set. */
  unset: string;
  /** What else changes with a colour. */
  along?: Partial<MapCustomization>;
}

function MapColor({ draft, map, field, plain, colors, unset, along }: MapColorProps) {
  const { lang } = useI18n();
  const color = map[field];
  const choose = (chosen: string) => draft.changeMap({ ...along, [field]: chosen });
  return (
    <>
      <div className="look-row mb-2">
        <button
          type="button"
          aria-pressed={!color}
          onClick={() => draft.changeMap({ [field]: undefined })}
          className="look-key look-flat"
        >
          {plain[lang]}
        </button>
      </div>
      <ColorDots
        options={colors.map(colorOption)}
        chosen={color}
        onChoose={choose}
        custom={{ label: ANY_COLOR[lang], value: color ?? unset, onChange: choose }}
      />
    </>
  );
}

const GRID_STRENGTH = makeText('پررنگی شطرنج', 'Grid strength');
const GRID_NOTE = makeText(
  '۰٪ یعنی شطرنج محو می‌شه — ربات همچنان یک خانه‌یک‌خانه حرکت می‌کنه.',
  '0% hides the grid — the robot still moves one tile at a time.',
);

function GridContent({ draft, map }: SectionProps) {
  const { lang } = useI18n();
  return (
    <>
      <LookSlider
        label={`${Math.round(map.gridStrength * 100)}%`}
        name={GRID_STRENGTH[lang]}
        range={[0, 1, 0.05]}
        value={map.gridStrength}
        onChange={(gridStrength) => draft.changeMap({ gridStrength })}
      />
      <p className="look-note">{GRID_NOTE[lang]}</p>
    </>
  );
}

export const MAP_SECTIONS: readonly Section[] = [
  {
    id: 'palette',
    sign: '🌈',
    title: makeText('تم نقشه', 'Map palette'),
    show: (props) => <PaletteContent {...props} />,
  },
  {
    sign: '🏞️',
    title: makeText('پس‌زمینه', 'Background'),
    show: (props) => <BackgroundContent {...props} />,
  },
  {
    sign: '🌗',
    title: makeText('روز و شب', 'Day & night'),
    show: (props) => <DayNightContent {...props} />,
  },
  {
    sign: '🧱',
    jumpSign: '🪵',
    title: makeText('کف بافت‌دار', 'Textured floor'),
    show: (props) => <FloorContent {...props} />,
  },
  {
    sign: '🟩',
    title: makeText('رنگ زمین', 'Ground colour'),
    show: (props) => (
      <MapColor
        {...props}
        field="groundColor"
        plain={FROM_THEME}
        colors={GROUND_COLORS}
        unset="#1e293b"
        along={{ floor: 'none' }}
      />
    ),
  },
  {
    sign: '🧱',
    title: makeText('رنگ دیوار و موانع', 'Wall & obstacle colour'),
    show: (props) => (
      <MapColor {...props} field="wallColor" plain={DEFAULT} colors={WALL_COLORS} unset="#64748b" />
    ),
  },
  { sign: '👁️', title: GRID_STRENGTH, show: (props) => <GridContent {...props} /> },
];
