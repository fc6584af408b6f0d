// One picture, made in two ways: 600 small pictures that circle and spin.
import { Container, Sprite as PixiSprite, Texture as PixiTexture, WebGLRenderer } from 'pixi.js';
import { Sprite } from '#engine/2d/Sprite';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import { BrowserHost } from '#engine/browser/BrowserHost';
import { engine } from '#engine/core/Engine';
import { Node } from '#engine/core/Node';
import { Color } from '#engine/math/Color';
import { DEGREES_TO_RADIANS } from '#engine/math/scalar';
import { PixiRenderer } from '#engine/renderer/PixiRenderer';

const COUNT = 600;
const COLUMNS = 20;
const CELL = 12;

export interface Swarm {
  /** Puts every member where it is at that frame, and draws. */
  frame(number: number): void;
}

/**
 * A grid of 20 columns and 30 rows, 12 apart, in which each member circles its place with a radius
 * of 5. Member 0 at frame 0 has x = 1.5 * 12 + 5 = 23. Adding the index to the frame puts
 * neighbours at different points of their circles.
 */
const xOf = (index: number, frame: number) => ((index % COLUMNS) + 1.5) * CELL + 5 * Math.cos((frame + index) / 10);
/**
 * The index is not rounded down to a row, so rows slope: member 0 circles around 24, member 19
 * around 35.4, and member 20 starts the next row at 36.
 */
const yOf = (index: number, frame: number) => (index / COLUMNS + 2) * CELL + 5 * Math.sin((frame + index) / 10);

function paintMember(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width: 8, height: 8 });
  // Leaves a clear border of one pixel around the square.
  canvas.getContext('2d')?.fillRect(1, 1, 6, 6);
  return canvas;
}

export async function engineSwarm(canvas: HTMLCanvasElement): Promise<Swarm> {
  engine.boot(new BrowserHost(canvas));
  engine.renderer = await PixiRenderer.create(canvas, Color.WHITE);
  // All members share this one frame and its texture, as the PixiJS swarm shares its own.
  const spriteFrame = new SpriteFrame(new Texture(paintMember()));
  const scene = new Node();
  for (let index = 0; index < COUNT; index++) {
    const node = new Node();
    node.addComponent(Sprite, { spriteFrame, sizeMode: 'raw' });
    scene.addChild(node);
  }
  engine.scenes.run(scene);
  return {
    frame(number) {
      scene.children.forEach((node, index) => {
        node.x = xOf(index, number);
        node.y = yOf(index, number);
        node.angle = number + index;
      });
      // Moving the nodes draws nothing yet; this call does, so its cost is part of the timed
      // frame.
      engine.frame();
    },
  };
}

export async function pixiSwarm(canvas: HTMLCanvasElement): Promise<Swarm> {
  const { clientWidth: width, clientHeight: height } = canvas;
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas, width, height, antialias: true, background: '#fff', skipExtensionImports: true });
  const texture = PixiTexture.from(paintMember());
  const stage = new Container();
  for (let index = 0; index < COUNT; index++) stage.addChild(new PixiSprite({ texture, anchor: 0.5 }));
  return {
    frame(number) {
      stage.children.forEach((sprite, index) => {
        sprite.x = xOf(index, number);
        // Height and angle are turned round, and degrees become radians, because PixiJS counts y
        // downwards and turns clockwise in radians. Without this the two swarms would not show the
        // same picture.
        sprite.y = height - yOf(index, number);
        sprite.rotation = -(number + index) * DEGREES_TO_RADIANS;
      });
      renderer.render(stage);
    },
  };
}
