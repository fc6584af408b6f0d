/*
 * Builds the window that explains how bonuses change a reward, using three sample amounts. For
 * each sample it gathers the level, live and multiplier bonuses for that type of goods, plus the
 * selected multiplier. The figures go to the view side by side, without being added up here.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import type { SlotBonusInfoWindowBonusVO } from '#game/model/minigame/slotBonusInfo/vo/SlotBonusInfoWindowBonusVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { goodsValue } from '#game/model/score/goodsValue';
import { SlotBonusInfoWindowMediator } from '#game/view/mediators/minigame/slotBonusInfo/SlotBonusInfoWindowMediator';
import { SlotBonusInfoWindowViewLogic } from '#game/view/vl/minigame/slotBonusInfo/SlotBonusInfoWindowViewLogic';

const SCENARIO_NAME = ScenarioNames.SLOT_BONUS_INFO_SCENARIO;

/** The rewards that serve as examples. */
const BASE_AMOUNTS = [
  { type: GoodsType.GOAL_POINTS, initialValue: 1 },
  { type: GoodsType.DISTANCE, initialValue: 10 },
  { type: GoodsType.EXPERIENCE, initialValue: 100 },
];

export class CreateSlotBonusInfoWindowViewCommand extends SimpleCommand {
  /**
   * Fetched when the command is constructed, and used both for the feature view and to decide on
   * the level bonus.
   */
  private readonly features = this.facade.retrieveProxy(FeatureProxy);

  execute(): void {
    const node = instantiateWindow(AssetsNames.SLOT_BONUS_INFO_WINDOW, SCENARIO_NAME);
    // Without a node there is nothing to register or fill.
    if (!node) return;
    const view = new SlotBonusInfoWindowViewLogic(node);
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new SlotBonusInfoWindowMediator(view, SCENARIO_NAME));
    // The lines are worked out at this moment, so they reflect the multiplier and bonuses as they
    // stand when the window opens.
    view.setData({ lines: this.createLines(), features: this.features.createView() });
  }

  /** Outside a match, the live bonus is that of the next one. */
  private createLines(): SlotBonusInfoWindowBonusVO[] {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const turns = this.facade.retrieveProxy(GoProcessProxy);
    // Falls back to the first contest in the list that is not finished. If there is none, contest
    // is undefined and the live bonus is looked up in nothing.
    const contest = contests.getCurrentContest() ?? contests.contests.find(({ finished }) => !finished);
    // While the feature is unavailable the level bonus is an empty list, so the player's real one
    // does not appear in the lines.
    const hasLevelBonus = this.features.isFeatureAvailable(FeatureType.LEVEL_BONUS_UI);
    const levelBonus = hasLevelBonus ? this.facade.retrieveProxy(PlayerProxy).levelBonus : [];
    // One line per sample, in the order given above. The distance line, for example, starts from
    // 10 and carries only the bonuses whose type is distance; the multiplier is the same on every
    // line.
    return BASE_AMOUNTS.map(({ type, initialValue }) => ({
      type,
      initialValue,
      levelBonus: goodsValue(levelBonus, type),
      liveBonus: goodsValue(contest?.liveBonus, type),
      multiplierBonus: goodsValue(turns.getCurrentMultiplierBonus(), type),
      multiplier: turns.selectedMultiplier,
    }));
  }
}
