import { ExtensionType, extensions, type InstructionSet, type WebGLRenderer } from 'pixi.js';
import type { FrameMesh } from './FrameMesh';
import { MaskPipe } from './MaskPipe';

/** Hands frame meshes to the batcher. PixiJS's own meshes could, but carry three buffers each and are slower to move. */
export class FramePipe {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'frame' };

  constructor(private readonly renderer: WebGLRenderer) {}

  addRenderable({ batched, batchable }: FrameMesh, instructions: InstructionSet): void {
    if (!batched) return;
    batchable.outgrown = false;
    batchable.maskRow = MaskPipe.of(this.renderer).row;
    this.renderer.renderPipes.batch.addToBatch(batchable, instructions);
  }

  updateRenderable({ batched, batchable }: FrameMesh): void {
    if (batched && !batchable.outgrown) batchable._batcher.updateElement(batchable);
  }

  /** Whether the batches must be made anew. */
  validateRenderable({ batched, batchable }: FrameMesh): boolean {
    return batched && batchable.outgrown;
  }
}

extensions.add(FramePipe);
