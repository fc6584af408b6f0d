/** What the transfer window asks the player to confirm. */
export enum TransferType {
  JOIN = 1,
  APPLY = 2,
}
