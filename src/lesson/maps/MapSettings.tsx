import { DIRECTIONS, type Direction } from '../../engine/world-config.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { UiStringKey } from '../../kit/ui-strings.ts';
import { EditorPanel } from './EditorPanel.tsx';
import { type EditorState, resizeMap } from './editor-state.ts';
import { MAP_SIZES } from './map-sizes.ts';
import { SizeField } from './SizeField.tsx';

const DIRECTION_ARROWS: Record<Direction, string> = {
  north: '↑',
  east: '→',
  south: '↓',
  west: '←',
};
const DIRECTION_NAMES = {
  north: 'dirNorth',
  east: 'dirEast',
  south: 'dirSouth',
  west: 'dirWest',
} as const satisfies Record<Direction, UiStringKey>;

interface Props {
  map: EditorState;
  onChange: (change: (map: EditorState) => EditorState) => void;
  name: string;
  onName: (name: string) => void;
}

/** The settings of the whole map: its size, the robot's direction, its name. */
export function MapSettings({ map, onChange, name, onName }: Props) {
  const { t } = useI18n();
  return (
    <>
      <EditorPanel title={`${t('editorWidth')} × ${t('editorHeight')}`}>
        <div className="flex items-center gap-2">
          <SizeField
            label={t('editorWidth')}
            value={map.width}
            onChange={(width) => onChange((old) => resizeMap(old, width, old.height))}
            {...MAP_SIZES.width}
          />
          <span aria-hidden="true">×</span>
          <SizeField
            label={t('editorHeight')}
            value={map.height}
            onChange={(height) => onChange((old) => resizeMap(old, old.width, height))}
            {...MAP_SIZES.height}
          />
        </div>
      </EditorPanel>
      <EditorPanel title={t('editorRobotDir')}>
        <div dir="ltr" className="grid grid-cols-4 gap-2">
          {DIRECTIONS.map((direction) => (
            <button
              key={direction}
              type="button"
              title={t(DIRECTION_NAMES[direction])}
              aria-label={t(DIRECTION_NAMES[direction])}
              aria-pressed={direction === map.robotDir}
              onClick={() => onChange((old) => ({ ...old, robotDir: direction }))}
              className="h-12 rounded-2xl bg-cream text-2xl font-extrabold hover:bg-sun/30 aria-pressed:bg-sun aria-pressed:ring-3 aria-pressed:ring-ink"
            >
              {DIRECTION_ARROWS[direction]}
            </button>
          ))}
        </div>
      </EditorPanel>
      <EditorPanel title={t('editorMapName')}>
        <input
          type="text"
          dir="auto"
          aria-label={t('editorMapName')}
          placeholder="..."
          value={name}
          onChange={(event) => onName(event.target.value)}
          className="h-12 w-full rounded-2xl border-2 border-ink/15 px-3 font-semibold"
        />
      </EditorPanel>
    </>
  );
}
