/*
 * Fills the slot bonus window with features and one line for each bonus shown.
 */
import type { FeatureViewVO } from '#game/model/feature/vo/FeatureViewVO';
import type { SlotBonusInfoWindowBonusVO } from './SlotBonusInfoWindowBonusVO';

export interface SlotBonusInfoWindowVO {
  features: readonly FeatureViewVO[];
  lines: readonly SlotBonusInfoWindowBonusVO[];
}
