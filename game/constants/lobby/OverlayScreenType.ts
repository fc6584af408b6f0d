/** Shares one range of numbers with `MainScreenType`, so a value names one screen of either kind. */
export enum OverlayScreenType {
  NONE = 0,
  PLAYER = 1,
  SHOP = 2,
  TEAM = 3,
  NEWS = 4,
  CHAT = 5,
}
