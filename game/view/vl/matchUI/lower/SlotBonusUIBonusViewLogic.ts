/*
 * Shows one bonus as an icon and a percentage, which can count from the number shown before to the
 * new one. New data first settles the final text and measures its width, and only then starts the
 * counting, so that the owner can size itself for the end at once. The golden ball is drawn on the
 * same node as the plain icon and is asked for with goal points only.
 */
import { Layout } from '#engine/ui/Layout';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { SlotBonusUIBonusVO } from '#game/model/matchUI/vo/SlotBonusUIBonusVO';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';
import { AnimatedNumberLabelViewLogic } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';

/** In the order of the icon's pictures. */
const SHOWN_GOODS = [GoodsType.EXPERIENCE, GoodsType.DISTANCE, GoodsType.STAMINA, GoodsType.GOAL_POINTS];

/** One entry of the bonus slider: an icon and a percentage. */
export class SlotBonusUIBonusViewLogic extends ViewLogic {
  private readonly label = new AnimatedNumberLabelViewLogic(this.viewData.require('Label'));
  private readonly plainIcon = this.viewData.requireComponent(MultiSpriteComponent, 'Icon');
  private readonly goldenBall = new GoldenSkinLoader(
    GoldenSkinItem.GOLDEN_BALL,
    GoldenSkinViewType.SCORE,
    this.plainIcon.node,
  );
  /**
   * Kept so that a skin arriving later still finds out whether this entry can wear it.
   */
  private goods = GoodsType.EXPERIENCE;
  private finalWidth = 0;

  get type(): GoodsType {
    return this.goods;
  }

  /** As it will be when the number has stopped counting. */
  get width(): number {
    // An entry that is switched off takes up no room.
    return this.viewData.active ? this.finalWidth : 0;
  }

  setData({ type, value, goldenSkin }: SlotBonusUIBonusVO, animated: boolean): void {
    const { label } = this;
    this.goods = type;
    this.viewData.active = SHOWN_GOODS.includes(type);
    this.loadGoldenSkin(goldenSkin);

    label.stop();
    // Counting goes on from the number now in the label, even one caught halfway, or from 0 the
    // first time.
    const from = label.value ?? 0;
    // Rounds to tenths of a percent: 0.1234 becomes 123 / 10 = 12.3.
    const percent = Math.round(1000 * value) / 10;
    // Zero gets no sign.
    label.setPrefix(value > 0 ? '+' : '');
    label.setPostfix('%');
    // Tenths matter if either end has them: from 10 to 20 gives 1, from 10 to 12.5 gives 10.
    label.setRoundValue(Number.isInteger(percent) && Number.isInteger(from) ? 1 : 10);
    // The final number has to be in the label while the layout is measured. For counting, the old
    // one is put back afterwards.
    label.setData(percent);
    this.viewData.requireComponent(Layout).updateLayout();
    this.finalWidth = this.viewData.width;
    if (!animated) return;
    label.setData(from);
    label.setValueAnimated(percent);
  }

  loadGoldenSkin(skin: GoldenSkinVO | null | undefined): void {
    // The plain picture also fills the time that a golden one takes to load.
    this.goldenBall.loadResource(undefined);
    // The position in SHOWN_GOODS is the picture's index, so DISTANCE gives 1. Other goods give
    // -1, but their entry is switched off.
    this.plainIcon.selectedSprite = SHOWN_GOODS.indexOf(this.goods);
    if (this.goods === GoodsType.GOAL_POINTS) this.goldenBall.loadSkin(skin);
  }
}
