/** The tabs of the player screen's main page. */
export enum PlayerTabType {
  PROFILE = 1,
  HISTORY = 2,
}
