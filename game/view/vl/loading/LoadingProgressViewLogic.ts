/*
 * Shows the loading progress as a percentage bar with a description whose trailing dots change in
 * a loop. The loop writes the stored description plus the current dots to the label, so a new text
 * reaches the screen through it. It is stopped when the screen is hidden and started again when
 * the screen returns.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { LoopViewAction } from '#game/view/vl/actions/LoopViewAction';
import { run, wait } from '#game/view/vl/actions/viewSteps';
import { LabeledProgressBarViewLogic, Mode } from '#game/view/vl/progressBar/LabeledProgressBarViewLogic';
import { AbstractLoadingScreenViewLogic } from './AbstractLoadingScreenViewLogic';

const DESCRIPTION_DELAY = 1300;
const DESCRIPTION_STAGES = ['', '.', '..', '...'];

/** The loading bar, and what is being loaded with dots that keep coming. */
export class LoadingProgressViewLogic extends AbstractLoadingScreenViewLogic {
  readonly type = LoadingSceneScreenType.PROGRESS;

  private readonly label = this.viewData.requireComponent(Label, 'ProgressContainer/Description');
  private readonly bar = new LabeledProgressBarViewLogic(this.viewData.require('ProgressContainer'), Mode.PERCENTAGE, {
    carriage: true,
    maxValue: 100,
  });
  /**
   * Four stages give eight steps, each text followed by its pause, so one round waits 5200 in all.
   */
  private readonly dots = new LoopViewAction(
    DESCRIPTION_STAGES.flatMap((dots) => [run(() => this.showDescription(dots)), wait(DESCRIPTION_DELAY)]),
  );
  private description = '';

  constructor(node: Node) {
    super(node);
    // Set without animation, so the bar starts out empty.
    this.bar.updateValue(0);
  }

  updateProgress(percent: number): void {
    this.bar.updateValueAnimated(percent);
  }

  updateProgressDescription(text: string): void {
    this.description = text;
    // Restarted so that the new text need not wait for the current pause to end.
    this.dots.stop();
    this.dots.play();
  }

  override setActiveState(type: LoadingSceneScreenType | null): void {
    super.setActiveState(type);
    // The test for a running loop keeps a repeated call with the same type from restarting the
    // dots.
    if (!this.isActive) this.dots.stop();
    else if (!this.dots.isPlaying()) this.dots.play();
  }

  private showDescription(dots: string): void {
    this.label.string = this.description + dots;
  }
}
