import { clampNumber } from '../kit/clamp-number.ts';
import { isRecord, readJson, writeJson } from '../kit/storage.ts';
import { hexColorOr } from './hex-color.ts';
import { MAP_BACKGROUNDS } from './map-backgrounds.ts';
import { DAY_NIGHT_OPTIONS, FLOOR_TEXTURES, MAP_PALETTES } from './map-choices.ts';

export type DayNightMode = (typeof DAY_NIGHT_OPTIONS)[number]['id'];

/** How maps look on this device. Loading always gives valid values, whatever was stored. */
export interface MapCustomization {
  /** An id of `MAP_PALETTES`. */
  palette: string;
  /** 0 to 1: how strongly checkerboard and grid lines show. */
  gridStrength: number;
  /** An id of `MAP_BACKGROUNDS`. */
  background: string;
  dayNight: DayNightMode;
  /** An id of `FLOOR_TEXTURES`. */
  floor?: string;
  /** #rrggbb, in place of the tile colours. */
  groundColor?: string;
  /** #rrggbb, in place of the renderer's wall colours. */
  wallColor?: string;
}

export const DEFAULT_MAP_CUSTOMIZATION: Readonly<MapCustomization> = {
  palette: 'default',
  gridStrength: 1,
  background: 'none',
  dayNight: 'day',
};

const STORAGE_KEY = 'bexi:map-custom:v1';

const hasId = <Id extends string>(table: readonly { readonly id: Id }[], id: unknown): id is Id =>
  table.some((choice) => choice.id === id);

export const isBackgroundId = (value: unknown): value is string => hasId(MAP_BACKGROUNDS, value);

export const isDayNightMode = (value: unknown): value is DayNightMode =>
  hasId(DAY_NIGHT_OPTIONS, value);

function mendMapLook(stored: unknown): MapCustomization {
  if (stored === undefined) return { ...DEFAULT_MAP_CUSTOMIZATION };
  const customization = isRecord(stored) ? stored : {};
  return {
    palette: hasId(MAP_PALETTES, customization.palette) ? customization.palette : 'default',
    gridStrength: clampNumber(customization.gridStrength, 0, 1, 1),
    background: isBackgroundId(customization.background) ? customization.background : 'none',
    dayNight: isDayNightMode(customization.dayNight) ? customization.dayNight : 'day',
    floor: hasId(FLOOR_TEXTURES, customization.floor) ? customization.floor : 'none',
    groundColor: hexColorOr(customization.groundColor, undefined),
    wallColor: hexColorOr(customization.wallColor, undefined),
  };
}

export const loadMapCustomization = (): MapCustomization => readJson(STORAGE_KEY, mendMapLook);

/** False when there was no room for it. */
export const saveMapCustomization = (customization: MapCustomization): boolean =>
  writeJson(STORAGE_KEY, customization);
