/*
 * Collects its children through `MaskPipe.within`, so that whatever they draw carries this mask's
 * row.
 */
import { Container, type Texture } from 'pixi.js';
import type { Mask } from '../2d/Mask';
import { MaskPipe } from './MaskPipe';
import { pixiTexture } from './textures';

/** Holds the children of a node with a mask. */
export class MaskedLayer extends Container {
  /** The texture of an image mask. */
  picture: Texture | undefined;

  constructor(readonly settings: Mask) {
    super();
  }

  update(): void {
    const { type, spriteFrame } = this.settings;
    const picture = type === 'image' && spriteFrame ? pixiTexture(spriteFrame.texture) : undefined;
    // The pipe binds the picture by an instruction added during collection, so another texture
    // needs the instructions collected anew. A new region of the same texture does not.
    if (picture !== this.picture) this._markStructureAsChanged();
    this.picture = picture;
  }

  override collectRenderablesSimple(...args: Parameters<Container['collectRenderablesSimple']>): void {
    const [instructions, renderer] = args;
    MaskPipe.of(renderer).within(this, instructions, () => super.collectRenderablesSimple(...args));
  }
}
