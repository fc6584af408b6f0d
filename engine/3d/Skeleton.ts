import { Transform } from '../math/Transform';
import { Vec3 } from '../math/Vec3';

export interface Bone {
  readonly name: string;
  /** Stands earlier in the list. */
  readonly parent?: string;
  /** The point that the bone turns about, in the model at rest. */
  readonly joint: Vec3;
}

/** How far a bone is turned from rest, in degrees about x, y and z, and how far it is moved. What is missing is 0. */
export type BonePose = readonly [pitch?: number, yaw?: number, roll?: number, x?: number, y?: number, z?: number];

/** By bone name; a bone that is left out is at rest. */
export type Pose = Readonly<Record<string, BonePose>>;

export class Skeleton {
  /** As many as the weakest graphics chip is sure to take. */
  static readonly MOST_BONES = 32;

  constructor(readonly bones: readonly Bone[]) {
    if (bones.length > Skeleton.MOST_BONES) throw new Error(`A skeleton has at most ${Skeleton.MOST_BONES} bones`);
  }

  indexOf(name: string): number {
    const index = this.bones.findIndex((bone) => bone.name === name);
    if (index < 0) throw new Error(`There is no bone "${name}"`);
    return index;
  }

  /** For each bone, what takes a point of the model at rest to its place in the pose. */
  transformsOf(pose: Pose): Transform[] {
    const transforms: Transform[] = [];
    for (const { name, parent, joint } of this.bones) {
      const [pitch, yaw, roll, x, y, z] = pose[name] ?? [];
      const turned = Transform.compose(joint.add(new Vec3(x, y, z)), new Vec3(pitch, yaw, roll), Vec3.ONE);
      const own = new Transform(turned.xAxis, turned.yAxis, turned.zAxis, turned.apply(joint.scale(-1)));
      transforms.push(parent ? transforms[this.indexOf(parent)].multiply(own) : own);
    }
    return transforms;
  }
}
