import type { PassMinigameInfoVO } from './PassMinigameInfoVO';

/** A stage of the pass game. */
export class PassAppearanceVO {
  constructor(
    /** How many team-mates offer themselves. */
    readonly playerCount: number,
    readonly currentStage: number,
  ) {}

  static of(info: Partial<PassMinigameInfoVO> | null): PassAppearanceVO {
    return new PassAppearanceVO(info?.nextStageOptions ?? 0, info?.currentStage ?? 0);
  }
}
