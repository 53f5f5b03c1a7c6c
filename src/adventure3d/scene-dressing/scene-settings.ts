import { isRecord, readJson, writeJson } from '../../kit/storage.ts';
import type { BilingualText } from '../../kit/text.ts';

/** How the child likes its puzzles to look. */

interface SceneOption {
  readonly id: string;
  readonly emoji: string;
  readonly label: BilingualText;
}

export const ENVIRONMENT_OPTIONS = [
  { id: 'day', emoji: '☀️', label: { fa: 'روز', en: 'Day' } },
  { id: 'sunset', emoji: '🌇', label: { fa: 'غروب', en: 'Sunset' } },
  { id: 'night', emoji: '🌙', label: { fa: 'شب', en: 'Night' } },
] as const satisfies readonly SceneOption[];

export const WEATHER_OPTIONS = [
  { id: 'none', emoji: '🚫', label: { fa: 'صاف', en: 'Clear' } },
  { id: 'stars', emoji: '✨', label: { fa: 'ستاره', en: 'Stars' } },
  { id: 'snow', emoji: '❄️', label: { fa: 'برف', en: 'Snow' } },
  { id: 'rain', emoji: '🌧️', label: { fa: 'باران', en: 'Rain' } },
] as const satisfies readonly SceneOption[];

export const CAMERA_OPTIONS = [
  { id: 'orbit', emoji: '🖐️', label: { fa: 'آزاد', en: 'Free' } },
  { id: 'follow', emoji: '🎯', label: { fa: 'دنبال‌کن', en: 'Follow' } },
  { id: 'top', emoji: '🗺️', label: { fa: 'از بالا', en: 'Top-down' } },
  { id: 'cinematic', emoji: '🎬', label: { fa: 'سینمایی', en: 'Cinematic' } },
] as const satisfies readonly SceneOption[];

export type SceneTime = (typeof ENVIRONMENT_OPTIONS)[number]['id'];
export type SceneWeather = (typeof WEATHER_OPTIONS)[number]['id'];
export type SceneCameraMode = (typeof CAMERA_OPTIONS)[number]['id'];

export interface SceneSettings {
  readonly env: SceneTime;
  readonly weather: SceneWeather;
  readonly camera: SceneCameraMode;
  /** Whether the robot leaves a trail of sparks. */
  readonly trail: boolean;
}

export const DEFAULT_SCENE_SETTINGS: SceneSettings = {
  env: 'day',
  weather: 'none',
  camera: 'orbit',
  trail: false,
};

const STORAGE_KEY = 'bexi3d:scene-settings:v1';

/** The stored choice if the table still has it, otherwise the table's first. */
const pick = <Id extends string>(
  options: readonly [{ readonly id: Id }, ...{ readonly id: Id }[]],
  stored: unknown,
): Id => (options.find(({ id }) => id === stored) ?? options[0]).id;

export const loadSceneSettings = (): SceneSettings =>
  readJson(STORAGE_KEY, (stored) => {
    if (!isRecord(stored)) return DEFAULT_SCENE_SETTINGS;
    return {
      env: pick(ENVIRONMENT_OPTIONS, stored.env),
      weather: pick(WEATHER_OPTIONS, stored.weather),
      camera: pick(CAMERA_OPTIONS, stored.camera),
      trail: stored.trail === true,
    };
  });

export const saveSceneSettings = (settings: SceneSettings): boolean =>
  writeJson(STORAGE_KEY, settings);
