/*
 * Binds duel notifications to the commands that answer them. START_SCENARIO runs the scenario,
 * whose steps send CREATE_MINIGAME_VIEW. A tap then leads from TARGET_CLICKED to SELECT_TARGET and
 * a request, the answer is taken in by HANDLE_TARGET_SELECTED_RESPONSE, and the ends of the enemy
 * card's animation and of the battle lead on to the outcome.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { CreateDuelMinigameViewCommand } from './CreateDuelMinigameViewCommand';
import { DuelMinigameSelectTargetCommand } from './DuelMinigameSelectTargetCommand';
import { HandleDuelMinigameCardBattleCompleted } from './HandleDuelMinigameCardBattleCompleted';
import { HandleDuelMinigameContinueClickedCommand } from './HandleDuelMinigameContinueClickedCommand';
import { HandleDuelMinigameDuelAnimationCompleted } from './HandleDuelMinigameDuelAnimationCompleted';
import { HandleDuelMinigameEnemyCardCicleAnimationCompletedCommand } from './HandleDuelMinigameEnemyCardCicleAnimationCompletedCommand';
import { HandleDuelMinigameTargetClickedCommand } from './HandleDuelMinigameTargetClickedCommand';
import { HandleDuelMinigameTargetSelectedResponseCommand } from './HandleDuelMinigameTargetSelectedResponseCommand';
import { ShowDuelMinigameRewardFlyingIconsCommand } from './ShowDuelMinigameRewardFlyingIconsCommand';
import { StartDuelMinigameScenarioCommand } from './StartDuelMinigameScenarioCommand';

/**
 * Notifications such as PLAY_CARD_BATTLE or SET_ENEMY_CARD have no row, as no command in this list
 * answers them. The rows form a chain, so a dropped one halts the duel at its step: without
 * ENEMY_CARD_ANIMATION_COMPLETED, for example, no command here would start the battle.
 * SHOW_FLYING_ICONS is sent by the command for CONTINUE_CLICKED, although it stands above it.
 */
export const duelCommands: CommandList = [
  [DuelMinigameNotifications.START_SCENARIO, StartDuelMinigameScenarioCommand],
  [DuelMinigameNotifications.CREATE_MINIGAME_VIEW, CreateDuelMinigameViewCommand],
  [DuelMinigameNotifications.TARGET_CLICKED, HandleDuelMinigameTargetClickedCommand],
  [DuelMinigameNotifications.SELECT_TARGET, DuelMinigameSelectTargetCommand],
  [DuelMinigameNotifications.HANDLE_TARGET_SELECTED_RESPONSE, HandleDuelMinigameTargetSelectedResponseCommand],
  [DuelMinigameNotifications.ENEMY_CARD_ANIMATION_COMPLETED, HandleDuelMinigameEnemyCardCicleAnimationCompletedCommand],
  [DuelMinigameNotifications.CARD_BATTLE_ANIMATION_COMPLETED, HandleDuelMinigameCardBattleCompleted],
  [DuelMinigameNotifications.SHOW_FLYING_ICONS, ShowDuelMinigameRewardFlyingIconsCommand],
  [DuelMinigameNotifications.DUEL_ANIMATION_COMPLETED, HandleDuelMinigameDuelAnimationCompleted],
  [DuelMinigameNotifications.CONTINUE_CLICKED, HandleDuelMinigameContinueClickedCommand],
];
