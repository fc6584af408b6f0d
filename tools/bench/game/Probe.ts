import { GlCounter } from './GlCounter';
import { Pilot } from './Pilot';
import { Stepper } from './Stepper';

/** The bench's hands and instruments inside the page of the built game. */
export class Probe {
  readonly stepper: Stepper;
  readonly pilot: Pilot;
  readonly gl: GlCounter;

  constructor({ engine, moveWorld }: Window) {
    this.stepper = new Stepper(engine, moveWorld);
    this.pilot = new Pilot(engine, (milliseconds) => this.stepper.hurry(milliseconds));
    this.gl = new GlCounter(engine.renderer.gl, () => this.stepper.isHurrying);
  }
}
