export interface TeamTransferWindowVO {
  open: boolean;
  /** What the countdown runs to: the end of the open window, the start of the next one or the season's end. */
  time: number;
  freeTransfers?: number;
}
