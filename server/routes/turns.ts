/*
 * A turn and the minigame picks that follow it are played here. The turn stores its request id on
 * the account, and picks compare their own id with it before they are played.
 */
import { type Call, post, Service } from '../http/Route';
import { Refusal } from '../Refusal';

/** A pick may be overtaken by the player's next turn. It must not be played in that turn's minigame. */
const pick = (path: string, play: (call: Call) => unknown) =>
  post(Service.GAME, path, (call) => {
    // Ids are compared as text: with a stored '20', a pick '19' is refused, while '20' and '21'
    // pass. Before any turn the empty text lets every id through.
    if (call.requestId < (call.me.account.turnId ?? '')) throw new Refusal('That minigame is over');
    return play(call);
  });

export const turnRoutes = [
  post(Service.GAME, '/go', ({ world, me, body, requestId }) => {
    const position = world.pitch.positionOf(
      me,
      body.text('matchId'),
      body.integer('segmentId'),
      body.integer('multiplier'),
    );
    const turn = world.turns.go(position, body.list('playersNearby'));
    // Set after the turn has been played, so one that throws leaves the former minigame open.
    me.account.turnId = requestId;
    return turn;
  }),

  pick('/gateShot', ({ world, me, body }) => world.gateShots.play(me, body.integer('targetId'))),

  pick('/passMinigame', ({ world, me, body }) =>
    world.passes.play(me, body.integer('targetId'), body.list('activeTargets')),
  ),

  pick('/duelMinigame', ({ world, me, body }) => world.duels.play(me, body.integer('targetType'))),

  pick('/news/sendPresent', ({ world, me, body }) => world.presents.send(me, body.integer('optionId'))),
];
