/**
 * Lists how the stories get harder: for each task, in the order of play, how many commands and
 * questions its solution has, how deeply they nest, and which words it is the first to need.
 * Writers see here where a story gets hard too fast: `npx tsx scripts/story-rise.ts [track]`.
 */
import { STORY_TRACKS } from '../src/content/story/tracks.ts';
import { parseProgram } from '../src/engine/parser.ts';
import type { ConditionNode, Program } from '../src/engine/syntax.ts';

const asked = (condition: ConditionNode): string[] => {
  switch (condition.kind) {
    case 'Not':
      return ['not', ...asked(condition.expr)];
    case 'And':
    case 'Or':
      return [condition.kind.toLowerCase(), ...asked(condition.left), ...asked(condition.right)];
    default:
      return [condition.name];
  }
};

interface Measure {
  readonly size: number;
  readonly depth: number;
  readonly words: readonly string[];
}

const measured = (program: Program): Measure => {
  const parts = program.map((node): Measure => {
    if (node.kind === 'Command') return { size: 1, depth: 0, words: [node.name] };
    if (node.kind === 'Assign') return { size: 1, depth: 0, words: ['='] };
    const bodies = node.kind === 'If' ? [node.thenBody, node.elseBody ?? []] : [node.body];
    const inside = bodies.map(measured);
    const questions = 'condition' in node ? asked(node.condition) : [];
    return {
      size: 1 + inside.reduce((sum, { size }) => sum + size, 0),
      depth: 1 + Math.max(...inside.map(({ depth }) => depth)),
      words: [node.kind.toLowerCase(), ...questions, ...inside.flatMap(({ words }) => words)],
    };
  });
  return {
    size: parts.reduce((sum, { size }) => sum + size, 0),
    depth: Math.max(0, ...parts.map(({ depth }) => depth)),
    words: parts.flatMap(({ words }) => words),
  };
};

const [only] = process.argv.slice(2);
for (const track of Object.values(STORY_TRACKS)) {
  if (!track || (only && track.id !== only)) continue;
  console.log(`\n${track.id}\nsize depth`);
  const known = new Set<string>();
  for (const { id, challenge } of track.scenes) {
    if (!challenge?.solution) continue;
    const { size, depth, words } = measured(parseProgram(challenge.solution.en));
    const fresh = [...new Set(words)].filter((word) => !known.has(word));
    for (const word of fresh) known.add(word);
    const bar = '▪'.repeat(size);
    const news = fresh.length > 0 ? `  + ${fresh.join(', ')}` : '';
    console.log(
      `${String(size).padStart(4)} ${String(depth).padStart(5)}  ${id.padEnd(22)} ${bar}${news}`,
    );
  }
}
