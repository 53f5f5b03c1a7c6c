import { LiveState } from '../kit/live-state.ts';
import { type BodyDesign, DEFAULT_BODY_DESIGN, normalizeBodyDesign } from '../looks/body-design.ts';
import { renderBodyTexture } from '../looks/body-texture.ts';
import {
  DEFAULT_MAP_CUSTOMIZATION,
  loadMapCustomization,
  type MapCustomization,
  saveMapCustomization,
} from '../looks/map-customization.ts';
import { shownTint } from '../looks/robot-colors.ts';
import {
  DEFAULT_ROBOT_CUSTOMIZATION,
  loadRobotCustomization,
  type RobotCustomization,
  saveRobotCustomization,
} from '../looks/robot-customization.ts';

/** The robot and the map as the child is trying them on. */
export interface Looks {
  readonly robot: RobotCustomization;
  readonly map: MapCustomization;
}

/** A world that shows the looks while they are being changed; every `GridRenderer` is one. */
export interface LookView {
  setCustomization(robot: RobotCustomization): void;
  setMapCustomization(map: MapCustomization): void;
}

/** Any stored field may be damaged. All but one must be strings; others count as missing. */
function storedRobot(): RobotCustomization {
  const fields = Object.entries(loadRobotCustomization());
  const sound = fields.filter(
    ([name, value]) => name === 'bodyDesign' || typeof value === 'string',
  );
  return { ...DEFAULT_ROBOT_CUSTOMIZATION, ...Object.fromEntries(sound) };
}

const storedLooks = (): Looks => ({ robot: storedRobot(), map: loadMapCustomization() });

/** The design on a robot's body; by default a plain one in the robot's own colour. */
export const designOf = ({
  bodyDesign,
  bodyTint,
}: Pick<RobotCustomization, 'bodyDesign' | 'bodyTint'>): BodyDesign =>
  bodyDesign ? normalizeBodyDesign(bodyDesign) : plainDesign(bodyTint);

/** An empty design in the body's colour, so that a first sticker changes nothing around it. */
export const plainDesign = (bodyTint: string): BodyDesign => ({
  ...DEFAULT_BODY_DESIGN,
  color1: shownTint(bodyTint),
  drawing: undefined,
  image: undefined,
});

/** How long the child must have stopped drawing before the texture is made. */
const TEXTURE_DELAY_MS = 120;

/**
 * The looks being edited in the customizer. Each change shows at once on every view; the device
 * keeps them only when they are saved. The code editor's look isn't part of it: that is kept at once.
 */
export class LookDraft extends LiveState<Looks> {
  /** As the device holds them. */
  private kept = this.state;
  private readonly views = new Set<LookView>();

  /** The design that the body texture shows; another one waits for its texture. */
  private textured = this.state.robot.bodyDesign;
  private textureTimer: ReturnType<typeof setTimeout> | undefined;
  /** Pictures that are still being read. */
  private readonly pictures = new Set<Promise<unknown>>();
  private hasLeft = false;

  constructor() {
    super(storedLooks());
  }

  /** Shows the looks on a view until the returned function is called. */
  show(view: LookView): () => void {
    this.views.add(view);
    dress(view, this.state);
    return () => this.views.delete(view);
  }

  changeRobot(change: Partial<RobotCustomization>): void {
    this.set({ robot: { ...this.state.robot, ...change } });
    for (const view of this.views) view.setCustomization(this.state.robot);
  }

  /** Changes the body's colour, and that of the design on it if the two were the same. */
  changeTint(bodyTint: string): void {
    const { bodyDesign, bodyTint: before } = this.state.robot;
    this.changeRobot({ bodyTint });
    if (bodyDesign?.color1 === shownTint(before))
      this.changeDesign({ color1: shownTint(bodyTint) });
  }

  changeMap(change: Partial<MapCustomization>): void {
    this.set({ map: { ...this.state.map, ...change } });
    for (const view of this.views) view.setMapCustomization(this.state.map);
  }

  /** Changes what is on the robot's body. The views show it as soon as its texture is made. */
  changeDesign(change: Partial<BodyDesign>): void {
    const { robot } = this.state;
    const bodyDesign = normalizeBodyDesign({ ...designOf(robot), ...change });
    this.set({ robot: { ...robot, bodyDesign } });
    clearTimeout(this.textureTimer);
    this.textureTimer = setTimeout(() => this.makeTexture(), TEXTURE_DELAY_MS);
  }

  /** Puts on a picture that the child has chosen, once it is read. Saving waits for it. */
  async take(picture: Promise<string>, wear: (url: string) => void): Promise<void> {
    const worn = picture.then(wear);
    this.pictures.add(worn);
    try {
      await worn;
    } finally {
      this.pictures.delete(worn);
    }
  }

  private async makeTexture(): Promise<void> {
    clearTimeout(this.textureTimer);
    const { bodyDesign } = this.state.robot;
    const bodyTexture = await renderBodyTexture(bodyDesign);
    if (bodyDesign !== this.state.robot.bodyDesign) return;
    this.textured = bodyDesign;
    this.changeRobot({ bodyTexture });
  }

  /** Whether something would be lost by leaving. */
  get isChanged(): boolean {
    return JSON.stringify(this.state) !== JSON.stringify(this.kept);
  }

  /** Whether there is nothing to reset. */
  get isPlain(): boolean {
    return (
      isAsAtFirst(this.state.robot, DEFAULT_ROBOT_CUSTOMIZATION) &&
      isAsAtFirst(this.state.map, DEFAULT_MAP_CUSTOMIZATION)
    );
  }

  /**
   * Keeps the looks on this device: both of them or, where there is no room, neither. Undefined when
   * the child has left while a picture was still being read; then nothing is kept.
   */
  async save(): Promise<boolean | undefined> {
    await Promise.allSettled(this.pictures);
    while (this.state.robot.bodyDesign !== this.textured) await this.makeTexture();
    return this.hasLeft ? undefined : this.store();
  }

  /** Restores how everything looked at first, and saves that at once. */
  reset(): boolean {
    this.set({ robot: DEFAULT_ROBOT_CUSTOMIZATION, map: DEFAULT_MAP_CUSTOMIZATION });
    this.textured = undefined;
    for (const view of this.views) dress(view, this.state);
    return this.store();
  }

  private store(): boolean {
    const { robot, map } = this.state;
    const stored = storedLooks();
    // The map is saved first: only the robot's look is announced, and listeners then read both.
    if (saveMapCustomization(map) && saveRobotCustomization(robot)) {
      this.kept = this.state;
      return true;
    }
    saveMapCustomization(stored.map);
    saveRobotCustomization(stored.robot);
    // Views that heard the announcement have gone back to the stored looks.
    for (const view of this.views) dress(view, this.state);
    return false;
  }

  /** Ends the draft and gives the views the stored looks back. */
  leave(): void {
    this.hasLeft = true;
    clearTimeout(this.textureTimer);
    const stored = storedLooks();
    for (const view of this.views) dress(view, stored);
    this.views.clear();
  }
}

/** Whether a look is still the first one, whose missing fields count as "none". */
const isAsAtFirst = <Look extends object>(look: Look, first: Look): boolean =>
  Object.entries(look).every(
    ([field, value]) => value === undefined || value === (first[field as keyof Look] ?? 'none'),
  );

function dress(view: LookView, { robot, map }: Looks): void {
  view.setCustomization(robot);
  view.setMapCustomization(map);
}
