import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { STORY_TRACKS } from '../../../src/content/story/tracks.ts';
import { useGamepadNavigation } from '../../../src/kit/gamepad.ts';
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import { JourneyMap } from '../../../src/story/map/StoryMapScreen.tsx';
import { StoryPlayer } from '../../../src/story/StoryPlayer.tsx';
import { SAMPLE_TRACK } from '../sample-story.ts';

const query = new URLSearchParams(location.search);
const track = STORY_TRACKS[query.get('track') ?? ''] ?? SAMPLE_TRACK;

/** A story from its map to its scenes and back; `&track=bonus` is a real one, `&scene=` a scene. */
function Stage() {
  useGamepadNavigation();
  const [sceneId, setSceneId] = useState(query.get('scene'));
  const parts = { ...track, trackId: track.id };
  return sceneId === null ? (
    <JourneyMap
      {...parts}
      onPlay={setSceneId}
      onExit={() => document.body.replaceChildren('out')}
    />
  ) : (
    <StoryPlayer {...parts} initialSceneId={sceneId} onExit={() => setSceneId(null)} />
  );
}

export default () => (
  <I18nProvider>
    <Stage />
  </I18nProvider>
);
