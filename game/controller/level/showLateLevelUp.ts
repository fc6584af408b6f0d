import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { runScenario, send, waitUntil } from '#game/model/actions/steps';
import { isOnLobbyScene } from '../scene/currentScene';
import { isPlayerFree } from '../ui/freeMoments';

/** For an answer whose flow is over, and will not ask for the level-up's window any more. */
export function showLateLevelUp(): void {
  runScenario({
    steps: [waitUntil(() => isOnLobbyScene() && isPlayerFree()), send(LevelNotifications.CHECK_LEVEL_UP)],
  });
}
