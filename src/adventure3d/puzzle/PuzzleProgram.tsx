import { type ReactNode, useState } from 'react';
import type { BlockList } from '../../editor/block.ts';
import { tidyProgram } from '../../engine/python-style.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { ProgramPanel } from '../../lesson/program/ProgramPanel.tsx';
import { programIn } from '../levels/programs.ts';
import { programOffer } from './offered-blocks.ts';
import type { PuzzleGame } from './puzzle-flow.ts';
import { TEXTS } from './texts.ts';
import { usePuzzle } from './use-puzzle.ts';

interface PuzzleProgramProps {
  game: PuzzleGame;
  title: BilingualText;
  /** Names the level to the service. */
  levelKey: string | undefined;
  solution: string | undefined;
  skip: ReactNode;
  onReset: () => void;
}

/** The program that the puzzle runs. A demo leaves its own here, as text, to be run again. */
export function PuzzleProgram(props: PuzzleProgramProps) {
  const { game, title, levelKey, solution, skip, onReset } = props;
  const { lang } = useI18n();
  const { map } = game.setup;
  const [offer] = useState(() => programOffer(map, solution));
  const [code, setCode] = useState(() => programIn(map.starterCode ?? '', lang));
  const [blocks, setBlocks] = useState<BlockList>([]);
  const [demos, setDemos] = useState(0);
  const { isRunning, isDemo, line, speed } = usePuzzle(game, (state) => state);
  const [wasDemo, setWasDemo] = useState(isDemo);
  if (isDemo !== wasDemo) {
    setWasDemo(isDemo);
    if (isDemo) {
      setDemos(demos + 1);
      setCode(programIn(solution ?? '', lang));
    }
  }

  const run = () => {
    const completed = tidyProgram(code);
    setCode(completed);
    game.start(completed);
  };

  return (
    <ProgramPanel
      key={demos}
      mode="primary"
      {...offer}
      {...(demos > 0 && { initialView: 'code' })}
      {...(map.paintGoal && { paintColor: map.paintGoal.color })}
      {...(levelKey && { levelKey })}
      levelTitle={title[lang]}
      code={code}
      onCodeChange={setCode}
      blocks={blocks}
      onBlocksChange={setBlocks}
      isRunning={isRunning}
      onRun={run}
      onStop={() => game.stop()}
      onReset={onReset}
      skip={skip}
      currentLine={line}
      speed={speed}
      onSpeedChange={(step) => game.setSpeed(step)}
      placeholder={TEXTS.placeholder[lang]}
    />
  );
}
