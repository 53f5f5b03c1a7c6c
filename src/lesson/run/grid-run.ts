import { Interpreter, type InterpreterHandlers } from '../../engine/interpreter.ts';
import { parseProgram } from '../../engine/parser.ts';
import { ProgramTextError } from '../../engine/program-errors.ts';
import type { Program } from '../../engine/syntax.ts';
import { GridWorld } from '../../engine/world.ts';
import type { WorldConfig } from '../../engine/world-config.ts';
import { NULL_RENDERER, type WorldRenderer } from '../../engine/world-renderer.ts';
import { LiveState } from '../../kit/live-state.ts';
import type { BilingualText, Lang } from '../../kit/text.ts';
import { loadRunSpeed, saveRunSpeed } from '../../looks/run-speed.ts';
import type { ViewCamera } from '../../world/camera.ts';
import type { GridRenderer } from '../../world/grid-renderer.ts';
import { CONSOLE_LINE_LIMIT, type ConsoleLine } from './console-line.ts';
import { isMiss, type RunEnd, type RunStatus } from './run-status.ts';

/** What a run, and the panels over its screen, ask of the view on its world. */
export interface RunView
  extends WorldRenderer,
    Pick<GridRenderer, 'setWorld' | 'setPaintGoal' | 'setSpeed' | 'exposeMines'>,
    Pick<GridRenderer, 'setCustomization' | 'setMapCustomization'> {
  readonly camera: Pick<ViewCamera, 'showFirstView' | 'setFollowRobot'>;
}

/** For browsers that can't draw the world: programs still run and are judged. */
export const NO_VIEW: RunView = {
  ...NULL_RENDERER,
  setWorld() {},
  setPaintGoal() {},
  setSpeed() {},
  exposeMines() {},
  setCustomization() {},
  setMapCustomization() {},
  camera: { showFirstView() {}, setFollowRobot() {} },
};

/** Where the speed of the runs is kept. */
export interface SpeedStore {
  load(): number;
  save(speed: number): void;
}

const DEVICE_SPEED: SpeedStore = { load: loadRunSpeed, save: saveRunSpeed };

/** What the screen provides; it is read again at every use. */
export interface RunHost<Win extends object = object> {
  /** What the fresh world of every run and every reset is built from. */
  readonly config: WorldConfig;
  /** The language of the console. */
  readonly lang: Lang;
  /**
   * Called at the end of every run that still counts: judges it, stores what it has earned, and
   * returns the resulting status.
   */
  finish(end: RunEnd): RunStatus<Win>;
  /** Called after each successful command; true ends the run, which is then judged as lost. */
  afterCommand?(world: GridWorld, view: RunView): boolean;
  onPrint?(text: string): void;
  /** By default, the device keeps the speed for all screens. */
  readonly speed?: SpeedStore;
  /** How long after a loss the world goes back to its start, while the message stays. */
  readonly lossPauseMs?: number;
}

export interface RunState<Win extends object = object> {
  readonly status: RunStatus<Win>;
  /** A run has solved the task since the screen opened. */
  readonly isSolved: boolean;
  readonly world: GridWorld;
  /** The program line (from 1) under way. */
  readonly line: number | null;
  /** What the robot last ran into since the run began. */
  readonly bump: BilingualText | null;
  /** The robot has not moved on since the last bump. */
  readonly bumped: boolean;
  readonly lines: readonly ConsoleLine[];
  readonly speed: number;
}

interface ActiveRun {
  /** Missing while the run waits for the one before it, or for the view. */
  interpreter?: Interpreter;
}

const speedStoreOf = ({ speed }: RunHost): SpeedStore => speed ?? DEVICE_SPEED;

const freshState = ({ config }: RunHost) => ({
  world: new GridWorld(config),
  line: null,
  bump: null,
  bumped: false,
  lines: [],
});

/**
 * Runs the programs of one screen on its grid world, one at a time. The latest request wins: a run
 * that was superseded by Run, by Reset or by leaving the screen changes and records nothing more,
 * and the next one waits until it has wound down.
 *
 *     const run = useGridRun({ config, lang, finish: (end) => failureOf(end, task) ?? success });
 *     const status = useRunState(run, (state) => state.status);
 *     ...
 *     <RunWorld run={run} mode={mode} />
 *     <RunProgram run={run} mode={mode} />
 *
 * The state changes many times a second while a program runs. So a screen hands the run down, and
 * each small component reads the one value that it shows.
 */
export class GridRun<Win extends object = object> extends LiveState<RunState<Win>> {
  host: RunHost<Win>;
  /** Missing until the view on the world is ready. */
  view: RunView | undefined;
  private onView: (() => void) | undefined;
  private active: ActiveRun | undefined;
  private woundDown: Promise<void> = Promise.resolve();
  /** The count never goes back, so that no two lines of a screen share an id. */
  private lineCount = 0;
  private frame: number | undefined;
  private renewal: ReturnType<typeof setTimeout> | undefined;

