/*
 * Ties the trophy notifications to their commands, in two chains. A check for new trophies starts
 * the appearance scenario, which creates its view and marks the trophies as seen. A claim response
 * credits the rewards and starts the reward scenario, which creates its window. Both chains work
 * on the state in TrophyProxy.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { TrophyAppearFxNotifications } from '#game/constants/trophy/TrophyAppearFxNotifications';
import { TrophyRewardWindowNotifications } from '#game/constants/trophy/TrophyRewardWindowNotifications';
import { CheckNewTrophiesCommand } from './CheckNewTrophiesCommand';
import { CreateTrophyAppearFxViewCommand } from './CreateTrophyAppearFxViewCommand';
import { CreateTrophyRewardWindowViewCommand } from './CreateTrophyRewardWindowViewCommand';
import { HandleSeasonClaimRewardResponseCommand } from './HandleSeasonClaimRewardResponseCommand';
import { MarkTrophiesSeenCommand } from './MarkTrophiesSeenCommand';
import { StartTrophyAppearFxAnimationCommand } from './StartTrophyAppearFxAnimationCommand';
import { StartTrophyRewardWindowScenarioCommand } from './StartTrophyRewardWindowScenarioCommand';

/**
 * MARK_TROPHIES_SEEN is sent from within the appearance scenario, so its command must not start
 * that scenario again.
 */
export const trophyCommands: CommandList = [
  [SeasonNotifications.CHECK_NEW_TROPHIES, CheckNewTrophiesCommand],
  [SeasonNotifications.MARK_TROPHIES_SEEN, MarkTrophiesSeenCommand],
  [SeasonNotifications.REWARD_CLAIM_RESPONSE, HandleSeasonClaimRewardResponseCommand],
  [TrophyRewardWindowNotifications.START_SCENARIO, StartTrophyRewardWindowScenarioCommand],
  [TrophyRewardWindowNotifications.CREATE_WINDOW, CreateTrophyRewardWindowViewCommand],
  [TrophyAppearFxNotifications.START_SCENARIO, StartTrophyAppearFxAnimationCommand],
  [TrophyAppearFxNotifications.CREATE_VIEW, CreateTrophyAppearFxViewCommand],
];
