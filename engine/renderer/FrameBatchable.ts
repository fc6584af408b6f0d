import { type Batch, type BatchableMeshElement, type Batcher, type Container, multiplyColors, Texture } from 'pixi.js';
import { Color } from '../math/Color';
import { clamp } from '../math/scalar';
import { FrameBatcher } from './FrameBatcher';
import { STYLE_BITS } from './FrameShader';
import type { Triangles } from './spriteGeometry';

/** An easing may carry a channel beyond its range. */
const byte = (channel: number): number => clamp(Math.round(channel), 0, 255);

/** The triangles of a view, in the form that the batcher of PixiJS reads for every picture in which it has moved. */
export class FrameBatchable implements BatchableMeshElement {
  readonly batcherName = FrameBatcher.extension.name;
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  readonly blendMode = 'normal';
  readonly attributeOffset = 0;
  readonly indexOffset = 0;
  readonly transform;

  ownColor = Color.WHITE;
  /** `Style` bits. */
  style = 0;
  maskRow = 0;
  texture = Texture.EMPTY;
  positions: number[] = [];
  uvs: number[] = [];
  indices: number[] = [];
  attributeSize = 0;
  indexSize = 0;
  /** Whether it no longer fits the place that it has in a batch. */
  outgrown = true;

  // Written by the batcher. They are private to PixiJS, whose exact version is pinned for them.
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;

  constructor(private readonly view: Container) {
    this.transform = view.groupTransform;
  }

  get styleAndMask(): number {
    return this.style | (this.maskRow << STYLE_BITS);
  }

  get color(): number {
    const { view, ownColor } = this;
    if (ownColor === Color.WHITE) return view.groupColorAlpha;
    const bgr = (byte(ownColor.b) << 16) | (byte(ownColor.g) << 8) | byte(ownColor.r);
    return multiplyColors(bgr, view.groupColor) + (byte(view.groupAlpha * ownColor.a) << 24);
  }

  set({ positions, uvs, indices }: Triangles, texture: Texture): void {
    this.outgrown ||=
      texture !== this.texture || positions.length !== this.positions.length || indices.length !== this.indexSize;
    this.texture = texture;
    this.positions = positions;
    this.uvs = uvs;
    this.indices = indices;
    this.attributeSize = positions.length / 2;
    this.indexSize = indices.length;
  }
}
