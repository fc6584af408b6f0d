/*
 * Runs a particle system frame by frame and checks the number, places and colours of its
 * particles. `emitter` mounts the system and spends one frame on it, so the times in the tests
 * count from after that frame.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import type { ComponentProps } from '#engine/prefab/jsx-runtime';
import { advance, bootEngine, mount, sleep } from '#test/support/engine';

/** An emitter under an owner, just after its first frame. */
function emitter(settings: ComponentProps<ParticleSystem>): ParticleSystem {
  const owner = mount(
    <node>
      <node name="Emitter">
        <ParticleSystem {...settings} />
      </node>
    </node>,
  );
  advance();
  return owner.requireComponent(ParticleSystem, 'Emitter');
}

describe('particles', () => {
  beforeEach(() => void bootEngine());

  it('emits at its rate until it is stopped, then lets the picture rest', () => {
    const system = emitter({ rate: 20, life: [2, 2] });
    advance(500);
    // Half a second at 20 a second gives 10. Each lives exactly 2 seconds, so all remain 1 second
    // after the stop and none after 2.6.
    expect(system.particleCount).toBe(10);
    system.stop();
    advance(1000);
    expect(system.particleCount).toBe(10);
    advance(1600);
    expect(system.particleCount).toBe(0);
    // Starts at -1, so that the 0 expected below proves the listener ran.
    let changes = -1;
    engine.events.on(EngineEvent.AFTER_UPDATE, () => {
      changes = system.node.changes;
    });
    advance();
    expect(changes).toBe(0);
  });

  // With drag 2 the speed decays as e^(-2t), so x is 100 · (1 - e^-2) / 2 = 43.23. The fall nears
  // a speed of 200 / 2 = 100, and y is -100 · (1 - 0.4323) = -56.77.
  it.each([
    { drag: 0, x: 100, y: -100 },
    { drag: 2, x: 43.23, y: -56.77 },
  ])('flies under gravity with drag $drag', ({ drag, x, y }) => {
    const gravity = { x: 0, y: -200 };
    const system = emitter({ burst: 1, life: [2, 2], direction: [0, 0], speed: [100, 100], gravity, drag });
    advance(1000);
    expect(system.particles[0].position).toMatchObject({ x: expect.closeTo(x, 1), y: expect.closeTo(y, 1) });
  });

  it('leaves an even trail', () => {
    const system = emitter({ rate: 240 });
    // One frame at 240 a second emits four particles. They are spread over the jump in steps of
    // 75, and as positions count from the node's new place, the first lies 225 behind.
    system.node.x = 300;
    advance();
    const trail = [-225, -150, -75, 0].map((x) => expect.closeTo(x));
    expect(system.particles.map(({ position }) => position.x)).toEqual(trail);
  });

  it('throws no flood after a long time without frames', () => {
    const system = emitter({ rate: 50 });
    sleep(3_600_000);
    advance();
    // An hour at 50 a second would be 180,000 particles; one second's worth is let through.
    expect(system.particleCount).toBe(50);
  });

  it('fades, and removes its node with the last particle if asked to', () => {
    const system = emitter({ burst: 1, autoRemove: true, fadeOut: 0.5 });
    advance(750);
    // Half of 255 is the middle of a fade over the last half second of a one-second life, which
    // 300 ms more will end.
    expect(system.particles.map(({ color }) => color.a)).toEqual([expect.closeTo(127.5)]);
    advance(300);
    expect(system.node.isValid).toBe(false);
  });
});
