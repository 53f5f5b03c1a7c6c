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
