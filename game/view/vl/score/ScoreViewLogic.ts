/*
 * Routes balances to the counters of the bar and keeps them in step with its own data. The goods
 * type is the key: a counter is found by it, and a type without a counter is passed over silently.
 * A balance lives twice, in the bar's data and in the copy that its counter makes, so a landed
 * icon or a new balance has to reach both. Full updates set the counters directly, while those two
 * are animated from the old value.
 */
import type { Node } from '#engine/core/Node';
import type { Vec3 } from '#engine/math/Vec3';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { GoodsIncrementVO } from '#game/model/score/vo/GoodsIncrementVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { ScoreViewVO } from '#game/model/score/vo/ScoreViewVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { Mode } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';
import { IconScoreCounterViewLogic } from './IconScoreCounterViewLogic';
import { LabelScoreCounterViewLogic } from './LabelScoreCounterViewLogic';
import type { ScoreCounterViewLogic } from './ScoreCounterViewLogic';
import { XPCounterViewLogic } from './XPCounterViewLogic';

const GOODS_SOUND = AudioAssetsNames.GET_GOODS_ANIMATION;

/** The counter on which each kind of flying icon lands. */
const DESTINATIONS = new Map([
  [FlyingIconType.XP, GoodsType.EXPERIENCE],
  [FlyingIconType.LEVEL_UP, GoodsType.EXPERIENCE],
  [FlyingIconType.STAMINA, GoodsType.STAMINA],
  [FlyingIconType.GOLD, GoodsType.GOLD],
  [FlyingIconType.SHIELD, GoodsType.SHIELD],
  [FlyingIconType.SKIN, GoodsType.SHIELD],
]);

/** The strip at the top of the screen: experience, energy, gold and shields, and the back button. */
export class ScoreViewLogic extends ViewLogic {
  static readonly BACK_BUTTON_CLICKED = 'ButtonClicked';

  /**
   * Has a field of its own because golden skins are loaded for this counter alone. The list below
   * includes it, so it has to be created first.
   */
  private readonly shields = new IconScoreCounterViewLogic(
    this.viewData.require('ShieldBalance'),
    GoodsType.SHIELD,
    GOODS_SOUND,
  );
  private readonly counters: readonly ScoreCounterViewLogic[] = [
    new XPCounterViewLogic(this.viewData.require('XPBalance'), Mode.SHORT_MIN_MAX, { loopSound: GOODS_SOUND }),
    new LabelScoreCounterViewLogic(this.viewData.require('EnergyBalance'), GoodsType.STAMINA, Mode.MIN_MAX, {
      loopSound: AudioAssetsNames.GET_STAMINA_ANIMATION,
    }),
    new LabelScoreCounterViewLogic(this.viewData.require('GoldBalance'), GoodsType.GOLD, Mode.SHORT, {
      loopSound: GOODS_SOUND,
    }),
    this.shields,
  ];
  private data: ScoreViewVO | undefined;

  constructor(node: Node, showBackButton = false) {
    super(node);
    this.setBackButtonActive(showBackButton);
    this.dispatchOnTap('BackButtonContainer', ScoreViewLogic.BACK_BUTTON_CLICKED);
  }

  updateData(data: ScoreViewVO): void {
    // The first data object is kept as it is, and later ones are merged into it. The loop then
    // runs over the kept data, not over the update.
    this.data?.merge(data);
    this.data ??= data;
    for (const entry of this.data.counters) this.counterOf(entry.type)?.setData(entry);
  }

  addGoodsViaIcon({ type, increment }: GoodsIncrementVO): void {
    this.counterOf(type)?.addValueAnimated(increment);
    // The counter has moved only its own copy. Without this step the next updateCounter would
    // measure from the balance before the icon landed.
    this.data?.add(type, increment);
  }

  /** Counts to a new balance. A bar that has had no data has nothing to count from, and just shows it. */
  updateCounter({ type, value }: GoodsRewardVO): void {
    const entry = this.data?.get(type);
    if (entry) {
      // Going from 100 to a new balance of 250 adds 150. The difference needs the old value, so
      // the entry is overwritten afterwards. Passing false keeps the label counters from playing
      // their bump clip.
      this.counterOf(type)?.addValueAnimated(value - entry.fullValue, false);
      entry.fullValue = value;
    } else this.counterOf(type)?.setData({ type, fullValue: value });
  }

  setVisible(visible: boolean): void {
    this.viewData.active = visible;
  }

  setBackButtonActive(active: boolean): void {
    this.viewData.require('BackButtonContainer').active = active;
  }

  getValue(type: GoodsType): number | undefined {
    return this.counterOf(type)?.value;
  }

  loadGloveGoldenSkin(skin: GoldenSkinVO | null | undefined): void {
    this.shields.loadGoldenSkin(skin);
  }

  /** In world space. */
  getFlyingIconDestination(type: FlyingIconType): Vec3 | undefined {
    // An icon type that is not in the map gives undefined, which matches no counter, so the caller
    // gets undefined instead of a position.
    return this.counterOf(DESTINATIONS.get(type))?.getFlyingIconTarget().worldPosition;
  }

  private counterOf(type: GoodsType | undefined): ScoreCounterViewLogic | undefined {
    return this.counters.find((counter) => counter.type === type);
  }
}
