import { SequenceViewAction } from './SequenceViewAction';

/** A sequence that starts over instead of completing, until it is stopped. */
export class LoopViewAction extends SequenceViewAction {
  private starting = false;

  protected override startAnimation(): void {
    this.starting = true;
    try {
      super.startAnimation();
    } finally {
      this.starting = false;
    }
  }

  protected override onAnimationComplete(): void {
    if (this.starting) {
      console.error('A loop of view actions that never waits has been stopped');
      this.stop();
    } else this.startAnimation();
  }
}
