import { Ray, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { type CourseItem, itemsOf } from '../level-record.ts';
import { COURSE_LEVELS } from '../levels/levels.ts';
import { blocksOf, freeView, SHINS, takeView } from './free-view.ts';

/** Places on a road or platform, a step apart. */
const alongTheMiddle = ({ z, y = 0, l = 2.6, ...item }: CourseItem<'ground' | 'platform'>) =>
  Array.from(
    { length: Math.ceil(l) },
    (_, step) => new Vector3('x' in item ? item.x : 0, y + SHINS, z - l / 2 + step + 0.5),
  );

test.each(COURSE_LEVELS)('$id: wherever the hero stands, nothing hides it', (level) => {
  const blocks = blocksOf(level);
  const hidden = [...itemsOf(level, 'ground'), ...itemsOf(level, 'platform')]
    .flatMap(alongTheMiddle)
    .filter((hero) => !blocks.some((block) => block.containsPoint(hero)))
    .filter((hero) => {
      const feet = hero.clone().setY(hero.y - SHINS);
      const eye = new Vector3(0.55 * feet.x, feet.y + 2.9, feet.z + 6.4);
      const camera = takeView(new Vector3(), feet, eye, freeView(blocks, feet, eye));
      const sight = new Ray(hero, camera.clone().sub(hero).normalize());
      const distance = camera.distanceTo(hero);
      return blocks.some((block) => {
        const hit = sight.intersectBox(block, new Vector3());
        // A block can't be seen from inside.
        return hit && hit.distanceTo(hero) < distance && !block.containsPoint(camera);
      });
    });
  expect(hidden).toEqual([]);
});
