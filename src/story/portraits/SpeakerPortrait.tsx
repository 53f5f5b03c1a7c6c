import type { ReactNode } from 'react';
import type { SpeakerId, StageSide } from '../../content/story/speakers.ts';
import type { DialogueBeat } from '../../content/story/story.ts';
import * as animals from './animals.tsx';
import * as people from './people.tsx';
import * as robots from './robots.tsx';
import './portraits.css';

/** The portraits of all who speak in the stories. */
const SPEAKER_PORTRAITS: Readonly<Record<SpeakerId, () => ReactNode>> = {
  narrator: animals.Narrator,
  bexi: robots.Bexi,
  grandma: people.Grandma,
  didirud: animals.Didirud,
  noghreh: robots.Noghreh,
  grandpa: people.Grandpa,
  wolf: animals.Wolf,
  crow: animals.Crow,
  butterfly: animals.Butterfly,
  farmer: people.Farmer,
  boatman: people.Boatman,
  snail: animals.Snail,
  rabbit: animals.Rabbit,
  bird: animals.Bird,
  cat: animals.Nabat,
  pigeon: animals.Pigeon,
  bear: animals.Bear,
  dog: animals.Dog,
  panda: animals.Panda,
  frog: animals.Frog,
  moon: animals.Moon,
  chick: animals.Chick,
  child: people.Child,
  mother: people.Mother,
  zombie: people.Zombie,
  beep: robots.Beep,
  pixel: robots.Pixel,
  pich: people.Pich,
  captain: people.Captain,
  messenger: animals.Messenger,
  gardener: animals.Gardener,
  drummer: animals.Drummer,
  diver: animals.Diver,
  farmhand: animals.Farmhand,
  pilot: animals.Pilot,
  vur: animals.Vur,
};

interface Props {
  speaker: SpeakerId;
  size?: number;
  beat?: DialogueBeat;
  /** Comes onto the stage, from its side. */
  entering?: boolean;
  side?: StageSide;
  /** Is speaking. */
  active?: boolean;
}

/** A character of the stories in a round frame, moving to suit their mood. */
export function SpeakerPortrait({ speaker, size = 80, beat, entering, side, active }: Props) {
  const Drawing = SPEAKER_PORTRAITS[speaker];
  return (
    <div
      data-beat={beat ?? 'calm'}
      data-enters={entering ? (side ?? 'left') : undefined}
      className={`portrait ${active ? 'speaks' : ''}`}
      style={{ width: size, height: size }}
    >
      {/* Moving by itself, a drawing would lose its shadow in Safari. */}
      <svg aria-hidden="true" viewBox="-50 -50 100 100">
        {Drawing && <Drawing />}
      </svg>
    </div>
  );
}
