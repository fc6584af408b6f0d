import type { SlotSymbolType } from '#game/constants/game/SlotSymbolType';

export interface TutorialAvailableMinigameVO {
  /** Index of a pitch zone. */
  sector: number;
  minigames: SlotSymbolType[];
}
