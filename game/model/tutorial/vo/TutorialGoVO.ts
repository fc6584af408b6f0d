/*
 * Describes a scripted turn by its card combination and, if given, a slot action.
 */
import type { SlotActionType } from '#game/constants/game/SlotActionType';
import type { SlotSymbolType } from '#game/constants/game/SlotSymbolType';

export interface TutorialGoVO {
  action?: SlotActionType;
  /** One letter per card. */
  combination: string | SlotSymbolType[];
}
