import { currentAccount } from '../../account/session.ts';
import { JourneyMap } from '../../story/map/StoryMapScreen.tsx';
import { hubProgress } from '../launch-story.ts';
import type { Root, ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';
import { HubRoute } from './HubRoute.tsx';
import { useStoryTrack } from './story-track.ts';

/** The map of a story; the hub, while that story has no scenes. */
export default function StoryMapRoute({ route, root }: ScreenProps<RouteOf<'journey'>>) {
  const track = useStoryTrack(route.track);
  if (!track) return <HubRoute route={route} root={root} />;
  return (
    <JourneyMap
      // Another child has got to another place on the map.
      key={`${track.id} ${currentAccount()?.id}`}
      scenes={track.scenes}
      acts={track.acts}
      sections={track.sections}
      trackId={track.id}
      onPlay={(sceneId) => root.go({ name: 'story', sceneId, track: route.track })}
      onExit={() => leaveStory(track.id, root)}
    />
  );
}

/** Goes back to where the child came from. */
function leaveStory(trackId: string, root: Root): void {
  if (trackId === 'bonus') root.go({ name: 'journeys' });
  else {
    const isAtGate = trackId === 'main' && hubProgress().pieces > 0;
    root.go({ name: 'splash', view: isAtGate ? 'story-gate' : 'choice' });
  }
}
