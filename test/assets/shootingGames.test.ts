/*
 * Compares the animated clips, cameras and physics of the shooting games with one another, because
 * these must agree on where the ball is. Worlds are mounted in the root of the scene, cameras are
 * put where an intro leaves them, and clips are posed at a given second instead of being played.
 * The penalty tests share one field, mounted anew before each of them. The last of them does run
 * the physics, frame by frame, to see a shot end up in the net.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Camera } from '#engine/3d/Camera';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { Animation } from '#engine/animation/Animation';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { lerp } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import { Collider, type Contact } from '#engine/physics/Collider';
import { RigidBody } from '#engine/physics/RigidBody';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { PenaltyGameComponent } from '#game/view/component/PenaltyGameComponent';
import { advance, FRAME, mountLoaded } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import { BALL_RADIUS } from '../../assets/models/ball';
import { gripOf } from '../../assets/models/footballer/reach';

beforeEach(() => void assembleGame());

/** In the scene's root, as the game has it: the canvas would shift it. */
async function mountWorld(path: string): Promise<Node> {
  const world = await mountLoaded(path);
  engine.scenes.stage.children[0].addChild(world);
  return world;
}

function cameraAfter(world: Node, intro: string): Camera {
  // Infinity stands for the end of the clip, so the camera is where the intro leaves it without
  // playing it through.
  world.requireComponent(Animation, 'CameraAim').pose(intro, Infinity);
  return world.getComponentsInChildren(Camera)[0];
}

function ballAt(ball: Node, clip: string, seconds: number): Vec3 {
  const animation = ball.requireComponent(SkeletalAnimation);
  animation.pose(clip, seconds);
  // Adds one radius to the origin of the first bone, which gives the centre of the ball and not
  // its foot. The node's own shift and mirroring count too, as the point goes through toWorld.
  return ball.toWorld(animation.bones[0].apply({ x: 0, y: BALL_RADIUS }));
}

it('lays the gate shot target over the place where its shot enters the goal', async () => {
  const [world, window] = [await mountWorld(AssetsNames.GATE_SHOT_VIEW), await mountLoaded(AssetsNames.GATE_SHOT_UI)];
  const camera = cameraAfter(world, 'introAnimation');
  const ball = world.require('Ball');
  for (const [index, clip] of ['simpleGoalSide', 'simpleGoalCenter', 'simpleGoalSide'].entries()) {
    // The clip for the side serves both sides: target 0 gets it mirrored. The scale has to be set
    // back to 1 for the others, as they use the same ball.
    ball.scaleX = index === 0 ? -1 : 1;
    const { x, y } = camera.worldToScreen(ballAt(ball, clip, 0.42));
    expect(window.require(`GameContent/Targets/Target_${index}`).worldPosition.distanceTo({ x, y })).toBeLessThan(80);
  }
});

it('hits each daily target at the moment when it shatters, also after a mix', async () => {
  const world = await mountWorld(AssetsNames.DAILY_BONUS_VIEW);
  // The targets are read where the mix has left them, so this pose must come before their
  // positions are taken.
  world.requireComponent(Animation, 'Targets').pose('Aim_mix', Infinity);
  const gaps = world
    .require('Targets')
    .children.map(({ name, worldPosition }) =>
      ballAt(world.require('Ball'), name.replace('Aim', 'daily'), 0.4).distanceTo(worldPosition),
    );
  // Also fixes the number of targets at six. closeTo with its default precision lets a gap be less
  // than 0.005.
  expect(gaps).toEqual(Array(6).fill(expect.closeTo(0)));
});

