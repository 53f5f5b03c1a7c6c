import { loadProfile, saveProfile } from '../account/profile.ts';
import { currentAccount, isSignedIn } from '../account/session.ts';
import { MAIN_SCENES } from '../content/story/main-scenes.ts';
import type { BilingualText, Lang } from '../kit/text.ts';
import { completedScenes, countPieces, resetStoryProgress } from '../progress/story-progress.ts';
import type { Root } from './root.ts';
import { isGameRoute, type Route } from './route.ts';

/** How far the child is in the main story. */
export function hubProgress(): { pieces: number; completedCount: number } {
  const completed = completedScenes();
  return {
    pieces: countPieces(MAIN_SCENES, completed),
    completedCount: MAIN_SCENES.filter((scene) => completed.has(scene.id)).length,
  };
}

/** Opens a game or story card of the hub by its id. */
export function launchStory(id: string, { lang, go }: Root): void {
  if (id === '3d') go({ name: 'bexi3d' });
  else if (isGameRoute(id)) go({ name: id });
  else {
    ensureLocalProfile(lang);
    go(storyRoute(id));
  }
}

function storyRoute(id: string): Route {
  switch (id) {
    case 'journeys':
      return { name: 'journeys' };
    case 'bexi-ch2':
      return { name: 'journey', track: 'bexi-ch2' };
    default:
      return hubProgress().pieces > 0
        ? { name: 'splash', view: 'story-gate' }
        : { name: 'journey' };
  }
}

const RESTART_QUESTION: BilingualText = {
  fa: 'پیشرفت داستان کاملاً پاک می‌شه و از اول شروع می‌کنی. مطمئنی؟',
  en: 'Story progress will be wiped. Start again?',
};

/** Starts the main story from its beginning, when the child means it. */
export function restartStory({ lang, go }: Root): void {
  if (!window.confirm(RESTART_QUESTION[lang])) return;
  resetStoryProgress();
  go({ name: 'journey' });
}

const EXPLORER: BilingualText = { fa: 'کاوشگر', en: 'Explorer' };

/** The stories call the child by name: a device without a profile gets one. */
function ensureLocalProfile(lang: Lang): void {
  if (loadProfile()) return;
  const accountName = isSignedIn() ? currentAccount()?.name.trim() : '';
  const [firstName, ...others] = (accountName || EXPLORER[lang]).split(/\s+/);
  saveProfile({
    firstName: firstName!,
    lastName: others.join(' ') || '-',
    ageGroup: 'young',
  });
}
