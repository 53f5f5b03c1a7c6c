import type { BilingualText } from '../kit/text.ts';
import type { ActionResult } from './actions.ts';
import { announceCommand } from './announcer.ts';
import {
  evalBool,
  readNumericSensor,
  resolveNumber,
  type Scope,
  type Value,
} from './conditions.ts';
import { COLOR_NAME_TO_ID, DEFAULT_PAINT, type PaintColorId } from './paint-colors.ts';
import { ACTION_ERRORS, PROGRAM_ERRORS } from './program-errors.ts';
import {
  type ActionId,
  COMMAND_ALIASES,
  lowerLatin,
  PRINT_WORDS,
  START_PAINT_WORDS,
  STOP_PAINT_WORDS,
} from './program-words.ts';
import { RepaintPauses } from './repaint-pauses.ts';
import { ROBOT_COMMANDS } from './robot-commands.ts';
import type {
  CommandNode,
  ConditionNode,
  DefNode,
  Program,
  ProgramNode,
  ValueNode,
  WhileNode,
} from './syntax.ts';
import type { GridWorld } from './world.ts';
import type { WorldRenderer } from './world-renderer.ts';

/** The most rounds of one while loop. */
const MAX_LOOP_ITERATIONS = 1000;
/** A while loop that changes nothing for this many rounds ends quietly. */
const STAGNANT_ROUND_LIMIT = 3;
/** How deeply function calls may be nested. */
const MAX_CALL_DEPTH = 40;
/** The largest count of a command, as in `forward(3)`. */
const MAX_COMMAND_COUNT = 1000;

/** What a run tells its screen. */
export interface InterpreterHandlers {
  /** The program ran to its end; not called after a stop or an error. */
  onComplete?(): void;
  /** The run has failed and ends; called once at most. */
  onError?(message: BilingualText, line: number): void;
  onPrint?(text: string, line: number): void;
  /** Called before every single step of the robot; only paint has a colour. */
  onCommandStart?(action: ActionId, color: PaintColorId | undefined, line: number): void;
  /** A movement hit something; the run goes on. */
  onBump?(message: BilingualText, line: number): void;
  /** Called after every successful robot command; true ends the run, as on a mine. */
  onAfterCommand?(): boolean;
  /** False keeps a cell from being painted; erasing never asks. */
  canPaintAt?(x: number, y: number): boolean;
}

/**
 * A running part of a program. It yields an inner part or a promise, and goes on when that has
 * ended. So a command costs no promise unless the view animates it, and the call stack stays flat
 * however deeply blocks and calls are nested.
 */
type Part = Generator<Part | Promise<void>, void, void>;

/** Runs one program on one world, once. */
export class Interpreter implements Scope {
  readonly world: GridWorld;
  readonly renderer: WorldRenderer;
  readonly handlers: InterpreterHandlers;
  /** Set by a stop, an error or a screen that ended the run; nothing new starts then. */
  stopRequested = false;
  /** Shared by the whole run. Only parameters get their old values back after a call. */
  readonly variables = new Map<string, Value>();
  /** The child's own functions, by their names in lower case. */
  readonly functions = new Map<string, DefNode>();
  callDepth = 0;
  /** Between start_paint and stop_paint: the colour of every cell the robot enters. */
  autoPaintColor: PaintColorId | undefined;
  bumped = false;
  /** Counts the changes that the robot's place, facing and hand do not show. */
  sideEffects = 0;
  private readonly pauses = new RepaintPauses();

  constructor(world: GridWorld, renderer: WorldRenderer, handlers: InterpreterHandlers = {}) {
    this.world = world;
    this.renderer = renderer;
    this.handlers = handlers;
  }

  /** Runs the program; settles when it has ended, failed or been stopped. */
  async run(program: Program): Promise<void> {
    await this.execStatements(program);
    if (!this.stopRequested) this.handlers.onComplete?.();
  }

  /** Stops the run after the command under way and its animation; nothing more is reported. */
  stop(): void {
    this.stopRequested = true;
  }

  async execStatements(program: Program): Promise<void> {
    const open: Part[] = [this.statements(program)];
    while (open.length > 0) {
      const { done, value } = open[open.length - 1]!.next();
      if (done) open.pop();
      else if ('then' in value) await value;
      else open.push(value);
    }
  }

  execStatement(statement: ProgramNode): Promise<void> {
    return this.execStatements([statement]);
  }

