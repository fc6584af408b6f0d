/*
 * Pairs a final place with its team, which may be absent.
 */
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';

export interface LobbyTournamentResultVO {
  place: number;
  team?: TeamViewVO;
}
