/**
 * Names the two penalty roles and swaps one for the other.
 */
export enum PenaltyGameMode {
  STRIKER = 1,
  GOALKEEPER = 2,
}

/**
 * Anything but STRIKER yields STRIKER: 1 gives 2, and 2 gives 1.
 */
export function getOpposite(mode: PenaltyGameMode): PenaltyGameMode {
  return mode === PenaltyGameMode.STRIKER ? PenaltyGameMode.GOALKEEPER : PenaltyGameMode.STRIKER;
}