  execCommand(command: CommandNode): Promise<void> {
    return this.execStatements([command]);
  }

  private *statements(program: Program): Part {
    for (const node of program) {
      if (this.pauses.isDue()) yield this.pauses.take();
      if (this.stopRequested) return;
      switch (node.kind) {
        case 'Command': {
          const rest = this.command(node);
          if (rest) yield* rest;
          break;
        }
        case 'Assign':
          this.assign(node.name, this.textOrVariable(node.value));
          break;
        case 'Repeat': {
          // However often it is repeated, an empty body does nothing.
          const rounds = node.body.length > 0 ? node.count : 0;
          for (let round = 0; round < rounds && !this.stopRequested; round++) {
            yield this.statements(node.body);
          }
          break;
        }
        case 'If': {
          const holds = this.evalBool(node.condition);
          if (holds) yield this.statements(node.thenBody);
          else if (holds === false && node.elseBody) yield this.statements(node.elseBody);
          break;
        }
        case 'While':
          yield* this.whileLoop(node);
          break;
        case 'Def':
          this.functions.set(lowerLatin(node.name), node);
          break;
      }
    }
  }

  private *whileLoop({ condition, body, line }: WhileNode): Part {
    let lastState = '';
    let unchangedRounds = 0;
    for (let round = 1; !this.stopRequested && this.evalBool(condition); round++) {
      const state = this.snapshotState();
      unchangedRounds = state === lastState ? unchangedRounds + 1 : 0;
      if (unchangedRounds === STAGNANT_ROUND_LIMIT) return;
      lastState = state;
      if (round > MAX_LOOP_ITERATIONS) {
        this.fail(PROGRAM_ERRORS.loopTooLong(MAX_LOOP_ITERATIONS), line);
        return;
      }
      yield this.statements(body);
    }
  }

  /** All that a while loop watches: while this stays the same, its rounds change nothing. */
  snapshotState(): string {
    const { position, direction, carrying } = this.world.robot;
    const hand = carrying ? 'h' : '-';
    return `${position.x},${position.y},${direction},${hand},${this.sideEffects}`;
  }

  /**
   * Runs a command at once if it takes no time; otherwise returns it as a part. The child's own
   * functions take precedence over every word of the language.
   */
  private command({ name, args, line }: CommandNode): Part | undefined {
    const word = lowerLatin(name);
    const called = this.functions.get(word);
    if (called) return this.call(called, name, args, line);

    const action = COMMAND_ALIASES.get(word);
    if (action === 'paint') {
      const color = this.paintColor(args[0], line);
      return color && this.robotCommand(action, color, 1, line);
    }
    if (action) return this.robotCommand(action, undefined, this.count(action, args), line);

    if (PRINT_WORDS.has(word)) this.print(args, line);
    else if (START_PAINT_WORDS.has(word)) this.startPainting(args[0], line);
    else if (STOP_PAINT_WORDS.has(word)) this.autoPaintColor = undefined;
    else this.fail(PROGRAM_ERRORS.unknownCommand(name), line);
    return undefined;
  }

  private *call(
    { params, body }: DefNode,
    name: string,
    args: readonly ValueNode[],
    line: number,
  ): Part {
    if (this.callDepth === MAX_CALL_DEPTH) {
      this.fail(PROGRAM_ERRORS.endlessRecursion(name), line);
      return;
    }
    // Every argument is read before the first parameter changes: `f(b, a)` inside `f(a, b)` swaps.
    const values = params.map((_, index) => this.argument(args[index]));
    const outerValues = params.map((param) => this.variables.get(param));
    this.setVariables(params, values);
    this.callDepth++;
    yield this.statements(body);
    this.callDepth--;
    this.setVariables(params, outerValues);
  }

  /** An argument's value, if any. Here a variable wins over a sensor of the same name. */
  private argument(node: ValueNode | undefined): Value | undefined {
    if (node?.kind !== 'Ident') return node?.value;
    const name = node.value;
    return this.variables.get(name) ?? readNumericSensor(this, name) ?? name;
  }

  private setVariables(names: readonly string[], values: readonly (Value | undefined)[]): void {
    for (const [index, name] of names.entries()) {
      const value = values[index];
      if (value === undefined) this.variables.delete(name);
      else this.variables.set(name, value);
    }
  }

  private assign(name: string, value: Value): void {
    if (this.variables.get(name) === value) return;
    this.variables.set(name, value);
    this.sideEffects++;
  }

