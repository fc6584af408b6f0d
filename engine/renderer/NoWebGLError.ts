/**
 * Thrown by `PixiRenderer.create` when the canvas yields no `webgl2` context.
 */
export class NoWebGLError extends Error {
  constructor() {
    super('This browser has no WebGL 2');
  }
}
