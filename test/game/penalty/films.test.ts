/*
 * Films penalty shots frame by frame and measures where the ball and the keeper's hands really
 * are, then checks the geometry of the goal's zones by itself. film() lines up the players, plays
 * the strike until it asks for its outcome, and records what the given look function returns in
 * each frame after that. The tests aim at the corners of the zones and compare the recorded path
 * with the target. Goals are read from the physical ball, saves and misses from the animated one.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { gripOf } from '#assets/models/footballer/reach';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { lerp } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import { Prefab } from '#engine/prefab/Prefab';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { ZONES } from '#game/view/vl/penalty/field/gateZones';
import { PenaltyFieldViewLogic } from '#game/view/vl/penalty/field/PenaltyFieldViewLogic';
import { PenaltyGameGateZonesUtils as Zones } from '#game/view/vl/penalty/field/PenaltyGameGateZonesUtils';
import { sleep } from '#test/support/engine';
import { assembleGame } from '#test/support/game';

const { STRIKER, GOALKEEPER } = PenaltyGameMode;

const KIT = Player3DVO.of(undefined);

/** Each zone's four corners, in turn on either half and as either player sees it. */
const shots = ZONES.flatMap(({ name, size: [outer, inner] }) =>
  [0.02, 0.98].flatMap((across, column) =>
    [0.02, 0.98].map((up, row) => ({
      name,
      mode: column === row ? GOALKEEPER : STRIKER,
      target: new Vec3((row ? 1 : -1) * lerp(inner.x, outer.x, across), lerp(inner.y, outer.y, up)),
    })),
  ),
);

/**
 * Takes the pose at the current time of the running clip. With no clip playing it is empty, so
 * readers must supply their own defaults.
 */
function poseOf(model: Node) {
  const state = model.requireComponent(SkeletalAnimation).currentState;
  return state?.clip.poseAt(state.time) ?? {};
}

