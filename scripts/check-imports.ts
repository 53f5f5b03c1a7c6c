import { posix } from 'node:path';
import { fileURLToPath } from 'node:url';
import { readSources, reportFaults } from './sources.ts';

/**
 * Enforces the order of the folders: each one in `src/` imports only from those below it, data and
 * rules never import components, and what must run without a page stays free of one.
 */

/** The rungs of `src/`, the lowest first. Folders on one rung don't know each other. */
const LADDER: readonly (readonly string[])[] = [
  ['kit'],
  ['engine'],
  ['content'],
  ['progress'],
  ['looks'],
  ['account'],
  ['models3d'],
  ['celebration'],
  ['editor'],
  ['world'],
  ['customizer'],
  ['lesson'],
  ['gamekit'],
  ['story', 'forest', 'minigames', 'adventure3d', 'fights3d', 'action3d'],
  ['classroom'],
  ['hub'],
  ['app'],
  ['main.tsx'],
];

/** These run under plain Node. */
const WITHOUT_PAGE = ['engine', 'content'];
const PAGE_PACKAGES = /^(react|react-dom|pixi\.js|three|@react-three)(\/|$)/;

const IMPORT = /^\s*(?:import|export)\b[^'"]*?['"]([^'"]+)['"]|\bimport\(\s*['"]([^'"]+)['"]/gm;

const rungOf = (folder: string): number => LADDER.findIndex((folders) => folders.includes(folder));

/** What is wrong with an import of a file, whose path starts below `src/`. */
export function importFault(file: string, named: string): string | undefined {
  const folder = file.split('/')[0]!;
  if (!named.startsWith('.')) {
    return WITHOUT_PAGE.includes(folder) && PAGE_PACKAGES.test(named)
      ? `${folder} runs under plain Node: no page, no React, no renderer`
      : undefined;
  }
  const isTest = /\.test\.tsx?$/.test(file);
  const target = posix.join(posix.dirname(file), named);
  if (target.startsWith('..')) {
    const isCode = /\.tsx?$/.test(target) && !isTest;
    return isCode ? 'src knows nothing of the code beside it' : undefined;
  }
  if (file.endsWith('.ts') && target.endsWith('.tsx') && !isTest) {
    return 'a .ts file holds data, rules or stores and never imports a component';
  }
  const other = target.split('/')[0]!;
  if (other === folder || /\.css$/.test(other)) return undefined;
  const [own, its] = [rungOf(folder), rungOf(other)];
  if (own < 0 || its < 0) return 'a folder without a rung: give it one in LADDER';
  if (its > own) return `${other} stands above ${folder}: take a prop or a callback`;
  if (its === own) return `${folder} and ${other} share a rung: put what both need below it`;
  return undefined;
}

/** The imports that go where they mustn't, a line each. */
function findFaults(texts: ReadonlyMap<string, string>): string[] {
  return [...texts].flatMap(([path, text]) =>
    [...text.matchAll(IMPORT)].flatMap(([, plain, lazy]) => {
      const named = (plain ?? lazy)!;
      const fault = importFault(path, named);
      return fault ? [`src/${path} imports ${named}: ${fault}`] : [];
    }),
  );
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  reportFaults(findFaults(readSources((path) => /\.tsx?$/.test(path))));
}
