/*
 * Takes one face photo after another through loading, replacing and freeing. A fake `Image` leaves
 * each decode pending until the test settles it, so the state in between can be examined.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DEFAULT_ROBOT_CUSTOMIZATION } from '../looks/robot-customization.ts';
import { RobotPictures } from './robot-pictures.ts';

// PixiJS reads `navigator` as it loads.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: '' }));

afterEach(() => vi.unstubAllGlobals());

test('the robot wears its old picture until the new one is decoded and drawn', async () => {
  // Keyed by address: calling an entry with true resolves that decode, with false rejects it.
  const decoding = new Map<string, (works: boolean) => void>();
  vi.stubGlobal(
    'Image',
    class {
      src = '';
      width = 1;
      height = 1;
      decode() {
        return new Promise<void>((resolve, reject) => {
          decoding.set(this.src, (works) => (works ? resolve() : reject()));
        });
      }
    },
  );
  const wearing = (name: string) => ({
    ...DEFAULT_ROBOT_CUSTOMIZATION,
    facePhoto: `data:image/png,${name}`,
  });
  const pictures = new RobotPictures();
  const load = async (name: string, works = true) => {
    const news = pictures.load(wearing(name));
    // Read while the decode is still pending, so this is the older picture. `load` has already run
    // up to `decode()` by now, which is why the entry below exists.
    const worn = pictures.of(wearing(name)).facePhoto;
    decoding.get(`data:image/png,${name}`)!(works);
    expect(await news).toBe(true);
    return worn;
  };

  expect(await load('first')).toBeUndefined();
  const first = pictures.of(wearing('first')).facePhoto!;
  expect(await load('second')).toBe(first);
  expect(first.destroyed).toBe(false);
  const second = pictures.of(wearing('second')).facePhoto!;
  expect(second).not.toBe(first);
  pictures.freeReplaced();
  expect([first.destroyed, second.destroyed]).toEqual([true, false]);

  // One that cannot be decoded takes the old one off, so that no wrong picture stays.
  expect(await load('broken', false)).toBe(second);
  // The failed load still reported true, because taking the old photo off also needs a redraw.
  expect(pictures.of(wearing('broken')).facePhoto).toBeUndefined();
});
