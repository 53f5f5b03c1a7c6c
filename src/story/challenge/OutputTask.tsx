import { useEffect, useRef, useState } from 'react';
import { taskIn } from '../../content/story/story.ts';
import type { BlockList } from '../../editor/block.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { ProgramPanel } from '../../lesson/program/ProgramPanel.tsx';
import { type OutputResult, runForOutput } from './output-run.ts';
import { TaskHint } from './TaskHint.tsx';
import { isOutputRight } from './task-verdict.ts';
import { atLine } from './texts.ts';
import type { ProgramTaskProps } from './WorldTask.tsx';

const TEXTS = {
  chat: { fa: 'گفتگو', en: 'Chat' },
  silence: { fa: 'هنوز چیزی گفته نشده', en: 'Nothing said yet' },
  solved: { fa: '✓ آفرین!', en: '✓ Well done!' },
  missed: {
    fa: 'خروجی هنوز کامل نیست. دوباره امتحان کن.',
    en: 'Output not quite right. Try again.',
  },
};

/** The child writes a program that makes Bexi speak. */
export function OutputTask({ scene, lang, speed, onSolved, ...wayOn }: ProgramTaskProps) {
  const { t } = useI18n();
  const task = scene.challenge!;
  const { starterCode = '' } = taskIn(task, lang);
  const [code, setCode] = useState(starterCode);
  const [blocks, setBlocks] = useState<BlockList>([]);
  const [lines, setLines] = useState<readonly string[]>([]);
  const [problem, setProblem] = useState<string>();
  const [isSolved, setSolved] = useState(false);
  const [pace, setPace] = useState(speed.load);
  const [isRunning, setRunning] = useState(false);
  const run = useRef<AbortController>(undefined);
  const chat = useRef<HTMLElement>(null);
  const hasAnswer = lines.length > 0 || Boolean(problem) || isSolved;
  // In small windows the answer stands below the program.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new answer is brought into view
  useEffect(() => {
    if (hasAnswer) chat.current!.scrollIntoView({ block: 'nearest' });
  }, [hasAnswer, lines, problem, isSolved]);
  useEffect(
    () => () => {
      run.current?.abort();
      run.current = undefined;
    },
    [],
  );

  const judge = ({ output, error }: OutputResult) => {
    if (error) return setProblem(atLine(error[lang], error.line));
    if (!isOutputRight(output, task)) return setProblem(`⚠ ${TEXTS.missed[lang]}`);
    setSolved(true);
    onSolved();
  };

  const start = async () => {
    if (run.current) return;
    const own = new AbortController();
    run.current = own;
    setRunning(true);
    setLines([]);
    setProblem(undefined);
    const result = await runForOutput(
      code,
      (line) => setLines((said) => [...said, line]),
      own.signal,
    );
    // The child has left the scene meanwhile.
    if (run.current !== own) return;
    run.current = undefined;
    setRunning(false);
    judge(result);
  };

  return (
    <aside className="side prints">
      <TaskHint {...task} />
      <ProgramPanel
        mode="firstStep"
        codeOnly
        levelKey={`story:${scene.id}`}
        levelTitle={scene.title[lang]}
        code={code}
        onCodeChange={setCode}
        blocks={blocks}
        onBlocksChange={setBlocks}
        isRunning={isRunning}
        onRun={() => void start()}
        onStop={() => run.current?.abort()}
        onReset={() => setCode(starterCode)}
        placeholder={t('editorPlaceholder')}
        speed={pace}
        onSpeedChange={(next) => {
          speed.save(next);
          setPace(next);
        }}
        showNext={isSolved}
        {...wayOn}
      />
      <section ref={chat} className="chat">
        <h3>{TEXTS.chat[lang]}</h3>
        <div role="log">
          {!hasAnswer && <p className="silence">{TEXTS.silence[lang]}</p>}
          {lines.map((line, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: lines are only ever added
            <p key={index} dir="auto" className="said">
              🤖 {line}
            </p>
          ))}
          {problem && <p dir="auto">{problem}</p>}
          {isSolved && <p className="solved">{TEXTS.solved[lang]}</p>}
        </div>
      </section>
    </aside>
  );
}
