/*
 * Describes a scripted tutorial as data. A module holds steps, a step holds actions in a list, and
 * an action may bring annotations, goods, a prepared spin or a prepared minigame result. The
 * module also supplies both teams and the match data that the script plays in. The prepared
 * results resemble the live minigame shapes but differ in detail, so one cannot stand in for the
 * other.
 */
import type { SlotActionType } from '#game/constants/game/SlotActionType';
import type { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import type { TutorialActionType } from '#game/constants/tutorial/TutorialActionType';
import type { TutorialAnnotationAnimation } from '#game/constants/tutorial/TutorialAnnotationAnimation';
import type { TutorialAnnotationHoleOverlayAnimation } from '#game/constants/tutorial/TutorialAnnotationHoleOverlayAnimation';
import type { TutorialAnnotationPosition } from '#game/constants/tutorial/TutorialAnnotationPosition';
import type { TutorialAnnotationViewType } from '#game/constants/tutorial/TutorialAnnotationViewType';
import type { TutorialNPCPosition } from '#game/constants/tutorial/TutorialNPCPosition';
import type { TutorialScrollLobbyDirection } from '#game/constants/tutorial/TutorialScrollLobbyDirection';
import type { GoalPointsJson } from './contest';
import type { GoodsJson } from './goods';
import type { LevelUpJson } from './player';
import type { GeneralPlayerJson } from './team';

export interface TutorialAnnotationJson {
  id: string;
  waitClick?: boolean;
  viewType?: TutorialAnnotationViewType;
  timeout?: number;
  clickBlockedTime?: number;
  position?: TutorialAnnotationPosition;
  npc?: string | number | null;
  npcView?: string | number;
  npcPosition?: TutorialNPCPosition;
  appear?: TutorialAnnotationAnimation;
  disappear?: TutorialAnnotationAnimation;
  holeAnimation?: TutorialAnnotationHoleOverlayAnimation;
  waitDisappear?: boolean;
}

interface TutorialGoJson {
  action?: SlotActionType;
  /**
   * Check which form has come before looping over it: a string can be iterated too, but gives
   * single characters instead of symbols.
   */
  combination: string | SlotSymbolType[];
}

export interface TutorialGateShotJson {
  /**
   * A single number, while `GateShotJson` has a list of targets under the same name.
   */
  opponentShields: number;
  reward?: GoodsJson[];
  success: boolean;
  returnToZero?: boolean;
}

export interface TutorialPassJson {
  finished: boolean;
  selected: number;
  /**
   * Entries are never null and their flags are optional, the reverse of `options` in `PassJson`,
   * where an entry may be null but its flags are required.
   */
  targets: { reward?: GoodsJson[]; gateShot?: boolean; fail?: boolean }[];
}

interface TutorialScrollLobbyJson {
  direction: TutorialScrollLobbyDirection;
  instant?: boolean;
}

/**
 * The type and the payloads are not linked for the compiler: an action whose matching payload is
 * missing still compiles, so a reader must check the field it needs.
 */
export interface TutorialActionJson {
  type: TutorialActionType;
  removeMatch?: boolean;
  annotations?: TutorialAnnotationJson[];
  reward?: GoodsJson[];
  go?: TutorialGoJson;
  levelUpData?: LevelUpJson;
  passMinigame?: TutorialPassJson;
  gateShot?: TutorialGateShotJson;
  scrollLobby?: TutorialScrollLobbyJson;
}

export interface TutorialStepJson {
  stepId: number;
  actions: TutorialActionJson[];
}

interface TutorialZoneJson {
  sector: number;
  minigames: SlotSymbolType[];
}

export interface TutorialMatchJson {
  id: number;
  startPosition?: number;
  playersL: number;
  playersR: number;
  formation: number;
  goalPointsL?: GoalPointsJson;
  goalPointsR?: GoalPointsJson;
  /**
   * Entries may be null, so check each before reading its sector.
   */
  availableMinigames: (TutorialZoneJson | null)[];
}

export interface TutorialModuleJson {
  module: number;
  steps?: TutorialStepJson[];
  myTeam?: GeneralPlayerJson[];
  enemyTeam?: GeneralPlayerJson[];
  /**
   * A list despite its singular name, and it may contain nulls.
   */
  match: (TutorialMatchJson | null)[];
}
