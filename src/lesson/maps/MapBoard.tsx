import { useEffect, useRef, useState } from 'react';
import type { GridPos, WorldConfig } from '../../engine/world-config.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { FIT_MARGIN, type Size } from '../../world/camera.ts';
import { EditorCell } from './EditorCell.tsx';
import type { EditorState } from './editor-state.ts';
import { MapPicture } from './MapPicture.tsx';
import { useStrokes } from './use-strokes.ts';

interface Props {
  state: EditorState;
  /** The same map, as it is played. */
  config: WorldConfig;
  label: string;
  pointed: GridPos | null;
  onPoint: (cell: GridPos | null) => void;
  onPaint: (cell: GridPos, begins: boolean) => void;
  onTakeBack: () => void;
}

const GAP_PX = 2;
const LARGEST_CELL_PX = 56;
/** The smallest cell that a child's finger still hits. */
const SMALLEST_CELL_PX = 28;
/** The width that a map's cells share, where there is that much. */
const FULL_WIDTH_PX = 720;
/** The lowest view that the renderer draws; a map of one row is centred in it. */
const LOWEST_VIEW_PX = 120;

/** One finger draws on the map instead of moving it. */
const TWO_FINGERS: BilingualText = {
  fa: 'با دو انگشت نقشه رو جابه‌جا کن',
  en: 'Move the map with two fingers',
};

/** The height of everything else on the screen while the child draws. */
const REST_OF_SCREEN_PX = 210;

/** The side of a cell in pixels; a map that doesn't fit even with the smallest cells scrolls. */
function cellSize(map: Size, place: Size): number {
  const share = (pixels: number, cells: number) =>
    Math.floor((pixels - FIT_MARGIN) / cells) - GAP_PX;
  const fitting = Math.min(
    Math.floor(FULL_WIDTH_PX / map.width),
    share(place.width, map.width),
    share(place.height, map.height),
  );
  return Math.max(SMALLEST_CELL_PX, Math.min(LARGEST_CELL_PX, fitting));
}

/** The map to draw on. It has the same left and right in both languages. */
export function MapBoard({ state, config, label, pointed, ...handlers }: Props) {
  const { lang } = useI18n();
  const { width, height, robotPos, robotDir } = state;
  const scroller = useRef<HTMLDivElement>(null);
  const [place, setPlace] = useState<Size>({ width: FULL_WIDTH_PX, height: FULL_WIDTH_PX });
  useEffect(() => {
    const observer = new ResizeObserver(([entry]) =>
      setPlace({ width: entry!.contentRect.width, height: window.innerHeight - REST_OF_SCREEN_PX }),
    );
    observer.observe(scroller.current!);
    return () => observer.disconnect();
  }, []);

  const size = cellSize(state, place);
  const pitch = size + GAP_PX;
  const strokes = useStrokes({ width, height, pitch, pointed }, handlers);
  const cells = { width: width * pitch, height: height * pitch };
  const board = {
    width: cells.width + FIT_MARGIN,
    height: Math.max(LOWEST_VIEW_PX, cells.height + FIT_MARGIN),
  };

  return (
    <div dir="ltr" className="flex flex-col items-center gap-2">
      {board.width > place.width && (
        <p
          dir="auto"
          className="hidden rounded-full bg-white/80 px-4 py-0.5 leading-6 text-ink-soft pointer-coarse:block"
        >
          ✌️ {TWO_FINGERS[lang]}
        </p>
      )}
      <div ref={scroller} data-scroller className="flex w-full overflow-x-auto">
        <div className="relative m-auto shrink-0 rounded-2xl bg-slate-800" style={board}>
          <MapPicture config={config} size={board}>
            <div
              className="grid size-full place-content-center"
              style={{ gap: GAP_PX, gridTemplateColumns: `repeat(${width}, ${size}px)` }}
            >
              {Array.from({ length: width * height }, (_, index) => {
                const cell = { x: index % width, y: Math.floor(index / width) };
                return (
                  <EditorCell key={`${cell.x},${cell.y}`} state={state} {...cell} size={size} />
                );
              })}
            </div>
          </MapPicture>
          <div
            role="application"
            aria-label={label}
            // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys draw here
            tabIndex={0}
            {...strokes}
            className="absolute inset-0 m-auto cursor-cell touch-none"
            style={cells}
          >
            {pointed && (
              <span
                className="pointer-events-none absolute top-0 left-0 rounded-lg ring-3 ring-white ring-inset"
                style={{
                  width: pitch,
                  height: pitch,
                  translate: `${pointed.x * pitch}px ${pointed.y * pitch}px`,
                }}
              />
            )}
          </div>
        </div>
      </div>
      <p className="rounded-full bg-white/80 px-4 py-0.5 leading-6 text-ink-soft tabular-nums">
        {width} × {height} • robot @ ({robotPos.x}, {robotPos.y}) facing {robotDir}
      </p>
    </div>
  );
}
