import { engine } from '#engine/core/Engine';
import { PixiRenderer } from '#engine/renderer/PixiRenderer';
import { median } from './median';
import { engineSwarm, pixiSwarm, type Swarm } from './swarms';

/** What runs once a frame is compiled for speed only after some hundreds of frames. */
const WARM_UP_FRAMES = 480;
const TIMED_FRAMES = 240;

declare global {
  interface Window {
    bench: typeof bench;
  }
}

/** The median script time of a frame, in milliseconds. */
async function timeFrames(frame: (number: number) => void, warmUp = 0): Promise<number> {
  const times: number[] = [];
  for (let number = 0; number < warmUp + TIMED_FRAMES; number++) {
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    frame(number);
    times.push(performance.now() - start);
  }
  return median(times.slice(warmUp));
}

const picturesDrawn = () => (engine.renderer instanceof PixiRenderer ? engine.renderer.pictureCount : 0);

let swarm: Swarm;

const bench = {
  async moving(maker: 'engine' | 'pixi'): Promise<number> {
    const canvas = document.querySelector('canvas') as HTMLCanvasElement;
    swarm = await (maker === 'engine' ? engineSwarm : pixiSwarm)(canvas);
    return timeFrames(swarm.frame, WARM_UP_FRAMES);
  },

  /** After `moving`, without a warm-up. */
  again(): Promise<number> {
    return timeFrames(swarm.frame);
  },

  /** After `moving('engine')`: the same nodes at rest. */
  async still(): Promise<{ milliseconds: number; pictures: number }> {
    const before = picturesDrawn();
    return { milliseconds: await timeFrames(() => engine.frame()), pictures: picturesDrawn() - before };
  },
};

window.bench = bench;
