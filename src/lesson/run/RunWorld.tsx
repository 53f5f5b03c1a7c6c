import { type CSSProperties, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { siteStageColors, siteThemeOr, useSitePalette } from '../../account/site-palettes.ts';
import type { LessonMode } from '../../content/lesson.ts';
import type { SkinId } from '../../content/skin-id.ts';
import { loadGameZoom } from '../../editor/zoom-settings.ts';
import type { Goal } from '../../engine/goal-types.ts';
import { goalGhostCells } from '../../engine/judge.ts';
import { useInSight } from '../../kit/use-in-sight.ts';
import { cellCenter } from '../../world/camera.ts';
import { WorldView } from '../../world/WorldView.tsx';
import { learnTheme } from '../list/learn-theme.ts';
import { BoardPlace } from './BoardPlace.tsx';
import { type GridRun, NO_VIEW, type RunView } from './grid-run.ts';
import { useRunState } from './use-grid-run.ts';

interface BoardProps {
  run: GridRun;
  mode: LessonMode;
  skin?: SkinId;
  /** Marks the cells that this goal asks to paint. */
  goal?: Goal;
  /** There is nothing to see but the robot: the first view shows it close up. */
  isEmpty?: boolean;
  showZoomControls?: boolean;
  /** Shown below the board, before the buttons that zoom it. */
  children?: ReactNode;
  /** The world is visible, or can't be drawn; called again whenever its view is rebuilt. */
  onShown?: () => void;
}

/** The world of a run in its scenery. */
export function RunWorld(props: Omit<BoardProps, 'showZoomControls'>) {
  const { skin = 'none' } = props;
  const [isReady, setReady] = useState(false);
  const columns = useRunState(props.run, ({ world }) => world.width);
  const rows = useRunState(props.run, ({ world }) => world.height);
  const isRunning = useRunState(props.run, ({ status }) => status.kind === 'running');
  const place = useRef<HTMLDivElement>(null);
  useInSight(place, isRunning);
  return (
    <div
      ref={place}
      className="run-world"
      data-high={columns < 1.5 * rows || undefined}
      style={{ '--columns': columns, '--rows': rows } as CSSProperties}
    >
      <BoardPlace skin={skin} isNight={learnTheme(props.mode).kind === 'pro'} isReady={isReady} />
      <RunBoard
        {...props}
        onShown={() => {
          setReady(true);
          props.onShown?.();
        }}
      />
    </div>
  );
}

/** The world of a run, for screens that have a place of their own around it. */
export function RunBoard(props: BoardProps) {
  // Starting the GPU blocks the page, so everything around the world is painted first.
  return useIsPainted() && <World {...props} />;
}

function useIsPainted(): boolean {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setPainted(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return isPainted;
}

/** The zoom at which an empty world first shows; a child that has chosen one keeps its own. */
const NEAR_ZOOM = 0.75;

/** Another run takes over the view, which is much faster than making a new one. */
function World({ run, mode, skin, goal, isEmpty, ...props }: BoardProps) {
  const { children, showZoomControls, onShown } = props;
  const world = useRunState(run, (state) => state.world);
  const isNear = isEmpty && loadGameZoom() === 1;
  const palette = useSitePalette();
  /** The view on the world; undefined until the world is visible or can't be drawn. */
  const view = useRef<RunView>(undefined);
  const paintGoal = useMemo(() => goal && goalGhostCells(goal), [goal]);

  const takeView = (ready: RunView) => {
    view.current = ready;
    ready.setPaintGoal(paintGoal);
    run.setView(ready);
    onShown?.();
  };

  useEffect(() => view.current?.setPaintGoal(paintGoal), [paintGoal]);
  useEffect(() => {
    if (!view.current) return;
    view.current.camera.showFirstView();
    run.setView(view.current);
  }, [run]);

  return (
    <WorldView
      world={world}
      onReady={takeView}
      onFailed={() => takeView(NO_VIEW)}
      theme={siteThemeOr(mode)}
      themeOverride={siteStageColors()}
      themeKey={palette}
      skin={skin}
      initialZoom={isNear ? NEAR_ZOOM : undefined}
      initialCamera={isNear ? cellCenter(world.robot.position) : undefined}
      showZoomControls={showZoomControls}
    >
      {children}
    </WorldView>
  );
}
