/*
 * Daily bonus check and collect requests pass straight to the world's bonus rules, collect with
 * two integers read from the body.
 */
import { post, Service } from '../http/Route';

export const dailyBonusRoutes = [
  post(Service.GAME, '/dailyBonusMinigame/check', ({ world, me }) => world.dailyBonuses.check(me)),

  post(Service.GAME, '/dailyBonusMinigame/collect', ({ world, me, body }) =>
    world.dailyBonuses.collect(me, body.integer('selectedDay'), body.integer('selectedId')),
  ),
];
