/** Whether a program shows as blocks or as text. */
import { currentAccount } from '../../account/session.ts';
import { isSiteLook } from '../../account/site-palettes.ts';
import { readText, writeText } from '../../kit/storage.ts';
import type { StorageKey } from '../../kit/storage-keys.ts';

export type ProgramView = 'blocks' | 'code';

const VIEW_KEY = 'bexi:program-view-mode:v1';
const LEAGUE4_VIEW_KEY = 'bexi:league4:program-view:v1';

/** The stored choice; "buttons" is an older name for blocks. */
export function loadProgramView(): ProgramView | undefined {
  const stored = readText(VIEW_KEY);
  if (stored === 'buttons') return 'blocks';
  return stored === 'blocks' || stored === 'code' ? stored : undefined;
}

export const saveProgramView = (view: ProgramView): boolean => writeText(VIEW_KEY, view);

/** In the site look the secondary level has a choice of its own, kept for each account. */
const league4Key = (): StorageKey => {
  const account = currentAccount();
  return account ? `${LEAGUE4_VIEW_KEY}:${account.id}` : LEAGUE4_VIEW_KEY;
};

export const loadLeague4ProgramView = (): ProgramView =>
  readText(league4Key()) === 'blocks' ? 'blocks' : 'code';

export const saveLeague4ProgramView = (view: ProgramView): boolean => writeText(league4Key(), view);

interface Level {
  readonly mode: string;
  /** Has only text. */
  readonly codeOnly?: boolean | undefined;
}

/** The secondary level has blocks in the site look alone. */
export const offersBlocks = ({ mode, codeOnly }: Level): boolean =>
  !codeOnly && (mode !== 'secondary' || isSiteLook());

/** The view that a level opens with: `initialView`, if it has one, or the child's last choice. */
export function firstView(level: Level & { readonly initialView?: ProgramView | undefined }) {
  if (!offersBlocks(level)) return 'code';
  if (level.mode === 'secondary') return loadLeague4ProgramView();
  return level.initialView ?? loadProgramView() ?? 'blocks';
}
