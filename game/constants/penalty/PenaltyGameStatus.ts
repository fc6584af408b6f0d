/** What the shoot-out wants from the local player. */
export enum PenaltyGameStatus {
  STRIKER_SELECTING_TARGET = 1,
  STRIKER_SELECTING_STRENGTH = 2,
  GOALKEEPER_SELECTING_ZONE = 3,
  WAITNG = -1,
}
