import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onChildChange } from '../account/shared-device.ts';
import { isSiteLook } from '../account/site-look.ts';
import type { SkinId } from '../content/skin-id.ts';
import { loadMapCustomization } from '../customize/map-look.ts';
import { loadRobotCustomization } from '../customize/robot-look.ts';
import {
  GAME_ZOOM_MAX,
  GAME_ZOOM_MIN,
  loadGameZoom,
  saveGameZoom,
} from '../editor/editor-settings.ts';
import { registerZoomTarget, type ZoomDirection } from '../editor/zoom-router.ts';
import type { GridWorld } from '../engine/world.ts';
import { useI18n } from '../kit/i18n.tsx';
import { makeText } from '../kit/text.ts';
import { cellCenter, clampValue, type Point, reachesCorner } from './camera.ts';
import { GridRenderer } from './grid-renderer.ts';
import type { ModePalette, WorldTheme } from './skins.ts';
import { useDrag } from './use-drag.ts';
import { PANEL_CORNER, ZoomPanel } from './ZoomPanel.tsx';

interface Props {
  world: GridWorld;
  /** Hands over the renderer each time a new one has started and shows its first picture. */
  onReady?: (renderer: GridRenderer) => void;
  /** This browser can't draw the world. */
  onFailed?: () => void;
  showZoomControls?: boolean;
  /** Theme, override and key are read when a renderer is made: theme or key make a new one. */
  theme?: WorldTheme;
  themeOverride?: Partial<ModePalette>;
  themeKey?: string;
  skin?: SkinId;
  /** What an earlier view reported, to come back to the same picture. */
  initialZoom?: number;
  initialCamera?: Point;
  onZoomChange?: (zoom: number) => void;
  onCameraChange?: (camera: Point) => void;
}

const NO_DRAWING = makeText(
  'این مرورگر نمی‌تواند دنیای ربات را نشان بدهد. مرورگر دیگری را امتحان کن، یا «شتاب‌دهی سخت‌افزاری» را در تنظیمات همین مرورگر روشن کن.',
  'This browser cannot show the robot’s world. Try another browser, or switch on “hardware acceleration” in the settings of this one.',
);

const CAPTION = 'Bexi';

const CANVAS_STYLE =
  'absolute top-0 left-0 touch-none select-none rounded-2xl shadow-lg ring-1 ring-white/10';

/** A wheel step, and a step of the zoom keys. */
const WHEEL_STEP = 1.2;
const KEY_STEP = 1.25;

/** The least zoom at which the camera follows the robot. */
const FOLLOW_ZOOM = 1.2;

/** In a narrower view the zoom panel takes more than a quarter of the width. */
const SMALL_VIEW = 720;

/** A box below this is being collapsed or hidden, not resized. */
const SMALLEST_BOX = 80;

