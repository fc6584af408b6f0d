/*
 * Moves the player's marker along a strip of pitch zones and counts the distance on its label.
 * setData brings the zones and the side the team plays on, and setValue then turns a distance into
 * a zone and a point within it. The first distance after new data is placed at once, and later
 * ones are animated from where the marker stands. Values that arrive before any data are ignored.
 */
import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { zoneAt } from '#game/model/game/zoneAt';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { DistanceProgressBarVO } from '#game/model/matchUI/vo/DistanceProgressBarVO';
import { I18n } from '#game/utils/I18n';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';
import { AnimatedNumberLabelViewLogic, Mode } from '#game/view/vl/label/AnimatedNumberLabelViewLogic';
import type { TutorialHandTarget } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { TutorialAnnotationTargetProviderViewLogic } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';

const MOVE_DURATION = 500;

/** The pitch as a strip of zones, with the player's face where he stands. */
export class DistanceProgressBarViewLogic extends TutorialAnnotationTargetProviderViewLogic {
  private readonly container = this.viewData.require('PlayerContainer');
  /**
   * Taken in the order of the children, which has to follow the order of the pitch zones, as
   * setValue picks a node by the zone's index.
   */
  private readonly zoneNodes = this.container.children.filter(({ name }) => name.startsWith('Zone_'));
  private readonly marker = this.container.require('Player');
  private readonly avatar = new AvatarLoader(this.marker.require('Avatar/Sprite'));
  private readonly ball = new GoldenSkinLoader(
    GoldenSkinItem.GOLDEN_BALL,
    GoldenSkinViewType.PROGRESS,
    this.marker.require('BallContainer/Ball'),
  );
  private readonly label = new AnimatedNumberLabelViewLogic(this.marker.require('Label'), Mode.DEFAULT, false, {
    loopSound: AudioAssetsNames.GET_GOODS_ANIMATION,
  });
  private data: DistanceProgressBarVO | undefined;
  /** None after new data, whose first distance shows at once. */
  private distance: number | undefined;
  private move: ViewAction | undefined;

  constructor(node: Node) {
    super(node);
    this.label.setPostfix(I18n.get('score.distance'));
    // The count and the marker's move take equally long, so they end together.
    this.label.setTweenDuration(MOVE_DURATION);
  }

  setData(data: DistanceProgressBarVO): void {
    this.data = data;
    // Forgetting the distance makes the next setValue jump, and also lets it through if the number
    // is the same as before.
    this.distance = undefined;
    this.avatar.load(data.playerAvatar);
    // Mirrors the ball for a team that plays from the right.
    this.marker.require('BallContainer').scaleX = data.isMyTeamLeft ? 1 : -1;
  }

  setValue(distance: number): void {
    // Each landing icon asks again, and a count to the same number would only make a noise.
    if (!this.data || distance === this.distance) return;
    const { pitchZones, isMyTeamLeft } = this.data;
    const { index, fraction } = zoneAt(pitchZones, distance);
    // With more pitch zones than zone nodes, the surplus zones fall on the last node.
    const zone = this.zoneNodes[Math.min(index, this.zoneNodes.length - 1)];
    // The nodes may differ in width, so the fraction is taken of the zone's own: a quarter into a
    // zone at 200 that is 100 wide gives 200 + 25 = 225.
    const way = zone.x + fraction * zone.width;
    // From the right the zones count backwards: of 4 zones, index 0 lights sprite 3.
    this.viewData.requireComponent(MultiSpriteComponent, 'Light').selectedSprite = isMyTeamLeft
      ? index
      : pitchZones.length - 1 - index;
    // The way is measured from the left and mirrored for a team on the right: 225 in a container
    // 800 wide becomes 575. Whether to animate depends on the old distance, so the new one is
    // stored only afterwards.
    this.show(distance, isMyTeamLeft ? way : this.container.width - way, this.distance !== undefined);
    this.distance = distance;
  }

  loadBallGoldenSkin(skin: GoldenSkinVO | null | undefined): void {
    this.ball.loadSkinOr(AssetsNames.COMMON_SKIN_BALL_PROGRESS, skin);
  }

  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    // Only distance icons land here, at the marker's position at the time of asking.
    return type === FlyingIconType.DISTANCE ? this.marker.worldPosition : undefined;
  }

  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget): TutorialHandTarget {
    return target === TutorialAnnotationOverlayViewTarget.DISTANCE_PROGRESS_BAR ? this.viewData : null;
  }

  private show(distance: number, x: number, animated: boolean): void {
    // A move still under way would go on pulling the marker to its old target, so it is stopped
    // before either branch.
    this.move?.stop();
    this.label.stop();
    // The rounding of 1 is used only if both ends of the count are whole. From 12 to 12.5 it has
    // to be 100, and a label with no value yet counts as 0.
    this.label.setRoundValue(Number.isInteger(distance) && Number.isInteger(this.label.value ?? 0) ? 1 : 100);
    if (animated) {
      this.label.setValueAnimated(distance);
      this.move = tweenTo(this.marker, { x }, MOVE_DURATION, Easing.Quadratic.InOut);
      this.move.play();
    } else {
      this.label.setData(distance);
      this.marker.x = x;
    }
  }
}
