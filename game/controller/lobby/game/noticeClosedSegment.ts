import { facade } from '#engine/framework/Facade';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';

/** Stops play if time ran out where no event could do it: in the background, or while the segment was being joined. */
export function noticeClosedSegment(): void {
  const contests = facade.retrieveProxy(ContestProxy);
  const contest = contests.getCurrentContest();
  const segment = contests.getCurrentContestSegment();
  if (!contest || !segment || facade.retrieveProxy(GameProxy).gameStopped) return;
  if (!segment.closed && !contest.finished) return;
  const matchOver = contest.finished || segment === contest.getLastSegment();
  const reason = contests.createSegmentCloseData(matchOver, segment.isPenalty);
  facade.sendNotification(LobbySceneNotifications.Game.TIME_OVER, reason);
}
