import { getGraphicsQuality, setGraphicsQuality } from '../../src/models3d/scene-quality.ts';

/**
 * Imported by the 3D stages: they show the best picture, also on a machine without a graphics card;
 * with `&low` the lightest one.
 */
const quality = new URLSearchParams(location.search).has('low') ? 'low' : 'high';
if (getGraphicsQuality() !== quality && setGraphicsQuality(quality)) location.reload();
