/*
 * Ties a stretch of the pitch to its minigame symbols.
 */
import type { SlotSymbolType } from '#game/constants/game/SlotSymbolType';

export interface PitchZoneConfigVO {
  /** Both ends are included. */
  range: [from: number, to: number];
  availableMinigames: SlotSymbolType[];
}
