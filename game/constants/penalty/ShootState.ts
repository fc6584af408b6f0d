/** How well the striker has hit the ball. */
export enum ShootState {
  MISS = 0,
  HIT = 1,
  EXTRA_HIT = 2,
}
