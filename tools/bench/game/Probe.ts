import { takeCensus } from './census';
import { GlCounter } from './GlCounter';
import { Pilot } from './Pilot';
import { Stepper } from './Stepper';

const FRAME = 1000 / 60;

/** What one frame has cost. */
export interface Frame {
  /** Milliseconds of script: the frame itself, its timers, and what the network has brought since the last one. */
  script: number;
  /** 0 if no picture was drawn. */
  drawCalls: number;
}

/** The bench's hands and instruments inside the page of the built game. */
export class Probe {
  readonly stepper: Stepper;
  readonly pilot: Pilot;
  readonly gl: GlCounter;
  private script = 0;
  /** Of timed calls inside each other; the outermost counts. */
  private depth = 0;

  constructor({ engine, facade, moveWorld }: Window) {
    this.stepper = new Stepper(engine, moveWorld);
    this.pilot = new Pilot(engine, facade, (milliseconds) => this.stepper.hurry(milliseconds));
    this.gl = new GlCounter(engine.renderer.gl, () => this.stepper.isHurrying);
    const send = facade.sendNotification.bind(facade);
    facade.sendNotification = (...notification) => this.timed(() => send(...notification));
  }

  /** Plays at the screen's pace. Every call reaches WebGL, but no pixel is filled: here the processor would do that. */
  async watch(seconds: number): Promise<Frame[]> {
    const { gl } = window.engine.renderer;
    gl.enable(gl.RASTERIZER_DISCARD);
    const frames: Frame[] = [];
    while (frames.length < seconds * 60) {
      this.script = this.gl.drawCalls = 0;
      await this.stepper.catchUp();
      await new Promise(requestAnimationFrame);
      this.timed(() => this.stepper.frame(FRAME));
      frames.push({ script: this.script, drawCalls: this.gl.drawCalls });
    }
    gl.disable(gl.RASTERIZER_DISCARD);
    return frames;
  }

  /** Plays sixty frames a second as fast as it can, and gives the number of pictures. */
  async rush(seconds: number): Promise<number> {
    const { renderer } = window.engine;
    const before = renderer.pictureCount;
    for (let second = 0; second < seconds; second++) await this.stepper.hurry(1000, 60);
    return renderer.pictureCount - before;
  }

  takeCensus(): Record<string, number> {
    return { ...takeCensus(window.engine, window.facade, this.stepper.clock), textures: this.gl.textures };
  }

  private timed(work: () => void): void {
    this.depth++;
    const start = performance.now();
    try {
      work();
    } finally {
      if (--this.depth === 0) this.script += performance.now() - start;
    }
  }
}
