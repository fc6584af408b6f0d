import { isSameId } from '#game/utils/isSameId';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import type { GamePlayerAvatarViewLogic } from './GamePlayerAvatarViewLogic';

/** Base of the views that work with the avatars on a field. */
export abstract class AbstractGamePlayerAvatarsContainerViewLogic extends ViewLogic {
  /** Team-mates and opponents, without the player. */
  protected players: readonly GamePlayerAvatarViewLogic[] = [];
  protected myPlayer: GamePlayerAvatarViewLogic | undefined;

  findPlayer(id: string | undefined): GamePlayerAvatarViewLogic | undefined {
    return [this.myPlayer, ...this.players].find((player) => isSameId(player?.id, id));
  }

  setPlayers(players: readonly GamePlayerAvatarViewLogic[]): void {
    this.players = players;
  }

  setMyPlayer(player: GamePlayerAvatarViewLogic | undefined): void {
    this.myPlayer = player;
  }
}