describe('the penalty field', () => {
  let field: Node;
  beforeEach(async () => {
    field = await mountWorld(AssetsNames.PENALTY_WORLD);
  });

  it('meets the ray through each corner of the mouth on the goal line', () => {
    const camera = cameraAfter(field, 'introAnimation');
    // The four corners of the mouth, at x -3.581 or 3.581 and y 0 or 2.395, with z left at the
    // goal line.
    for (const corner of [-3.581, 3.581].flatMap((x) => [new Vec3(x, 0), new Vec3(x, 2.395)])) {
      // Goes from the corner to the screen and back along a ray. The ray has to strike a collider
      // at the corner itself; one that misses leaves the distance undefined, which fails as well.
      const hit = engine.physics.raycastClosest(camera.screenToRay(camera.worldToScreen(corner)), 'default');
      expect(hit?.point.distanceTo(corner)).toBeLessThan(0.01);
    }
  });

  it('shows the keeper -x on his left, where his slider has it', () => {
    const camera = cameraAfter(field, 'introGatesAnimation');
    expect(camera.worldToScreen({ x: -1, y: 1 }).x).toBeLessThan(camera.worldToScreen({ x: 1, y: 1 }).x);
  });

  it.each([
    // zone, seconds, the game's shift of the keeper, and of the ball
    ['1', 0.432, [0, 0], [-2.871, 0]],
    ['1', 0.432, [-0.42, 0], [-3.431, 0.2]],
    ['3', 0.399, [0, 0], [-2.333, 0]],
    ['3', 0.399, [-1.105, 0.389], [-3.548, 0.506]],
    ['12', 0.4, [0, 0], [0.118, 0.081]],
    ['12-1', 0.4, [-0.27, 0], [-0.117, 0.215]],
    ['13', 0.466, [-0.758, 0], [-2.883, 0.468]],
    ['23', 0.433, [0, 0], [0, 0]],
  ])('brings hands and ball together in zone %s', (zone, seconds, keeperShift, ballShift) => {
    const [keeper, ball] = [field.require('Goalkeeper'), field.require('Ball/AnimatedBall')];
    keeper.setPosition(keeperShift[0], keeperShift[1]);
    ball.setPosition(ballShift[0], ballShift[1]);
    const [animation, name] = [keeper.requireComponent(SkeletalAnimation), `penaltyDeflectionZone${zone}`];
    // In a zone with a dash, such as 12-1, the keeper first makes a transition step. His own clip
    // starts when that step is over, so it is read earlier by the length of the step, while the
    // ball's clip has run for the full 0.4 seconds.
    const stepping = zone.includes('-') ? animation.getClip('penaltyDeflectionTransition1')?.duration : 0;
    const hands = keeper.toWorld(gripOf(animation.getClip(name)?.poseAt(seconds - (stepping ?? 0)) ?? {}));
    expect(hands.distanceTo(ballAt(ball, name, seconds))).toBeLessThan(0.36);
  });

  // The ball has set off toward its target before the force comes, and its container slides back meanwhile.
  const leadIns = [
    { across: 0.2, up: 0.2 },
    { across: 1, up: 0.5 },
  ];
  // 2 lead-ins with 3 values of rx, 2 of ry and 2 of rz make 24 shots.
  const shots = leadIns.flatMap((leadIn) =>
    [0, 0.5, 1].flatMap((rx) => [0, 1].flatMap((ry) => [0, 1].map((rz) => ({ ...leadIn, rx, ry, rz })))),
  );

  it.each(shots)('carries a goal into the net and keeps it there: %o', ({ across, up, rx, ry, rz }) => {
    const { xForceRange, yForceRange, zForceRange, gatesBack } = field.requireComponent(
      PenaltyGameComponent,
      'PhysicsContent',
    );
    const [container, ball] = [field.require('Ball'), field.require('Ball/PhysicBall')];
    // rx runs from one side to the other: with across at 0.2, an rx of 0 leads in from -0.2, 0.5
    // from the middle and 1 from 0.2.
    const [home, leadIn] = [container.position, new Vec3(lerp(-across, across, rx), up * ry, 0.5)];
    const contacts: Contact[] = [];
    gatesBack?.node.on(Collider.COLLISION_ENTER, (contact: Contact) => contacts.push(contact));
    // The force works on a body that physics moves, so the physics, the ball and its body are
    // switched on before it is applied.
    engine.physics.enabled = ball.active = true;
    const body = Object.assign(ball.requireComponent(RigidBody), { kinematic: false });
    // A range keeps its two ends in x and y; a share of 0 gives the first and 1 the second.
    const within = ({ x, y }: Vec3, share: number) => lerp(x, y, share);
    // The game allows for what is left of the lead-in at the goal line.
    const [ax, ay] = [rx - (0.4 * leadIn.x) / 7.162, ry - (0.4 * leadIn.y) / 2.395];
    // The shares are corrected for the lead-in. With across 1 and rx 1, the lead-in is 1 wide and
    // ax is 1 - 0.4 / 7.162, about 0.944. The divisors are the width of the mouth, twice 3.581,
    // and its height.
    body.applyForce(new Vec3(within(xForceRange, ax), within(yForceRange, ay), within(zForceRange, rz)));
    let entry: Vec3 | undefined;
    for (let time = 0; time < 4500; time += FRAME) {
      // The container slides home evenly within 700 and then stays, because the share is held at
      // 0. At 420 the share is 1 - 420 / 700 = 0.4, the factor used for the correction above.
      container.position = home.add(leadIn.scale(Math.max(1 - time / 700, 0)));
      advance();
      // Keeps the first place past z -0.2 and no later one, since the ball goes on moving inside
      // the goal.
      if (ball.worldPosition.z > -0.2) entry ??= ball.worldPosition;
    }
    // For rx 0.5 and ry 0 the aim is x 0 and y 0.125. If the ball does not get this far, entry is
    // undefined and the check fails.
    expect(entry?.distanceTo({ x: lerp(-3.45, 3.45, rx), y: lerp(0.125, 2.27, ry) })).toBeLessThan(0.55);
    expect(contacts.map(({ other }) => other.node.name)).toContain('PhysicBall');
    const { x, y, z } = ball.worldPosition;
    // After the whole run the ball must lie low and between the goal line and z 1.8, so neither a
    // bounce back out nor a flight through the net passes.
    expect(Math.abs(x) < 3.7 && y < 0.2 && z > 0 && z < 1.8, `rests at ${[x, y, z]}`).toBe(true);
  });
});
