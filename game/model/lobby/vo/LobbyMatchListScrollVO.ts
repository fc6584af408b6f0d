/*
 * Asks for a scroll in one direction and names the scenario to continue.
 */
import type { TutorialScrollLobbyDirection } from '#game/constants/tutorial/TutorialScrollLobbyDirection';

export interface LobbyMatchListScrollVO {
  direction: TutorialScrollLobbyDirection;
  instant: boolean;
  scenarioToContinue: string;
}
