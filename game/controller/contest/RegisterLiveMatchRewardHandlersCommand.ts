/*
 * Goes through the held contests and registers a live reward handler, keyed by match id and given
 * the match start, where one is due.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { ContestLiveRewardHandlerProxy } from '#game/model/startBonus/ContestLiveRewardHandlerProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

/** Arms the start bonus of every match that still offers one. */
export class RegisterLiveMatchRewardHandlersCommand extends SimpleCommand {
  execute(): void {
    const handlers = this.facade.retrieveProxy(ContestLiveRewardHandlerProxy);
    const tutorial = this.facade.retrieveProxy(TutorialProxy);
    for (const { matchId, matchStart, finished, liveRewardAvailable } of this.facade.retrieveProxy(ContestProxy)
      .contests) {
      // Tutorial matches, finished matches and those without an available reward are passed over.
      if (tutorial.isTutorialMatch(matchId) || finished || !liveRewardAvailable) continue;
      // The check makes the command repeatable: a match that already has a handler keeps it.
      if (!handlers.hasHandler(matchId)) handlers.registerHandler(matchId, matchStart);
    }
  }
}
