import {
  ExtensionType,
  extensions,
  type Instruction,
  type InstructionSet,
  type Renderer,
  Texture,
  type WebGLRenderer,
} from 'pixi.js';
import type { MaskedLayer } from './MaskedLayer';
import { MaskTable } from './MaskTable';
import { MASK_PICTURE_UNIT, MASK_TABLE_UNIT } from './maskGlsl';

interface MaskInstruction extends Instruction {
  /** What the image masks from here on read. The first instruction of a picture has none, and brings the table. */
  readonly picture?: Texture;
}

/**
 * Masks are worked out by the shaders, so that they cost no draw call: whatever is drawn names its row of the mask
 * table. Image masks that lie inside each other must have their pictures in one texture.
 */
export class MaskPipe {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'masks' };

  /** While PixiJS collects what is to be drawn: the row of the innermost mask. */
  row = 0;
  private readonly table = new MaskTable();
  private picture: Texture | undefined;

  constructor(private readonly renderer: WebGLRenderer) {}

  static of({ renderPipes }: Renderer): MaskPipe {
    return Reflect.get(renderPipes, MaskPipe.extension.name);
  }

  /** Before anything else is collected. */
  begin(instructions: InstructionSet): void {
    this.table.clear();
    this.picture = undefined;
    this.add({}, instructions);
  }

  /** Masks whatever is collected meanwhile. */
  within(layer: MaskedLayer, instructions: InstructionSet, collect: () => void): void {
    const { row: outerRow } = this;
    const { picture } = layer;
    if (picture && picture !== this.picture) {
      this.renderer.renderPipes.batch.break(instructions);
      this.add({ picture }, instructions);
      this.picture = picture;
    }
    this.row = this.table.add(layer, outerRow);
    collect();
    this.row = outerRow;
  }

  execute({ picture }: MaskInstruction): void {
    const { renderer, table } = this;
    if (!picture) {
      table.update();
      renderer.texture.bind(table.source, MASK_TABLE_UNIT);
    }
    renderer.texture.bind(picture ?? Texture.EMPTY, MASK_PICTURE_UNIT);
  }

  private add(instruction: Pick<MaskInstruction, 'picture'>, instructions: InstructionSet): void {
    instructions.add({ ...instruction, renderPipeId: MaskPipe.extension.name, canBundle: false });
  }
}

extensions.add(MaskPipe);
