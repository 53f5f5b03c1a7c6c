import { getGraphicsQuality, setGraphicsQuality } from '../../src/models3d/scene-quality.ts';

/**
 * Imported by the 3D stages: they show the best picture, also on a machine without a graphics card;
 * with `&low` the lightest one, with `&mid` that of phones.
 */
const wanted = new URLSearchParams(location.search);
const quality = (['low', 'mid'] as const).find((tier) => wanted.has(tier)) ?? 'high';
if (getGraphicsQuality() !== quality && setGraphicsQuality(quality)) location.reload();
