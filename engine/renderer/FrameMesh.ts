import { type Texture, ViewContainer } from 'pixi.js';
import { Material } from '../assets/Material';
import type { SpriteFrame } from '../assets/SpriteFrame';
import type { Color } from '../math/Color';
import type { Rect } from '../math/geometry';
import { EffectMesh } from './EffectMesh';
import { FrameBatchable } from './FrameBatchable';
import { FramePipe } from './FramePipe';
import { Style } from './FrameShader';
import { quad, spriteGeometry, WHOLE_PICTURE } from './spriteGeometry';
import { pixiTexture, WHOLE } from './textures';

/**
 * A picture over a box, with y upward as in the engine. Any drawer that shows sprite frames builds on it.
 * Unlike `tint`, what `setColor` and `setAdditive` set is not handed down to children.
 */
export class FrameMesh extends ViewContainer {
  override readonly renderPipeId = FramePipe.extension.name;
  override allowChildren = true;
  readonly batchable = new FrameBatchable(this);
  /** Whether the batchable has something to draw: not without a picture, nor while an effect draws it. */
  batched = false;
  /** The first child, while the material has colours to lay over the picture; that takes a draw call of its own. */
  protected effect: EffectMesh | undefined;

  constructor() {
    super({});
  }

  show(frame: SpriteFrame | undefined, box: Rect, shape = WHOLE_PICTURE, material = Material.SPRITE): void {
    const triangles = frame && spriteGeometry(frame, box, shape);
    if (!frame || !triangles?.indices.length) {
      this.clear();
    } else if (material.effect !== 'colorMask') {
      this.dropEffect();
      this.setBatched(true);
      this.setStyle(Style.GRAY, material.effect === Material.GRAY_SPRITE.effect);
      this.batchable.set(triangles, pixiTexture(frame.texture));
    } else {
      this.setBatched(false);
      this.effect ??= this.addChildAt(new EffectMesh(), 0);
      this.effect.show(triangles, frame, material);
    }
    this.lookChanged();
  }

  /** The area's first texel lies at the box's x and y. */
  showTexture(texture: Texture, box: Rect, area = WHOLE): void {
    this.setBatched(true);
    this.batchable.set(quad(box, area), texture);
    this.lookChanged();
  }

  clear(): void {
    this.dropEffect();
    this.setBatched(false);
  }

  setColor(color: Color): void {
    this.batchable.ownColor = color;
    this.lookChanged();
  }

  setAdditive(additive: boolean): void {
    this.setStyle(Style.ADDITIVE, additive);
    this.lookChanged();
  }

  override destroy(): void {
    this.dropEffect();
    super.destroy();
  }

  /** Nothing asks PixiJS for sizes: hits and layout are the engine's business. */
  protected updateBounds(): void {}

  protected setStyle(bit: number, on: boolean): void {
    this.batchable.style = on ? this.batchable.style | bit : this.batchable.style & ~bit;
  }

  private setBatched(batched: boolean): void {
    if (batched === this.batched) return;
    this.batched = batched;
    this._markStructureAsChanged();
  }

  private lookChanged(): void {
    this.effect?.setLook(this.batchable.ownColor, (this.batchable.style & Style.ADDITIVE) !== 0);
    this.onViewUpdate();
  }

  private dropEffect(): void {
    this.effect?.destroy();
    this.effect = undefined;
  }
}
