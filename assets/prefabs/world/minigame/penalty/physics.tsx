/*
 * Builds the solid world of the penalty kick: a ball for the simulation, and boxes for the ground,
 * the goal's frame and a trigger plane to aim at. Boxes are given by their corners and take their
 * measures from GOAL, while the zone node takes its size from MOUTH. The game component receives
 * ranges of force, worked out from wanted speeds, and references to two of the nodes built beside
 * it.
 */
import { Vec3 } from '#engine/math/Vec3';
import { Collider } from '#engine/physics/Collider';
import { PHYSICS_STEP } from '#engine/physics/Physics';
import { RigidBody } from '#engine/physics/RigidBody';
import type { Children } from '#engine/prefab/jsx-runtime';
import { componentAt, nodeAt } from '#engine/prefab/refs';
import { PenaltyGameComponent } from '#game/view/component/PenaltyGameComponent';
import { BALL_RADIUS, RollingBall } from '../../../../models/ball';
import { GOAL } from '../../../../models/goal';
import { MOUTH } from './saveSectors';

/**
 * Used both for the body and in forces(); if the two differed, the ball would leave at other
 * speeds than those written below.
 */
const BALL_MASS = 0.43;

/**
 * Starts inactive and kinematic, resting on the ground, whose top is at y 0.
 */
export const physicBall = (
  <RollingBall name="PhysicBall" y={BALL_RADIUS} active={false}>
    <Collider shape={{ type: 'sphere', radius: BALL_RADIUS }} friction={0.2} />
    <RigidBody mass={BALL_MASS} angularDamping={4} kinematic />
  </RollingBall>
);

/** The forces that give the ball these speeds, in metres a second, within one step. */
const forces = (low: number, high: number) => new Vec3(low, high).scale(BALL_MASS / PHYSICS_STEP);

interface SlabProps {
  name: string;
  /** Two opposite corners. */
  from: Vec3;
  to: Vec3;
  restitution?: number;
  isTrigger?: boolean;
  children?: Children;
}

/**
 * `from` must hold the smaller value on each axis, or the size turns negative. Ground runs from y
 * -2 to 0, so its centre is at -1 and it is 2 thick. Children sit at the centre of the box.
 */
function Slab({ name, from, to, children, restitution = 0.03, isTrigger = false }: SlabProps) {
  const { x, y, z } = from.lerp(to, 0.5);
  return (
    <node name={name} x={x} y={y} z={z}>
      <Collider shape={{ type: 'box', size: to.sub(from) }} restitution={restitution} isTrigger={isTrigger} />
      {children}
    </node>
  );
}

/**
 * The inner faces of the goal's boxes lie on these measures, and the boxes grow outward from them,
 * so making one thicker leaves the room inside unchanged.
 */
const { half, height, depth } = GOAL;

export const physicsContent = (
  <node name="PhysicsContent">
    <PenaltyGameComponent
      xForceRange={forces(-7.85, 7.85)}
      yForceRange={forces(2.05, 6.95)}
      zForceRange={forces(24.5, 25.5)}
      gatesBack={componentAt('GatesBack', RigidBody)}
      gatesZone={nodeAt('GatesZone')}
    />
    <node name="GatesZone" y={MOUTH.height / 2} scaleX={MOUTH.width} scaleY={MOUTH.height} />
    {/* Meets the ray through the striker's marker on the goal line, also at the very edge of the mouth. */}
    <Slab name="AimPlane" from={new Vec3(-6, -1, 0)} to={new Vec3(6, 5, 0.1)} isTrigger />
    <Slab name="Ground" from={new Vec3(-20, -2, -20)} to={new Vec3(20, 0, 10)} restitution={0.9} />
    <Slab name="GatesBack" from={new Vec3(-half, 0, depth)} to={new Vec3(half, height, depth + 2)}>
      <RigidBody kinematic />
    </Slab>
    <Slab name="GatesTop" from={new Vec3(-half, height, 0)} to={new Vec3(half, height + 1, depth)} />
    <Slab name="GatesLeft" from={new Vec3(half, 0, 0)} to={new Vec3(half + 1, height, depth)} />
    <Slab name="GatesRight" from={new Vec3(-half - 1, 0, 0)} to={new Vec3(-half, height, depth)} />
  </node>
);
