import type { ReactNode } from 'react';
import type { SpeakerId } from '../../content/story/speakers.ts';
import * as animals from './animals.tsx';
import * as people from './people.tsx';
import * as robots from './robots.tsx';

/** The portraits of all who speak in the stories. */
export const SPEAKER_PORTRAITS: Readonly<Record<SpeakerId, () => ReactNode>> = {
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
