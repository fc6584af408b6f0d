import { DEGREES_TO_RADIANS } from '../math/scalar';
import type { BoneOffset } from './ArmatureClip';
import type { ArmatureData, Placement } from './ArmatureData';
import { Slot } from './Slot';

export type Pose = ReadonlyMap<string, BoneOffset>;

const ORIGIN: Required<Placement> = { x: 0, y: 0, skX: 0 };

/** Where a placement given in the space of another one lies in that one's own space. */
function within(outer: Required<Placement>, { x = 0, y = 0, skX = 0 }: Placement = {}): Required<Placement> {
  const [sin, cos] = [Math.sin(outer.skX * DEGREES_TO_RADIANS), Math.cos(outer.skX * DEGREES_TO_RADIANS)];
  return { x: outer.x + x * cos - y * sin, y: outer.y + x * sin + y * cos, skX: outer.skX + skX };
}

/** One figure: bones that exist only as numbers, and the slots that they carry. */
export class Armature {
  readonly slots: readonly Slot[];
  private currentPose: Pose = new Map();

  constructor(readonly data: ArmatureData) {
    this.slots = data.slot.map((slot) => new Slot(slot));
    for (const slot of this.slots) if (slot.data.follows) this.getSlot(slot.data.follows)?.followers.push(slot);
    this.pose = this.currentPose;
  }

  getSlot(name: string): Slot | undefined {
    return this.slots.find((slot) => slot.data.name === name);
  }

  /** The bones' offsets from their rest pose, by name. */
  get pose(): Pose {
    return this.currentPose;
  }
  set pose(pose: Pose) {
    this.currentPose = pose;
    const bones = new Map<string | undefined, Required<Placement>>();
    for (const { name, parent, transform } of this.data.bone) {
      const [rest, offset] = [within(ORIGIN, transform), pose.get(name) ?? ORIGIN];
      const local = { x: rest.x + offset.x, y: rest.y + offset.y, skX: rest.skX + offset.skX };
      bones.set(name, within(bones.get(parent) ?? ORIGIN, local));
    }
    for (const { data, sprite } of this.slots) {
      const { x, y, skX } = within(bones.get(data.parent) ?? ORIGIN, data.transform);
      sprite.node.setPosition(x, -y);
      sprite.node.angle = -skX;
    }
  }
}
