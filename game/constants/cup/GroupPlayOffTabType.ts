/**
 * Numbers the two tabs from 1, so neither is falsy.
 */
export enum GroupPlayOffTabType {
  GROUPS = 1,
  PLAY_OFF = 2,
}
