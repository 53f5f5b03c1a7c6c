import { DirectionPad } from '../../gamekit/DirectionPad.tsx';
import { HoldButton } from '../../gamekit/HoldButton.tsx';
import type { HeldFlags } from '../../gamekit/held-flags.ts';
import type { CourseFlag } from './keys.ts';

const isTouchDevice = () => navigator.maxTouchPoints > 0 || 'ontouchstart' in window;

/** Buttons for two thumbs: directions on the left, moves on the right. */
export const CourseTouchPad = ({ flags }: { flags: HeldFlags<CourseFlag> }) =>
  isTouchDevice() && (
    <div dir="ltr" className="course-touch">
      <DirectionPad flags={flags} />
      <div className="acts">
        <HoldButton flags={flags} flag="slide" className="game-key">
          سُر
        </HoldButton>
        <HoldButton flags={flags} flag="attack" label="حمله" className="game-key attack">
          ⚡
        </HoldButton>
        <HoldButton flags={flags} flag="jump" className="game-key jump">
          پرش
        </HoldButton>
      </div>
    </div>
  );
