/*
 * Animates the ball with two clips, a strike and a restore, plus tweens for the flight and the
 * fade. The constructor chooses the plain or the premium pair by whether a skin is given, and that
 * choice holds for the life of the object. The create methods return actions for the caller to
 * play and put in order, and the duration getters let it time other movements against the clips.
 */
import { Easing } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';

const FRAME_PREFIX = `${GoldenSkinViewType.FRAME}_`;

/** The ball of the pass game, a picture that spins through its frames. Durations are milliseconds. */
export class PassBallViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly strikeClip: string;
  private readonly restoreClip: string;

  constructor(node: Node, skin: GoldenSkinVO | null) {
    super(node);
    this.strikeClip = skin ? 'PremiumBallStrike' : 'BallStrike';
    this.restoreClip = skin ? 'PremiumBallRestore' : 'BallRestore';
    // Shows the ball as it is at the start of the restore clip until the first restore is played.
    this.animation.pose(this.restoreClip, 0);
    if (skin) this.showGoldenFrames(skin);
  }

  /** Until the ball is back on its spot; the clip goes on with a hop. */
  getRestoreAnimationDuration(): number {
    return AnimationUtils.getAnimationEventIntervalByName(this.animation, this.restoreClip, 1, 'finish');
  }

  getStrikeAnimationDuration(): number {
    return AnimationUtils.getClipDuration(this.animation, this.strikeClip);
  }

  createStrikeAnimation(): ViewAction {
    return playClip(this.animation, this.strikeClip);
  }

  createRestoreAnimation(): ViewAction {
    return playClip(this.animation, this.restoreClip);
  }

  createPassTween(worldPosition: Point, duration: number): ViewAction {
    // The flight moves the inner Animation node, so the world point is converted to the space of
    // this view. This happens when the tween is built, so a later move of the view is not taken
    // into account.
    const { x, y, z } = this.viewData.toLocal(worldPosition);
    return tweenTo(this.viewData.require('Animation'), { x, y, z }, duration, Easing.Quadratic.Out);
  }

  createFadeTween(duration: number): ViewAction {
    return tweenTo(this.viewData, { opacity: 0 }, duration);
  }

  /** The premium clips name each picture in an event, because the pictures change with the season. */
  private showGoldenFrames(skin: GoldenSkinVO): void {
    const picture = this.viewData.require('Animation/Ball');
    const loader = new GoldenSkinLoader(GoldenSkinItem.GOLDEN_BALL, `${FRAME_PREFIX}0`, picture);
    loader.loadSkin(skin);
    // The event's name doubles as the name of the picture to load. Events without the prefix are
    // passed over.
    this.animation.on(Animation.FRAME_EVENT, (name: string) => {
      if (name.startsWith(FRAME_PREFIX)) loader.loadSkin(skin, name);
    });
  }
}
