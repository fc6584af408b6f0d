export interface SlotSpinVO {
  /** One letter for each card. */
  symbols: string;
  hasAnticipations: boolean;
  scenarioToContinue?: string;
}
