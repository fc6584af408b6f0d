/*
 * Writes the level and deals the bonuses out to the slots, which are the child nodes named Bonus_
 * in child order. The ball skin can be changed on its own afterwards, and reaches only the slot
 * that holds goal points.
 */
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { LobbyPlayerLevelBonusVO } from '#game/model/lobby/vo/LobbyPlayerLevelBonusVO';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { LobbyPlayerInfoScreenLevelBonusItemViewLogic } from './LobbyPlayerInfoScreenLevelBonusItemViewLogic';

/** What the player's level adds to his rewards. Each bonus has the slot of its place in the list. */
export class LobbyPlayerInfoScreenLevelBonusViewLogic extends ViewLogic {
  private readonly slots = this.viewData.children
    .filter(({ name }) => name.startsWith('Bonus_'))
    .map((node) => new LobbyPlayerInfoScreenLevelBonusItemViewLogic(node));

  setData(bonuses: readonly LobbyPlayerLevelBonusVO[], level: number): void {
    setLabel(this.viewData, 'LevelLabel', I18n.get('scene.lobby.player.levelBonus', { value: level }));
    // With 2 bonuses and 4 slots, the last two get undefined and hide. Bonuses beyond the last
    // slot are not shown.
    for (const [index, slot] of this.slots.entries()) slot.setData(bonuses.at(index));
  }

  updateBallGoldenSkin(skin: GoldenSkinVO | null): void {
    this.slots.find(({ type }) => type === GoodsType.GOAL_POINTS)?.loadGoldenSkin(skin);
  }
}
