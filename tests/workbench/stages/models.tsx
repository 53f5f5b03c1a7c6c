import { OrbitControls } from '@react-three/drei';
import { Canvas, useFrame } from '@react-three/fiber';
import { type ReactNode, useRef, useState } from 'react';
import { Box3, type Group, type Mesh, PerspectiveCamera, Vector3 } from 'three';
import { LightRig } from '../../../src/models3d/LightRig.tsx';
import { DAYLIGHT, type Light, MOONLIGHT } from '../../../src/models3d/light.ts';
import { SceneResolution } from '../../../src/models3d/SceneResolution.tsx';
import { sceneCanvasProps } from '../../../src/models3d/scene-quality.ts';
import { MODELS } from '../models.tsx';
import '../picture-quality.ts';

/**
 * Every model from the front, the side and behind, large and as small as in a game, by day and in
 * the dark. `&show=robot,tree` picks those whose names hold one of the words, `&place=day` one of
 * the places; with `&live` they move and can be turned by hand, with `&side=600` the pictures are
 * larger.
 */

interface Place {
  readonly light: Light;
  readonly background: string;
  readonly ground: string;
}

const PLACES: Readonly<Record<string, Place>> = {
  day: { light: DAYLIGHT, background: '#cdeccf', ground: '#84cd74' },
  dark: { light: MOONLIGHT, background: '#141238', ground: '#5b6484' },
};

/** How many pixels a cell of the world has in a game on an ordinary screen. */
const GAME_SIZE = 80;
const FOV = 40;
const TURNS = { front: -0.35, side: -Math.PI / 2, behind: Math.PI - 0.35 };
/** How far the camera looks down on large and on small pictures. */
const PITCH = { large: 0.25, small: 0.65 };
/** After this many frames, a model has its pictures and shadows. */
const FRAMES = 4;

const query = new URLSearchParams(location.search);
/** How many pixels the large pictures have on a side. */
const SIDE = Number(query.get('side') ?? 300);
const words = query.get('show')?.split(',') ?? [''];
const shown = Object.keys(MODELS).filter((name) => words.some((word) => name.includes(word)));
const places = Object.keys(PLACES).filter((name) => name.includes(query.get('place') ?? ''));

export default function ModelsStage() {
  return query.has('live') ? <Live /> : <ContactSheet />;
}

interface Picture {
  readonly url: string;
  readonly cost: string;
}

function ContactSheet() {
  const [pictures, setPictures] = useState<readonly Picture[]>([]);
  const name = shown[Math.floor(pictures.length / places.length)];
  const place = places[pictures.length % places.length]!;
  return (
    <main dir="ltr" data-models={name ? 'drawing' : 'done'} className="bg-slate-300 p-2">
      <ul className="flex flex-wrap gap-2">
        {pictures.map(({ url, cost }, index) => (
          <li key={url} className="relative">
            <p className="absolute rounded bg-white/80 px-2">
              {shown[Math.floor(index / places.length)]}: {cost}
            </p>
            <img src={url} alt="" />
          </li>
        ))}
      </ul>
      {name && (
        <div style={{ width: 4 * SIDE, height: SIDE }}>
          <Canvas {...sceneCanvasProps} dpr={1}>
            <Surroundings key={place} place={PLACES[place]!}>
              <Sitting
                key={`${name} ${place}`}
                onPicture={(picture) => setPictures([...pictures, picture])}
              >
                {MODELS[name]}
              </Sitting>
            </Surroundings>
          </Canvas>
        </div>
      )}
    </main>
  );
}

const Live = () => (
  <main dir="ltr" className="h-dvh">
    <Canvas {...sceneCanvasProps} camera={{ position: [0, 2, 2 + 1.5 * shown.length], fov: FOV }}>
      <Surroundings place={PLACES[places[0]!]!}>
        {shown.map((name, index) => (
          <group key={name} position-x={2 * (index - (shown.length - 1) / 2)}>
            {MODELS[name]}
          </group>
        ))}
        <OrbitControls target={[0, 0.6, 0]} />
      </Surroundings>
    </Canvas>
  </main>
);

const Surroundings = ({ place, children }: { place: Place; children: ReactNode }) => (
  <>
    <SceneResolution />
    <color attach="background" args={[place.background]} />
    <LightRig light={place.light} reach={4} shadowMap={1024} />
    <mesh rotation-x={-Math.PI / 2} receiveShadow>
      <circleGeometry args={[40, 40]} />
      <meshStandardMaterial color={place.ground} />
    </mesh>
    {children}
  </>
);

interface SittingProps {
  children: ReactNode;
  onPicture: (picture: Picture) => void;
}

/** Draws its model from all sides into one picture: large ones first, then small ones. */
function Sitting({ children, onPicture }: SittingProps) {
  const model = useRef<Group>(null);
  const frames = useRef(0);
  useFrame(({ gl, scene }) => {
    const figure = model.current!;
    const box = new Box3().setFromObject(figure);
    const middle = box.getCenter(new Vector3());
    const fitting = 3 * Math.max(0.4, box.getSize(new Vector3()).length() / 2);
    const asInGame = SIDE / 2 / GAME_SIZE / 2 / Math.tan((FOV / 2) * (Math.PI / 180));
    const draw = (x: number, y: number, side: number, pitch: number, far: number) => {
      gl.setViewport(x, y, side, side);
      gl.setScissor(x, y, side, side);
      gl.render(scene, cameraAt(middle, pitch, far));
    };
    gl.setScissorTest(true);
    Object.values(TURNS).forEach((turn, index) => {
      figure.rotation.y = turn;
      draw(index * SIDE, 0, SIDE, PITCH.large, fitting);
      const [x, y] = [(index % 2) * (SIDE / 2), Math.floor(index / 2) * (SIDE / 2)];
      draw(3 * SIDE + x, y, SIDE / 2, PITCH.small, Math.max(asInGame, fitting));
    });
    figure.rotation.y = 0;
    gl.setScissorTest(false);
    frames.current++;
    if (frames.current === FRAMES)
      onPicture({ url: gl.domElement.toDataURL(), cost: costOf(figure) });
  }, 1);
  return <group ref={model}>{children}</group>;
}

function cameraAt(middle: Vector3, pitch: number, far: number) {
  const camera = new PerspectiveCamera(FOV, 1, 0.05, 200);
  camera.position.set(0, Math.sin(pitch), Math.cos(pitch)).multiplyScalar(far).add(middle);
  camera.lookAt(middle);
  return camera;
}

/** What the model adds to a frame, its shadow not counted. */
function costOf(model: Group): string {
  let [calls, triangles] = [0, 0];
  model.traverseVisible((object) => {
    const { geometry, count = 1 } = object as Partial<Mesh> & { count?: number };
    if (!geometry) return;
    calls++;
    triangles += (count * (geometry.index ?? geometry.getAttribute('position')).count) / 3;
  });
  return `${calls} calls, ${triangles} triangles`;
}
