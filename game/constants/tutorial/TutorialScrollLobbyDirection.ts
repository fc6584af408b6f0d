/**
 * The two ways in which the tutorial can scroll the lobby.
 */
export enum TutorialScrollLobbyDirection {
  UP = 'up',
  DOWN = 'down',
}
