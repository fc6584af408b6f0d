/*
 * Rebuilds the opposing team through createEnemyTeam and sends it to the pitch without touching
 * the player's own team.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { createEnemyTeam } from './createEnemyTeam';

/** Another keeper stands in the opposing goal. */
export class UpdateEnemyTeamCommand extends SimpleCommand {
  execute(): void {
    const enemies = createEnemyTeam();
    // With no contest, segment or team at hand, the pitch keeps the opponents it has.
    if (enemies) this.sendNotification(LobbySceneNotifications.Game.SET_ENEMY_TEAM_DATA, enemies);
  }
}
