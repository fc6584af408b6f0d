import { Component } from '#engine/core/Component';
import { NodeEventType } from '#engine/core/events';
import type { Point } from '#engine/math/geometry';
import { MathUtils } from '#game/utils/MathUtils';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { GamePlayerAvatarViewLogic } from '#game/view/vl/game/GamePlayerAvatarViewLogic';

type Avatar = GamePlayerAvatarViewLogic;

/** Slots counted from the bottom; both ends are included. */
export type RowRange = readonly [lowest: number, highest: number];

const ALL_ROWS: RowRange = [0, Number.POSITIVE_INFINITY];

/** One column of the pitch: a stack of slots in which avatars stand. Its node's y counts as 0. */
export class GameFieldColumnComponent extends Component {
  /** From one avatar of a slot to the next behind it. */
  static readonly FULL_SLOT_OFFSET: Point = { x: 50, y: -10 };

  slotsCount = 1;
  /** Counted from the left end. */
  zoneId = 0;
  /** The player's distance may bring him here. */
  availableForPlayer = true;
  columnId = 0;

  /** The latest arrival comes first. */
  private readonly slots = new Map<number, Avatar[]>();

  findPlayerSlot(player: Avatar): number | undefined {
    return [...this.slots].find(([, players]) => players.includes(player))?.[0];
  }

  addToSlot(player: Avatar, instant: boolean, slot: number): void {
    player.columnId = this.columnId;
    this.slots.set(slot, [player, ...(this.slots.get(slot) ?? [])]);
    this.arrange(slot, instant, (other) => other === player || !other.isMe);
  }

  addToSlotRange(player: Avatar, instant: boolean, rows = ALL_ROWS): void {
    this.addToSlot(player, instant, this.evaluatePlayerSlotByRange(player, rows));
  }

  removeFromSlot(player: Avatar): void {
    const slot = this.findPlayerSlot(player);
    if (slot === undefined) return;
    this.slots.set(slot, this.slots.get(slot)?.filter((other) => other !== player) ?? []);
    this.arrange(slot, false, ({ isMe }) => !isMe);
  }

  /** Lets an avatar drift by one slot at most, or into the rows if he is outside them. Tells whether he moves. */
  updatePlayerPosition(player: Avatar, rows = ALL_ROWS): boolean {
    const current = this.findPlayerSlot(player) ?? 0;
    const allowed = this.slotsWithin(rows);
    const candidates = allowed.includes(current) ? allowed.filter((slot) => Math.abs(slot - current) <= 1) : allowed;
    const slot = RandomUtils.getRandomItem(candidates) ?? current;
    if (slot === current && !player.positionModified) return false;
    this.removeFromSlot(player);
    this.addToSlot(player, false, slot);
    return true;
  }

  clear(): void {
    this.slots.clear();
  }

  protected override onLoad(): void {
    this.node.on(NodeEventType.SIZE_CHANGED, this.followHeight, this);
  }

  private followHeight(): void {
    for (const slot of this.slots.keys()) this.arrange(slot, true, () => true);
  }

  private slotsWithin(rows: RowRange): number[] {
    return Array.from({ length: this.slotsCount }, (_, slot) => slot).filter((slot) => MathUtils.isInRange(slot, rows));
  }

  private centreY(slot: number): number {
    return this.node.height * ((slot + 0.5) / this.slotsCount - 0.5);
  }

  /** The nearer a slot is to where the avatar stands, the likelier he goes there. */
  private evaluatePlayerSlotByRange(player: Avatar, rows: RowRange): number {
    const candidates = this.slotsWithin(rows).map((slot) => ({ slot, weight: this.evaluateSlotWeight(player, slot) }));
    return RandomUtils.getRandomItemByWeight(candidates)?.slot ?? 0;
  }

  private evaluateSlotWeight({ x, y }: Avatar, slot: number): number {
    return 1 / (Math.hypot(this.node.x - x, this.centreY(slot) - y) || 1) ** 2;
  }

  /** The player is always in front; the others stand behind one another, and smaller. */
  private arrange(slot: number, instant: boolean, moves: (player: Avatar) => boolean): void {
    const offset = GameFieldColumnComponent.FULL_SLOT_OFFSET;
    const frontToBack = [...(this.slots.get(slot) ?? [])].sort((a, b) => Number(b.isMe) - Number(a.isMe));
    for (const [depth, player] of frontToBack.entries()) {
      if (!moves(player)) continue;
      const reach = (this.node.height - player.viewData.height) / 2;
      const y = MathUtils.clamp(this.centreY(slot), -reach, reach);
      const place = { x: this.node.x + depth * offset.x, y: y + depth * offset.y };
      player.place = place;
      const scale = depth === 0 ? player.getNormalScale() : player.getSmallScale();
      if (instant) {
        player.jumpTo(place);
        player.scale = scale;
      } else {
        player.tweenPositionTo(place);
        player.tweenScaleTo(scale);
      }
    }
  }
}
