import { useEffect, useMemo, useRef, useState } from 'react';
import { siteStageColors, siteThemeOr, useSitePalette } from '../../account/site-look.ts';
import type { LessonMode } from '../../content/lesson.ts';
import type { SkinId } from '../../content/skin-id.ts';
import { loadGameZoom } from '../../editor/editor-settings.ts';
import type { Goal } from '../../engine/goal.ts';
import { goalGhostCells } from '../../engine/judge.ts';
import type { Point } from '../../world/camera.ts';
import type { GridRenderer } from '../../world/grid-renderer.ts';
import { WorldView } from '../../world/WorldView.tsx';
import type { GridRun } from './grid-run.ts';
import { useRunState } from './use-grid-run.ts';

interface Props {
  run: GridRun;
  mode: LessonMode;
  skin?: SkinId;
  /** Marks the cells that this goal asks to paint. */
  goal?: Goal;
}

/**
 * The world of a run. A view that is made anew shows the same picture as the one before; another run
 * takes the view over, which is far sooner there than a new one.
 */
export function RunWorld(props: Props) {
  // Starting the GPU holds the page up; what stands around the world is seen before that.
  const isPainted = useIsPainted();
  return isPainted ? <World {...props} /> : <div className="h-full min-h-65" />;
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

function World({ run, mode, skin, goal }: Props) {
  const world = useRunState(run, (state) => state.world);
  const palette = useSitePalette();
  /** Null where the world can't be drawn. */
  const renderer = useRef<GridRenderer | null>(undefined);
  const zoom = useRef<number>(undefined);
  const camera = useRef<Point>(undefined);
  const paintGoal = useMemo(() => goal && goalGhostCells(goal), [goal]);

  useEffect(() => renderer.current?.setPaintGoal(paintGoal), [paintGoal]);
  useEffect(() => {
    const view = renderer.current;
    if (view === undefined) return;
    zoom.current = undefined;
    camera.current = undefined;
    view?.fitToViewport();
    view?.setZoom(view.getFitZoom() * loadGameZoom());
    run.setView(view ?? undefined);
  }, [run]);

  return (
    <WorldView
      world={world}
      onReady={(ready) => {
        renderer.current = ready;
        ready.setPaintGoal(paintGoal);
        run.setView(ready);
      }}
      onFailed={() => {
        renderer.current = null;
        run.setView();
      }}
      theme={siteThemeOr(mode)}
      themeOverride={siteStageColors()}
      themeKey={palette}
      skin={skin}
      initialZoom={zoom.current}
      initialCamera={camera.current}
      onZoomChange={(next) => {
        zoom.current = next;
      }}
      onCameraChange={(next) => {
        camera.current = next;
      }}
    />
  );
}
