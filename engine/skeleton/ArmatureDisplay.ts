import type { AnimationState } from '../animation/AnimationState';
import { ClipPlayer, type Sampler } from '../animation/ClipPlayer';
import { Material } from '../assets/Material';
import { watchFields } from '../core/watchFields';
import { lerp } from '../math/scalar';
import { Armature, type Pose } from './Armature';
import type { ArmatureAsset } from './ArmatureAsset';
import type { ArmatureClip, BoneOffset } from './ArmatureClip';

interface Fade {
  readonly from: Pose;
  readonly seconds: number;
  passed: number;
}

/** Shows a 2D skeleton as sprite nodes below its own, and plays the skeleton's clips. */
export class ArmatureDisplay extends ClipPlayer<ArmatureClip> {
  asset: ArmatureAsset | undefined = undefined;
  /** Every slot is drawn with it. */
  material: Material = Material.SPRITE;
  /** Built as soon as there is an asset. */
  armature: Armature | undefined;
  lastAnimationName: string | undefined;
  private fade: Fade | undefined;

  static {
    watchFields(ArmatureDisplay, ['asset'], (display) => display.build());
    watchFields(ArmatureDisplay, ['material'], (display) => display.dress());
  }

  /** Cuts to the clip, which plays as often as its data says. */
  override play(name?: string, startSeconds = 0): AnimationState<ArmatureClip> | undefined {
    return this.fadeIn(name, 0, -1, startSeconds);
  }

  /** Blends from the present pose into the clip. -1 takes the clip's own value; 0 play times repeat without end. */
  fadeIn(name?: string, fadeSeconds = -1, playTimes = -1, startSeconds = 0): AnimationState<ArmatureClip> | undefined {
    const state = this.getState(name);
    if (state && this.armature) {
      const { fadeInTime = 0, playTimes: ownPlayTimes = 1 } = state.clip.data;
      const seconds = fadeSeconds < 0 ? fadeInTime : fadeSeconds;
      this.fade = seconds > 0 ? { from: this.armature.pose, seconds, passed: 0 } : undefined;
      this.lastAnimationName = state.name;
      state.repeatCount = (playTimes < 0 ? ownPlayTimes : playTimes) || Number.POSITIVE_INFINITY;
    }
    return super.play(name, startSeconds);
  }

  override update(seconds: number): void {
    if (this.fade) this.fade.passed += seconds;
    if (this.fade && this.fade.passed >= this.fade.seconds) this.fade = undefined;
    super.update(seconds);
  }

  /** The figure is tinted as one picture, although a node's colour does not pass to its children. */
  override lateUpdate(): void {
    for (const { sprite } of this.armature?.slots ?? []) sprite.node.color = this.node.color;
  }

  protected bind(clip: ArmatureClip): Sampler {
    return (seconds) => {
      const { armature } = this;
      if (!armature) return;
      armature.pose = new Map(
        armature.data.bone.map(({ name }) => [name, this.faded(name, clip.offsetOf(name, seconds))]),
      );
    };
  }

  private faded(bone: string, to: BoneOffset): BoneOffset {
    if (!this.fade) return to;
    const from = this.fade.from.get(bone);
    const weight = this.fade.passed / this.fade.seconds;
    const blend = (part: keyof BoneOffset) => lerp(from?.[part] ?? 0, to[part], weight);
    return { x: blend('x'), y: blend('y'), skX: blend('skX') };
  }

  private build(): void {
    this.stop();
    for (const { sprite } of this.armature?.slots ?? []) sprite.node.destroy();
    this.clips = this.asset?.clips ?? [];
    this.armature = this.asset && new Armature(this.asset.data);
    for (const { sprite } of this.armature?.slots ?? []) this.node.addChild(sprite.node);
    this.dress();
  }

  private dress(): void {
    for (const { sprite } of this.armature?.slots ?? []) sprite.material = this.material;
  }
}
