/** A scene's two layers for windows; the overlay layer lies above the other. */
export enum UIWindowType {
  WINDOW = 1,
  OVERLAY = 2,
}
