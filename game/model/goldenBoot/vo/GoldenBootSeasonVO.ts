import type { GoldenBootStepVO } from './GoldenBootStepVO';

export interface GoldenBootSeasonVO {
  passActive: boolean;
  seasonId: string | number;
  /** The fraction that the pass adds to energy refills. */
  refillBonus: number;
  /** Of this season's golden skin pictures. */
  version: string;
  steps: GoldenBootStepVO[];
}
