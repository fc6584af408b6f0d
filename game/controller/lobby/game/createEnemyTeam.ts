/*
 * Builds the view data of the opposing side from the current contest, segment and team. It reads
 * the proxies through the global facade, so commands can call it as a plain function.
 */
import { facade } from '#engine/framework/Facade';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import type { PrototypeControllerTeamUpdateVO } from '#game/model/game/vo/PrototypeControllerTeamUpdateVO';
import { TeamProxy } from '#game/model/team/TeamProxy';

/** The opposing team in the current segment, if that team is known. */
export function createEnemyTeam(): PrototypeControllerTeamUpdateVO | undefined {
  const contests = facade.retrieveProxy(ContestProxy);
  const contest = contests.getCurrentContest();
  const segment = contests.getCurrentContestSegment();
  const team = facade.retrieveProxy(TeamProxy).getTeam(contest?.teamId);
  if (!contest || !segment || !team) return undefined;

  const pitch = facade.retrieveProxy(PitchProxy);
  // Participants are stored by side, so the opponents are on the side the player's team does not
  // hold.
  const isLeft = !contest.isMyTeamLeft;
  // The current opponent may be no member of this team. The keeper is then undefined and so is the
  // opponent in the result, while the team is still returned.
  const keeper = team.getPlayer(contests.currentOpponentUserId);
  return {
    team: pitch.createPlayers(segment.getParticipants(isLeft), team, false, keeper?.id),
    opponent:
      keeper &&
      pitch.createPlayerView(keeper, false, 0, undefined, segment.getParticipantData(isLeft, keeper.id)?.emoji),
  };
}
