/*
 * Writes the vertices of frame meshes into the shared batch buffers and registers itself with
 * PixiJS on import, under the name that FrameBatchable asks for.
 */
import { Batcher, BatchGeometry, ExtensionType, extensions } from 'pixi.js';
import type { FrameBatchable } from './FrameBatchable';
import { FrameShader, TEXTURES_PER_BATCH } from './FrameShader';

/** Packs frame meshes for the frame shader. A batch ends only when it is out of texture units. */
export class FrameBatcher extends Batcher {
  static readonly extension = { type: [ExtensionType.Batcher], name: 'frame' };

  readonly name = FrameBatcher.extension.name;
  readonly geometry = new BatchGeometry();
  readonly shader = new FrameShader();
  /**
   * Counted in 32-bit slots; it must equal the number of values that packAttributes writes per
   * vertex.
   */
  protected readonly vertexSize = 6;

  constructor() {
    super({ maxTextures: TEXTURES_PER_BATCH });
  }

  packAttributes(mesh: FrameBatchable, floats: Float32Array, words: Uint32Array, at: number, textureId: number): void {
    const { positions, uvs, color } = mesh;
    const { a, b, c, d, tx, ty } = mesh.transform;
    // The texture unit takes the upper 16 bits, so style and mask row must fit the lower 16: unit
    // 3 with a value of 5 gives 196613.
    const textureAndStyle = (textureId << 16) | mesh.styleAndMask;
    for (let index = 0; index < positions.length; index += 2) {
      const x = positions[index];
      const y = positions[index + 1];
      floats[at++] = a * x + c * y + tx;
      floats[at++] = b * x + d * y + ty;
      floats[at++] = uvs[index];
      floats[at++] = uvs[index + 1];
      words[at++] = color;
      words[at++] = textureAndStyle;
    }
  }

  /** No frame mesh asks for it. */
  packQuadAttributes(): void {}
}

extensions.add(FrameBatcher);
