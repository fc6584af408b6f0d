/*
 * Shows a balance as a row of icon nodes instead of a number. The base class holds the value, and
 * the slots are refilled from it after it is set or added to. The maximum decides how many slots
 * are shown, and the target for a flying icon is picked from those.
 */
import type { Node } from '#engine/core/Node';
import { clamp } from '#engine/math/scalar';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import type { GoodsType } from '#game/constants/score/GoodsType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { ScoreCounterVO } from '#game/model/score/vo/ScoreCounterVO';
import { AudioUtils } from '#game/utils/AudioUtils';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';
import { ScoreCounterViewLogic } from './ScoreCounterViewLogic';

/** A counter that shows a glove for each shield, and an empty place for each that is missing. */
export class IconScoreCounterViewLogic extends ScoreCounterViewLogic {
  /**
   * The order of the children is the order in which slots fill. The loader below reads this field,
   * so it has to stay declared first.
   */
  private readonly slots = this.viewData.children.filter(({ name }) => /^Icon_\d+$/.test(name));
  private readonly gloves = new GoldenSkinLoader(
    GoldenSkinItem.GLOVE,
    GoldenSkinViewType.SCORE,
    ...this.slots.map((slot) => slot.require('Active')),
  );

  constructor(
    node: Node,
    type: GoodsType,
    private readonly addSound?: string,
  ) {
    super(node, type);
  }

  override setData(data: ScoreCounterVO): void {
    super.setData(data);
    this.fillSlots();
    const { maxValue } = data;
    // With a maximum of 3 and a value of 2, slots 0 and 1 are filled, slot 2 is empty and later
    // ones are hidden. A maximum of 0, or none, leaves the slots shown as they were.
    if (maxValue) for (const [index, slot] of this.slots.entries()) slot.active = index < maxValue;
  }

  override addValueAnimated(difference: number): void {
    super.addValueAnimated(difference);
    this.fillSlots();
    if (this.addSound) AudioUtils.play(BundleAssetsLoader.getAudio(this.addSound));
  }

  /** The first empty place, or the last glove when none is empty. */
  getFlyingIconTarget(): Node {
    const shown = this.slots.filter((slot) => slot.active);
    // With three slots shown, a value of 1 gives index 1, and a value of 3 is clamped to index 2.
    return shown[clamp(this.value, 0, shown.length - 1)];
  }

  loadGoldenSkin(skin: GoldenSkinVO | null | undefined): void {
    this.gloves.loadSkinOr(AssetsNames.COMMON_SKIN_GLOVE, skin);
  }

  private fillSlots(): void {
    for (const [index, slot] of this.slots.entries()) {
      slot.require('Active').active = index < this.value;
      slot.require('Inactive').active = index >= this.value;
    }
  }
}
