/**
 * Program text runs from the left, Persian from the right. Here the text input learns to show and
 * walk through both together in the order in which a line is written.
 */
import {
  cursorCharBackwardLogical,
  cursorCharForwardLogical,
  selectCharBackwardLogical,
  selectCharForwardLogical,
} from '@codemirror/commands';
import { EditorSelection, Prec } from '@codemirror/state';
import {
  type Command,
  Decoration,
  EditorView,
  type KeyBinding,
  MatchDecorator,
  ViewPlugin,
} from '@codemirror/view';
import { wordEdge } from './editor-keys.ts';
import { RTL_PIECES } from './rtl-pieces.ts';

const pieces = new MatchDecorator({
  regexp: RTL_PIECES,
  decoration: Decoration.mark({ tagName: 'bdi', bidiIsolate: null }),
});

/** Isolates the Persian pieces, both on the page and in the editor's own bidi order. */
const isolatedPieces = ViewPlugin.define(
  (view) => ({
    marks: pieces.createDeco(view),
    update(update) {
      this.marks = pieces.updateDeco(update, this.marks);
    },
  }),
  {
    provide: (plugin) => {
      const marks = (view: EditorView) => view.plugin(plugin)?.marks ?? Decoration.none;
      return Prec.lowest([
        EditorView.decorations.of(marks),
        EditorView.bidiIsolatedRanges.of(marks),
      ]);
    },
  },
);

/**
 * Ends each Persian piece with an invisible left-to-right mark. Without it, a space typed at a
 * line's end would appear to the right of the piece, and the caret would leap there and back.
 */
const spacesInPlace = EditorView.theme({ '.cm-line bdi::after': { content: '"\\200e"' } });

/**
 * Whether `x` on the page is to the right of a whole line. The caret then belongs at the line's
 * end, as in any text field; the editor itself takes the nearest letter, the first of a Persian
 * word.
 */
function isBehindLine(view: EditorView, line: { from: number; to: number }, x: number): boolean {
  const written = document.createRange();
  const [start, end] = [view.domAtPos(line.from), view.domAtPos(line.to)];
  written.setStart(start.node, start.offset);
  written.setEnd(end.node, end.offset);
  return x > written.getBoundingClientRect().right;
}

const clicksBehindLines = EditorView.domEventHandlers({
  click({ clientX, clientY }, view) {
    // After a tap the page's selection is ahead of the editor's.
    const selection = document.getSelection();
    const y = clientY - view.documentTop;
    const line = view.lineBlockAtHeight(y);
    if (!selection?.isCollapsed) return;
    if (y <= line.bottom && !isBehindLine(view, line, clientX)) return;
    const { node, offset } = view.domAtPos(line.to);
    selection.collapse(node, offset);
  },
});

/** Moves from line to line keep their column, which may be beyond the end of a shorter line. */
const movesBehindLines = EditorView.updateListener.of(({ view, state, selectionSet }) => {
  const { head, anchor, empty, goalColumn } = state.selection.main;
  const line = state.doc.lineAt(head);
  if (!selectionSet || goalColumn === undefined || head === line.to) return;
  const x = view.contentDOM.getBoundingClientRect().left + goalColumn;
  if (!isBehindLine(view, line, x)) return;
  const moved = EditorSelection.range(empty ? line.to : anchor, line.to, goalColumn);
  view.dispatch({ selection: EditorSelection.create([moved]), userEvent: 'select' });
});

/** Pasted text may bring invisible marks that would reverse everything beside them. */
const pastesWithoutMarks = EditorView.clipboardInputFilter.of((text) =>
  text.replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, ''),
);

export const writtenOrder = [
  isolatedPieces,
  spacesInPlace,
  clicksBehindLines,
  movesBehindLines,
  pastesWithoutMarks,
];

const moveByWord =
  (forward: boolean, extend = false): Command =>
  (view) => {
    const { anchor, head } = view.state.selection.main;
    const place = wordEdge(view.state.doc.toString(), head, forward);
    view.dispatch({
      selection: { anchor: extend ? anchor : place, head: place },
      scrollIntoView: true,
      userEvent: 'select',
    });
    return true;
  };

/** ← always goes back in the text and → forward: no key reverses at a Persian word. */
export const writtenOrderKeys: readonly KeyBinding[] = [
  { key: 'ArrowLeft', run: cursorCharBackwardLogical, shift: selectCharBackwardLogical },
  { key: 'ArrowRight', run: cursorCharForwardLogical, shift: selectCharForwardLogical },
  {
    key: 'Mod-ArrowLeft',
    mac: 'Alt-ArrowLeft',
    run: moveByWord(false),
    shift: moveByWord(false, true),
  },
  {
    key: 'Mod-ArrowRight',
    mac: 'Alt-ArrowRight',
    run: moveByWord(true),
    shift: moveByWord(true, true),
  },
];
