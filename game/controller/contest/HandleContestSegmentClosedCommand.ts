/*
 * Handles the end of one or more segments while the match itself may go on. It refreshes the
 * messages of the closed segments, appends extra time if the event brings it, and then lets
 * endPlay stop the game if the player is in a closed segment.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { ContestSegmentVO } from '#game/model/contest/vo/ContestSegmentVO';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { ExtraTimeJson, ServerEvents } from '#game/model/network/wire/socket';
import { endPlay } from './endPlay';

type Payload = ServerEvents['contestSegmentClosed'];

export class HandleContestSegmentClosedCommand extends SimpleCommand<Payload> {
  execute({ body: event }: Notification<Payload>): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const contest = contests.getContest(event.contestId);
    for (const { segmentId } of event.segments ?? []) {
      // The segment id serves as the index in contest.segments; ids without a held segment are
      // skipped.
      const segment = contest?.segments[segmentId];
      if (segment) contests.updateSegmentMessageData(segment);
    }
    if (contest && event.extraTime) addExtraTime(contest, event.extraTime);
    this.sendNotification(LobbySceneNotifications.PlayerScreen.UPDATE);
    // Read after addExtraTime, so the last segment is the one just added, if any.
    endPlay(event, contests.createSegmentCloseData(false, contest?.getLastSegment()?.isPenalty ?? false));
  }
}

function addExtraTime(contest: ContestVO, { type, timeRange, goalPoints, penaltyDistance }: ExtraTimeJson): void {
  const segment = new ContestSegmentVO();
  segment.type = type;
  segment.timeRange = timeRange;
  // Each side gets its own copy, so a change to one side's points does not show on the other.
  segment.goalPointsL = { ...goalPoints };
  segment.goalPointsR = { ...goalPoints };
  // True when the real and the shown side differ, for example isMyTeamLeft false and
  // isMyTeamLeftForView true.
  segment.inverted = contest.isMyTeamLeft !== contest.isMyTeamLeftForView;
  contest.segments.push(segment);
  contest.penaltyDistance = penaltyDistance;
}
