/*
 * Draws the robot once for each entry of its section tables and shows the pictures by section,
 * with the sheet of tiles and items below. A model states only what differs from the default
 * robot; for each one a robot and a pet are made, drawn, turned into a picture and destroyed, all
 * with one shared renderer. Finished sections enter the state one by one, and `data-robots` turns
 * true when all are in. With `robot` in the address a single section is drawn and the items are
 * left out.
 */
import { autoDetectRenderer, Container, Rectangle, type Renderer } from 'pixi.js';
import { useEffect, useState } from 'react';
import { DIRECTIONS, type Direction } from '../../../src/engine/world-config.ts';
import { DEFAULT_MAP_CUSTOMIZATION } from '../../../src/looks/map-customization.ts';
import {
  ACCESSORIES,
  ANIMATED_SKINS,
  BODY_SHAPES,
  EXPRESSIONS,
  NAME_FONTS,
  PETS,
} from '../../../src/looks/robot-choices.ts';
import { BODY_COLORS, REWARD_TINTS } from '../../../src/looks/robot-colors.ts';
import {
  DEFAULT_ROBOT_CUSTOMIZATION,
  type RobotCustomization,
} from '../../../src/looks/robot-customization.ts';
import { Pet } from '../../../src/world/pets.ts';
import { Robot } from '../../../src/world/robot.ts';
import { MODE_PALETTES, type WorldTheme } from '../../../src/world/theme-colors.ts';
import { TILE_SIZE } from '../../../src/world/tile-size.ts';
import type { WorldDecor } from '../../../src/world/world-decor.ts';
import { PICTURE } from '../picture.ts';
import ContactItems from './contact-items.tsx';

/** The robot in every shape, face and dress, and under it every tile and item, to be judged. */

interface Picture {
  readonly name: string;
  readonly address: string;
}

/**
 * Left-out fields get their values in takePicture: mode 'firstStep', direction 'north' and time 1.
 */
interface Model {
  readonly name: string;
  readonly customization?: Partial<RobotCustomization>;
  readonly mode?: WorldTheme;
  readonly direction?: Direction;
  readonly time?: number;
}

/**
 * Makes models that change a single field: `each('pet', PETS)` uses each pet's id both as the name
 * and as the value of `pet`. The table has to belong to the field, since the type accepts any list
 * with string ids.
 */
const each = (field: keyof RobotCustomization, table: readonly { readonly id: string }[]) =>
  table.map(({ id }): Model => ({ name: id, customization: { [field]: id } }));

/**
 * Copies the models, so the lists passed in keep their own mode.
 */
const sticker = (models: Model[]): Model[] => models.map((model) => ({ ...model, mode: 'site' }));

/**
 * A title does more than head its section: `?robot=pets` selects by it, and those that begin with
 * 'site' get the light background. The name colours are matched to the fonts by index, and there
 * are three.
 */
const SECTIONS: Record<string, Model[]> = {
  shapes: each('bodyShape', BODY_SHAPES),
  expressions: each('expression', EXPRESSIONS),
  accessories: each('accessory', ACCESSORIES),
  headings: DIRECTIONS.map((direction) => ({ name: direction, direction })),
  tints: [...BODY_COLORS, ...REWARD_TINTS].map(({ hex }) => ({
    name: hex,
    customization: { bodyTint: hex },
  })),
  pets: each('pet', PETS),
  skins: each('animatedSkin', ANIMATED_SKINS),
  pictures: [
    ...BODY_SHAPES.map(({ id }) => ({
      name: `texture, ${id}`,
      customization: { bodyShape: id, bodyTexture: PICTURE },
    })),
    { name: 'photo on the face', customization: { facePhoto: PICTURE } },
    { name: 'photo all over', customization: { facePhoto: PICTURE, photoMode: 'full' } },
    { name: 'damaged photo', customization: { facePhoto: 'data:image/png;base64,AAAA' } },
  ],
  names: NAME_FONTS.map(({ id }, index) => ({
    name: id,
    customization: {
      nameFont: id,
      robotName: 'بکسی Bexi',
      nameColor: ['#fff', '#fde047', '#0f172a'][index],
    },
  })),
  'site expressions': sticker(each('expression', EXPRESSIONS)),
  'site accessories': sticker(each('accessory', ACCESSORIES)),
  'site headings': sticker(DIRECTIONS.map((direction) => ({ name: direction, direction }))),
};

