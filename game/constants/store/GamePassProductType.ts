/**
 * Lists the game pass products, numbered from 1 so that GOLDEN_BOOT is truthy.
 */
export enum GamePassProductType {
  GOLDEN_BOOT = 1,
}
