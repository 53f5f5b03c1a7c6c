import { SPEAKERS, type SpeakerId } from '../../../src/content/story/speakers.ts';
import { SpeakerPortrait } from '../../../src/story/portraits/SpeakerPortrait.tsx';

/** Every character of the stories, large and as small as beside their words. */
export default function StoryPortraits() {
  return (
    <ul className="grid grid-cols-6 gap-4 bg-emerald-800 p-4 text-white sm:grid-cols-9" dir="ltr">
      {(Object.keys(SPEAKERS) as SpeakerId[]).map((id) => (
        <li key={id} className="grid justify-items-center gap-1">
          <SpeakerPortrait speaker={id} size={120} />
          <div className="flex items-center gap-1">
            <SpeakerPortrait speaker={id} size={44} active />
            {id}
          </div>
        </li>
      ))}
    </ul>
  );
}
