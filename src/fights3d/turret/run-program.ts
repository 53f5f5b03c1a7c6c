import { parseProgram } from '../../engine/parser.ts';
import { ProgramTextError } from '../../engine/program-errors.ts';
import type { BilingualText } from '../../kit/text.ts';
import {
  newRunContext,
  runTurretStatements,
  type TurretAction,
  TurretError,
} from './interpreter.ts';
import { positiveModulo, TURRET_LANE_YAWS, turretLaneLeftOf, turretLaneRightOf } from './lanes.ts';
import type { TurretFightState, TurretProgram } from './state.ts';
import { TURRET_LOG } from './texts.ts';
import { isComing, turretLaneHasEnemy } from './waves.ts';

/** The child's program turns the turret and fires, while the fight goes on. */

/** How long the turret takes for each step of the program. */
const STEP_SECONDS = { shoot: 0.35, left: 0.25, right: 0.25, tick: 0.1 };
const MOST_STEPS_A_FRAME = 12;
/** A program that hasn't fired for so long while bots were coming gets a hint. */
const STUCK_SECONDS = 6;

export const createTurretProgram = (): TurretProgram => ({
  gen: null,
  running: false,
  timer: 0,
  lastAction: null,
  noShotT: 0,
  stuck: false,
});

/** Begins a program from its first statement; one that can't be read changes nothing. */
export function startTurretProgram(
  text: string,
  state: TurretFightState,
): { ok: boolean; log: BilingualText } {
  try {
    const program = parseProgram(text);
    if (program.length === 0) return { ok: false, log: TURRET_LOG.empty };
    const lanes = {
      front: () => state.lane,
      left: () => turretLaneLeftOf(state.lane),
      right: () => turretLaneRightOf(state.lane),
    };
    const context = newRunContext((side) => turretLaneHasEnemy(state, lanes[side]()));
    const gen = runTurretStatements(program, context);
    state.prog = { ...createTurretProgram(), gen, running: true };
    return { ok: true, log: TURRET_LOG.started };
  } catch (error) {
    if (!(error instanceof ProgramTextError)) return { ok: false, log: TURRET_LOG.unreadable };
    const { line, msgFa: fa, msgEn: en } = error;
    return { ok: false, log: TURRET_LOG.atLine(line, { fa, en }) };
  }
}

export function stopTurretProgram({ prog }: TurretFightState): void {
  Object.assign(prog, { gen: null, running: false, lastAction: null });
}

export function stepTurretProgram(state: TurretFightState): void {
  const { prog, events } = state;
  let step: IteratorResult<TurretAction, void> | undefined;
  try {
    step = prog.gen?.next();
  } catch (error) {
    prog.gen = null;
    prog.running = false;
    events.push(
      error instanceof TurretError ? TURRET_LOG.atLine(error.line, error.text) : TURRET_LOG.crashed,
    );
    return;
  }
  if (!step || step.done) {
    stopTurretProgram(state);
    if (step) events.push(TURRET_LOG.ended);
    return;
  }
  const { kind } = step.value;
  prog.lastAction = kind;
  prog.timer += STEP_SECONDS[kind];
  if (kind === 'shoot') {
    prog.noShotT = 0;
    prog.stuck = false;
    state.recoil = 1;
    const bolt = state.bolts.find(({ alive }) => !alive);
    if (bolt) Object.assign(bolt, { alive: true, lane: state.lane, dist: 1.6 });
  } else if (kind !== 'tick') {
    turn(state, kind);
  }
}

/** Left always turns anticlockwise, seen from above, even if that leads through the back. */
function turn(state: TurretFightState, side: 'left' | 'right'): void {
  state.lane = (side === 'left' ? turretLaneLeftOf : turretLaneRightOf)(state.lane);
  const whole = 2 * Math.PI;
  let way = TURRET_LANE_YAWS[state.lane] - positiveModulo(state.barrelTarget, whole);
  if (side === 'left' && way <= 0.001) way += whole;
  if (side === 'right' && way >= -0.001) way -= whole;
  state.barrelTarget += way;
}

/** Takes the steps that are due. */
export function runTurretProgram(state: TurretFightState, dt: number): void {
  const { prog } = state;
  prog.timer -= dt;
  for (let step = 0; step < MOST_STEPS_A_FRAME && prog.running && prog.timer <= 0; step++) {
    stepTurretProgram(state);
  }
  if (!state.bots.some(isComing)) {
    prog.noShotT = 0;
    return;
  }
  prog.noShotT += dt;
  if (prog.noShotT > STUCK_SECONDS) prog.stuck = true;
}
