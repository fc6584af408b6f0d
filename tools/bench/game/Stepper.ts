import type { Engine } from '#engine/core/Engine';
import { ManualClock } from '#engine/headless/ManualClock';

/** The back-end's world moves by the second. */
const WORLD_STEP = 1000;

/** Five frames a second make the same game, and a cheap one. A long wait needs fewer still. */
export const fewFramesFor = (milliseconds: number): number => Math.min(Math.ceil(milliseconds / 200), 30);

/** Takes the clock and the frames over from the page, so that the game goes the same way on a slow machine. */
export class Stepper {
  /** Whether the frames are only played to get somewhere, so that nobody needs their pictures. */
  isHurrying = false;
  readonly clock = new ManualClock(Date.now());
  private readonly runFrame: () => void;
  private readonly requests = new Set<Promise<unknown>>();
  private worldDate = 0;

  /** @param moveWorld brings the back-end to a date */
  constructor(
    private readonly engine: Engine,
    private readonly moveWorld: (date: number) => Promise<void>,
  ) {
    const { clock } = this;
    clock.advanceTo(engine.clock.now());
    clock.setDate(Date.now());
    // The engine's services hold the clock itself, so it stays and gets other methods.
    Object.assign(engine.clock, {
      now: clock.now.bind(clock),
      date: clock.date.bind(clock),
      after: clock.after.bind(clock),
      every: clock.every.bind(clock),
    });
    this.runFrame = engine.frame.bind(engine);
    engine.frame = () => {};
    this.watchRequests();
  }

  /** One frame, with the timers that are due before it. */
  frame(milliseconds: number): void {
    this.clock.advanceTo(this.clock.now() + milliseconds);
    this.runFrame();
  }

  /** The clock must outrun neither the back-end nor a load. */
  async catchUp(): Promise<void> {
    const date = this.clock.date();
    if (date - this.worldDate >= WORLD_STEP) {
      this.worldDate = date;
      await this.moveWorld(date);
    }
    await Promise.all([this.engine.assets.idle(), ...this.requests]);
  }

  async hurry(milliseconds: number, frames = fewFramesFor(milliseconds)): Promise<void> {
    this.isHurrying = true;
    for (let frame = 0; frame < frames; frame++) {
      await this.catchUp();
      this.frame(milliseconds / frames);
    }
    this.isHurrying = false;
  }

  private watchRequests(): void {
    const send = window.fetch.bind(window);
    window.fetch = (...request) => {
      const answer = send(...request);
      const body = answer.then((response) => response.clone().arrayBuffer());
      const settled: Promise<unknown> = Promise.allSettled([body]).then(() => this.requests.delete(settled));
      this.requests.add(settled);
      return answer;
    };
  }
}
