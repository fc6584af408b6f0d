import type { SlotSymbolType } from '#game/constants/game/SlotSymbolType';

/** The minigames that a turn can bring where the player stands. */
export interface AvailableMinigamesUIVO {
  availableMinigames: readonly SlotSymbolType[];
  /** The index of his zone of the pitch. */
  currentZone: number;
  updateAnimated: boolean;
}
