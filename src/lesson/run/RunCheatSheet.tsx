import { Suspense } from 'react';
import { fetched } from '../../kit/fetched.tsx';

const CheatSheet = fetched(async () => (await import('../program/CheatSheet.tsx')).CheatSheet);

/** The cheat sheet over a run; few first lessons open it. */
export const RunCheatSheet = ({ onClose }: { onClose: () => void }) => (
  <Suspense>
    <CheatSheet onClose={onClose} />
  </Suspense>
);
