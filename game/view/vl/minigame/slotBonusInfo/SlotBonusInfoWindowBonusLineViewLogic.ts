/*
 * Fills one row of a bonus breakdown with the terms of a reward formula and the reward that comes
 * out of them. setData passes the features to the level column, then writes each term into the
 * label of the same name, if the row has one. calculateReward tests for the multiplier's node in
 * the same way, so the result fits the terms on show.
 */
import type { Node } from '#engine/core/Node';
import { FeatureLockMode } from '#game/constants/feature/FeatureLockMode';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { FeatureViewVO } from '#game/model/feature/vo/FeatureViewVO';
import type { SlotBonusInfoWindowBonusVO } from '#game/model/minigame/slotBonusInfo/vo/SlotBonusInfoWindowBonusVO';
import { NumberParser } from '#game/utils/NumberParser';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { FeatureLockedMultipleNodesViewLogic } from '#game/view/vl/feature/FeatureLockedMultipleNodesViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** Takes the noise of binary fractions off before a rounding: 1.16 × 25 comes out just below 29. */
const exact = (value: number): number => NumberParser.round(value, 1e6);

/**
 * Keeps one decimal: 0.1256 becomes 125.6, rounds to 126 and reads 12.6%. A whole value has no
 * decimal, so 0.25 reads 25%.
 */
const percent = (fraction: number): string => `${Math.round(exact(1000 * fraction)) / 10}%`;

/** The formula of one kind of reward, with the player's own numbers under its terms. */
export class SlotBonusInfoWindowBonusLineViewLogic extends ViewLogic {
  private readonly numbers = this.viewData.require('PlayerLayout');
  /**
   * The level term and its signs, in the formula as well as in the player's row, hang on one
   * feature together.
   */
  private readonly levelColumn = new FeatureLockedMultipleNodesViewLogic(
    this.viewData.require('FormulaLayout/Level'),
    FeatureType.LEVEL_BONUS_UI,
    FeatureLockMode.HIDE,
    ['FormulaLayout/LevelSigns', 'PlayerLayout/Level', 'PlayerLayout/LevelSigns'].map((path) =>
      this.viewData.require(path),
    ),
  );

  constructor(
    node: Node,
    readonly type: GoodsType,
  ) {
    super(node);
  }

  setData(line: SlotBonusInfoWindowBonusVO, features: readonly FeatureViewVO[]): void {
    this.levelColumn.setFeatureData(features);
    const terms = {
      Reward: this.calculateReward(line),
      Initial: line.initialValue,
      LiveMatch: percent(line.liveBonus),
      Level: percent(line.levelBonus),
      MultiplierBonus: percent(line.multiplierBonus),
      Multiplier: line.multiplier,
    };
    // The keys double as node names under PlayerLayout. A term without a node is skipped silently,
    // so a key and its node must be renamed together.
    for (const [name, value] of Object.entries(terms)) {
      if (this.numbers.find(name)) setLabel(this.numbers, name, value);
    }
  }

  private calculateReward(line: SlotBonusInfoWindowBonusVO): number {
    const multiplier = this.numbers.find('Multiplier') ? line.multiplier : 1;
    // The bonuses are added to each other before they multiply. An initial 100 with bonuses of
    // 0.1, 0.2 and 0.05 and a multiplier of 2 gives 100 × 1.35 × 2 = 270.
    const reward = line.initialValue * (1 + line.liveBonus + line.levelBonus + line.multiplierBonus) * multiplier;
    // Goal points are rounded down, 29.7 to 29. Distance keeps two decimals, 1.234 becoming 1.23,
    // and other kinds go to the nearest whole number.
    if (this.type === GoodsType.GOAL_POINTS) return Math.floor(exact(reward));
    return this.type === GoodsType.DISTANCE ? Math.round(exact(100 * reward)) / 100 : Math.round(exact(reward));
  }
}