  private print(args: readonly ValueNode[], line: number): void {
    this.handlers.onPrint?.(args.map((arg) => this.textOrVariable(arg)).join(' '), line);
    this.sideEffects++;
  }

  /** A name that is no variable stands for itself: `x = red`, `print(hello)`. */
  private textOrVariable({ kind, value }: ValueNode): Value {
    return kind === 'Ident' ? (this.variables.get(value) ?? value) : value;
  }

  private startPainting(arg: ValueNode | undefined, line: number): void {
    const color = !arg || arg.kind === 'Number' ? DEFAULT_PAINT : this.colorNamed(arg.value, line);
    if (!color) return;
    this.autoPaintColor = color;
    this.paintHere(color);
    ROBOT_COMMANDS.paint.show(this.renderer, this.world);
  }

  private paintColor(arg: ValueNode | undefined, line: number): PaintColorId | undefined {
    if (arg && arg.kind !== 'Number') return this.colorNamed(arg.value, line);
    this.fail(arg ? PROGRAM_ERRORS.invalidColor : PROGRAM_ERRORS.noColor, line);
    return undefined;
  }

  /** A colour word is never a variable. */
  private colorNamed(word: string, line: number): PaintColorId | undefined {
    const color = COLOR_NAME_TO_ID.get(word);
    if (!color) this.fail(PROGRAM_ERRORS.unknownColor(word), line);
    return color;
  }

  /** `forward(3)` takes three steps. Any command but a step or a turn happens once. */
  private count(action: ActionId, args: readonly ValueNode[]): number {
    const { kind } = ROBOT_COMMANDS[action];
    const [arg] = args;
    if (!arg || args.length > 1 || (kind !== 'step' && kind !== 'turn')) return 1;
    const count = arg.kind === 'Ident' ? this.resolveNumber(arg.value) : arg.value;
    return typeof count === 'number' && count > 0 && count <= MAX_COMMAND_COUNT ? count : 1;
  }

  private *robotCommand(
    action: ActionId,
    color: PaintColorId | undefined,
    count: number,
    line: number,
  ): Part {
    const { kind, act, show } = ROBOT_COMMANDS[action];
    const isMovement = kind === 'step' || kind === 'jump';
    for (let done = 0; done < count; done++) {
      if (this.pauses.isDue()) yield this.pauses.take();
      if (this.stopRequested) return;
      this.handlers.onCommandStart?.(action, color, line);
      announceCommand(action);

      const result = kind === 'painting' ? this.paintHere(color) : act(this.world);
      if (result.ok) {
        const animation = show(this.renderer, this.world);
        if (animation) yield animation;
        if (kind === 'handling') this.sideEffects++;
        if (isMovement) this.arrive();
        if (this.handlers.onAfterCommand?.()) this.stopRequested = true;
      } else if (isMovement) {
        this.bumped = true;
        const animation = this.renderer.animateBump(action === 'backward' ? action : 'forward');
        if (animation) yield animation;
        if (!this.stopRequested) this.handlers.onBump?.(ACTION_ERRORS[result.error], line);
      } else {
        const animation = this.renderer.animateBlocked();
        if (animation) yield animation;
        this.fail(ACTION_ERRORS[result.error], line);
      }
    }
  }

  private arrive(): void {
    this.bumped = false;
    if (!this.autoPaintColor) return;
    this.paintHere(this.autoPaintColor);
    this.renderer.refreshTiles();
  }

  /** Paints or erases the robot's cell. */
  paintHere(color: PaintColorId | undefined): ActionResult {
    const { x, y } = this.world.robot.position;
    if (color && this.handlers.canPaintAt?.(x, y) === false) return { ok: true };
    const before = this.world.getTile(x, y)?.paint;
    const result = ROBOT_COMMANDS[color ? 'paint' : 'erasePaint'].act(this.world, color);
    if (this.world.getTile(x, y)?.paint !== before) this.sideEffects++;
    return result;
  }

  /** Nothing when the condition names something unknown; the run has then failed. */
  evalBool(condition: ConditionNode): boolean | undefined {
    return evalBool(this, condition);
  }

  resolveNumber(name: string): number | undefined {
    return resolveNumber(this, name);
  }

  /** Ends the run with an error. Only the first one is reported, and none after a stop. */
  fail(message: BilingualText, line: number): void {
    if (this.stopRequested) return;
    this.handlers.onError?.(message, line);
    this.stopRequested = true;
  }
}
