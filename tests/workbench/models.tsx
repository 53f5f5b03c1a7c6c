import type { ReactNode } from 'react';
import { ACCESSORIES, BODY_SHAPES, EXPRESSIONS } from '../../src/customize/catalogue.ts';
import {
  DEFAULT_ROBOT_CUSTOMIZATION,
  type RobotCustomization,
} from '../../src/customize/robot-look.ts';
import { RobotFigure } from '../../src/models3d/robot/RobotModel.tsx';

const robots = (field: keyof RobotCustomization, table: readonly { readonly id: string }[]) =>
  Object.fromEntries(
    table.map(({ id }): [string, ReactNode] => [
      `robot ${field} ${id}`,
      <RobotFigure key={id} look={{ ...DEFAULT_ROBOT_CUSTOMIZATION, [field]: id }} />,
    ]),
  );

/** What the `models` stage shows, by name. A new model is a line here. */
export const MODELS: Readonly<Record<string, ReactNode>> = {
  ...robots('bodyShape', BODY_SHAPES),
  ...robots('expression', EXPRESSIONS),
  ...robots('accessory', ACCESSORIES),
};
