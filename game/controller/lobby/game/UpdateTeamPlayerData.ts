/*
 * Handles a contest message about a single participant by sending that player's view to the pitch,
 * without rebuilding either team. The message names contest, segment, side and player; the record
 * comes from the segment and the member from the matching team. If one of these is missing,
 * nothing is sent.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import type { GameSocketContestMessage } from '#game/model/network/socket/messages';
import { TeamProxy } from '#game/model/team/TeamProxy';

/** Brings one participant onto the pitch, or up to date. A member whom the segment does not list yet stays off it. */
export class UpdateTeamPlayerData extends SimpleCommand<GameSocketContestMessage> {
  execute({ body: { contestId, segmentId, playerId, isLeft } }: Notification<GameSocketContestMessage>): void {
    const contest = this.facade.retrieveProxy(ContestProxy).getContest(contestId);
    const record = contest?.segments[segmentId]?.getParticipantData(isLeft, playerId);
    if (!contest || !record) return;
    // The message speaks of left and right, the pitch of own and opposing. If the player's team is
    // on the right (false) and isLeft is true, the result is false and the member is sought in
    // contest.teamId.
    const isMyTeam = contest.isMyTeamLeft === isLeft;
    const team = this.facade.retrieveProxy(TeamProxy).getTeam(isMyTeam ? contest.myTeamId : contest.teamId);
    const member = team?.getPlayer(playerId);
    if (!member) return;
    const pitch = this.facade.retrieveProxy(PitchProxy);
    // The distance is given as 0 here; what the participant has reached goes in as total points.
    const player = pitch.createPlayerView(member, isMyTeam, 0, record.totalPoints, record.emoji);
    this.sendNotification(LobbySceneNotifications.Game.SET_TEAM_PLAYER_DATA, player);
  }
}
