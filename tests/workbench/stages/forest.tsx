/*
 * Starts the forest game at a chosen level and column. The level's start is changed while the
 * module loads, before the first render, and ForestGame gets no level as a prop.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { ForestGame } from '../../../src/forest/ForestScreen.tsx';
import { getForestLevel } from '../../../src/forest/levels/get-level.ts';
import { groundRow } from '../../../src/forest/rules/queries.ts';
import { useGamepadNavigation } from '../../../src/kit/gamepad.ts';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';

const search = new URLSearchParams(location.search);
/**
 * A missing parameter counts as 1, so a bare address means chapter 1, level 1, column 1.
 */
const numberOf = (name: string) => Number(search.get(name) ?? 1);

const level = getForestLevel(numberOf('chapter'), numberOf('level'));
const column = numberOf('at');
// Writes into the level object itself, not a copy; y is one less than the ground row of that
// column.
Object.assign(level, { start: { x: column, y: groundRow(level, column) - 1 } });

function Stage() {
  const { lang } = useI18n();
  useGamepadNavigation();
  return <ForestGame lang={lang} onExit={() => document.body.replaceChildren('out')} />;
}

/** The forest story; `&chapter=`, `&level=` and `&at=` name a level and the column it begins at. */
export default () => (
  <I18nProvider>
    <Stage />
  </I18nProvider>
);
