const DRAWS = ['drawElements', 'drawArrays', 'drawElementsInstanced', 'drawArraysInstanced'] as const;
const FILLS = ['clear', 'blitFramebuffer'] as const;

/** Counts what is asked of a WebGL context. */
export class GlCounter {
  drawCalls = 0;
  /** Made and not deleted. */
  textures = 0;

  /** @param isMuted whether drawing is left out, which takes most of the time where it is done in software */
  constructor(gl: WebGL2RenderingContext, isMuted: () => boolean) {
    const intercept = (name: keyof WebGL2RenderingContext, goesOn: () => boolean) => {
      const method = Reflect.get(gl, name) as (...args: unknown[]) => unknown;
      Reflect.set(gl, name, (...args: unknown[]) => (goesOn() ? method.apply(gl, args) : undefined));
    };
    const counted = (key: 'drawCalls' | 'textures', by: number, goesOn = () => true) => {
      return () => {
        this[key] += by;
        return goesOn();
      };
    };
    const isHeard = () => !isMuted();
    for (const name of DRAWS) intercept(name, counted('drawCalls', 1, isHeard));
    for (const name of FILLS) intercept(name, isHeard);
    intercept('createTexture', counted('textures', 1));
    intercept('deleteTexture', counted('textures', -1));
  }
}
