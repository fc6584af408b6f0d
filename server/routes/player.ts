import { GoodsType } from '#game/constants/score/GoodsType';
import type { ScoreJson } from '#game/model/network/wire/goods';
import type { LevelDataJson, PlayerJson } from '#game/model/network/wire/player';
import { get, post, Service } from '../http/Route';
import { Refusal } from '../Refusal';
import {
  ENERGY_PER_REFILL,
  FACES,
  GLOBAL_REGION,
  goods,
  levelOf,
  levelStart,
  MAX_ENERGY,
  TOP_LEVEL,
} from '../world/rules';
import type { Person } from '../world/State';
import type { World } from '../world/World';

const GOODS_TYPES = Object.values(GoodsType).filter((type) => typeof type === 'number');

export const playerRoutes = [
  get(
    Service.GAME,
    '/player',
    ({ world, me }): PlayerJson => ({
      ...levelData(world, me),
      shields: world.players.balance(me, GoodsType.SHIELD),
      extraShields: 0,
      multiplier: me.multiplier,
      viewType: me.viewType,
      tutorial: null,
      inventory: [],
      skills: me.account.skills,
      globalRegion: GLOBAL_REGION,
    }),
  ),

  get(
    Service.GAME,
    '/score',
    ({ world, me }): ScoreJson => GOODS_TYPES.map((type) => goods(type, world.players.balance(me, type))),
  ),

  post(Service.GAME, '/player/updateViewType', ({ world, me, body }) => {
    const viewType = body.integer('viewType');
    if (!FACES.includes(viewType)) throw new Refusal('No such face');
    world.players.edit(me, { viewType });
  }),
];

function levelData(world: World, person: Person): LevelDataJson {
  const level = levelOf(person);
  return {
    level,
    levelStartExp: levelStart(level),
    nextLevelExp: level < TOP_LEVEL ? levelStart(level + 1) : null,
    maxStamina: MAX_ENERGY,
    staminaUpdate: ENERGY_PER_REFILL,
    staminaRegenerationTime: world.timing.energyRefill,
    timeToStaminaUpdate: world.players.timeToRefill(person),
    levelBonus: [GoodsType.EXPERIENCE, GoodsType.DISTANCE].map((type) => goods(type, (level - 1) / 100)),
  };
}
