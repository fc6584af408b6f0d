import { Easing } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import type { Point } from '#engine/math/geometry';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, playClip, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';

const ROTATION = 'Content/BallContent/RotationContent';
const PASS_CLIPS = 'GameFieldBallRotation';
const ROLL_CLIPS = 'GameFieldBallMovementRotation';

/** The ball on the pitch. Its root stands on the holder; "Content" is what flies from one holder to the next. */
export class GameFieldBall2dViewLogic extends ViewLogic {
  static readonly TWEEN_DURATION = 700;

  private readonly content = this.viewData.require('Content');
  private readonly passAnimation = this.viewData.requireComponent(Animation);
  private readonly rollAnimation = this.viewData.requireComponent(Animation, ROTATION);
  private readonly rotationOffset = this.viewData.require(`${ROTATION}/RotationOffset`);
  private readonly icon = this.rotationOffset.require('Icon');
  private readonly skin = new GoldenSkinLoader(GoldenSkinItem.GOLDEN_BALL, GoldenSkinViewType.FIELD, this.icon);

  setPosition(root: Point, content: Point): void {
    this.viewData.position = root;
    this.content.position = content;
  }

  /** Moves the root, while the ball itself keeps its place on screen. */
  updateTarget(root: Point): void {
    const place = this.content.worldPosition;
    this.viewData.position = root;
    this.content.worldPosition = place;
  }

  /** The flight from where the ball is now to a point beside its root. */
  createTweenAction({ x, y }: Point): ViewAction {
    const { TWEEN_DURATION } = GameFieldBall2dViewLogic;
    return atOnce(
      playClip(this.passAnimation, pickClip(this.passAnimation, PASS_CLIPS, this.content.x >= x)),
      tweenTo(this.content, { x, y }, TWEEN_DURATION, Easing.Quadratic.InOut),
    );
  }

  playMovementAnimation(toLeft: boolean): void {
    // The clip starts from 0, so the picture takes over the turn reached so far.
    this.icon.angle += this.rotationOffset.angle;
    this.rollAnimation.play(pickClip(this.rollAnimation, ROLL_CLIPS, toLeft));
  }

  loadBallGoldenSkin(skin: GoldenSkinVO | null): void {
    this.skin.loadSkinOr(AssetsNames.COMMON_SKIN_BALL_FIELD, skin);
  }

  /** Puts the ball on the ground. */
  prepare(): void {
    this.passAnimation.pose(undefined, 0);
  }
}

function pickClip({ clips }: Animation, kind: string, toLeft: boolean): string {
  const prefix = kind + (toLeft ? 'Left' : 'Right');
  return RandomUtils.getRandomItem(clips.filter(({ name }) => name.includes(prefix))).name;
}
