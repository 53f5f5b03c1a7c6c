import { Suspense } from 'react';
import { fetched } from '../../kit/fetched.tsx';

const CheatSheet = fetched(async () => (await import('../program/CheatSheet.tsx')).CheatSheet);

/** The cheat sheet over a run, fetched on demand: it is rarely opened in the first lessons. */
export const RunCheatSheet = ({ onClose }: { onClose: () => void }) => (
  <Suspense>
    <CheatSheet onClose={onClose} />
  </Suspense>
);
