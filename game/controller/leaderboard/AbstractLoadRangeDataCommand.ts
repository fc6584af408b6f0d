import type { Notification } from '#engine/framework/Notification';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { runScenario, showLoadingOverlay } from '#game/model/actions/steps';
import type { RankRange } from '#game/model/leaderboard/vo/RankRange';
import { UserInputCommand } from '../core/UserInputCommand';

/** Fetches the range at which a ranking was scrolled to its end, under the loading overlay. */
export abstract class AbstractLoadRangeDataCommand extends UserInputCommand<RankRange> {
  protected abstract readonly scenarioName: string;
  /** What brings a range to the list. */
  protected abstract readonly setRangeNotification: string;

  protected abstract createRequestStep(range: RankRange): ModelAction;

  protected handledExecute({ body: range }: Notification<RankRange>): void {
    runScenario({
      name: this.scenarioName,
      steps: [showLoadingOverlay(), this.createRequestStep(range)],
    });
  }

  /** The list asks for nothing more until it has an answer. */
  protected override handleExecuteFail(): void {
    this.sendNotification<string>(this.setRangeNotification, { lines: [] });
  }
}