  constructor(host: RunHost<Win>) {
    super({
      ...freshState(host),
      status: { kind: 'idle' },
      isSolved: false,
      speed: speedStoreOf(host).load(),
    });
    this.host = host;
  }

  /** The view on the world is ready. */
  setView(view: RunView): void {
    this.view = view;
    view.setSpeed(this.state.speed);
    this.onView?.();
    this.set({});
  }

  /** Begins a run; does nothing while another is under way. */
  start(code: string): void {
    if (this.state.status.kind === 'running') return;
    this.abandon();
    this.view?.camera.setFollowRobot(true);
    let program: Program;
    try {
      program = parseProgram(code);
    } catch (error) {
      if (!(error instanceof ProgramTextError)) throw error;
      const { line, msgFa: fa, msgEn: en } = error;
      this.set({ line: null, status: { kind: 'error', line, msg: { fa, en } } });
      return;
    }
    this.set({ ...freshState(this.host), status: { kind: 'running' } });
    this.view?.setWorld(this.state.world);
    this.active = {};
    this.woundDown = this.perform(this.active, program, this.woundDown);
  }

  /** Ends the run after the command under way; it is then judged by what it has done. */
  stop(): void {
    if (this.state.status.kind !== 'running') return;
    if (this.active?.interpreter) this.active.interpreter.stop();
    else this.active = undefined;
    this.set({ status: { kind: 'goalMissed' } });
  }

  reset(): void {
    this.abandon();
    this.set({ ...freshState(this.host), status: { kind: 'idle' } });
    this.view?.setWorld(this.state.world);
  }

  /** Back from a success card to the screen as the run has left it. */
  stay(): void {
    this.set({ status: { kind: 'idle' } });
  }

  /** The program has changed: the message about the last run goes away. */
  forgetMiss(): void {
    if (isMiss(this.state.status)) this.stay();
  }

  /** Ends the run under way for good, without judging it. */
  abandon(): void {
    clearTimeout(this.renewal);
    this.active?.interpreter?.stop();
    this.active = undefined;
  }

  setSpeed(speed: number): void {
    speedStoreOf(this.host).save(speed);
    this.view?.setSpeed(speed);
    this.set({ speed });
  }

  log(kind: ConsoleLine['kind'], text: string, line: number): void {
    this.lineCount++;
    const lines = [...this.state.lines, { id: `c-${this.lineCount}`, kind, text, line }];
    this.set({ lines: lines.slice(-CONSOLE_LINE_LIMIT) });
  }

  clearConsole(): void {
    this.set({ lines: [] });
  }

  private async perform(run: ActiveRun, program: Program, earlier: Promise<void>): Promise<void> {
    await Promise.allSettled([earlier]);
    if (!this.view) {
      await new Promise<void>((resolve) => {
        this.onView = resolve;
      });
    }
    if (run !== this.active) return;
    const { world } = this.state;
    const view = this.view!;
    let lost = false;
    const interpreter = new Interpreter(world, view, {
      ...this.handlers,
      onAfterCommand: () => {
        lost = run === this.active && this.host.afterCommand?.(world, view) === true;
        return lost;
      },
    });
    run.interpreter = interpreter;
    await interpreter.run(program);
    if (run !== this.active) return;
    this.active = undefined;
    const { status } = this.state;
    const result = this.host.finish({ program, world, status, lost });
    const isSolved = this.state.isSolved || result.kind === 'success';
    this.set({ line: null, status: result, isSolved });
    if (result.kind === 'lost' && this.host.lossPauseMs !== undefined) {
      this.renewal = setTimeout(() => this.renewWorld(), this.host.lossPauseMs);
    }
  }

  private renewWorld(): void {
    this.set({ world: new GridWorld(this.host.config) });
    this.view?.setWorld(this.state.world);
  }

  /** What the interpreter reports; once it is asked to stop, it calls none of these. */
  private readonly handlers: InterpreterHandlers = {
    onCommandStart: (action, _color, line) => {
      const moves = action === 'forward' || action === 'backward';
      this.set({ line, bumped: !moves && this.state.bumped });
    },
    onBump: (message, line) => {
      this.set({ bump: message, bumped: true });
      this.log('bump', message[this.host.lang], line);
    },
    onError: (message, line) => {
      this.set({ status: { kind: 'error', line, msg: message } });
      this.log('error', message[this.host.lang], line);
    },
    onPrint: (text, line) => {
      this.log('print', text, line);
      this.host.onPrint?.(text);
    },
  };

  /** Once a frame: a loop that only prints changes the state thousands of times a second. */
  protected override tell(): void {
    this.frame ??= requestAnimationFrame(() => {
      this.frame = undefined;
      super.tell();
    });
  }
}
