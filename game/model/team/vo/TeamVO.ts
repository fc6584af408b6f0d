import type { Color } from '#engine/math/Color';
import { isSameId } from '#game/utils/isSameId';
import { TeamColors } from '../TeamColors';
import { TeamGeneralVO } from './TeamGeneralVO';
import type { TeamPlayerOnlineResponseVO } from './TeamPlayerOnlineResponseVO';
import type { TeamPlayerVO } from './TeamPlayerVO';
import type { TeamViewVO } from './TeamViewVO';

export class TeamVO extends TeamGeneralVO {
  league!: number;
  /** Counts human members only. */
  maxPlayers!: number;
  /** Bots included. Highest level first as received; whoever joins later is appended. */
  players: TeamPlayerVO[] = [];
  botCount = 0;
  /** The level limit as the captain chose it in the wizard. */
  selectedLevelLimit?: number;
  /** The player has an open application to this team. */
  approvalPending?: boolean;
  /** The player may not join this team at present. */
  transferLocked?: boolean;
  /** The sum of the members' levels. */
  level = 0;

  processLevel(): void {
    this.level = this.players.reduce((sum, player) => sum + (player.level ?? 0), 0);
  }

  updateOnline(entries: readonly TeamPlayerOnlineResponseVO[]): void {
    for (const player of this.players) {
      const entry = entries.find(({ userId }) => isSameId(userId, player.id));
      if (!entry) continue;
      player.online = entry.online;
      player.lastSeen = entry.lastSeen;
    }
  }

  override createView(includeMembers = true): TeamViewVO {
    return {
      ...super.createView(),
      maxMembers: this.maxPlayers,
      teamStars: this.level,
      members: includeMembers ? this.players.map((player, index) => player.createView(index + 1)) : [],
      currentMembers: this.getCurrentMembers(),
      leagueId: this.league,
      teamOnline: this.getTeamOnline(),
      approvalPending: this.approvalPending,
    };
  }

  /** The number of human members. */
  getCurrentMembers(): number {
    return this.players.length - this.botCount;
  }

  getPlayerCount(): number {
    return this.getCurrentMembers();
  }

  getTeamOnline(): number {
    return this.players.filter((player) => player.online).length;
  }

  /** Without the bots, like `getPlayerCount`. */
  getPlayersOnline(): number {
    return this.players.filter(({ online, isBot }) => online && !isBot).length;
  }

  getPlayer(id: string | null | undefined): TeamPlayerVO | undefined {
    return this.players.find((player) => isSameId(player.id, id));
  }

  getPlayerName(id: string): string | undefined {
    return this.getPlayer(id)?.name;
  }

  getTeamColors(): Color[] {
    return TeamColors.mapColors(this.colors);
  }

  getCaptainId(): string | undefined {
    return this.players.find((player) => player.isCaptain)?.id;
  }
}
