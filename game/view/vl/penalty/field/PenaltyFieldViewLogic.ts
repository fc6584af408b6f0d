import { Easing } from '@tweenjs/tween.js';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { clamp, lerp } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import type { Contact } from '#engine/physics/Collider';
import { Collider } from '#engine/physics/Collider';
import { RigidBody } from '#engine/physics/RigidBody';
import { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import type { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import { RandomUtils } from '#game/utils/RandomUtils';
import { PenaltyGameComponent } from '#game/view/component/PenaltyGameComponent';
import { AudioViewAction } from '#game/view/vl/actions/AudioViewAction';
import { TweenViewAction } from '#game/view/vl/actions/TweenViewAction';
import { TweenViewActionVO } from '#game/view/vl/actions/TweenViewActionVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, run, tweenTo, wait } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { randomKickSound } from '#game/view/vl/minigame/sounds';
import { Ball3DViewLogic } from '#game/view/vl/stadium/Ball3DViewLogic';
import { Gates3DViewLogic } from '#game/view/vl/stadium/Gates3DViewLogic';
import { Player3DViewLogic } from '#game/view/vl/stadium/Player3DViewLogic';
import {
  createBallCorrectionAction,
  createBallMissCorrection,
  createGoalkeeperCorrectionAction,
  playingTime,
  slowedClip,
} from './corrections';
import type { GateZone } from './gateZones';
import { PenaltyGameCameraViewLogic } from './PenaltyGameCameraViewLogic';
import type { ZonePick } from './PenaltyGameGateZonesUtils';
import { PenaltyGameGateZonesUtils as Zones } from './PenaltyGameGateZonesUtils';
import { PenaltyGameGoalkeeperZoneControllerViewLogic } from './PenaltyGameGoalkeeperZoneControllerViewLogic';

/** From the start of the striker's run-up until the ball leaves his foot. */
export const STRIKE_DELAY = 820;
const CONTAINER_RETURN_TIME = 700;
/** How long a ball that the physics drives takes to the goal line. */
const FLIGHT_TIME = 420;
const DIVE_STEP = 0.2;
const LONGEST_RAY = 2000;

/** How far the ball creeps toward a shot at the post or the bar while the keeper may still react. He is shown more. */
const LEAD_IN = {
  [PenaltyGameMode.STRIKER]: new Vec3(0.2, 0.2, 0.5),
  [PenaltyGameMode.GOALKEEPER]: new Vec3(1, 0.5, 0.5),
};

/** The players, the ball and the goal of a shoot-out, and the films in which a shot plays out. It decides nothing. */
export class PenaltyFieldViewLogic extends ViewLogic {
  readonly camera = new PenaltyGameCameraViewLogic(this.viewData.require('CameraAim'));
  readonly sectors = new PenaltyGameGoalkeeperZoneControllerViewLogic(this.viewData.require('GoalkeeperZone'));

  private readonly striker = new Player3DViewLogic(this.viewData.require('Striker')).init();
  private readonly keeper = new Player3DViewLogic(this.viewData.require('Goalkeeper')).init();
  private readonly gates = new Gates3DViewLogic(this.viewData.require('Gates')).init();
  private readonly ball = new Ball3DViewLogic(this.viewData.require('Ball/AnimatedBall')).init();
  private readonly container = this.viewData.require('Ball');
  /** Takes the animated ball's place in a goal. */
  private readonly body = this.viewData.requireComponent(RigidBody, 'Ball/PhysicBall');
  private readonly physics = this.viewData.requireComponent(PenaltyGameComponent, 'PhysicsContent');
  private readonly mouth = this.physics.gatesZone ?? this.viewData;
  private readonly spot = this.container.position;
  private readonly homes = [this.container, this.body.node, this.ball.viewData, this.keeper.viewData].map((node) => ({
    node,
    position: node.position,
  }));
  private isNetArmed = false;

  constructor(node: Node) {
    super(node);
    this.camera.init();
    this.physics.gatesBack?.node.on(Collider.COLLISION_ENTER, this.bulgeNet, this);
    engine.physics.enabled = true;
  }

  override free(): void {
    engine.physics.enabled = false;
    super.free();
  }

  /** Everybody and everything back in place for the next shot. */
  lineUp(strikerKit: Player3DVO, keeperKit: Player3DVO): void {
    this.usePhysicsBall(false);
    for (const { node, position } of this.homes) node.position = position;
    this.keeper.setFlipped(false);
    this.striker.setData(strikerKit);
    this.keeper.setData(keeperKit);
    this.striker.animation.play(Player3DViewLogic.ANIMATION_STRIKER_IDLE);
    this.keeper.animation.play(Player3DViewLogic.ANIMATION_GOALKEEPER_IDLE);
  }

  /** Where the mouth is on the screen: left top, left bottom, right top, right bottom, as the striker sees them. */
  projectMouth(): [Point, Point, Point, Point] {
    const corner = (across: number, up: number) => this.camera.camera.worldToScreen(this.pointOfMouth(across, up));
    return [corner(1, 1), corner(1, 0), corner(0, 1), corner(0, 0)];
  }

  /** The point of the mouth that lies behind a point of the screen, or nearest to it. */
  aimAt(screenPoint: Point): Vec3 {
    const ray = this.camera.camera.screenToRay(screenPoint);
    const hit = engine.physics.raycastClosest(ray, 'default', LONGEST_RAY)?.point;
    return Zones.crop(hit ?? ray.pointAt((this.mouth.worldPosition.z - ray.origin.z) / ray.direction.z));
  }

  randomTarget(): Vec3 {
    return this.pointOfMouth(engine.random(), engine.random());
  }

  createIntro(mode: PenaltyGameMode): ViewAction {
    return atOnce(
      this.ball.createClipAction(Ball3DViewLogic.ANIMATION_PENALTY_APPEAR),
      this.camera.createIntroAnimationAction(mode),
    );
  }

  /** The kick, and the ball's first half metre. The target is asked for when the ball leaves, since it may come late. */
  createStrikeScenario(
    mode: PenaltyGameMode,
    reactionTime: number,
    target: () => Point | undefined,
    onLeadInOver: () => void,
  ): ViewAction {
    const leadIn = () => {
      const [across, up] = this.calculateTargetRatio(target() ?? Vec3.ZERO);
      const most = LEAD_IN[mode];
      const { x, y, z } = this.spot.add(new Vec3(lerp(-most.x, most.x, across), most.y * up, most.z));
      return new TweenViewActionVO(this.container, { x, y, z }, reactionTime, Easing.Quadratic.Out);
    };
    return atOnce(
      this.striker.createClipAction(Player3DViewLogic.ANIMATION_STRIKE_SLOW_MOTION),
      inTurn(
        wait(STRIKE_DELAY),
        new AudioViewAction(randomKickSound()),
        new TweenViewAction(leadIn),
        run(onLeadInOver),
      ),
    );
  }

  createDeflectionScenario(target: Point): ViewAction {
    const pick = Zones.calculatePenaltyZone(target);
    const { name, ballTime } = pick.zone;
    return this.createOutcome(pick, () => this.ball.setFlipped(pick.inverted), [
      slowedClip(this.ball.animation, Zones.transformAnimationName(this.ball.animation, name)),
      createBallCorrectionAction(this.ball.viewData, pick, this.leadInLeftAfter(playingTime(ballTime[1]))),
    ]);
  }

  createGoalStrikeScenario(target: Vec3, keeperProgress: number): ViewAction {
    const force = this.calculateForce(Zones.crop(target), this.leadInLeftAfter(FLIGHT_TIME));
    return this.createOutcome(this.diveAwayFrom(target, keeperProgress), () => {
      this.usePhysicsBall(true);
      this.body.applyForce(force);
    });
  }

  createMissScenario(target: Point, keeperProgress: number): ViewAction {
    return this.createOutcome(this.diveAwayFrom(target, keeperProgress), () => this.ball.setFlipped(false), [
      slowedClip(this.ball.animation, Zones.getMissAnimation().name),
      createBallMissCorrection(this.ball.viewData, this.calculateTargetRatio(target)[0]),
    ]);
  }

  /** The keeper's jump and the container's way back, beside what the ball does. */
  private createOutcome(dive: ZonePick, prepareBall: () => void, flight: ViewAction[] = []): ViewAction {
    const { x, y, z } = this.spot;
    return inTurn(
      run(() => this.keeper.setFlipped(dive.inverted)),
      run(prepareBall),
      atOnce(
        tweenTo(this.container, { x, y, z }, CONTAINER_RETURN_TIME),
        this.createGoalkeeperJumpAnimation(dive.zone),
        createGoalkeeperCorrectionAction(this.keeper.viewData, dive),
        ...flight,
      ),
    );
  }

  private createGoalkeeperJumpAnimation({ name, transition }: GateZone): ViewAction {
    const { animation } = this.keeper;
    const clip = Zones.transformAnimationName(animation, name) ?? name;
    if (!transition) return slowedClip(animation, clip);
    return inTurn(slowedClip(animation, transition), this.keeper.createClipAction(clip));
  }

  private diveAwayFrom(target: Point, keeperProgress: number): ZonePick {
    const points = this.sectors.getGreenZoneTrajectory(keeperProgress, DIVE_STEP, Zones.getGatesSize());
    return Zones.getZonesFromPointsRange(points, Zones.calculatePenaltyZone(target).zone.name);
  }

  /** The container is still on its way back when the ball arrives. Allowing for that, both players see the same shot. */
  private leadInLeftAfter(milliseconds: number): Vec3 {
    return this.container.position.sub(this.spot).scale(1 - milliseconds / CONTAINER_RETURN_TIME);
  }

  private calculateForce(target: Point, drift: Point): Vec3 {
    const { xForceRange: x, yForceRange: y, zForceRange: z } = this.physics;
    const [across, up] = this.calculateTargetRatio(target);
    return new Vec3(
      lerp(x.x, x.y, across - drift.x / this.mouth.scaleX),
      lerp(y.x, y.y, up - drift.y / this.mouth.scaleY),
      RandomUtils.getRandomFloat(z.x, z.y),
    );
  }

  /** Across from the post of smaller x, and up from the ground; each from 0 to 1. */
  private calculateTargetRatio({ x, y }: Point): [across: number, up: number] {
    const corner = this.pointOfMouth(0, 0);
    return [clamp((x - corner.x) / this.mouth.scaleX, 0, 1), clamp((y - corner.y) / this.mouth.scaleY, 0, 1)];
  }

  private pointOfMouth(across: number, up: number): Vec3 {
    return this.mouth.toWorld({ x: across - 0.5, y: up - 0.5 });
  }

  private usePhysicsBall(isUsed: boolean): void {
    this.body.sleep();
    this.body.kinematic = !isUsed;
    this.body.node.active = this.isNetArmed = isUsed;
    this.ball.viewData.active = !isUsed;
  }

  private bulgeNet({ other, point }: Contact): void {
    if (!this.isNetArmed || other.node !== this.body.node) return;
    const { zone, inverted } = Zones.calculateGatesZone(point);
    this.isNetArmed = false;
    this.gates.setFlipped(inverted);
    this.gates.createClipAction(zone.name).play();
  }
}
