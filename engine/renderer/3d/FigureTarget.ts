/*
 * Lets both renderers use one texture without copying: three.js allocates it, and a PixiJS texture
 * is wrapped around the same WebGL handle.
 */
import { ExternalSource, Texture, type WebGLRenderer } from 'pixi.js';
import * as THREE from 'three';
import type { Size } from '../../math/geometry';

/** A picture that three.js draws into and PixiJS draws with. */
export class FigureTarget {
  readonly target: THREE.WebGLRenderTarget;
  readonly texture: Texture;
  isStale = true;

  constructor(
    three: THREE.WebGLRenderer,
    pixi: WebGLRenderer,
    readonly size: Size,
  ) {
    this.target = new THREE.WebGLRenderTarget(size.width, size.height, { samples: 4, stencilBuffer: true });
    // Otherwise three.js would allocate only on first use, and there would be no handle to read
    // below.
    three.initRenderTarget(this.target);
    const { __webglTexture: resource } = three.properties.get(this.target.texture) as { __webglTexture: WebGLTexture };
    this.texture = new Texture({ source: new ExternalSource({ resource, renderer: pixi, ...size }) });
  }

  dispose(): void {
    this.texture.destroy(true);
    this.target.dispose();
  }
}
