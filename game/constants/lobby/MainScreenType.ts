/** The main screens of the lobby, which double as contexts of the back button. `PENALTY` is only a context. */
export enum MainScreenType {
  MATCH = 6,
  GAME = 7,
  PENALTY = 8,
}
