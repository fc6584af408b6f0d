/*
 * Shared last step of applying and cancelling: it first writes the outcome into the proxies, then
 * notifies the views.
 */
import { facade } from '#engine/framework/Facade';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';

/** Marks the one team that is applied to now, if any, takes over the server's figures, and shows all that. */
export function showApplicationState(answer: TeamApplicationResponseVO | null, pendingTeamId?: string): void {
  const teams = facade.retrieveProxy(TeamProxy);
  // Comes before the new mark is set, so that the team applied to before does not stay marked
  // beside it, and the new mark is not removed again.
  teams.removeApplication();
  const pending = teams.getTeam(pendingTeamId);
  if (pending) pending.approvalPending = true;
  if (answer) facade.retrieveProxy(TransferWindowProxy).setFreeTransfers(answer);
  // The stored balance and the counter below use this same adjusted value. An answer without gold
  // leaves both as they are.
  const gold = answer?.gold && facade.retrieveProxy(LevelProxy).withoutReward(answer.gold);
  if (gold) facade.retrieveProxy(ScoreProxy).setGoodsBalance(GoodsType.GOLD, gold.value);

  // Sent only after all the proxies are written, so that listeners who read from them find the new
  // state.
  facade.sendNotification(TeamNotifications.UPDATE_TEAM_SELECTION);
  facade.sendNotification(TeamTransferNotifications.UPDATE_HEADER);
  facade.sendNotification(TeamNotifications.UPDATE_PRICE);
  if (gold) facade.sendNotification(ScoreNotifications.UPDATE_COUNTER, gold);
}
