/** Turns block programs into program text; the text is what runs, never the blocks. */
import type { Lang } from '../kit/text.ts';
import { type BlockList, type BlockNode, type BlockOf, isContainer } from './block.ts';
import { CONDITION_WORDS } from './block-conditions.ts';
import { BLOCK_KEYWORDS, COMMAND_WORDS, PAINT_COLOR_WORDS } from './block-words.ts';

const listToCode = (blocks: BlockList, lang: Lang, depth: number): string =>
  blocks.map((block) => blockToCode(block, lang, depth)).join('\n');

const conditionCode = ({ condition, not }: BlockOf<'if' | 'while'>, lang: Lang): string =>
  `${not ? `${BLOCK_KEYWORDS.not[lang]} ` : ''}${CONDITION_WORDS[condition][lang]}`;

/** One block and everything in it. An empty body leaves an empty line between the braces. */
export function blockToCode(block: BlockNode, lang: Lang, depth: number): string {
  const indent = '  '.repeat(depth);
  const braces = (body: BlockList) => `{\n${listToCode(body, lang, depth + 1)}\n${indent}}`;
  switch (block.kind) {
    case 'cmd':
      return `${indent}${COMMAND_WORDS[block.name][lang]}()`;
    case 'paint':
    case 'startPaint': {
      const color = PAINT_COLOR_WORDS.get(block.color)?.[lang] ?? block.color;
      return `${indent}${BLOCK_KEYWORDS[block.kind][lang]}("${color}")`;
    }
    case 'stopPaint':
      return `${indent}${BLOCK_KEYWORDS.stopPaint[lang]}()`;
    case 'repeat':
      return `${indent}${BLOCK_KEYWORDS.repeat[lang]} ${block.count} ${braces(block.body)}`;
    case 'while':
      return `${indent}${BLOCK_KEYWORDS.while[lang]} ${conditionCode(block, lang)} ${braces(block.body)}`;
    case 'if': {
      const otherwise =
        block.elseBody.length > 0 ? ` ${BLOCK_KEYWORDS.else[lang]} ${braces(block.elseBody)}` : '';
      return `${indent}${BLOCK_KEYWORDS.if[lang]} ${conditionCode(block, lang)} ${braces(block.body)}${otherwise}`;
    }
  }
}

export const blocksToCode = (blocks: BlockList, lang: Lang): string => listToCode(blocks, lang, 0);

/** The line (from 1) on which each block's own text stands, to find the block that is running. */
export function blockLineMap(blocks: BlockList): Map<number, string> {
  const lines = new Map<number, string>();
  let line = 1;
  /** Visits a body and steps past the line that closes it. */
  const visitBody = (body: BlockList) => {
    if (body.length === 0) line += 1;
    visit(body);
    line += 1;
  };
  const visit = (list: BlockList) => {
    for (const block of list) {
      lines.set(line, block.id);
      line += 1;
      if (isContainer(block)) visitBody(block.body);
      if (block.kind === 'if' && block.elseBody.length > 0) visitBody(block.elseBody);
    }
  };
  visit(blocks);
  return lines;
}
