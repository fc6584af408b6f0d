import { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoldenBootRewardJson, GoldenBootSeasonJson } from '#game/model/network/wire/goldenBoot';
import type { GoodsJson } from '#game/model/network/wire/goods';
import { get, Service } from '../http/Route';
import { energy, experience, gold, goods } from '../world/rules';

const { GOODS, LEVEL_UP, EXTRA_SHIELD, UNLOCK_SKIN } = GoldenBootRewardType;

type Reward = Omit<GoldenBootRewardJson, 'claimed'>;

const give = (goodsReward: GoodsJson): Reward => ({ type: GOODS, goodsReward });
const unlock = (skin: GoldenSkinItem): Reward => ({ type: UNLOCK_SKIN, skin });

const TRACK: [milestone: number, free: Reward, premium: Reward][] = [
  [10, give(energy(10)), unlock(GoldenSkinItem.GOLDEN_BALL)],
  [25, give(gold(10)), give(energy(50))],
  [50, give(experience(100)), { type: EXTRA_SHIELD, goodsReward: goods(GoodsType.SHIELD, 1), count: 1 }],
  [80, give(energy(20)), give(gold(60))],
  [120, give(gold(20)), unlock(GoldenSkinItem.GLOVE)],
  [170, give(experience(250)), { type: LEVEL_UP, goodsReward: experience(1000) }],
  [230, give(energy(30)), give(energy(150))],
  [300, give(gold(30)), unlock(GoldenSkinItem.CARDS_BACK)],
  [400, give(experience(500)), give(gold(150))],
  [500, give(energy(75)), give(energy(400))],
];

export const goldenBootRoutes = [
  get(
    Service.GAME,
    '/goldenBoot/get',
    ({ world }): GoldenBootSeasonJson => ({
      passActive: false,
      seasonId: world.state.season.number,
      refillBonus: 0.2,
      version: '1',
      steps: TRACK.map(([milestone, free, premium]) => ({
        milestone,
        freeReward: { ...free, claimed: false },
        premiumReward: { ...premium, claimed: false },
      })),
    }),
  ),
];