// Runs the films with frames of about 17 ms and of 50 ms, since the outcome must not depend on how
// finely time is cut.
describe.each([60, 20])('at %i frames a second', (rate) => {
  let field: PenaltyFieldViewLogic;
  beforeEach(async () => {
    assembleGame();
    const node = (await engine.assets.fetch(AssetsNames.PENALTY_WORLD, Prefab)).instantiate();
    engine.scenes.stage.children[0].addChild(node);
    field = new PenaltyFieldViewLogic(node);
  });

  const part = (path: string) => field.viewData.require(path);

  /** What is to be seen in each frame of an outcome. */
  function film<Seen>(
    mode: PenaltyGameMode,
    target: Vec3,
    outcome: () => ViewAction,
    length: number,
    look: () => Seen,
  ): Seen[] {
    // Time moves on by one frame's length first, so the frame that follows sees the new moment.
    const nextFrame = () => {
      sleep(1000 / rate);
      engine.frame();
    };
    let action: ViewAction | undefined;
    field.lineUp(KIT, KIT);
    const strike = field.createStrikeScenario(
      mode,
      500,
      () => target,
      () => {
        action = outcome();
        action.play();
      },
    );
    strike.play();
    // Frames of the run-up are not recorded. The strike sets `action` through its callback, so the
    // film starts with the outcome; without that call this loop would not end.
    while (!action) nextFrame();
    // The length is in milliseconds: 900 gives 54 frames at 60 a second and 18 at 20.
    const frames = Array.from({ length: (length * rate) / 1000 }, () => {
      nextFrame();
      return look();
    });
    // The tests film shot after shot on the same field, so neither scenario may run on into the
    // next line-up.
    for (const each of [strike, action]) each.stop();
    return frames;
  }

  // Works the position out from the clip's pose. The first three values are skipped and the next
  // three taken as x, y and z; without a pose they count as zero.
  function animatedBall(): Vec3 {
    const ball = part('Ball/AnimatedBall');
    const [, , , x = 0, y = 0, z = 0] = poseOf(ball).ball ?? [];
    return ball.toWorld({ x, y: y + 0.125, z });
  }

  // The line lies at z = 0 and is usually passed between two frames, so the crossing is
  // interpolated: from z = -0.4 to 0.1 it lies 0.4 / 0.5 = 0.8 of the way. The path must start
  // before the line and reach it.
  function atGoalLine(path: Vec3[]): Vec3 {
    const index = path.findIndex(({ z }) => z >= 0);
    return path[index - 1].lerp(path[index], path[index - 1].z / (path[index - 1].z - path[index].z));
  }

  test('in every zone an unsaved shot crosses the line where it was aimed, and ends in the net', () => {
    // 48 zones with four corners make 192 films. The soft checks let the loop go on after a
    // failure and name each zone that missed.
    for (const { name, mode, target } of shots) {
      const path = film(
        mode,
        target,
        () => field.createGoalStrikeScenario(target, 0.5),
        1500,
        () => part('Ball/PhysicBall').worldPosition,
      );
      const { x, y, z } = path[path.length - 1];
      expect.soft(atGoalLine(path).distanceTo(target), `${name} ${target.x} ${target.y}`).toBeLessThan(0.35);
      expect.soft(Math.abs(x) < 3.7 && y < 2.4 && z > 0 && z < 1.8, `${name} ends at ${[x, y, z]}`).toBe(true);
    }
  });

  test('in every zone a saved shot meets the keeper where it was aimed, and stays out', () => {
    const keeper = part('Goalkeeper');
    for (const { name, mode, target } of shots) {
      const frames = film(
        mode,
        target,
        () => field.createDeflectionScenario(target),
        900,
        () => ({
          ball: animatedBall(),
          hands: keeper.toWorld(gripOf(poseOf(keeper))),
        }),
      );
      // Looks only at the ball close to the goal, so that an earlier frame cannot pass for the
      // save.
      const meeting = frames.filter(({ ball }) => ball.z > -1.5);
      const gap = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);
      // In the widest zones he lies across the ball's way, and stops the inner ones with his arms or chest.
      const reach = /Zone1[345]$/.test(name) ? 1.3 : 0.45;
      expect
        .soft(Math.min(...meeting.map(({ ball, hands }) => ball.distanceTo(hands))), `${name} hands`)
        .toBeLessThan(reach);
      expect.soft(Math.min(...meeting.map(({ ball }) => gap(ball, target))), `${name} aim`).toBeLessThan(0.3);
      // Checked over the whole film, not just the meeting: the ball may not slip further behind
      // the line afterwards either.
      expect.soft(Math.max(...frames.map(({ ball }) => ball.z)), `${name} depth`).toBeLessThan(0.125);
    }
  });

  test.each([-3.5, 0, 2])('a miss aimed at x = %d clears the bar on that side', (x) => {
    const target = new Vec3(x, 1);
    // The target is only 1 high, yet the ball must pass above 2.7: a miss keeps the side that was
    // aimed at, not the height.
    const passing = atGoalLine(film(STRIKER, target, () => field.createMissScenario(target, 0.5), 900, animatedBall));
    expect(passing.y).toBeGreaterThan(2.7);
    expect(Math.abs(passing.x - x)).toBeLessThan(0.7);
  });
});

test('the zones tile the mouth', () => {
  expect(ZONES).toHaveLength(48);
  // Samples the left half at 180 by 120 points. A count of 0 would be a gap between zones, and 2
  // an overlap.
  for (let x = -3.5805; x < 0; x += 0.02) {
    for (let y = 0.0005; y < 2.395; y += 0.02)
      expect(ZONES.filter((zone) => Zones.isInZone({ x, y }, zone)).length).toBe(1);
  }
});

// The first point lies outside the mouth and is held at ratios of 1. The last two show that zone
// 12 reaches a little past the middle: x = 0.1 still belongs to it unmirrored, while x = 0.2 falls
// into the mirrored 12-1.
test.each([
  [-5, 3, '6', false, 1, 1],
  [2, 0.1, '13', true, 0.5346, 0.1848],
  [0.1, 2, '12', false, 0.135, 0.2675],
  [0.2, 2, '12-1', true, 0.2308, 0.2675],
])('(%d, %d) lies in zone %s', (x, y, id, inverted, xRatio, yRatio) => {
  expect(Zones.calculatePenaltyZone({ x, y })).toMatchObject({
    zone: { name: `penaltyDeflectionZone${id}` },
    inverted,
    xRatio: expect.closeTo(xRatio),
    yRatio: expect.closeTo(yRatio),
  });
});
