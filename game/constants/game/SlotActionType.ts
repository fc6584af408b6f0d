/** What a turn leads to besides its rewards. */
export enum SlotActionType {
  NONE = 0,
  DEFENDERS_MINIGAME = 1,
  GATE_SHOT_MINIGAME = 2,
  PASS_THE_BALL = 3,
  PUSH_FORWARD = 4,
  BALL_LOSS = 5,
  TACKLE = 6,
  PRESENT = 7,
  DUEL_MINIGAME = 8,
}
