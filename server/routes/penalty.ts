/*
 * Penalty games are joined, played against a bot, finished, rewarded and ranked here, with the
 * rules left to the world. One function answers both ranking routes, with or without a range.
 */
import { penaltyRankingAnswer } from '../answers/penalty';
import { get, lookUp, post, Service } from '../http/Route';
import { readReport } from '../world/penalty/readReport';

export const penaltyRoutes = [
  post(Service.GAME, '/penalty/joinQueue', ({ world, me, body }) => {
    // Joining comes first, so the stamina in the answer is the balance after it.
    world.penaltyGames.join(me, body.integer('multiplier'), body.text('socketId'));
    return world.wallets.stamina(me);
  }),

  post(Service.GAME, '/penalty/singleplayer', ({ world, me }) => world.penaltyGames.startAgainstBot(me)),

  post(Service.GAME, '/penalty/finishGame', ({ world, me, body, reports }) => {
    // The report is decoded before the game is finished; if that throws, nothing is settled.
    const rounds = readReport(body.text('gameResult'), world.options.penaltyPassphrase);
    return world.penaltyGames.finish(me, rounds, (dispute) => reports.append('penaltyDispute', world.now, dispute));
  }),

  post(Service.GAME, '/penalty/collectReward', ({ world, me }) => world.penaltyRooms.collect(me)),

  get(Service.GAME, '/penalty/leaderboard', ({ world, me, origin }) => penaltyRankingAnswer(world, me, origin)),

  lookUp(Service.GAME, '/penalty/leaderboardRange', ({ world, me, body, origin }) =>
    penaltyRankingAnswer(world, me, origin, body.range('range')),
  ),
];
