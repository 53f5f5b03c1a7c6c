import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import type { BlockList } from '../../../src/editor/block.ts';
import { Interpreter } from '../../../src/engine/interpreter.ts';
import { parseProgram } from '../../../src/engine/parser.ts';
import { GridWorld } from '../../../src/engine/world.ts';
import { NULL_RENDERER } from '../../../src/engine/world-renderer.ts';
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import { CheatSheet } from '../../../src/lesson/program/CheatSheet.tsx';
import { ConsolePanel } from '../../../src/lesson/program/ConsolePanel.tsx';
import { ProgramPanel } from '../../../src/lesson/program/ProgramPanel.tsx';
import { SensorsPanel } from '../../../src/lesson/program/SensorsPanel.tsx';
import type { ConsoleLine } from '../../../src/lesson/run/console-line.ts';
import { VoiceSettingsPanel } from '../../../src/lesson/voice/VoiceSettingsPanel.tsx';
import type { GridRenderer } from '../../../src/world/grid-renderer.ts';
import { WorldView } from '../../../src/world/WorldView.tsx';

/** `&mode=secondary` shows another level's panel, `&world` the world beside it. */
const query = new URLSearchParams(location.search);
const mode = query.get('mode') ?? 'primary';

/** How long each step takes, so that a run can be watched. */
const STEP_MS = 150;
const wait = () => new Promise<void>((done) => setTimeout(done, STEP_MS));
const SLOW_RENDERER = { ...NULL_RENDERER, animateMove: wait, animateTurn: wait, animateBump: wait };

const newWorld = () =>
  new GridWorld({ width: 8, height: 6, robot: { position: { x: 0, y: 0 }, direction: 'east' } });

/** The program column and the tools around it. */
function Stage() {
  const [code, setCode] = useState('');
  const [blocks, setBlocks] = useState<BlockList>([]);
  const [world, setWorld] = useState(newWorld);
  const [view, setView] = useState<GridRenderer>();
  const renderer = view ?? SLOW_RENDERER;
  const [run, setRun] = useState<Interpreter | null>(null);
  const [line, setLine] = useState<number | null>(null);
  const [lines, setLines] = useState<ConsoleLine[]>([]);
  const [speed, setSpeed] = useState(1);
  const [open, setOpen] = useState<'cheat' | 'voice' | null>(null);
  const say = (kind: ConsoleLine['kind'], text: string, at?: number) =>
    setLines((old) => [...old, { id: `c-${old.length}`, kind, text, line: at }]);

  async function start() {
    const fresh = newWorld();
    view?.setWorld(fresh);
    const interpreter = new Interpreter(fresh, renderer, {
      onPrint: (text, at) => say('print', text, at),
      onBump: (message, at) => say('bump', message.fa, at),
      onError: (message, at) => say('error', message.fa, at),
      onCommandStart: (_action, _color, at) => setLine(at),
    });
    setWorld(fresh);
    setLines([]);
    setRun(interpreter);
    try {
      await interpreter.run(parseProgram(code));
    } catch (error) {
      say('error', String(error));
    }
    setRun(null);
    setLine(null);
  }

  return (
    <main className="grid min-h-dvh grid-cols-1 gap-4 p-3 lg:h-dvh lg:grid-cols-[1fr_26rem] lg:grid-rows-1">
      <div className="order-2 flex flex-col gap-3 lg:order-none lg:overflow-y-auto">
        <div className="flex gap-3">
          <button type="button" className="btn-quiet" onClick={() => setOpen('cheat')}>
            📖
          </button>
          <button type="button" className="btn-quiet" onClick={() => setOpen('voice')}>
            🎙️
          </button>
        </div>
        {query.has('world') && (
          <div className="h-72">
            <WorldView world={world} onReady={setView} />
          </div>
        )}
        <ConsolePanel
          world={world}
          lines={lines}
          isRunning={run !== null}
          onClear={() => setLines([])}
          bumped={false}
        />
        <SensorsPanel world={world} />
        <pre data-testid="code" dir="ltr">
          {code}
        </pre>
      </div>
      <div className="h-[44rem] min-h-0 lg:h-auto">
        <ProgramPanel
          {...{ mode, code, blocks, speed }}
          onCodeChange={setCode}
          onBlocksChange={setBlocks}
          isRunning={run !== null}
          onRun={start}
          onStop={() => run?.stop()}
          onReset={() => setWorld(newWorld())}
          onSpeedChange={setSpeed}
          currentLine={line}
          levelTitle="باغ گل‌ها"
        />
      </div>
      {open === 'cheat' && <CheatSheet onClose={() => setOpen(null)} />}
      {open === 'voice' && (
        <VoiceSettingsPanel onClose={() => setOpen(null)} world={world} renderer={renderer} />
      )}
    </main>
  );
}

export default function ProgramPanelStage() {
  return (
    <I18nProvider>
      <Stage />
    </I18nProvider>
  );
}
