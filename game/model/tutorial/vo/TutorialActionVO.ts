/*
 * Describes one action of a tutorial step as a type and a set of data fields. Fields that may be
 * null must still be present, while removeMatch can be left out.
 */
import type { TutorialActionType } from '#game/constants/tutorial/TutorialActionType';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { TutorialAnnotationVO } from './TutorialAnnotationVO';
import type { TutorialGateShotVO } from './TutorialGateShotVO';
import type { TutorialGoVO } from './TutorialGoVO';
import type { TutorialPassVO } from './TutorialPassVO';
import type { TutorialScrollLobbyVO } from './TutorialScrollLobbyVO';

/** Each type of action reads only the fields that concern it. */
export interface TutorialActionVO {
  type: TutorialActionType;
  removeMatch?: boolean;
  annotations: TutorialAnnotationVO[] | null;
  rewards: GoodsRewardVO[] | null;
  go: TutorialGoVO | null;
  levelUpData: LevelUpResponseVO | null;
  /**
   * One stage, not the whole pass: a pass of two stages takes two actions, and only the second has
   * finished set.
   */
  passMinigame: TutorialPassVO | null;
  gateShot: TutorialGateShotVO | null;
  scrollLobby: TutorialScrollLobbyVO | null;
}
