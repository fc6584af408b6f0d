import { Easing, Interpolation } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import { tween } from '#engine/animation/TweenChain';
import type { Node } from '#engine/core/Node';
import { Vec3 } from '#engine/math/Vec3';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import type { FlyingIconConstructorVO } from '#game/model/flyingIcon/vo/FlyingIconConstructorVO';
import { Event } from '#game/utils/Event';
import { VectorUtils } from '#game/utils/VectorUtils';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AnimationViewAction } from '../actions/AnimationViewAction';
import { TweenViewAction } from '../actions/TweenViewAction';
import { TweenViewActionVO } from '../actions/TweenViewActionVO';
import type { ViewAction } from '../actions/ViewAction';
import { TweenableNodeViewLogic } from '../core/TweenableNodeViewLogic';

const TIME_SECOND_STAGE = 400;
const TIME_LABEL_FADE = 400;
const MID_POINT_ANGLE = Math.PI / 6;
const MID_POINT_DISTANCE = 0.5;
const PARTICLES_VARIANCE = new Vec3(40, 40);

/** One copy of a reward's icon. It pops up in its holder, then flies off and leaves its label behind. */
export class FlyingIconViewLogic extends TweenableNodeViewLogic {
  static readonly FIRST_STAGE_COMPLETED = 'firstStageComplete';
  static readonly SECOND_STAGE_COMPLETED = 'secondStageComplete';

  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly content = this.viewData.require('TranslationGRP/ScaleContent');
  private readonly trail = this.content.requireComponent(ParticleSystem, 'Stars_particlesystem');
  private readonly label = this.content.require('Label');
  private clip: ViewAction | undefined;
  private movement: ViewAction | undefined;

  constructor(readonly data: FlyingIconConstructorVO) {
    super(data.view);
    this.label.active = Boolean(data.label);
    setLabel(this.content, 'Label', data.label ?? '');
    this.scale = data.iconScale;
    this.trail.positionVariance = PARTICLES_VARIANCE.scale(data.iconScale);
  }

  get scale(): number {
    return this.content.scale;
  }
  set scale(value: number) {
    this.content.scale = value;
  }

  /** The nodes that show the icon's picture. */
  get pictures(): Node[] {
    return [this.content.require('Icon'), this.content.require('IconGlow')];
  }

  playFirstStage(): void {
    const completed = FlyingIconViewLogic.FIRST_STAGE_COMPLETED;
    if (this.data.ignoreAppearAnimation) this.dispatchEvent(new Event(completed));
    else this.playClip('FlyingIconGenericAppear', completed);
  }

  /** The icon has left its holder for the layer by now. The holder goes when the label has faded. */
  playSecondStage(holder: Node): void {
    this.label.reparent(holder);
    tween(holder)
      .to(TIME_LABEL_FADE / 1000, { opacity: 0 }, { ease: 'quadInOut' })
      .call(() => holder.destroy())
      .start();
    this.movement = new TweenViewAction(this.createMovement());
    this.movement.play();
    this.playClip('FlyingIconGenericFlight', FlyingIconViewLogic.SECOND_STAGE_COMPLETED);
  }

  /** The stars that it has thrown stay in the layer, and fade there. */
  leaveTrail(layer: Node): void {
    this.trail.node.reparent(layer);
    this.trail.autoRemove = true;
    this.trail.stop();
  }

  private createMovement(): TweenViewActionVO {
    const start = this.viewData.position;
    // The appear clip leaves the picture above the node, and it is the picture that must hit the counter.
    const end = Vec3.from(this.data.destination).sub(this.viewData.require('TranslationGRP').position);
    const bend = start.add(VectorUtils.rotateVector2ByAngle(end.sub(start), MID_POINT_ANGLE)).scale(MID_POINT_DISTANCE);
    const to = { x: [bend.x, end.x], y: [bend.y, end.y], scale: 1 };
    return new TweenViewActionVO(this, to, TIME_SECOND_STAGE, Easing.Quadratic.In, 1, false, Interpolation.Bezier);
  }

  private playClip(name: string, completed: string): void {
    this.clip = new AnimationViewAction(this.animation, name);
    this.clip.play(() => this.dispatchEvent(new Event(completed)));
  }
}
