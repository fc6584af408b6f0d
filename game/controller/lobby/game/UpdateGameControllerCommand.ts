/*
 * Gathers all that the pitch needs for the current segment and sends it as one Game.SET_DATA
 * notification. Contest and segment come from ContestProxy, the members from TeamProxy, and
 * PitchProxy turns them into player views. The opposing side comes from createEnemyTeam, which
 * UpdateEnemyTeamCommand also uses when only that side changes.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { createEnemyTeam } from './createEnemyTeam';

/** Builds the pitch of the current segment. */
export class UpdateGameControllerCommand extends SimpleCommand {
  execute(): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const contest = contests.getCurrentContest();
    const segment = contests.getCurrentContestSegment();
    const team = this.facade.retrieveProxy(TeamProxy).getTeam(contest?.myTeamId);
    const me = team?.getPlayer(this.facade.retrieveProxy(UserProxy).getUserId());
    // The lookups above pass missing values along, so this one check covers them all. The player's
    // own side is required; the opposing team is not.
    if (!contest || !segment || !team || !me) return;

    const pitch = this.facade.retrieveProxy(PitchProxy);
    const record = segment.getParticipantData(contest.isMyTeamLeft, me.id);
    // The player's score for the multiplier now selected. Without a record in this segment he
    // starts at 0.
    const distance = record?.getScore(this.facade.retrieveProxy(GoProcessProxy).selectedMultiplier) ?? 0;
    // May be undefined while the opposing team is unknown. The pitch is then built with an empty
    // enemy team and no opponent.
    const enemies = createEnemyTeam();
    const { isTutorialActive } = this.facade.retrieveProxy(TutorialProxy);
    this.sendNotification(LobbySceneNotifications.Game.SET_DATA, {
      myTeam: pitch.createPlayers(segment.getParticipants(contest.isMyTeamLeft), team, true, me.id),
      myPlayer: pitch.createPlayerView(me, true, distance, undefined, record?.emoji),
      enemyTeam: enemies?.team ?? [],
      opponent: enemies?.opponent,
      enemyTeamId: contest.teamId,
      pitchZones: pitch.zones,
      pitchLength: pitch.pitchLength,
      myTeamLeft: contest.isMyTeamLeftForView ?? true,
      penalty: segment.isPenalty,
      tutorialFormation: isTutorialActive ? contest.tutorialFormation : undefined,
    });
  }
}
