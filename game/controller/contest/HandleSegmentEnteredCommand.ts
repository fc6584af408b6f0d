/*
 * Stores the opponent named in the answer to entering a match, and adds the quick match if the
 * answer carries one.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { EnterMatchResponseVO } from '#game/model/contest/vo/EnterMatchResponseVO';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';

export class HandleSegmentEnteredCommand extends SimpleCommand<EnterMatchResponseVO> {
  execute({ body: { opponent, quickMatchInfo } }: Notification<EnterMatchResponseVO>): void {
    // Assigned on every answer, so an earlier opponent does not linger.
    this.facade.retrieveProxy(ContestProxy).currentOpponentUserId = opponent;
    if (quickMatchInfo) this.facade.retrieveProxy(QuickMatchProxy).addMatch(quickMatchInfo);
  }
}
