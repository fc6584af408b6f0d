import { vi } from 'vitest';
import { assetSources } from '#assets/bundle';
import { Canvas } from '#engine/2d/Canvas';
import type { AssetSource } from '#engine/assets/AssetSource';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { HeadlessHost } from '#engine/headless/HeadlessHost';
import type { Point } from '#engine/math/geometry';
import type { Children } from '#engine/prefab/jsx-runtime';
import { Prefab } from '#engine/prefab/Prefab';

export const FRAME = 1000 / 60;

let host: HeadlessHost;

/** A fresh engine with the game's assets (after the extra sources) and an empty scene with a canvas. */
export function bootEngine(settings: Partial<HeadlessHost> = {}, extraSources: AssetSource[] = []): HeadlessHost {
  host = Object.assign(new HeadlessHost(), settings);
  engine.boot(host, [...extraSources, ...assetSources]);
  const scene = new Node('TestScene');
  scene.addChild(new Node('Canvas'));
  scene.require('Canvas').addComponent(Canvas);
  engine.scenes.run(scene);
  return host;
}

export const canvas = (): Node => engine.scenes.stage.children[0].require('Canvas');

/** Builds a tree on the canvas, whose origin is the middle of the screen. */
export function mount(tree: Children | Node): Node {
  const node = tree instanceof Node ? tree : new Prefab(tree).instantiate();
  canvas().addChild(node);
  return node;
}

export const fetchAssets = (paths: readonly string[]) => Promise.all(paths.map((path) => engine.assets.fetch(path)));

/** As `mount`, for a prefab of the bundle or a tree that refers to assets. */
export async function mountLoaded(source: string | Children): Promise<Node> {
  const prefab = typeof source === 'string' ? await engine.assets.fetch(source, Prefab) : new Prefab(source);
  await fetchAssets(prefab.dependencies);
  const node = mount(prefab.instantiate());
  await engine.assets.idle();
  return node;
}

/** Lets time pass, with its timers and 60 frames a second; the last frame falls on the very end. */
export function advance(milliseconds = FRAME): void {
  const end = host.clock.now() + milliseconds;
  do {
    const next = host.clock.now() + FRAME;
    host.clock.advanceTo(next > end - 1e-6 ? end : next);
    engine.frame();
  } while (host.clock.now() < end);
}

/** Lets time pass with timers but no frames, as in a hidden tab. */
export function sleep(milliseconds: number): void {
  host.clock.advanceTo(host.clock.now() + milliseconds);
}

/** As `advance`, but before each frame every load under way gets its answer. */
export async function play(milliseconds = FRAME): Promise<void> {
  for (let left = milliseconds; left > 1e-6; left -= FRAME) {
    await engine.assets.idle();
    advance(Math.min(left, FRAME));
  }
  await engine.assets.idle();
}

export function centerOf(target: Node | Point): Point {
  if (!(target instanceof Node)) return target;
  const { x, y, width, height } = target.worldBox;
  return { x: x + width / 2, y: y + height / 2 };
}

/** A real tap on the middle of the node: whatever covers it there gets the tap instead. */
export function tap(target: Node | Point): void {
  const point = centerOf(target);
  engine.input.pointerDown(0, point);
  engine.input.pointerUp(0, point);
}

/** Drags at an even speed, a step each frame, and lets go. */
export function drag(from: Node | Point, by: Point, milliseconds = 200): void {
  const start = centerOf(from);
  const steps = Math.max(Math.round(milliseconds / FRAME), 1);
  const at = (step: number) => ({ x: start.x + (by.x * step) / steps, y: start.y + (by.y * step) / steps });
  engine.input.pointerDown(0, start);
  for (let step = 1; step <= steps; step++) {
    advance();
    engine.input.pointerMove(0, at(step));
  }
  engine.input.pointerUp(0, at(steps));
}

/** Gives the names of the sounds that were played since this call. */
export function listenToSounds(): () => string[] {
  const play = vi.spyOn(engine.audio, 'play');
  return () => play.mock.calls.map(([clip]) => clip.name);
}
