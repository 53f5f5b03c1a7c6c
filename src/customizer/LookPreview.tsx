import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { GridWorld } from '../engine/world.ts';
import type { Direction } from '../engine/world-config.ts';
import { useI18n } from '../kit/i18n.tsx';
import { makeText } from '../kit/text.ts';
import { GridRenderer } from '../world/grid-renderer.ts';
import type { LookDraft } from './look-draft.ts';
import { PreviewDirectionPad } from './PreviewDirectionPad.tsx';

const VIEW_SIZE = { width: 260, height: 220 };
const VIEW_MARGIN = 40;
/** The robot's name and pet just fit in at this zoom. */
const NEAR_ZOOM = 1.72;

const LIVE = makeText(
  'پیش‌نمایش زنده — تغییرات همین الان اعمال می‌شن',
  'Live preview — changes are applied instantly',
);

const previewWorld = (direction: Direction) =>
  new GridWorld({ width: 3, height: 3, robot: { position: { x: 1, y: 1 }, direction } });

interface Props {
  draft: LookDraft;
  /** Shows the ground around the robot too. */
  isMapShown: boolean;
}

/** Where the robot stands and wears what the child tries on. */
export function LookPreview({ draft, isMapShown }: Props) {
  const { lang } = useI18n();
  const box = useRef<HTMLDivElement>(null);
  const rendererRef = useRef<GridRenderer>(null);
  const [direction, setDirection] = useState<Direction>('north');

  const aim = useEffectEvent(() => {
    const renderer = rendererRef.current!;
    renderer.camera.fitToViewport(VIEW_MARGIN);
    if (!isMapShown) renderer.camera.setZoom(NEAR_ZOOM);
  });

  useEffect(() => {
    const renderer = new GridRenderer(previewWorld('north'), 'firstStep');
    rendererRef.current = renderer;
    let undress: (() => void) | undefined;
    let isOpen = true;
    renderer.init(VIEW_SIZE).then(
      () => {
        const { canvas } = renderer;
        if (!isOpen || !canvas) return;
        canvas.style.borderRadius = '12px';
        undress = draft.show(renderer);
        aim();
        box.current?.append(canvas);
      },
      (error) => console.warn('Customizer preview init failed:', error),
    );
    return () => {
      isOpen = false;
      undress?.();
      renderer.destroy();
    };
  }, [draft]);

  useEffect(() => {
    rendererRef.current!.setWorld(previewWorld(direction));
    aim();
  }, [direction]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the map is seen from further away
  useEffect(() => aim(), [isMapShown]);

  return (
    <div className="look-place">
      <div className="look-view">
        <img src="illustrations/dressing-table.svg" alt="" className="look-table" />
        <img src="illustrations/dressing-shelf.svg" alt="" className="look-shelf" />
        <div ref={box} className="look-box" />
      </div>
      <PreviewDirectionPad value={direction} onChange={setDirection} />
      <p className="look-live">{LIVE[lang]}</p>
      <img src="illustrations/dressing-floor.svg" alt="" className="look-floor" />
    </div>
  );
}
