import { useAppBack } from '../../kit/app-back.ts';
import { StoryPlayer } from '../../story/StoryPlayer.tsx';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';
import { HubRoute } from './HubRoute.tsx';
import { useStoryTrack } from './story-track.ts';

/** The scenes of a story; every way back leads to its map. */
export default function StoryRoute({ route, root }: ScreenProps<RouteOf<'story'>>) {
  const track = useStoryTrack(route.track);
  const toMap = () => root.go({ name: 'journey', track: route.track });
  useAppBack(() => {
    toMap();
    return true;
  });
  if (!track) return <HubRoute route={route} root={root} />;
  return (
    <StoryPlayer
      key={track.id}
      initialSceneId={route.sceneId}
      scenes={track.scenes}
      acts={track.acts}
      sections={track.sections}
      trackId={track.id}
      onExit={toMap}
    />
  );
}
