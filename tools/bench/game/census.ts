import type { Engine } from '#engine/core/Engine';
import type { Facade } from '#engine/framework/Facade';
import type { ManualClock } from '#engine/headless/ManualClock';

/** How many there are of the things that a long game could pile up. */
export function takeCensus(engine: Engine, facade: Facade, clock: ManualClock) {
  let nodes = 0;
  let listeners = engine.events.count + facade.receiverCount;
  engine.scenes.stage.walk((node) => {
    nodes++;
    listeners += node.listenerCount;
  });
  return {
    nodes,
    listeners,
    tweens: engine.tweens.count,
    timers: clock.timerCount,
    sounds: engine.audio.playing.length,
  };
}
