/*
 * Covers the whole frame with one colour, except for an elliptical hole with a soft edge. The
 * vertex shader stretches a unit square over the screen, whatever the node's transform, and the
 * fragment shader fades each pixel by its distance from the hole's centre.
 */
import { GlProgram, Mesh, MeshGeometry, Shader } from 'pixi.js';
import type { Spotlight } from '../../2d/Spotlight';
import { engine } from '../../core/Engine';
import type { Drawer } from './Drawer';

const UNIT_SQUARE = new MeshGeometry({});

const vertex = `#version 300 es
in vec2 aPosition;
uniform vec2 uFrame;
out vec2 vPixel;

void main() {
  vPixel = aPosition * uFrame;
  gl_Position = vec4(aPosition * 2.0 - 1.0, 0.0, 1.0);
}`;

/**
 * `reach` is 1 on the ellipse's edge, and nothing is painted within it. With radii of 100 and a
 * gradient of 0.5, a pixel 125 away has a reach of 1.25, halfway through the fade, and gets half
 * the colour.
 */
const fragment = `#version 300 es
precision highp float;
in vec2 vPixel;
uniform vec4 uColor;
uniform vec2 uCentre;
uniform vec2 uRadii;
uniform float uGradient;
out vec4 result;

void main() {
  float reach = length((vPixel - uCentre) / max(uRadii, 0.001));
  result = uColor * smoothstep(1.0, 1.0 + uGradient, reach);
}`;

export class SpotlightDrawer implements Drawer {
  private readonly shader = new Shader({
    glProgram: GlProgram.from({ name: 'spotlight', vertex, fragment }),
    resources: {
      hole: {
        uFrame: { type: 'vec2<f32>', value: [0, 0] },
        uCentre: { type: 'vec2<f32>', value: [0, 0] },
        uRadii: { type: 'vec2<f32>', value: [0, 0] },
        uGradient: { type: 'f32', value: 1 },
      },
    },
  });
  readonly view = new Mesh({ geometry: UNIT_SQUARE, shader: this.shader });

  constructor(private readonly spotlight: Spotlight) {}

  update(): void {
    const { color, holePosition, radiusX, radiusY, gradientLength } = this.spotlight;
    const { width, height } = engine.view.frameSize;
    Object.assign(this.shader.resources.hole.uniforms, {
      uFrame: [width, height],
      uCentre: [holePosition.x, holePosition.y],
      uRadii: [radiusX, radiusY],
      uGradient: gradientLength,
    });
    // PixiJS hands tint and opacity to the shader as `uColor`, so the uniforms above leave it out.
    this.view.tint = color.rgb;
    this.view.alpha = color.a / 255;
  }

  destroy(): void {
    this.view.destroy();
    this.shader.destroy();
  }
}
