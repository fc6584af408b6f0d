import { facade } from '#engine/framework/Facade';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { call, pause, type Steps, send } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { isScreenShown } from '../isScreenShown';

const { Game, SET_ACTIVE_OVERLAY_SCREEN } = LobbySceneNotifications;

/** Enters the segment from wherever the player is: the lobby, another segment or another match. */
export function enterSegment(matchId: string | undefined, segmentId: number | undefined): void {
  const contests = facade.retrieveProxy(ContestProxy);
  // A segment that has ended may still be about to lead on to another.
  facade.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, ScenarioNames.TIME_OVER_SCENARIO);
  if (isScreenShown(MediatorNames.GAME_CONTROLLER)) {
    facade.sendNotification(Game.DISABLE_GAME_CONTENT, false);
    // Only the segments of one match share a pitch.
    if (!contests.isCurrentMatch(matchId)) facade.sendNotification(Game.CLEAR);
  }
  contests.currentMatchId = matchId;
  contests.currentSegmentId = segmentId;
  facade.sendNotification(ContestNotifications.ENTER_SEGMENT);
}

/**
 * Brings the player to the pitch of that segment, which he may have entered already. These steps are for the news reward
 * scenario, as a segment's entry continues no other.
 */
export function showSegment(matchId: string | undefined, segmentId: number | undefined): Steps {
  if (!facade.retrieveProxy(ContestProxy).isCurrentSegment(matchId, segmentId)) {
    return [call(() => enterSegment(matchId, segmentId)), pause()];
  }
  const isEntering = facade.retrieveProxy(NetworkProxy).haveRequest(RequestType.ENTER_SEGMENT);
  return [isEntering ? pause() : send(SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(OverlayScreenType.NONE))];
}
