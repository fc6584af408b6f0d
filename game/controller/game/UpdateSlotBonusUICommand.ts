/*
 * Gathers the reward bonuses in force at this moment from the player's level, the running contest
 * and the selected multiplier, and sends them to the slot as one list. Nothing is kept between
 * calls: the list is built anew from the proxies on each update, so a bonus that has ended drops
 * out the next time.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { SlotBonusUINotifications } from '#game/constants/matchUI/SlotBonusUINotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { SlotBonusUIVO } from '#game/model/matchUI/vo/SlotBonusUIVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';
import { TimeUtils } from '#game/utils/TimeUtils';

/**
 * Goods without an entry here, such as those outside these two types, pass undefined to
 * createGoldenSkinMeta.
 */
const SKINS: Partial<Record<GoodsType, GoldenSkinItem>> = {
  [GoodsType.SHIELD]: GoldenSkinItem.GLOVE,
  [GoodsType.GOAL_POINTS]: GoldenSkinItem.GOLDEN_BALL,
};

/** Lists the bonuses that raise the slot's rewards now. The body asks for an animated change. */
export class UpdateSlotBonusUICommand extends SimpleCommand<boolean | undefined> {
  execute({ body: animated }: Notification<boolean | undefined>): void {
    const goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);
    // The flag may be undefined, as the body is optional, and is handed over as it came.
    const slider = new SlotBonusUIVO(animated);
    slider.addToList(
      this.currentBonuses().map(({ type, value }) => ({
        type,
        value,
        goldenSkin: goldenBoot.createGoldenSkinMeta(SKINS[type]),
      })),
    );
    this.sendNotification(SlotBonusUINotifications.SET_DATA, slider);
  }

  /**
   * The order is fixed: level, contest, multiplier. Equal goods types from different sources are
   * not merged here, so a type can appear more than once.
   */
  private currentBonuses(): GoodsBonusVO[] {
    const showsLevel = this.facade.retrieveProxy(FeatureProxy).isFeatureAvailable(FeatureType.LEVEL_BONUS_UI);
    const contest = this.facade.retrieveProxy(ContestProxy).getCurrentContest();
    // A contest's live bonus counts from the very moment its match starts, because the comparison
    // includes equality. Before that, or without a contest, it adds nothing.
    return [
      ...(showsLevel ? this.facade.retrieveProxy(PlayerProxy).levelBonus : []),
      ...(contest && contest.matchStart <= TimeUtils.currentTime() ? contest.liveBonus : []),
      ...this.facade.retrieveProxy(GoProcessProxy).getCurrentMultiplierBonus(),
    ];
  }
}