const query = new URLSearchParams(location.search);
const only = query.get('robot');
/**
 * Pixels per renderer unit; 1.5 applies only when the parameter is missing.
 */
const zoom = Number(query.get('zoom') ?? 1.5);
const shown = Object.entries(SECTIONS).filter(([title]) => !only || title === only);

function decorOf(mode: WorldTheme): WorldDecor {
  const theme = MODE_PALETTES[mode];
  const map = DEFAULT_MAP_CUSTOMIZATION;
  return { theme, sticker: mode === 'site', ink: MODE_PALETTES.site.ink, skin: 'none', map };
}

async function takePicture(renderer: Renderer, model: Model): Promise<string> {
  const { mode = 'firstStep', direction = 'north', time = 1 } = model;
  const customization = { ...DEFAULT_ROBOT_CUSTOMIZATION, ...model.customization };
  const decor = decorOf(mode);
  const stage = new Container();
  const robot = new Robot(decor.sticker);
  // Awaited before the drawing, since draw and update aren't awaited and need the pictures at
  // hand.
  await robot.loadPictures(customization);
  robot.draw(customization, decor);
  robot.place({ x: 0, y: 0 }, direction);
  robot.update(customization, time, 1);
  const pet = new Pet();
  // Comes after the robot is placed and updated, because the pet is given the robot's position and
  // angle.
  pet.update(customization.pet ?? 'none', robot.pivot.position, robot.angle, time, 1);
  // Lets zIndex decide what lies in front; otherwise the pet, added first, would lie behind the
  // robot.
  stage.sortableChildren = true;
  stage.addChild(pet.container, robot.pivot);
  // One tile with 20 units on either side. The frame starts 8 units higher and is 8 taller, so the
  // extra room is all at the top and the lower margin stays 20.
  const side = TILE_SIZE + 40;
  const address = await renderer.extract.base64({
    target: stage,
    resolution: zoom,
    antialias: true,
    frame: new Rectangle(-20, -28, side, side + 8),
  });
  // Takes down the pet's container and the robot's pivot with the stage, and only once the picture
  // is finished.
  stage.destroy({ children: true, context: true });
  robot.destroy();
  return address;
}

export default function ContactSheet() {
  const [sections, setSections] = useState<Record<string, Picture[]>>({});

  useEffect(() => {
    let left = false;
    void (async () => {
      // The names are drawn into pictures, so a font that arrived later would no longer change
      // them.
      await document.fonts.load('900 30px Vazirmatn');
      const renderer = await autoDetectRenderer({ preference: 'webgl', antialias: true });
      for (const [title, models] of shown) {
        const pictures: Picture[] = [];
        for (const model of models) {
          // After the component has left, no further picture is started, and the unfinished
          // section is dropped below.
          if (left) break;
          pictures.push({ name: model.name, address: await takePicture(renderer, model) });
        }
        // Adds to the latest state; the `sections` seen by this effect stays empty.
        if (!left) setSections((before) => ({ ...before, [title]: pictures }));
      }
      renderer.destroy();
    })();
    return () => {
      left = true;
    };
  }, []);

  // ContactItems has a renderer and an effect of its own, so `data-robots` says nothing about its
  // progress; its own `data-ready` does.
  return (
    <>
      <main dir="ltr" className="p-4" data-robots={Object.keys(sections).length === shown.length}>
        {Object.entries(sections).map(([title, pictures]) => (
          <section key={title}>
            <h2 className="py-1 text-xl font-extrabold">{title}</h2>
            <ul className="flex flex-wrap gap-1">
              {pictures.map(({ name, address }) => (
                <li
                  key={name}
                  className={title.startsWith('site') ? 'bg-amber-50' : 'bg-slate-800 text-white'}
                >
                  <img src={address} alt={name} />
                  <p className="text-center text-xs">{name}</p>
                </li>
              ))}
            </ul>
          </section>
        ))}
      </main>
      {!only && <ContactItems />}
    </>
  );
}
