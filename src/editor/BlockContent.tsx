import type { Lang } from '../kit/text.ts';
import type { BlockNode, BlockOf } from './block.ts';
import {
  BLOCK_CONDITIONS,
  BLOCK_KEYWORDS,
  COMMAND_WORDS,
  CONDITION_WORDS,
  type ConditionName,
  DIAGONAL_ARROWS,
  DIAGONAL_COMMANDS,
  isDiagonal,
} from './block-words.ts';
import { PaintColorPicker } from './PaintColorPicker.tsx';

const DIAGONAL = { fa: 'مورب', en: 'diagonal' };
const DECREASE = { fa: 'کم کن', en: 'decrease' };
const INCREASE = { fa: 'زیاد کن', en: 'increase' };

const MAX_COUNT = 99;

const CONTROL =
  'min-h-9 min-w-9 rounded-lg bg-ink/8 px-2 font-extrabold hover:bg-ink/15 disabled:opacity-60';

interface Props {
  block: BlockNode;
  lang: Lang;
  disabled: boolean;
  onChange: (block: BlockNode) => void;
}

/** What stands on a block: its word and the controls of its argument. */
export function BlockContent({ block, lang, disabled, onChange }: Props) {
  switch (block.kind) {
    case 'cmd':
      return isDiagonal(block.name) ? (
        <>
          {DIAGONAL[lang]}
          <span className="inline-flex gap-1">
            {DIAGONAL_COMMANDS.map((name) => (
              <button
                key={name}
                type="button"
                disabled={disabled}
                title={COMMAND_WORDS[name][lang]}
                aria-label={COMMAND_WORDS[name][lang]}
                aria-pressed={name === block.name}
                className={`${CONTROL} aria-pressed:bg-ink aria-pressed:text-white`}
                onClick={() => onChange({ ...block, name })}
              >
                {DIAGONAL_ARROWS[name]}
              </button>
            ))}
          </span>
        </>
      ) : (
        COMMAND_WORDS[block.name][lang]
      );
    case 'paint':
    case 'startPaint':
      return (
        <>
          {block.kind === 'startPaint' && '🟢 '}
          {BLOCK_KEYWORDS[block.kind][lang]}
          <PaintColorPicker
            color={block.color}
            disabled={disabled}
            label={BLOCK_KEYWORDS[block.kind][lang]}
            onChange={(color) => onChange({ ...block, color })}
          />
        </>
      );
    case 'stopPaint':
      return <>🛑 {BLOCK_KEYWORDS.stopPaint[lang]}</>;
    case 'repeat':
      return (
        <>
          {BLOCK_KEYWORDS.repeat[lang]}
          <RepeatCountStepper
            count={block.count}
            lang={lang}
            disabled={disabled}
            onChange={(count) => onChange({ ...block, count })}
          />
        </>
      );
    case 'if':
    case 'while':
      return <ConditionControls {...{ block, lang, disabled, onChange }} />;
  }
}

interface StepperProps {
  count: number;
  lang: Lang;
  disabled: boolean;
  onChange: (count: number) => void;
}

function RepeatCountStepper({ count, lang, disabled, onChange }: StepperProps) {
  const step = (sign: string, label: string, next: number) => (
    <button
      type="button"
      aria-label={label}
      disabled={disabled}
      className={CONTROL}
      onClick={() => onChange(Math.min(MAX_COUNT, Math.max(1, next)))}
    >
      {sign}
    </button>
  );
  return (
    <span className="inline-flex items-center gap-1">
      {step('−', DECREASE[lang], count - 1)}
      <output className="min-w-7 text-center tabular-nums">{count}</output>
      {step('+', INCREASE[lang], count + 1)}
    </span>
  );
}

function ConditionControls({
  block,
  lang,
  disabled,
  onChange,
}: Props & { block: BlockOf<'if' | 'while'> }) {
  const not = BLOCK_KEYWORDS.not[lang];
  // A block may carry a condition that the chooser doesn't offer; it keeps it until another is taken.
  const offered = BLOCK_CONDITIONS.includes(block.condition)
    ? BLOCK_CONDITIONS
    : [block.condition, ...BLOCK_CONDITIONS];
  return (
    <>
      {BLOCK_KEYWORDS[block.kind][lang]}
      <button
        type="button"
        disabled={disabled}
        title={not}
        aria-label={not}
        aria-pressed={block.not}
        className={`${CONTROL} ${block.not ? 'bg-bubble/30' : ''}`}
        onClick={() => onChange({ ...block, not: !block.not })}
      >
        {block.not ? not : '✓'}
      </button>
      <select
        value={block.condition}
        disabled={disabled}
        aria-label={BLOCK_KEYWORDS[block.kind][lang]}
        // On a phone the chooser takes the second line; the rest of the block fits on the first.
        className="min-h-9 max-w-44 rounded-lg bg-ink/8 px-2 font-semibold max-sm:order-1"
        onChange={(event) => onChange({ ...block, condition: event.target.value as ConditionName })}
      >
        {offered.map((condition) => (
          <option key={condition} value={condition}>
            {CONDITION_WORDS[condition][lang]}
          </option>
        ))}
      </select>
    </>
  );
}
