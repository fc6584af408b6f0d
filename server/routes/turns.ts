import { post, Service } from '../http/Route';

export const turnRoutes = [
  post(Service.GAME, '/go', ({ world, me, body }) => {
    const position = world.pitch.positionOf(
      me,
      body.text('matchId'),
      body.integer('segmentId'),
      body.integer('multiplier'),
    );
    return world.turns.go(position, body.list('playersNearby'));
  }),

  post(Service.GAME, '/gateShot', ({ world, me, body }) => world.gateShots.play(me, body.integer('targetId'))),

  post(Service.GAME, '/passMinigame', ({ world, me, body }) =>
    world.passes.play(me, body.integer('targetId'), body.list('activeTargets')),
  ),

  post(Service.GAME, '/duelMinigame', ({ world, me, body }) => world.duels.play(me, body.integer('targetType'))),

  post(Service.GAME, '/news/sendPresent', ({ world, me, body }) => world.presents.send(me, body.integer('optionId'))),
];
