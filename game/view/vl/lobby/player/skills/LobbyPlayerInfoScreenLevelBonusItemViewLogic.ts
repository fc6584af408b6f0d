/*
 * Shows one level bonus as an icon with a percentage, and hides the node when there is nothing to
 * show. setData stores the bonus, writes the label and hands the skin to loadGoldenSkin. That
 * method can also be called alone later, to change the skin without touching the label; it works
 * on the stored bonus, so a hidden slot ignores it.
 */
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ItemInfo } from '#game/model/goldenBoot/ItemInfo';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { LobbyPlayerLevelBonusVO } from '#game/model/lobby/vo/LobbyPlayerLevelBonusVO';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';
import { setLabel } from '#game/view/vl/label/setLabel';

const ICON_FRAMES: Partial<Record<GoodsType, number>> = {
  [GoodsType.EXPERIENCE]: 0,
  [GoodsType.DISTANCE]: 1,
  [GoodsType.STAMINA]: 2,
  [GoodsType.GOAL_POINTS]: 3,
};

export class LobbyPlayerInfoScreenLevelBonusItemViewLogic extends ViewLogic {
  private readonly icon = this.viewData.requireComponent(MultiSpriteComponent, 'Icon');
  private readonly goldenIcon = new GoldenSkinLoader(undefined, GoldenSkinViewType.SCORE, this.icon.node);
  private bonus: LobbyPlayerLevelBonusVO | undefined;

  get type(): GoodsType | undefined {
    return this.bonus?.type;
  }

  /** A bonus that adds nothing is not shown. */
  setData(bonus: LobbyPlayerLevelBonusVO | undefined): void {
    this.bonus = bonus && bonus.value > 0 ? bonus : undefined;
    this.viewData.active = Boolean(this.bonus);
    if (!this.bonus) return;
    // Rounded to a tenth of a percent, which also drops float noise: 0.125 reads +12.5%, and 0.07
    // reads +7%.
    setLabel(this.viewData, 'Label', `+${Math.round(this.bonus.value * 1000) / 10}%`);
    this.loadGoldenSkin(this.bonus.goldenSkin);
  }

  loadGoldenSkin(skin: GoldenSkinVO | null): void {
    if (!this.bonus) return;
    const item = ItemInfo.convertGoodsToItem(this.bonus.type);
    // Cleared first, or the loader would take its last picture for the one that still shows.
    this.goldenIcon.loadResource(undefined);
    // A type that is not in the map gets frame 0, the one of experience.
    this.icon.selectedSprite = ICON_FRAMES[this.bonus.type] ?? 0;
    // The plain sprite set above stays when there is no skin or no item for this type.
    if (!skin || !item) return;
    this.goldenIcon.setSkinType(item);
    this.goldenIcon.loadSkin(skin);
  }
}
