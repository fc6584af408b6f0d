/**
 * Lists the names of the startup, loading and lobby scenes as literal types.
 */
export const SceneNames = {
  STARTUP_SCENE: 'StartupScene',
  LOADING_SCENE: 'LoadingScene',
  LOBBY_SCENE: 'LobbyScene',
} as const;
