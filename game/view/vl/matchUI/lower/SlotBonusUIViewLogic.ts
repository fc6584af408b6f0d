/*
 * Fills a drawer with one entry for each bonus and fits its width to them. Entries are rebuilt
 * only when their number changes; otherwise they are kept and given new data, which lets their
 * percentages count on from the old values. The data goes in before the width is measured, because
 * the width is the sum of what the entries then report. The slider glides to that width or jumps
 * there.
 */
import { Easing } from '@tweenjs/tween.js';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { SlotBonusUIVO } from '#game/model/matchUI/vo/SlotBonusUIVO';
import { NodePool } from '#game/utils/NodePool';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';
import { recycle } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { SlotBonusUIBonusViewLogic } from './SlotBonusUIBonusViewLogic';

/** Milliseconds. */
const TIME_WIDTH_TWEEN = 500;

/** A drawer with what raises the slot's rewards now, as wide as its entries. */
export class SlotBonusUIViewLogic extends ViewLogic {
  static readonly INFO_CLICKED = 'infoClicked';

  private readonly slider = this.viewData.require('Slider');
  private readonly layout = this.slider.requireComponent(Layout, 'LayoutMask/Layout');
  private readonly pool = new NodePool(BundleAssetsLoader.requirePrefab(AssetsNames.SLOT_BONUS), 1);
  private entries: SlotBonusUIBonusViewLogic[] = [];
  /**
   * The latest change of width, kept so that the next one can stop it.
   */
  private resizing: ViewAction | undefined;

  /** The numbers count only while the entries stay as many as they were. */
  setData({ list, animated }: SlotBonusUIVO): void {
    // Going from two entries to three with animated set, the numbers jump but the drawer still
    // glides, since its width depends on animated alone.
    const keepsEntries = list.length === this.entries.length;
    if (!keepsEntries) this.rebuildEntries(list.length);
    for (const [index, entry] of this.entries.entries()) entry.setData(list[index], animated && keepsEntries);

    const width = this.measure();
    // Needed for the jump as well: a tween left running would pull the width back to its old
    // target.
    this.resizing?.stop();
    if (animated) {
      this.resizing = tweenTo(this.slider, { width }, TIME_WIDTH_TWEEN, Easing.Quadratic.InOut);
      this.resizing.play();
    } else this.slider.width = width;
  }

  updateBallGoldenSkin(skin: GoldenSkinVO | null): void {
    // Does nothing if no entry shows goal points at present.
    this.entries.find(({ type }) => type === GoodsType.GOAL_POINTS)?.loadGoldenSkin(skin);
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('Slider/InfoButton', SlotBonusUIViewLogic.INFO_CLICKED);
  }

  private rebuildEntries(count: number): void {
    // The old entries are handed back before new ones are taken, so that the pool can give out the
    // same nodes again.
    for (const entry of this.entries) recycle(entry, this.pool);
    this.entries = Array.from({ length: count }, () => new SlotBonusUIBonusViewLogic(this.pool.get()));
    for (const { viewData } of this.entries) this.layout.node.addChild(viewData);
  }

  /**
   * Margins of the mask, the entries' final widths and the gaps between them. Margins of 10 and
   * 20, entries of 60 and 80 and a spacing of 5 make 10 + 140 + 5 + 20 = 175. A margin that is not
   * set counts as 0.
   */
  private measure(): number {
    const { left = 0, right = 0 } = this.slider.requireComponent(Widget, 'LayoutMask');
    const content = this.entries.reduce((sum, { width }) => sum + width, 0);
    return left + content + this.layout.spacingX * (this.entries.length - 1) + right;
  }
}
