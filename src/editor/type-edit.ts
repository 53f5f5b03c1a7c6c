import { editBetween, type TextEdit } from './editor-keys.ts';

/**
 * Makes an edit in a text area as if the child had typed it, so that the platform's undo takes it
 * back; setting the text itself would wipe all that could be undone. False where the platform
 * refuses, as on a disabled field.
 */
export function typeEdit(area: HTMLTextAreaElement, { from, to, insert }: TextEdit): boolean {
  if (from === to && !insert) return true;
  area.focus({ preventScroll: true });
  area.setSelectionRange(from, to);
  return insert
    ? document.execCommand('insertText', false, insert)
    : document.execCommand('delete');
}

/** Shows a text that comes from elsewhere; the focus and the place in the text stay. */
export function showText(area: HTMLTextAreaElement, text: string): void {
  const { scrollTop, selectionStart, selectionEnd, disabled } = area;
  const focused = document.activeElement;
  const edit = editBetween(area.value, text);
  const isAddition = edit.from > 0 && edit.from === area.value.length;
  area.disabled = false; // A run may have begun with this text.
  // Under a finger the focus would call up the keyboard.
  const keepsHistory = !matchMedia('(pointer: coarse)').matches && typeEdit(area, edit);
  if (!keepsHistory) area.value = text;
  if (keepsHistory || focused === area) area.setSelectionRange(selectionStart, selectionEnd);
  area.disabled = disabled;
  if (focused !== area) area.blur();
  if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  // What was added at the end, as from the list of commands, comes into view.
  area.scrollTop = isAddition ? area.scrollHeight : scrollTop;
}
