import { useState } from 'react';
import type { BilingualText, Lang } from '../../kit/text.ts';
import type { SavedMap } from '../maps/saved-maps.ts';

const RECENTS: BilingualText = { fa: 'اخیر', en: 'Recents' };

interface RecentMapsMenuProps {
  recents: readonly SavedMap[];
  onPick: (map: SavedMap) => void;
  lang: Lang;
}

/** The maps saved on this device, as a list that unfolds inside the menu. */
export function RecentMapsMenu({ recents, onPick, lang }: RecentMapsMenuProps) {
  const [unfolded, setUnfolded] = useState(false);
  return (
    <>
      <button
        type="button"
        aria-expanded={unfolded}
        onClick={() => setUnfolded(!unfolded)}
        className="flex min-h-12 w-full items-center gap-3 rounded-xl px-3 text-start font-semibold hover:bg-sky/15"
      >
        <span aria-hidden="true" className="w-7 shrink-0 text-center text-xl">
          🕒
        </span>
        <span className="flex-1">
          {RECENTS[lang]} ({recents.length})
        </span>
        <span aria-hidden="true">{unfolded ? '▴' : '▾'}</span>
      </button>
      {unfolded && (
        <ul className="ms-10">
          {recents.map((map) => (
            <li key={map.id}>
              <button
                type="button"
                onClick={() => onPick(map)}
                className="min-h-12 w-full rounded-xl px-3 text-start hover:bg-sky/15"
              >
                <bdi className="block truncate text-match-parent">{map.name}</bdi>
              </button>
            </li>
          ))}
        </ul>
      )}
    </>
  );
}
