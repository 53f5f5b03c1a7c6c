import '../../gamekit/game.css';
import { useState } from 'react';
import type { BlockList } from '../../editor/block.ts';
import { GameCanvas } from '../../gamekit/GameCanvas.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { type BilingualText, directionOf } from '../../kit/text.ts';
import { ProgramPanel } from '../../lesson/program/ProgramPanel.tsx';
import type { LevelPiece, PuzzleMap } from '../levels/level.ts';
import { PuzzleGame } from './puzzle-game.ts';
import { usePuzzle } from './use-puzzle.ts';

export interface Bexi3DPlaygroundProps {
  /** Leads back to where the puzzle was opened. */
  onExit: () => void;
  map?: PuzzleMap | undefined;
  title?: BilingualText | undefined;
  /** Names the pieces that are won here, and the level to the service. */
  levelId?: string | undefined;
  /** Called once, at the first win since the puzzle was opened. */
  onWin?: (() => void) | undefined;
  /** Offered after a win. */
  onNext?: (() => void) | undefined;
  /** What a themed or a painted level gives back. */
  awardOnWin?: LevelPiece | undefined;
  /** Lets Bexi show the way. */
  solution?: string | undefined;
}

const DEFAULT_PUZZLE_MAP: PuzzleMap = {
  width: 6,
  height: 4,
  robot: { x: 0, y: 2, dir: 'east' },
  cells: {
    '4,2': { kind: 'piece', pieceType: 'knight', tone: 'dark' },
    '3,1': { kind: 'target' },
    '1,0': { kind: 'tree' },
    '5,3': { kind: 'tree' },
    '0,3': { kind: 'bush' },
    '5,0': { kind: 'crystal' },
    '1,3': { kind: 'mushroom' },
  },
};

/** One puzzle of the adventure: the board, and the program beside it. */
export const Bexi3DPlayground = (props: Bexi3DPlaygroundProps) => (
  <PuzzleScreen key={props.levelId} {...props} />
);

function PuzzleScreen({
  map = DEFAULT_PUZZLE_MAP,
  levelId = 'custom',
  ...props
}: Bexi3DPlaygroundProps) {
  const { lang } = useI18n();
  const [game] = useState(
    () => new PuzzleGame({ map, awardPrefix: levelId, awardOnWin: props.awardOnWin }),
  );
  const [code, setCode] = useState('');
  const [blocks, setBlocks] = useState<BlockList>([]);
  const isRunning = usePuzzle(game, (state) => state.isRunning);
  game.onSolved = props.onWin;
  return (
    <main dir={directionOf(lang)} className="grid h-dvh grid-cols-2">
      <ProgramPanel
        mode="primary"
        code={code}
        onCodeChange={setCode}
        blocks={blocks}
        onBlocksChange={setBlocks}
        isRunning={isRunning}
        onRun={() => game.start(code)}
        onStop={() => game.stop()}
        onReset={() => game.reset()}
      />
      <div className="relative">
        <GameCanvas>{null}</GameCanvas>
        <button type="button" onClick={props.onExit} className="pill absolute end-4 top-4">
          {lang === 'fa' ? 'بازگشت' : 'Back'}
        </button>
      </div>
    </main>
  );
}
