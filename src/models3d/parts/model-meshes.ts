import { BufferGeometry, type WebGLRenderer } from 'three';
import { type Layer, mergeParts } from './merge.ts';
import type { Part } from './part.ts';

/** A merged model on one renderer. */
interface ModelMeshes {
  readonly layers: readonly (readonly [Layer, BufferGeometry])[];
  /** Marks the model as used until the result is called. Unused, it leaves the graphics card. */
  readonly use: () => () => void;
}

/** Merging takes milliseconds, so it is done only once per table, for all renderers. */
const merged = new WeakMap<readonly Part[], ReadonlyMap<Layer, BufferGeometry>>();

/** A geometry holds on to every renderer that has drawn it, so each renderer has its own. */
const known = new WeakMap<WebGLRenderer, WeakMap<readonly Part[], ModelMeshes>>();

export function meshesOf(renderer: WebGLRenderer, parts: readonly Part[]): ModelMeshes {
  const onRenderer = known.get(renderer) ?? new WeakMap<readonly Part[], ModelMeshes>();
  known.set(renderer, onRenderer);
  const found = onRenderer.get(parts);
  if (found) return found;
  const shared = merged.get(parts) ?? mergeParts(parts);
  merged.set(parts, shared);
  const meshes = makeMeshes(
    [...shared].map(([layer, geometry]) => [layer, sameVertices(geometry)]),
  );
  onRenderer.set(parts, meshes);
  return meshes;
}

function makeMeshes(layers: ModelMeshes['layers']): ModelMeshes {
  let users = 0;
  const leave = () => {
    users--;
    if (users === 0) for (const [, geometry] of layers) geometry.dispose();
  };
  const use = () => {
    users++;
    return leave;
  };
  return { layers, use };
}

function sameVertices(original: BufferGeometry): BufferGeometry {
  const geometry = new BufferGeometry();
  geometry.index = original.index;
  geometry.attributes = original.attributes;
  geometry.boundingSphere = original.boundingSphere;
  return geometry;
}
