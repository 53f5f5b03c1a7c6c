import { type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { siteStageColors, siteThemeOr, useSitePalette } from '../../account/site-palettes.ts';
import { GridWorld } from '../../engine/world.ts';
import type { WorldConfig } from '../../engine/world-config.ts';
import type { Size } from '../../world/camera.ts';
import { GridRenderer } from '../../world/grid-renderer.ts';

interface Props {
  config: WorldConfig;
  /** The size of the picture in pixels; the whole world fits in. */
  size: Size;
  /** Shown until the picture is drawn, and for good where it can't be. */
  children: ReactNode;
}

/** A map as it looks when it is played, still and whole. */
export function MapPicture({ config, size: { width, height }, children }: Props) {
  const world = useMemo(() => new GridWorld(config), [config]);
  const palette = useSitePalette();
  const box = useRef<HTMLDivElement>(null);
  const renderer = useRef<GridRenderer>(null);
  const [drawn, setDrawn] = useState(false);

  const makeRenderer = useEffectEvent(() => {
    const made = new GridRenderer(world, siteThemeOr('firstStep'), siteStageColors());
    made.setViewport(width, height);
    return made;
  });
  const show = useEffectEvent((started: GridRenderer) => {
    if (!started.canvas) return;
    started.canvas.className = 'absolute inset-0 rounded-2xl';
    box.current?.append(started.canvas);
    started.camera.fitToViewport();
    setDrawn(true);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another palette asks for a new one
  useEffect(() => {
    let current = true;
    const started = makeRenderer();
    renderer.current = started;
    started.init().then(
      () => current && show(started),
      (error) => current && console.warn('The map is shown in signs:', error),
    );
    return () => {
      current = false;
      renderer.current = null;
      started.destroy();
      setDrawn(false);
    };
  }, [palette]);

  useEffect(() => {
    renderer.current?.setWorld(world);
    renderer.current?.setViewport(width, height);
    renderer.current?.camera.fitToViewport();
  }, [world, width, height]);

  return (
    <div ref={box} className="absolute inset-0">
      {!drawn && children}
    </div>
  );
}
