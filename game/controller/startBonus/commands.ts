/*
 * Ties the steps of the live match reward together. A check stores the match id and asks the
 * server; its result starts the scenario or clears the id. The scenario creates the view and sends
 * the claim, and the claim's handler credits the reward and clears the id. That id in ContestProxy
 * keeps a second cycle from starting in between.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { CheckContestLiveRewardCommand } from './CheckContestLiveRewardCommand';
import { ClaimLiveMatchRewardCommand } from './ClaimLiveMatchRewardCommand';
import { CreateLiveMatchRewardViewCommand } from './CreateLiveMatchRewardViewCommand';
import { HandleLiveMatchRewardClaimedCommand } from './HandleLiveMatchRewardClaimedCommand';
import { HandleMatchLiveRewardCheckCompletedCommand } from './HandleMatchLiveRewardCheckCompletedCommand';
import { HandleMatchLiveRewardCheckFailedCommand } from './HandleMatchLiveRewardCheckFailedCommand';
import { StartMatchLiveRewardScenario } from './StartMatchLiveRewardScenario';

const Names = ContestNotifications.LiveMatchRewardWindow;

/**
 * CREATE_VIEW and CLAIM_REWARD are sent by the scenario's pauses.
 */
export const startBonusCommands: CommandList = [
  [Names.HANDLE_CHECK_COMPLETED, HandleMatchLiveRewardCheckCompletedCommand],
  [Names.HANDLE_CHECK_FAILED, HandleMatchLiveRewardCheckFailedCommand],
  [Names.CHECK_REWARD, CheckContestLiveRewardCommand],
  [Names.START_SCENARIO, StartMatchLiveRewardScenario],
  [Names.CREATE_VIEW, CreateLiveMatchRewardViewCommand],
  [Names.HANDLE_REWARD_CLAIMED, HandleLiveMatchRewardClaimedCommand],
  [Names.CLAIM_REWARD, ClaimLiveMatchRewardCommand],
];
