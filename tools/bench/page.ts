import { engine } from '#engine/core/Engine';
import { PixiRenderer } from '#engine/renderer/PixiRenderer';
import { median } from './median';
import { engineSwarm, pixiSwarm } from './swarms';

const WARM_UP_FRAMES = 120;
const TIMED_FRAMES = 120;

declare global {
  interface Window {
    bench: typeof bench;
  }
}

/** The median script time of a frame, in milliseconds. */
async function timeFrames(frame: (number: number) => void): Promise<number> {
  const times: number[] = [];
  for (let number = 0; number < WARM_UP_FRAMES + TIMED_FRAMES; number++) {
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    frame(number);
    times.push(performance.now() - start);
  }
  return median(times.slice(WARM_UP_FRAMES));
}

const picturesDrawn = () => (engine.renderer instanceof PixiRenderer ? engine.renderer.pictureCount : 0);

const bench = {
  async moving(maker: 'engine' | 'pixi'): Promise<number> {
    const canvas = document.querySelector('canvas') as HTMLCanvasElement;
    const swarm = await (maker === 'engine' ? engineSwarm : pixiSwarm)(canvas);
    return timeFrames(swarm.frame);
  },

  /** After `moving('engine')`: the same nodes at rest. */
  async still(): Promise<{ milliseconds: number; pictures: number }> {
    const before = picturesDrawn();
    return { milliseconds: await timeFrames(() => engine.frame()), pictures: picturesDrawn() - before };
  },
};

window.bench = bench;
