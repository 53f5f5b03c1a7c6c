import { isPictureDataUrl } from '../kit/picture-url.ts';
import { isRecord, readJson, readText, writeJson } from '../kit/storage.ts';
import { cutText } from '../kit/text.ts';
import type { BodyDesign } from './body-design.ts';

/**
 * How the child's robot looks and sounds, as stored on the device. A stored record comes back as
 * it is, so any field may be damaged. Readers take ids through `choiceOf` or their own table,
 * colours through `hexToInt`, and texts and pictures through the functions below.
 */
export interface RobotCustomization {
  /** Colours are #rrggbb. */
  bodyTint: string;
  antennaTint: string;
  wheelColor: string;
  eyeColor: string;
  /** An id of `ACCESSORIES`; the other ids likewise name an entry of their field's table. */
  accessory: string;
  bodyShape: string;
  /** Where the photo is drawn: on the face, or in place of the whole robot. */
  photoMode: 'face' | 'full';
  expression: string;
  /** Shown over the robot; empty for no name. */
  robotName: string;
  nameFont: string;
  nameColor: string;
  celebration: string;
  sound: string;
  /** An image data URL; it never leaves the device. */
  facePhoto?: string;
  /** Shown over the celebration of a win. */
  winMessage?: string;
  /** Absent counts as "auto". */
  winSound?: string;
  /** Absent counts as "classic". */
  blockTheme?: string;
  /** These four count as "none" when absent. */
  music?: string;
  pet?: string;
  trail?: string;
  animatedSkin?: string;
  bodyDesign?: BodyDesign;
  /** The picture made from `bodyDesign`, which the renderers wrap around the body. */
  bodyTexture?: string;
}

export const DEFAULT_ROBOT_CUSTOMIZATION: Readonly<RobotCustomization> = {
  bodyTint: '#ffffff',
  antennaTint: '#fde047',
  wheelColor: '#1f2937',
  eyeColor: '#082f49',
  accessory: 'none',
  bodyShape: 'classic',
  photoMode: 'face',
  expression: 'smile',
  robotName: '',
  nameFont: 'vazir',
  nameColor: '#ffffff',
  celebration: 'confetti',
  sound: 'none',
};

export const ROBOT_NAME_LENGTH = 18;
export const WIN_MESSAGE_LENGTH = 60;
export const TEXTURE_DATA_URL_LIMIT = 300_000;

const STORAGE_KEY = 'bexi:robot-custom:v1';

/** Tells everyone who shows or plays the stored customization to read it again. */
export const ROBOT_CUSTOMIZATION_EVENT = 'bexi:custom-changed';

/** What is read when storage itself fails; no stored record is this text. */
const NO_STORAGE = 'none';

/** The text last read and the fields in it. */
let known = { text: '', fields: {} as Partial<RobotCustomization> };

/**
 * The stored customization over the defaults, always as last saved. Every block and every robot
 * command reads it, and photos can make it half a megabyte, so it is parsed only after a change.
 */
export function loadRobotCustomization(): RobotCustomization {
  const text = readText(STORAGE_KEY) ?? '';
  if (text !== known.text) {
    known = { text, fields: readJson(STORAGE_KEY, (value) => (isRecord(value) ? value : {})) };
  }
  return { ...DEFAULT_ROBOT_CUSTOMIZATION, ...known.fields };
}

/** False when there was no room for it. */
export function saveRobotCustomization(customization: RobotCustomization): boolean {
  const isStored = writeJson(STORAGE_KEY, customization);
  // Without any storage, the event would bring back the default look everywhere.
  if (readText(STORAGE_KEY, NO_STORAGE) === NO_STORAGE) return false;
  // Also when storage is full: views of the unsaved customization go back to the stored one.
  if (typeof window !== 'undefined') window.dispatchEvent(new Event(ROBOT_CUSTOMIZATION_EVENT));
  return isStored;
}

export const isTextureDataUrl = (value: unknown): value is string =>
  isPictureDataUrl(value, TEXTURE_DATA_URL_LIMIT);

/** Always read the robot's body texture through this: a damaged or oversized one gives nothing. */
export const bodyTextureOf = (customization?: RobotCustomization | null): string | undefined =>
  isTextureDataUrl(customization?.bodyTexture) ? customization.bodyTexture : undefined;

const shownText = (value: unknown, length: number): string =>
  typeof value === 'string' ? cutText(value.trim(), length) : '';

/** The name to write over the robot; empty for none. */
export const robotNameOf = (customization: RobotCustomization): string =>
  shownText(customization.robotName, ROBOT_NAME_LENGTH);

/** The child's own line for a win; empty for none. */
export const winMessageOf = (customization: RobotCustomization): string =>
  shownText(customization.winMessage, WIN_MESSAGE_LENGTH);
