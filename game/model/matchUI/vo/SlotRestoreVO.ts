export interface SlotRestoreVO {
  /** Without the flips. */
  instant: boolean;
  scenarioToContinue?: string;
}
