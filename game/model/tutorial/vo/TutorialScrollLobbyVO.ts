/*
 * Tells ScrollLobbyTutorialAction which way to scroll; a missing instant counts as false.
 */
import type { TutorialScrollLobbyDirection } from '#game/constants/tutorial/TutorialScrollLobbyDirection';

export interface TutorialScrollLobbyVO {
  direction: TutorialScrollLobbyDirection;
  instant?: boolean;
}