/** Shows a world, and lets the child zoom and drag it. */
export function WorldView(props: Props) {
  const { world, skin = 'none', theme = 'firstStep', themeKey = '', initialZoom } = props;
  const { lang } = useI18n();
  const boxRef = useRef<HTMLDivElement>(null);
  /** There from the moment it starts: what changes meanwhile must be in its first picture. */
  const rendererRef = useRef<GridRenderer>(null);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [zoom, setZoom] = useState(initialZoom ?? 1);
  const [following, setFollowing] = useState(initialZoom === undefined && !props.initialCamera);
  const [isPanelInTheWay, setPanelInTheWay] = useState(false);

  const makeRenderer = useEffectEvent(() => {
    const renderer = new GridRenderer(world, theme, props.themeOverride);
    renderer.setSkin(skin);
    return renderer;
  });

  const showRenderer = useEffectEvent((renderer: GridRenderer) => {
    const { canvas } = renderer;
    if (!canvas) return;
    canvas.className = CANVAS_STYLE;
    boxRef.current?.prepend(canvas);
    const takeView = () => {
      setZoom(renderer.getZoom());
      setFollowing(renderer.isFollowingRobot());
      const view = renderer.getViewport();
      setPanelInTheWay(
        view.width < SMALL_VIEW &&
          reachesCorner(renderer.getZoom(), renderer.world, view, PANEL_CORNER),
      );
    };
    setFirstView(renderer, initialZoom, props.initialCamera);
    takeView();
    renderer.onViewChange = takeView;
    setState('ready');
    reportCamera(renderer);
    props.onReady?.(renderer);
  });

  const reportFailure = useEffectEvent(() => props.onFailed?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: theme and themeKey ask for a new one
  useEffect(() => {
    const box = boxRef.current!;
    const renderer = makeRenderer();
    rendererRef.current = renderer;
    const size = {
      width: Math.max(200, box.clientWidth || 600),
      height: Math.max(200, box.clientHeight || 400),
    };
    let current = true;
    renderer.init(size).then(
      () => current && showRenderer(renderer),
      (error) => {
        if (!current) return;
        console.error('The 2D renderer failed to start:', error);
        setState('failed');
        reportFailure();
      },
    );
    return () => {
      current = false;
      rendererRef.current = null;
      renderer.destroy();
      setState('loading');
    };
  }, [theme, themeKey]);

  useEffect(() => {
    // A run hands its fresh world to the renderer first and to its screen second: set again here,
    // it would throw the robot back.
    const renderer = rendererRef.current;
    if (renderer && renderer.world !== world) renderer.setWorld(world);
  }, [world]);

  useEffect(() => rendererRef.current?.setSkin(skin), [skin]);

  useEffect(
    () =>
      onChildChange(() => {
        rendererRef.current?.setCustomization(loadRobotCustomization());
        rendererRef.current?.setMapCustomization(loadMapCustomization());
      }),
    [],
  );

  useEffect(() => {
    const observer = new ResizeObserver(([entry]) => {
      const { width, height } = entry!.contentRect;
      if (width < SMALLEST_BOX || height < SMALLEST_BOX) return;
      rendererRef.current?.setViewport(width, height);
    });
    observer.observe(boxRef.current!);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const fit = rendererRef.current?.getFitZoom();
    if (state !== 'ready' || !fit) return;
    saveGameZoom(clampValue(Math.round((zoom / fit) * 100) / 100, GAME_ZOOM_MIN, GAME_ZOOM_MAX));
  }, [zoom, state]);

  const reportCamera = (renderer: GridRenderer) => {
    props.onZoomChange?.(renderer.getZoom());
    props.onCameraChange?.(renderer.getCamera());
  };

  /** Changes what a started renderer shows, and tells the host. */
  const changeView = (change: (renderer: GridRenderer) => void) => {
    const renderer = rendererRef.current;
    if (!renderer?.canvas) return;
    change(renderer);
    reportCamera(renderer);
  };

  const zoomByKey = useEffectEvent((direction: ZoomDirection) => {
    changeView((renderer) => {
      if (direction === 'reset') renderer.fitToViewport();
      else renderer.setZoom(renderer.getZoom() * (direction === 'in' ? KEY_STEP : 1 / KEY_STEP));
    });
  });

  /** Zooms about a point of the page. */
  const zoomAt = (factor: number, x: number, y: number) => {
    const box = boxRef.current!.getBoundingClientRect();
    changeView((renderer) => {
      renderer.setZoom(renderer.getZoom() * factor, x - box.left, y - box.top);
    });
  };

  const zoomByWheel = useEffectEvent((event: WheelEvent) => {
    if (!rendererRef.current?.canvas) return;
    event.preventDefault();
    if (event.deltaY === 0) return;
    zoomAt(event.deltaY < 0 ? WHEEL_STEP : 1 / WHEEL_STEP, event.clientX, event.clientY);
  });

  useEffect(() => {
    const box = boxRef.current!;
    const onWheel = (event: WheelEvent) => zoomByWheel(event);
    // React listens to wheels passively, and a passive listener can't keep the page from scrolling.
    box.addEventListener('wheel', onWheel, { passive: false });
    const unregister = registerZoomTarget('game', box, (direction) => zoomByKey(direction));
    return () => {
      box.removeEventListener('wheel', onWheel);
      unregister();
    };
  }, []);

  const drag = useDrag({
    takes: (target) => target === rendererRef.current?.canvas,
    onDrag: (dx, dy) => {
      const renderer = rendererRef.current;
      if (!renderer) return;
      renderer.panScreen(dx, dy);
      props.onCameraChange?.(renderer.getCamera());
    },
    onPinch: zoomAt,
  });

  const frame = isSiteLook()
    ? 'bx-site-stage ring-3 ring-ink shadow-[0_6px_0_var(--color-ink)]'
    : 'ring-1 ring-slate-950/10';
  return (
    <div
      ref={boxRef}
      {...drag}
      className={`group/world relative h-full min-h-65 w-full touch-none overflow-hidden rounded-2xl bg-ink/6 inset-shadow-[0_2px_12px_rgb(43_33_80/0.14)] ${frame}`}
    >
      {state === 'failed' && (
        <div
          role="alert"
          className="absolute inset-0 grid place-content-center justify-items-center gap-2 p-6 text-center text-lg"
        >
          <img src="sprites/bexi-wonders.svg" alt="" className="h-20" />
          {NO_DRAWING[lang]}
        </div>
      )}
      <Badge theme={theme} />
      {state === 'ready' && (props.showZoomControls ?? true) && (
        <ZoomPanel
          zoom={zoom}
          following={following}
          isInTheWay={isPanelInTheWay}
          onZoom={(factor) =>
            changeView((renderer) => {
              const { x, y } = renderer.getRobotScreenPosition();
              renderer.setZoom(renderer.getZoom() * factor, x, y);
            })
          }
          onFit={() => changeView((renderer) => renderer.fitToViewport())}
          onFollow={() =>
            changeView((renderer) =>
              renderer.zoomToRobot(Math.max(FOLLOW_ZOOM, renderer.getZoom())),
            )
          }
        />
      )}
    </div>
  );
}

/** The picture an earlier view had, or else the whole world, or Bexi at the zoom the child likes. */
function setFirstView(renderer: GridRenderer, zoom?: number, camera?: Point) {
  if (zoom !== undefined || camera) {
    if (zoom !== undefined) renderer.setZoom(zoom);
    if (camera) renderer.setCamera(camera.x, camera.y);
    return;
  }
  renderer.fitToViewport();
  const liked = loadGameZoom();
  if (liked === 1) return;
  renderer.setZoom(renderer.getFitZoom() * liked);
  const robot = cellCenter(renderer.world.robot.position);
  renderer.setCamera(robot.x, robot.y);
}

function Badge({ theme }: { theme: WorldTheme }) {
  const picture = theme === 'site' ? 'sprites/robot-site.svg' : 'sprites/robot.svg';
  return (
    <div
      dir="ltr"
      className="pointer-events-none absolute bottom-2 left-3 flex items-center gap-1 opacity-45"
    >
      <img src={picture} alt="" width={16} height={16} />
      <span className="text-xs font-bold text-white drop-shadow-[0_1px_2px_rgb(0_0_0/0.9)]">
        {CAPTION}
      </span>
    </div>
  );
}
