import { useId } from 'react';
import type { TeamPlayer } from './players.ts';

interface Props {
  player: Pick<TeamPlayer, 'hue'>;
  size?: number;
}

/** Bexi in a player's colour. */
export const TeamRobotIcon = ({ player: { hue }, size = 30 }: Props) => (
  <img
    src="sprites/robot.svg"
    alt=""
    draggable={false}
    style={{ width: `${size / 16}rem`, height: `${size / 16}rem`, filter: `hue-rotate(${hue}deg)` }}
  />
);

interface BoardRobotProps extends Pick<TeamPlayer, 'hue'> {
  /** In the units of the board. */
  size: number;
}

/** The same on a board, around (0, 0): Safari ignores `hue-rotate()` inside an SVG. */
export function BoardRobot({ hue, size }: BoardRobotProps) {
  const filterId = useId();
  return (
    <>
      <filter id={filterId} colorInterpolationFilters="sRGB">
        <feColorMatrix type="hueRotate" values={`${hue}`} />
      </filter>
      <image
        href="sprites/robot.svg"
        x={-0.5 * size}
        y={-0.54 * size}
        width={size}
        height={size}
        filter={`url(#${filterId})`}
      />
    </>
  );
}
