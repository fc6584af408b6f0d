import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import type { ContestJson } from '#game/model/network/wire/contest';
import type { LeagueRoomJson } from '#game/model/network/wire/league';
import { contestAnswer } from '../answers/contest';
import { FEATURES } from '../answers/features';
import { penaltyRoomAnswer, quickMatchRoomAnswer } from '../answers/sideRooms';
import { teamAnswer } from '../answers/team';
import { get, post, Service } from '../http/Route';
import { Refusal } from '../Refusal';
import { type Match, type Person, SIDES } from '../world/State';

export const contestRoutes = [
  get(Service.GAME, '/league/room', ({ world, me }): LeagueRoomJson => {
    const team = world.teams.of(me);
    if (!team) return { matches: [], myTeam: null, teams: [], feature: FEATURES };

    world.timetable.plan(team);
    world.quickMatches.plan();
    const matches = world.timetable.matchesOf(team.id).map((match) => ownContest(match, me));
    const opponentIds = new Set(matches.map((contest) => contest.team));
    return {
      matches,
      myTeam: teamAnswer(world, team, me),
      teams: [...opponentIds].map((id) => teamAnswer(world, world.teams.get(id), me)),
      feature: FEATURES,
      quickMatch: quickMatchRoomAnswer(world, me),
      penalty: penaltyRoomAnswer(world),
    };
  }),

  post(Service.CONTEST, '/contests/info', ({ world, me, body }) =>
    ownContest(world.state.matches.get(body.text('matchId')), me),
  ),
];

function ownContest(match: Match | undefined, viewer: Person): ContestJson {
  const side = match && SIDES.find((each) => match.teamIds[each] === viewer.teamId);
  if (!side) throw new Refusal('Not a match of your team', NetworkCodes.CONTEST_MATCH_IS_NOT_VALID);
  return contestAnswer(match, side, viewer);
}
