/** Bexi at the door: greeting all day long, and cheering when it is tapped. */
import { type BexiPose, bexi } from './bexi.ts';
import { svg } from './icon.ts';

/** Room for both arms. */
const VIEW = '-68 -8 136 110';

/** One greeting: three waves, then a rest; the eyes close for a blink in between. */
const LIVELY = `<style>
  .arm { transform-origin: 32px 60px; animation: wave 5s ease-in-out infinite }
  .eyes { transform-origin: 0 54px; animation: blink 5s infinite }
  .antenna { transform-origin: 0 30px; animation: sway 2.5s ease-in-out infinite alternate }
  @keyframes wave { 6%, 18%, 30% { transform: rotate(-16deg) } 0%, 12%, 24%, 36%, 100% { transform: rotate(12deg) } }
  @keyframes blink { 58%, 62%, 100% { transform: none } 60% { transform: scaleY(.08) } }
  @keyframes sway { from { transform: rotate(-5deg) } to { transform: rotate(5deg) } }
</style>`;

const WAVING: BexiPose = { arms: [16, 128], movable: true };

export const GREETING_SPRITES = {
  'sprites/bexi-greeting.svg': svg(VIEW, LIVELY + bexi(WAVING)),
  /** For children who asked their device for less motion. */
  'sprites/bexi-still.svg': svg(VIEW, bexi({ arms: [16, 128] })),
  'sprites/bexi-cheering.svg': svg(VIEW, bexi({ arms: [142, 142], eyes: 'happy', antenna: -8 })),
};
