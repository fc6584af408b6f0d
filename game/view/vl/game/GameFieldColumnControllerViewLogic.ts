/*
 * Keeps the pitch's columns and settles which of them an avatar stands in. Team-mates and
 * opponents arrive with a column from their formation, while the player's own is worked out from
 * his distance and the zones, so setData must run before he is placed that way. After a round of
 * placements, spreadPlayers takes the places of all avatars together and sends them to the spots
 * that keepApart finds.
 */
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { PitchZoneConfigVO } from '#game/model/game/vo/PitchZoneConfigVO';
import { zoneAt } from '#game/model/game/zoneAt';
import { MathUtils } from '#game/utils/MathUtils';
import { GameFieldColumnComponent, type RowRange } from '#game/view/component/GameFieldColumnComponent';
import { AbstractGamePlayerAvatarsContainerViewLogic } from './AbstractGamePlayerAvatarsContainerViewLogic';
import type { Position } from './GameFieldFormation';
import type { GamePlayerAvatarViewLogic } from './GamePlayerAvatarViewLogic';
import { keepApart } from './keepApart';

type Avatar = GamePlayerAvatarViewLogic;

const LAST_ZONE = 2;

/** Finds an avatar his column, and room beside his neighbours. Each placement in a column tells whether he moves. */
export class GameFieldColumnControllerViewLogic extends AbstractGamePlayerAvatarsContainerViewLogic {
  /** From the left end. */
  private readonly columns = this.viewData.getComponentsInChildren(GameFieldColumnComponent);
  private zones: readonly PitchZoneConfigVO[] = [];
  private myTeamLeft = true;

  constructor(node: Node) {
    super(node);
    for (const [index, column] of this.columns.entries()) {
      // The id equals the index in columns, so an avatar's columnId leads straight back to his
      // column. An avatar not yet placed has -1, which finds none.
      column.columnId = index;
      // A column whose height changes puts its players back in the places that it has for them.
      column.node.on(NodeEventType.SIZE_CHANGED, () => this.spreadPlayers(() => true));
    }
  }

  setData(zones: readonly PitchZoneConfigVO[], myTeamLeft: boolean): void {
    this.zones = zones;
    this.myTeamLeft = myTeamLeft;
  }

  updateMyPlayerColumn(player: Avatar, instant: boolean): boolean {
    return this.moveTo(this.convertDistanceToColumn(player.score), player, instant);
  }

  updateCommonPlayerColumn(player: Avatar, { column, availableRowRange }: Position, instant: boolean): boolean {
    // A formation counts from its team's own end, so the right-hand team is mirrored: with ten
    // columns, its column 3 is the one at index 6.
    const target = this.columns[player.isLeft ? column : this.columns.length - 1 - column];
    const moved = this.moveTo(target, player, instant, availableRowRange);
    player.positionModified = false;
    return moved;
  }

  removePlayer(player: Avatar): void {
    this.columns[player.columnId]?.removeFromSlot(player);
  }

  returnPlayerToSourcePosition(player: Avatar): void {
    const column = this.columns[player.columnId];
    // The slot is looked up while the column still holds him, since he goes back into that same
    // one.
    const slot = column?.findPlayerSlot(player);
    if (slot === undefined) return;
    column.removeFromSlot(player);
    column.addToSlot(player, false, slot);
  }

  /** The columns are narrower than a name, so neighbours make way for one another, and all for the player and his rival. */
  spreadPlayers(jumps?: (player: Avatar) => boolean, rival?: Avatar): void {
    // The result of keepApart is read by index, so players and footprints must stay in one order,
    // leads first. An avatar who does not jump gets a new walk only if his spot differs from where
    // he stands or is already heading, so a walk under way is not restarted for nothing.
    const { myPlayer: me } = this;
    if (!me) return;
    const leads = rival ? [me, rival] : [me];
    const others = this.players.filter((player) => player !== rival);
    const players = [...leads, ...others.sort(({ place: a }, { place: b }) => a.x - b.x || a.y - b.y)];
    const footprints = players.map(({ footprint }) => footprint);
    const places = keepApart(footprints, this.reachOf(me), leads.length);
    for (const [index, player] of players.entries()) {
      const { x, y } = places[index];
      if (jumps?.(player)) player.jumpTo({ x, y });
      else if (x !== player.zSortPosition.x || y !== player.zSortPosition.y) player.tweenPositionTo({ x, y });
    }
  }

  clear(): void {
    for (const column of this.columns) column.clear();
  }

  /** How far from the middle an avatar may stand, so that he is still on the pitch. */
  private reachOf({ viewData }: Avatar): Point {
    const { x, height } = this.columns[0].node;
    return { x: Math.abs(x), y: (height - viewData.height) / 2 };
  }

  private moveTo(column: GameFieldColumnComponent, player: Avatar, instant: boolean, rows?: RowRange): boolean {
    if (player.columnId === column.columnId) return column.updatePlayerPosition(player, rows);
    // The old column is found through the avatar's columnId, so he leaves it before the new one
    // takes him in.
    this.removePlayer(player);
    column.addToSlotRange(player, instant, rows);
    return true;
  }

  private convertDistanceToColumn(distance: number): GameFieldColumnComponent {
    const { index, fraction } = zoneAt(this.zones, distance);
    const zone = MathUtils.clamp(this.myTeamLeft ? index : this.zones.length - 1 - index, 0, LAST_ZONE);

    const columns = this.columns.filter(({ zoneId, availableForPlayer }) => availableForPlayer && zoneId === zone);
    if (!this.myTeamLeft) columns.reverse();
    // With four columns, a fraction of 0.6 gives index 2, and a fraction of 1 would give 4, which
    // is held to 3. The list was reversed for a team on the right, so the fraction still grows
    // away from his own end. Each zone needs at least one available column.
    return columns[MathUtils.clamp(Math.floor(fraction * columns.length), 0, columns.length - 1)];
  }
}
