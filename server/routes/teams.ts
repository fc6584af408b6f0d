import type { TeamApplicationsJson } from '#game/model/network/wire/team';
import { applicationAnswer, teamAnswer } from '../answers/team';
import { get, post, Service } from '../http/Route';
import { Refusal } from '../Refusal';

export const teamRoutes = [
  post(Service.GAME, '/team/info', ({ world, me, body }) =>
    teamAnswer(world, world.teams.get(body.text('teamId')), me),
  ),

  get(Service.GAME, '/team/applications', ({ world, me }): TeamApplicationsJson => {
    const team = world.teams.of(me);
    if (team?.captainId !== me.id) throw new Refusal('Only the captain sees the applications');
    world.applications.dropExpired(team);
    return {
      applications: team.applications.flatMap((application) =>
        world.players
          .byIds([application.playerId])
          .map((applicant) => applicationAnswer(world, application, applicant)),
      ),
    };
  }),
];
