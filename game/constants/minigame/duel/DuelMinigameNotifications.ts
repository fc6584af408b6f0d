/*
 * Message names and body types of the duel minigame. A click on a target and the selection of a
 * target both carry a card, and the response carries the result. The `PLAY` names start
 * animations, and the names ending in `ANIMATION_COMPLETED` report the end of one, so a scenario
 * can wait before its next step.
 */
import type { DuelAnimationVO } from '#game/model/minigame/duel/vo/DuelAnimationVO';
import type { DuelMinigameResultVO } from '#game/model/minigame/duel/vo/DuelMinigameResultVO';
import type { DuelViewResultVO } from '#game/model/minigame/duel/vo/DuelViewResultVO';
import type { DuelMinigameCards } from './DuelMinigameCards';

export const DuelMinigameNotifications = {
  START_SCENARIO: 'duelMinigameStartScenario',
  CREATE_MINIGAME_VIEW: 'duelMinigameCreateView',
  TARGET_CLICKED: 'duelMinigameTargetClicked',
  SELECT_TARGET: 'duelMinigameSelectTarget',
  HANDLE_TARGET_SELECTED_RESPONSE: 'duelMinigameHandleTargetSelectedResponse',
  ENEMY_CARD_ANIMATION_COMPLETED: 'duelMinigameEnemyCardAnimationCompleted',
  CARD_BATTLE_ANIMATION_COMPLETED: 'duelMinigameCardBattleAnimationCompleted',
  SHOW_FLYING_ICONS: 'duelMinigameShowFlyingIcons',
  DUEL_ANIMATION_COMPLETED: 'duelMinigameDuelAnimationCompleted',
  CONTINUE_CLICKED: 'duelMinigameContinueClicked',
  PLAY_INTRO: 'duelMinigamePlayIntro',
  PLAY_UI_INTRO: 'duelMinigamePlayerUIIntro',
  PLAY_UI_FADE_OUT: 'duelMinigamePlayUIFadeOut',
  PLAY_CARD_SELECTION: 'duelMinigamePlayCardSelection',
  SET_ENEMY_CARD: 'duelMinigameSetEnemyCard',
  PLAY_CARD_BATTLE: 'duelMinigamePlayCardBattle',
  PLAY_DUEL: 'duelMinigamePlayDuel',
  PLAY_REWARD_ANIMATION: 'duelMinigamePlayRewardAnimation',
  PLAY_CONTINUE_BUTTON_APPEAR: 'duelMinigamePlayCOntinueButtonApppear',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [DuelMinigameNotifications.START_SCENARIO]: string;
    [DuelMinigameNotifications.TARGET_CLICKED]: DuelMinigameCards;
    [DuelMinigameNotifications.SELECT_TARGET]: DuelMinigameCards;
    /**
     * The result can be null, so a receiver must check it before reading any field.
     */
    [DuelMinigameNotifications.HANDLE_TARGET_SELECTED_RESPONSE]: DuelMinigameResultVO | null;
    [DuelMinigameNotifications.PLAY_UI_INTRO]: boolean;
    /**
     * `Pick` asks for the `type` alone, so card selection can be played before the rest of the
     * animation data is known.
     */
    [DuelMinigameNotifications.PLAY_CARD_SELECTION]: Pick<DuelAnimationVO, 'type'>;
    /**
     * Typed as the whole enum, so the compiler accepts player cards here too; `EnemyCards` holds
     * the narrower set, values 3 to 5.
     */
    [DuelMinigameNotifications.SET_ENEMY_CARD]: DuelMinigameCards;
    [DuelMinigameNotifications.PLAY_CARD_BATTLE]: DuelAnimationVO;
    [DuelMinigameNotifications.PLAY_DUEL]: DuelAnimationVO;
    [DuelMinigameNotifications.PLAY_REWARD_ANIMATION]: DuelViewResultVO;
  }
}
