/*
 * Binds the notifications about claiming a match reward to the commands that run on them. Two of
 * the pairs form a chain: REWARD_CLAIMED runs HandleContestRewardClaimedCommand, which sends
 * START_REWARD_SCENARIO if the claimed contest is still known, and that starts the screen which
 * waits for the tap on Collect.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ClaimContestRewardCommand } from './ClaimContestRewardCommand';
import { HandleContestRewardClaimedCommand } from './HandleContestRewardClaimedCommand';
import { HandleLobbyMatchRewardScreenCollectClickedCommand } from './HandleLobbyMatchRewardScreenCollectClickedCommand';
import { StartMatchRewardScenarioCommand } from './StartMatchRewardScenarioCommand';

export const matchRewardCommands: CommandList = [
  [LobbySceneNotifications.MatchScreen.START_REWARD_SCENARIO, StartMatchRewardScenarioCommand],
  [LobbySceneNotifications.MatchScreen.REWARD_COLLECT_CLICKED, HandleLobbyMatchRewardScreenCollectClickedCommand],
  [ContestNotifications.CLAIM_REWARD, ClaimContestRewardCommand],
  [ContestNotifications.REWARD_CLAIMED, HandleContestRewardClaimedCommand],
];
