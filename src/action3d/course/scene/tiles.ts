import {
  BufferGeometry,
  CanvasTexture,
  Float32BufferAttribute,
  RepeatWrapping,
  SRGBColorSpace,
} from 'three';
import { chances } from '../../../gamekit/seeded-random.ts';

/** Stone tiles, four to a side of the picture. */
const SIDE = 512;
const COUNT = 4;
/** The cells of the world that the picture covers. */
const REPEAT = 4.4;

function paintCourseTiles(canvas: CanvasRenderingContext2D): void {
  const chance = chances(1);
  const tile = SIDE / COUNT;
  canvas.fillStyle = '#c9bda6';
  canvas.fillRect(0, 0, SIDE, SIDE);
  for (let index = 0; index < COUNT * COUNT; index++) {
    const [x, y] = [tile * (index % COUNT), tile * Math.floor(index / COUNT)];
    const light = 226 + Math.floor(22 * chance());
    canvas.fillStyle = `rgb(${light}, ${light - 5}, ${light - 18})`;
    canvas.beginPath();
    canvas.roundRect(x + 3, y + 3, tile - 6, tile - 6, 12);
    canvas.fill();
    for (let speck = 0; speck < 40; speck++) {
      canvas.fillStyle = `rgba(90, 80, 70, ${0.04 + 0.06 * chance()})`;
      canvas.fillRect(x + 6 + (tile - 14) * chance(), y + 6 + (tile - 14) * chance(), 3, 3);
    }
  }
}

export function tileTexture(): CanvasTexture {
  const canvas = document.createElement('canvas');
  canvas.width = SIDE;
  canvas.height = SIDE;
  paintCourseTiles(canvas.getContext('2d')!);
  const texture = new CanvasTexture(canvas);
  texture.wrapS = RepeatWrapping;
  texture.wrapT = RepeatWrapping;
  texture.colorSpace = SRGBColorSpace;
  texture.anisotropy = 8;
  return texture;
}

/** A horizontal surface, placed by its middle. */
export interface Floor {
  readonly x: number;
  readonly y: number;
  readonly z: number;
  readonly w: number;
  readonly l: number;
}

/** Many floors as one mesh; a pattern on them runs on from one to the next. */
export function floorGeometry(floors: readonly Floor[]): BufferGeometry {
  const positions: number[] = [];
  const patterns: number[] = [];
  const faces: number[] = [];
  floors.forEach(({ x, y, z, w, l }, index) => {
    for (const [side, end] of [
      [-1, 1],
      [1, 1],
      [1, -1],
      [-1, -1],
    ] as const) {
      const [px, pz] = [x + (side * w) / 2, z + (end * l) / 2];
      positions.push(px, y, pz);
      patterns.push(px / REPEAT, pz / REPEAT);
    }
    faces.push(...[0, 1, 2, 0, 2, 3].map((corner) => 4 * index + corner));
  });
  const geometry = new BufferGeometry().setIndex(faces);
  geometry.setAttribute('position', new Float32BufferAttribute(positions, 3));
  geometry.setAttribute('uv', new Float32BufferAttribute(patterns, 2));
  geometry.computeVertexNormals();
  return geometry;
}
