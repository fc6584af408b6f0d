/*
 * Shared last step of the commands for a finished match and a closed segment, which differ in the
 * reason they pass.
 */
import { facade } from '#engine/framework/Facade';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import type { FinishSegmentVO } from '#game/model/game/vo/FinishSegmentVO';
import type { SegmentsEventJson } from '#game/model/network/wire/socket';

/** Segments of a match have ended: play stops if the player is in one of them. */
export function endPlay({ contestId, segments }: SegmentsEventJson, reason: FinishSegmentVO): void {
  const contests = facade.retrieveProxy(ContestProxy);
  // Events of other matches leave the open match screen and the game alone.
  if (!contests.isCurrentMatch(contestId)) return;
  facade.sendNotification(LobbySceneNotifications.MatchScreen.UPDATE_SEGMENTS);
  // The segment list is refreshed in any case, but TIME_OVER needs the current segment among the
  // ended ones; a missing list ends nothing.
  if (segments?.some(({ segmentId }) => contests.isCurrentSegment(contestId, segmentId))) {
    facade.sendNotification(LobbySceneNotifications.Game.TIME_OVER, reason);
  }
}
