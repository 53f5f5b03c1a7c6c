import type { ReactNode } from 'react';
import * as animals from '../../src/action3d/island/models/animals.ts';
import { ARROW } from '../../src/action3d/island/models/arrow.ts';
import { BOULDER_BY_HP } from '../../src/action3d/island/models/boulder.ts';
import { TOKENS } from '../../src/action3d/island/models/code-lines.ts';
import * as gate from '../../src/action3d/island/models/gate.ts';
import * as jungle from '../../src/action3d/island/models/jungle.ts';
import * as landmarks from '../../src/action3d/island/models/landmarks.ts';
import { Model } from '../../src/models3d/parts/Model.tsx';
import type { Part } from '../../src/models3d/parts/part.ts';

const named = (title: string, tables: object) =>
  Object.entries(tables)
    .filter((entry): entry is [string, readonly Part[]] => Array.isArray(entry[1]))
    .filter(([name]) => name !== 'TERRACES')
    .map(([name, parts]): [string, ReactNode] => [
      `island ${title} ${name.toLowerCase()}`,
      <Model key={name} parts={parts} />,
    ]);

/** What the variable island adds to the `models` stage. */
export const ISLAND_MODELS: Readonly<Record<string, ReactNode>> = Object.fromEntries([
  ...named('land', landmarks),
  ...named('terrace', { ...landmarks.TERRACES }),
  ...named('animal', animals),
  ...named('boulder', BOULDER_BY_HP),
  ...named('gate', gate),
  ...named('far', jungle),
  ...named('token', { ...TOKENS, ARROW }),
]);
