/** Bexi at its door, in the pieces that the hub's styles move, and cheering when it is tapped. */
import { BEXI_COLORS, type BexiPose, bexi, bexiAntenna, bexiArm } from './bexi.ts';
import { svg } from './icon.ts';

/** Room for both arms. All pieces share it, so that they line up. */
const VIEW = '-68 -8 136 110';

const BODY: BexiPose = { antenna: null, arms: [16, null] };

export const GREETING_SPRITES = {
  'sprites/bexi-antenna.svg': svg(VIEW, bexiAntenna(0, BEXI_COLORS)),
  'sprites/bexi-arm.svg': svg(VIEW, bexiArm(1, 128, BEXI_COLORS)),
  'sprites/bexi-body.svg': svg(VIEW, bexi(BODY)),
  'sprites/bexi-blink.svg': svg(VIEW, bexi({ ...BODY, eyes: 'happy' })),
  'sprites/bexi-cheer.svg': svg(VIEW, bexi({ arms: [142, 142], eyes: 'happy', antenna: -8 })),
};
