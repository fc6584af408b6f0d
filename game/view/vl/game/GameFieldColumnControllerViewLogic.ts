import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { PitchZoneConfigVO } from '#game/model/game/vo/PitchZoneConfigVO';
import { zoneAt } from '#game/model/game/zoneAt';
import { MathUtils } from '#game/utils/MathUtils';
import { GameFieldColumnComponent, type RowRange } from '#game/view/component/GameFieldColumnComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import type { Position } from './GameFieldFormation';
import type { GamePlayerAvatarViewLogic } from './GamePlayerAvatarViewLogic';

type Avatar = GamePlayerAvatarViewLogic;

const LAST_ZONE = 2;

/** Finds an avatar his column. Each placement tells whether he moves. */
export class GameFieldColumnControllerViewLogic extends ViewLogic {
  /** From the left end. */
  private readonly columns = this.viewData.getComponentsInChildren(GameFieldColumnComponent);
  private zones: readonly PitchZoneConfigVO[] = [];
  private myTeamLeft = true;

  constructor(node: Node) {
    super(node);
    for (const [index, column] of this.columns.entries()) column.columnId = index;
  }

  /** How far from the middle an avatar may stand, so that he is still on the pitch. */
  reachOf({ viewData }: Avatar): Point {
    const { x, height } = this.columns[0].node;
    return { x: Math.abs(x), y: (height - viewData.height) / 2 };
  }

  setData(zones: readonly PitchZoneConfigVO[], myTeamLeft: boolean): void {
    this.zones = zones;
    this.myTeamLeft = myTeamLeft;
  }

  updateMyPlayerColumn(player: Avatar, instant: boolean): boolean {
    return this.moveTo(this.convertDistanceToColumn(player.score), player, instant);
  }

  updateCommonPlayerColumn(player: Avatar, { column, availableRowRange }: Position, instant: boolean): boolean {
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
    const slot = column?.findPlayerSlot(player);
    if (slot === undefined) return;
    column.removeFromSlot(player);
    column.addToSlot(player, false, slot);
  }

  clear(): void {
    for (const column of this.columns) column.clear();
  }

  private moveTo(column: GameFieldColumnComponent, player: Avatar, instant: boolean, rows?: RowRange): boolean {
    if (player.columnId === column.columnId) return column.updatePlayerPosition(player, rows);
    this.removePlayer(player);
    column.addToSlotRange(player, instant, rows);
    return true;
  }

  private convertDistanceToColumn(distance: number): GameFieldColumnComponent {
    const { index, fraction } = zoneAt(this.zones, distance);
    const zone = MathUtils.clamp(this.myTeamLeft ? index : this.zones.length - 1 - index, 0, LAST_ZONE);

    const columns = this.columns.filter(({ zoneId, availableForPlayer }) => availableForPlayer && zoneId === zone);
    if (!this.myTeamLeft) columns.reverse();
    return columns[MathUtils.clamp(Math.floor(fraction * columns.length), 0, columns.length - 1)];
  }
}
