/*
 * Lets a ball fall, fly and turn in a small field, and casts rays through it. The field is mounted
 * and loaded before each test, and physics is enabled last, so the ball cannot fall while loading
 * goes on. Tests then set the ball's node or body, advance time and read the result back from the
 * node.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { Ray } from '#engine/math/Ray';
import { Vec3 } from '#engine/math/Vec3';
import { Collider, type Contact } from '#engine/physics/Collider';
import { RigidBody } from '#engine/physics/RigidBody';
import { advance, bootEngine, mountLoaded, sleep } from '#test/support/engine';

let field: Node;
let ball: Node;
let body: RigidBody;

/**
 * One digit of closeness means within 0.05, which leaves room for the error of fixed steps.
 */
const near = (x: number, y: number, z: number) => ({
  x: expect.closeTo(x, 1),
  y: expect.closeTo(y, 1),
  z: expect.closeTo(z, 1),
});

/** The field's own place in the world is undone, so that its numbers are the world's. */
beforeEach(async () => {
  bootEngine();
  engine.physics.groups = ['default', 'aim'];
  field = await mountLoaded(
    <node x={-540} y={-960}>
      <node name="Ground" y={-0.5}>
        <Collider shape={{ type: 'box', size: { x: 100, y: 1, z: 100 } }} />
      </node>
      <node name="Net" z={-12} angleY={90}>
        <Collider shape={{ type: 'box', size: { x: 0.04, y: 20, z: 8 } }} />
      </node>
      <node name="Mouth" z={-11}>
        <Collider shape={{ type: 'box', size: { x: 8, y: 20, z: 2 } }} center={{ x: 0, y: 0, z: 1 }} isTrigger />
      </node>
      <node name="Post" z={-5} scale={2}>
        <Collider shape={{ type: 'capsule', radius: 0.25, height: 6 }} group="aim" />
      </node>
      <node name="Holder" y={1}>
        <node name="Ball" y={4}>
          <Collider shape={{ type: 'sphere', radius: 0.1 }} />
          <RigidBody mass={0.5} />
        </node>
      </node>
    </node>,
  );
  ball = field.require('Holder/Ball');
  body = ball.requireComponent(RigidBody);
  engine.physics.enabled = true;
});

describe('rigid bodies', () => {
  it.each([
    ['in even frames', () => advance(500)],
    ['in one long frame', () => [sleep(499), advance(1)]],
  ])('fall with real time, %s', (_, wait) => {
    wait();
    // Half a second of falling covers ½ · 9.8 · 0.25 = 1.23, however the time was cut into frames.
    expect(ball.position).toMatchObject(near(0, 4 - 1.23, 0));
    advance(4000);
    // The ground's top is at y 0, so the ball rests one radius above it.
    expect(ball.worldPosition).toMatchObject(near(0, 0.1, 0));
  });

  it.each([
    ['the physics is off', () => Object.assign(engine.physics, { enabled: false })],
    ['kinematic', () => Object.assign(body, { kinematic: true })],
    ['asleep', () => body.sleep()],
    ['inactive', () => Object.assign(ball, { active: false })],
  ])('stay where they are put while %s', (_, hold) => {
    // The ball gathers speed first, and none of it may move the ball once it is held.
    advance(200);
    hold();
    ball.setPosition(1, 2, 3);
    advance(500);
    expect(ball.position).toMatchObject(near(1, 2, 3));
  });

  it('take a force for one step only, also right after a reset', () => {
    engine.physics.gravity = Vec3.ZERO;
    // The second round begins with the speed left by the first and must end in the same place, so
    // nothing may survive the reset.
    for (const _round of [1, 2]) {
      body.sleep();
      body.kinematic = true;
      ball.setPosition(0, 4, 0);
      ball.active = false;
      advance();
      ball.active = true;
      body.kinematic = false;
      // A force of 90 on a mass of 0.5 during one step of 1/60 s gives a speed of 3, which makes x
      // = 3 after a second. A force that stayed on would carry the ball much further.
      body.applyForce({ x: 90, y: 0 });
      advance(1000);
      expect(ball.position).toMatchObject(near(3, 4, 0));
    }
  });

  it('keep their speed through a teleport', () => {
    engine.physics.gravity = Vec3.ZERO;
    body.velocity = new Vec3(2, 0, 0);
    advance(500);
    ball.x = 10;
    advance(500);
    // Half a second at speed 2 adds 1 to the new place.
    expect(ball.x).toBeCloseTo(11);
  });

  it('turn their node, whatever the turn of its parent', () => {
    engine.physics.gravity = Vec3.ZERO;
    field.require('Holder').eulerAngles = new Vec3(20, 70, -30);
    ball.eulerAngles = new Vec3(10, -40, 25);
    const { xAxis } = ball.worldTransform;
    // Damping would stop the ball short of the full quarter turn.
    body.angularDamping = 0;
    body.angularVelocity = new Vec3(0, Math.PI / 2, 0);
    advance(1000);
    // A quarter turn about the world's y takes (x, y, z) to (z, y, -x).
    expect(ball.worldTransform.xAxis).toMatchObject(near(xAxis.z, xAxis.y, -xAxis.x));
  });

  it('pass triggers and other groups, and report where a hard shot meets a thin net', () => {
    engine.physics.gravity = Vec3.ZERO;
    const heard: [string, string, Vec3][] = [];
    for (const node of field.children) {
      node.on(Collider.COLLISION_ENTER, ({ other, point }: Contact) => heard.push([node.name, other.node.name, point]));
    }
    // At 40 a second the ball covers 0.67 in a step of 1/60 s, far more than the net's 0.04, so
    // testing only the end of each step could miss the net. On its way it passes through the post,
    // which is in another group.
    body.velocity = new Vec3(2, 0, -40);
    advance(1000);
    // The net's near face is at -12 + 0.02 = -11.98. The ball gets there after about 0.3 s, when
    // its sideways speed of 2 has brought it to x 0.6.
    expect(heard).toMatchObject([
      ['Mouth', 'Ball', {}],
      ['Net', 'Ball', near(0.6, 5, -11.98)],
    ]);
    expect(ball.z).toBeGreaterThan(-12);
  });
});

describe('rays', () => {
  // The direction has length 3, yet reach and distance are in world units: a face at z -19.98 is
  // 19.98 away, not a third of that.
  const forward = new Ray(new Vec3(0, 1, 0), new Vec3(0, 0, -3));

  // The mouth's box is centred on z -10 and 2 deep, so it begins at 9, beyond a reach of 8. The
  // post's radius of 0.25 is doubled by its scale, so it begins at 5 - 0.5 = 4.5.
  it.each([
    { group: 'default', reach: 2000, hit: ['Mouth', 9] },
    { group: 'aim', reach: 2000, hit: ['Post', 4.5] },
    { group: 'default', reach: 8, hit: undefined },
  ])('find the nearest of "$group" within $reach, before any step', ({ group, reach, hit }) => {
    const found = engine.physics.raycastClosest(forward, group, reach);
    expect(found && [found.collider.node.name, -found.point.z]).toEqual(
      hit && [hit[0], expect.closeTo(Number(hit[1]))],
    );
  });

  it('see at once what has moved or gone', () => {
    advance();
    field.require('Mouth').destroy();
    field.require('Net').z = -20;
    // No frame passes between the changes and the ray, so it must not rely on the last step's
    // positions.
    expect(engine.physics.raycastClosest(forward, 'default')?.distance).toBeCloseTo(19.98);
  });

  it('refuse a group that the game has not named', () => {
    expect(() => engine.physics.raycastClosest(forward, 'Default')).toThrow('no collision group');
  });
});
