import { Html } from '@react-three/drei';
import { useThree } from '@react-three/fiber';
import { useMemo } from 'react';
import { cutText } from '../../kit/text.ts';
import { hexColorOr } from '../../looks/hex-color.ts';
import { nameFontStyle } from '../../looks/robot-choices.ts';
import type { RobotCustomization } from '../../looks/robot-customization.ts';

const NAME_LENGTH = 24;
/** The only colour on offer that needs a light background. */
const DARK_NAME = '#0f172a';

/** How far the name is above the head's end. Any closer, it would cover the antenna's bulb. */
const NAME_ABOVE = 0.33;

interface Props {
  look: RobotCustomization;
  /** The end of the head or of the antenna on it. */
  headEnd: number;
  /** Another height for the name, where something stands in its way. */
  height?: number | undefined;
}

/** The robot's name above its head; nothing for a robot without one. */
export function RobotNameTag({ look, headEnd, height = headEnd + NAME_ABOVE }: Props) {
  const frame = useThree((state) => state.gl.domElement.parentElement!);
  // Without a fixed parent the tag moves to another one while it mounts, and loses its text.
  const portal = useMemo(() => ({ current: frame }), [frame]);
  const name = typeof look.robotName === 'string' ? look.robotName.trim() : '';
  if (!name) return null;
  const color = hexColorOr(look.nameColor, '#ffffff');
  const dark = color.toLowerCase() === DARK_NAME;
  const { css, weight } = nameFontStyle(look.nameFont);
  return (
    <Html
      portal={portal}
      position={[0, height, 0]}
      center
      distanceFactor={6}
      zIndexRange={[20, 0]}
      pointerEvents="none"
    >
      <p
        dir="auto"
        className="select-none whitespace-nowrap rounded-full px-2.5 py-0.5 text-[22px] leading-tight"
        style={{
          color,
          fontFamily: css,
          fontWeight: weight,
          background: dark ? 'rgba(255,255,255,.75)' : 'rgba(15,23,42,.55)',
          textShadow: dark ? 'none' : '0 1px 2px rgba(0,0,0,.6)',
        }}
      >
        {cutText(name, NAME_LENGTH)}
      </p>
    </Html>
  );
}
