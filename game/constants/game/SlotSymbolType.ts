/** The letters of the slot cards, which also name their pictures and sounds. */
export enum SlotSymbolType {
  EXP_SMALL = 'C',
  DEFENDERS_MINIGAME = 'D',
  ENERGY = 'E',
  GATE_SHOT_MINIGAME = 'G',
  PASS_MINIGAME = 'K',
  LOW = 'L',
  EXP_BIG = 'O',
  PRESENT = 'P',
  SHIELD = 'S',
  DUEL_MINIGAME = 'V',
  ANY_SPECIAL = 'Z',
}
