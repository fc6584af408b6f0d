import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';

/** Nothing is shown: the next registration pass asks again. */
export class HandleMatchLiveRewardCheckFailedCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(ContestProxy).contestLiveRewardClaimingId = undefined;
  }
}
