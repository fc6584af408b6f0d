/** The pages of the player screen. */
export enum PlayerScreenType {
  MAIN = 1,
  PLAYER_EDIT = 2,
}
