/**
 * The kinds of tutorial action, each a readable string, so reordering members changes no value.
 */
export enum TutorialActionType {
  ANNOTATION = 'annotation',
  GO = 'go',
  PASS_MINIGAME = 'passMinigame',
  GATE_SHOT = 'gateShot',
  LEVEL_UP = 'levelUp',
  ENTER_MATCH = 'enterMatch',
  BACK_TO_LOBBY = 'backToLobby',
  SCROLL_LOBBY = 'scrollLobby',
}
