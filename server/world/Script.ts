import type { FeatureType } from '#game/constants/feature/FeatureType';
import type { TutorialModuleJson } from '#game/model/network/wire/tutorial';
import type { Person, TimeRange } from './State';
import type { Cup } from './season/competitions';

export type GateShotOutcome = 'goal' | 'points' | 'saved';
export type PassOutcome = 'arrives' | 'misses' | 'gateShot';
export type DuelOutcome = 'won' | 'lost' | 'gateShot';

/** What a test has ordered through `Switches`. Each outcome is used once, in place of chance. */
export class Script {
  readonly hands: string[] = [];
  readonly gateShots: GateShotOutcome[] = [];
  readonly passes: PassOutcome[] = [];
  readonly duels: DuelOutcome[] = [];
  readonly closedCups = new Set<Cup>();
  readonly disabledFeatures = new Set<FeatureType>();
  readonly untitledFeatures = new Set<FeatureType>();
  /** Names that the image store pretends not to have. */
  readonly missingImages = new Set<string>();
  /** The length of every shoot-out from now on. */
  penaltyRounds?: number;
  transferWindows?: TimeRange[];
  tutorial?: (modules: TutorialModuleJson[]) => TutorialModuleJson[];
  onNewcomer?: (person: Person) => void;
}
