import { FeatureType } from '#game/constants/feature/FeatureType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoodsJson } from '#game/model/network/wire/goods';
import type { LevelUpJson } from '#game/model/network/wire/player';
import { liveBonusOf, startOf } from '../matches';
import { goods, levelOf, sumOf, valueIn } from '../rules';
import type { Person } from '../State';
import type { World } from '../World';
import { hundredths, type Position } from './Pitch';
import { levelBonus, STAKES } from './tables';

const { DISTANCE, GOAL_POINTS, SHIELD } = GoodsType;

/** What a turn and its minigame pay. */
export class Spoils {
  constructor(private readonly world: World) {}

  /** The tables' amounts as this player gets them, by the formulas that the game shows in its bonus window. */
  worth(position: Position, amounts: GoodsJson[]): GoodsJson[] {
    const { match, player, stake } = position;
    const bonuses = [
      ...(this.world.script.disabledFeatures.has(FeatureType.LEVEL_BONUS_UI) ? [] : levelBonus(levelOf(player))),
      ...(this.world.now >= startOf(match) ? liveBonusOf(match) : []),
      ...(STAKES.find(({ multiplier }) => multiplier === stake)?.goodsBonus ?? []),
    ];
    const raised = sumOf(amounts).map(({ type, value }) => goods(type, value * (1 + valueIn(bonuses, type))));
    return sumOf(raised.map((each) => goods(each.type, this.staked(position, each))));
  }

  /** Goal points are left to the caller, who knows what kind of strike earned them. */
  award(position: Position<Person>, rewards: GoodsJson[]): LevelUpJson | undefined {
    const { pitch, wallets } = this.world;
    const distance = valueIn(rewards, DISTANCE);
    if (distance > 0) pitch.run(position, distance);
    return wallets.grant(position.player, ...rewards.filter(({ type }) => type !== DISTANCE && type !== GOAL_POINTS));
  }

  /** A minigame may outlast its segment. It then pays nothing that belongs on the pitch. */
  private staked(position: Position, { type, value }: GoodsJson): number {
    const { pitch } = this.world;
    if (type === SHIELD) return value;
    if (type === DISTANCE) return hundredths(Math.min(value, pitch.room(position)));
    // Without float noise, by which 29 would be rounded down to 28.
    const staked = Number((value * position.stake).toFixed(6));
    if (type === GOAL_POINTS) return pitch.isOpen(position) ? Math.floor(staked) : 0;
    return Math.round(staked);
  }
}
