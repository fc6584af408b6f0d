import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { runScenario, send, waitUntil } from '#game/model/actions/steps';
import { isOnLobbyScene } from '../scene/currentScene';
import { isPlayerFree } from '../ui/freeMoments';

/** For whatever leaves the player free meanwhile: another flow may have begun, which the window would lie over. */
export function showLevelUpWhenFree(): void {
  runScenario({
    steps: [waitUntil(() => isOnLobbyScene() && isPlayerFree()), send(LevelNotifications.CHECK_LEVEL_UP)],
  });
}
