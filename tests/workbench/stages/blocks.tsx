/*
 * Mounts the block editor with its program list and toolbox in a window whose shape, blocks and
 * first program come from the page's address. The stage's state owns the program: the editor gets
 * it with its setter, and each change also rewrites the hidden output, which holds the same
 * program as English code. The address is read once at load.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { BlockEditor } from '../../../src/editor/BlockEditor.tsx';
import { BlockProgram } from '../../../src/editor/BlockProgram.tsx';
import { BlockToolbox } from '../../../src/editor/BlockToolbox.tsx';
import type { BlockList } from '../../../src/editor/block.ts';
import { blocksToCode } from '../../../src/editor/block-code.ts';
import { useGamepadNavigation } from '../../../src/kit/gamepad.ts';
import { I18nProvider } from '../../../src/kit/i18n.tsx';

/**
 * `&window=roomy` is a sheet whose program scrolls, `low` one that scrolls as a whole; on a `phone`
 * the page grows. `&mode` chooses the blocks, `&program` fills the list, `&running` a block's id.
 */
const query = new URLSearchParams(location.search);
const shape = query.get('window') ?? 'phone';
/**
 * Null only when the parameter is missing, and only then is the editor enabled; an empty
 * `&running=` disables it too.
 */
const running = query.get('running');

/**
 * The ids are distinct, so `&running=b` singles out one of the two forward blocks.
 */
const PROGRAM: BlockList = [
  {
    id: 'r',
    kind: 'repeat',
    count: 3,
    body: [
      { id: 'a', kind: 'paint', color: 'red' },
      { id: 'b', kind: 'cmd', name: 'forward' },
      { id: 'c', kind: 'paint', color: 'blue' },
      { id: 'd', kind: 'cmd', name: 'forward' },
    ],
  },
  { id: 'e', kind: 'cmd', name: 'left' },
  { id: 'f', kind: 'cmd', name: 'forwardLeft' },
  {
    id: 'i',
    kind: 'if',
    condition: 'frontIsObstacle',
    not: false,
    body: [{ id: 'g', kind: 'startPaint', color: 'green' }],
    elseBody: [],
  },
  { id: 'w', kind: 'while', condition: 'frontIsClear', not: true, body: [] },
  { id: 'h', kind: 'stopPaint' },
];

function Stage() {
  // The presence of `&program` decides, not its value.
  const [program, setProgram] = useState<BlockList>(query.has('program') ? PROGRAM : []);
  useGamepadNavigation();
  // On a phone the h-70 block takes 17.5rem, the same amount the section's minimum height leaves
  // off, so together they fill at least the screen.
  return (
    <>
      {shape === 'phone' && <div className="h-70 bg-emerald-200" />}
      <section
        data-window={shape}
        className={`ms-auto flex flex-col bg-white ${shape === 'phone' ? 'min-h-[calc(100dvh-17.5rem)]' : 'h-dvh overflow-auto'} ${{ phone: '', low: 'w-86', roomy: 'w-105' }[shape]}`}
      >
        <BlockEditor
          mode={query.get('mode') ?? 'firstStep'}
          program={program}
          onChange={setProgram}
          disabled={running !== null}
          highlightedBlockId={running}
        >
          <BlockProgram />
          <div className="sticky bottom-0 z-10">
            <BlockToolbox row={shape !== 'roomy'} />
            {shape !== 'roomy' && <div className="h-16 bg-white" />}
          </div>
        </BlockEditor>
      </section>
      <output data-testid="code" className="sr-only">
        {blocksToCode(program, 'en')}
      </output>
    </>
  );
}

export default function BlocksStage() {
  return (
    <I18nProvider>
      <Stage />
    </I18nProvider>
  );
}
