import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { SkinId } from '../../../src/content/skin-id.ts';
import { Interpreter } from '../../../src/engine/interpreter.ts';
import { parseProgram } from '../../../src/engine/parser.ts';
import { GridWorld } from '../../../src/engine/world.ts';
import type { WorldConfig } from '../../../src/engine/world-config.ts';
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import type { Point } from '../../../src/world/camera.ts';
import type { GridRenderer } from '../../../src/world/grid-renderer.ts';
import type { WorldTheme } from '../../../src/world/theme-colors.ts';
import { WorldView } from '../../../src/world/WorldView.tsx';

/** A world to play with; `&theme=site&skin=farm` dresses it. */
const FIRST_WORLD: WorldConfig = {
  width: 8,
  height: 5,
  robot: { position: { x: 1, y: 3 }, direction: 'east' },
  walls: [
    { x: 5, y: 3 },
    { x: 6, y: 1 },
  ],
  trees: [{ x: 0, y: 0 }],
  water: [
    { x: 3, y: 0 },
    { x: 4, y: 0 },
  ],
  targets: [{ x: 7, y: 4 }],
  items: [
    { position: { x: 2, y: 3 }, item: { type: 'gem' } },
    { position: { x: 6, y: 3 }, item: { type: 'basket' } },
  ],
  follower: { position: { x: 0, y: 3 }, item: { type: 'chick' } },
};

/** Where the robot stands on the page after a command, in whole pixels. */
interface Step {
  command: string;
  x: number;
  y: number;
}

declare global {
  interface Window {
    stage?: {
      renderer: GridRenderer;
      /** Runs a program on a fresh world, as a lesson does. */
      run(program: string): Promise<Step[]>;
      show(config: WorldConfig): void;
      /** Takes the view off the page or puts it back, "again" with the picture it had. */
      mount(shown: boolean | 'again'): void;
    };
  }
}

const query = new URLSearchParams(location.search);

export default function WorldViewStage() {
  const config = useRef(FIRST_WORLD);
  const [world, setWorld] = useState(() => new GridWorld(FIRST_WORLD));
  const [shown, setShown] = useState<boolean | 'again'>(true);
  const zoom = useRef<number>(undefined);
  const camera = useRef<Point>(undefined);
  const [program, setProgram] = useState('pickUp\nforward(3)\nleft\njump');

  const onReady = (renderer: GridRenderer) => {
    const run = async (text: string) => {
      const steps: Step[] = [];
      let command = '';
      const fresh = new GridWorld(config.current);
      renderer.setWorld(fresh);
      setWorld(fresh);
      const note = () => {
        const box = renderer.canvas!.getBoundingClientRect();
        const { x, y } = renderer.camera.getRobotScreenPosition();
        steps.push({ command, x: Math.round(box.left + x), y: Math.round(box.top + y) });
      };
      const interpreter = new Interpreter(fresh, renderer, {
        onCommandStart: (id) => {
          command = id;
        },
        onAfterCommand: () => {
          note();
          return false;
        },
        onBump: note,
      });
      await interpreter.run(parseProgram(text));
      return steps;
    };
    const show = (next: WorldConfig) => {
      config.current = next;
      setWorld(new GridWorld(next));
    };
    const mount = (next: boolean | 'again') => flushSync(() => setShown(next));
    window.stage = { renderer, run, show, mount };
  };

  return (
    <I18nProvider>
      <main className="grid h-dvh grid-rows-[1fr_auto] gap-3 p-3">
        {shown && (
          <WorldView
            world={world}
            theme={(query.get('theme') as WorldTheme) ?? undefined}
            skin={(query.get('skin') as SkinId) ?? undefined}
            onReady={onReady}
            initialZoom={shown === 'again' ? zoom.current : undefined}
            initialCamera={shown === 'again' ? camera.current : undefined}
            onZoomChange={(next) => {
              zoom.current = next;
            }}
            onCameraChange={(next) => {
              camera.current = next;
            }}
          />
        )}
        <form
          dir="ltr"
          className="flex gap-2"
          onSubmit={(event) => {
            event.preventDefault();
            void window.stage?.run(program);
          }}
        >
          <textarea
            className="grow rounded border bg-white p-2"
            rows={4}
            value={program}
            onChange={(event) => setProgram(event.target.value)}
          />
          <button type="submit" className="rounded bg-mint px-6">
            Run
          </button>
        </form>
      </main>
    </I18nProvider>
  );
}
