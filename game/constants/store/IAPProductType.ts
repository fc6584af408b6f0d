/** `COMMON` products are bought with real money, `INTERNAL` ones with gold. */
export enum IAPProductType {
  OBSOLETE = -1,
  COMMON = 1,
  PERSONAL_OFFER = 2,
  INTERNAL = 3,
  GAME_PASS = 4,
}
