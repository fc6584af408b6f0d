export interface TeamConfigVO {
  createPriceGold: number;
  updatePriceGold: number;
  /** The gold price of joining when no free transfer is left. */
  closedTransferPrice: number;
  teamCreationAvailable: boolean;
  maxNameLength: number;
  maxDescriptionLength: number;
  startLeague: number;
}
