/*
 * A player's profile and balances are put together here from the account, the wallets and the
 * season, and skill points and the chosen face are changed. Reads leave the state alone; changes
 * go through the world's player rules.
 */
import { GoodsType } from '#game/constants/score/GoodsType';
import type { ScoreJson } from '#game/model/network/wire/goods';
import type { PlayerJson } from '#game/model/network/wire/player';
import type { FaceJson } from '#game/model/network/wire/user';
import { levelAnswer, pictureAddress } from '../answers/player';
import { get, post, Service } from '../http/Route';
import { Refusal } from '../Refusal';
import { FACES, withFace } from '../world/faces';
import { GLOBAL_REGION, goods } from '../world/rules';

/**
 * A numeric enum also holds its names as values: one with A = 0 and B = 1 lists 'A', 'B', 0, 1.
 * The filter leaves 0 and 1, so each type gets one balance.
 */
const GOODS_TYPES = Object.values(GoodsType).filter((type) => typeof type === 'number');

export const playerRoutes = [
  get(
    Service.GAME,
    '/player',
    ({ world, me }): PlayerJson => ({
      ...levelAnswer(world, me),
      shields: world.wallets.balance(me, GoodsType.SHIELD),
      extraShields: me.account.pass.extraShields,
      extraShieldExpiresAt: world.state.season.end,
      multiplier: me.multiplier,
      viewType: me.viewType,
      tutorial: world.tutorial.moduleOf(me),
      inventory: me.account.pass.skins.map((id) => ({ id, expiresAt: world.state.season.end })),
      skills: me.account.skills,
      globalRegion: GLOBAL_REGION,
    }),
  ),

  get(
    Service.GAME,
    '/score',
    ({ world, me }): ScoreJson => GOODS_TYPES.map((type) => goods(type, world.wallets.balance(me, type))),
  ),

  post(Service.GAME, '/player/applySkillPoints', ({ world, me, body }) =>
    world.players.train(me, {
      attack: body.integer('attack'),
      defend: body.integer('defend'),
      speed: body.integer('speed'),
    }),
  ),

  post(Service.GAME, '/player/updateViewType', ({ world, me, body, origin }): FaceJson => {
    const viewType = body.integer('viewType');
    // Checked before the edit, so an unknown face changes nothing.
    if (!FACES.includes(viewType)) throw new Refusal('No such face');
    world.players.edit(me, withFace(viewType));
    // Must follow the edit, to work with the new face. The address in the answer is built last for
    // the same reason.
    world.teams.tellApart(me);
    return { avatarUrl: pictureAddress(me, origin) };
  }),
];
