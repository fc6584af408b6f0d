/*
 * Tells which view types and slot cards belong to each golden skin, and converts goods and flying
 * icons to the matching item. The ball's view types also take in its animation frames, named by
 * the same helper that callers can use.
 */
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import { GoodsType } from '#game/constants/score/GoodsType';

/**
 * Inclusive and counted from 0, so the ball has 11 frames.
 */
const LAST_BALL_FRAME = 10;

/** Which pictures make up each golden skin. */
export class ItemInfo {
  /**
   * The ball's entry calls a static method while the class is still being set up. That works
   * because static methods exist before static fields are evaluated; a static field declared
   * further down, such as `CARDS`, would still be undefined here.
   */
  static readonly VIEW_TYPES: Record<GoldenSkinItem, readonly string[]> = {
    [GoldenSkinItem.GLOVE]: [GoldenSkinViewType.SCORE],
    [GoldenSkinItem.CARDS_BACK]: [GoldenSkinViewType.SCORE, GoldenSkinViewType.SLOT],
    [GoldenSkinItem.GOLDEN_BALL]: [
      GoldenSkinViewType.SCORE,
      GoldenSkinViewType.PROGRESS,
      GoldenSkinViewType.MINIGAME,
      GoldenSkinViewType.TEXTURE_3D,
      GoldenSkinViewType.FIELD,
      ...ItemInfo.createAnimationFrames(0, LAST_BALL_FRAME),
    ],
  };

  /** The slot cards whose faces an item turns golden. */
  static readonly CARDS: Partial<Record<GoldenSkinItem, readonly SlotSymbolType[]>> = {
    [GoldenSkinItem.GLOVE]: [SlotSymbolType.SHIELD],
    [GoldenSkinItem.GOLDEN_BALL]: [SlotSymbolType.GATE_SHOT_MINIGAME, SlotSymbolType.PASS_MINIGAME],
  };

  static createFrameName(frame: number): string {
    return `${GoldenSkinViewType.FRAME}_${frame}`;
  }

  /** Both ends are included. */
  static createAnimationFrames(from: number, to: number): string[] {
    // From 2 to 4 the length is 4 - 2 + 1 = 3, which gives frames 2, 3 and 4. A `to` below `from`
    // gives an empty list.
    return Array.from({ length: to - from + 1 }, (_, index) => ItemInfo.createFrameName(from + index));
  }

  /**
   * Null means that no golden skin applies to these goods.
   */
  static convertGoodsToItem(type: GoodsType): GoldenSkinItem | null {
    if (type === GoodsType.SHIELD) return GoldenSkinItem.GLOVE;
    return type === GoodsType.GOAL_POINTS ? GoldenSkinItem.GOLDEN_BALL : null;
  }

  /**
   * The counterpart of `convertGoodsToItem` for icons, with the same pairs and null for the rest.
   */
  static convertFlyingIconToItem(type: FlyingIconType): GoldenSkinItem | null {
    if (type === FlyingIconType.SHIELD) return GoldenSkinItem.GLOVE;
    return type === FlyingIconType.GOAL_POINTS ? GoldenSkinItem.GOLDEN_BALL : null;
  }
}
