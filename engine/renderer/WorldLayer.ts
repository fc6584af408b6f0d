import { Container, updateRenderGroupTransforms } from 'pixi.js';
import { MaskPipe } from './MaskPipe';

/** The root of the picture. Inside it is world space as the engine has it: design units, y upward. */
export class WorldLayer extends Container {
  constructor() {
    super({ isRenderGroup: true });
  }

  /** Works out now what PixiJS would when it draws: where everything that has moved lies in the world. */
  placeChildren(): void {
    updateRenderGroupTransforms(this.renderGroup);
  }

  override collectRenderablesSimple(...args: Parameters<Container['collectRenderablesSimple']>): void {
    const [instructions, renderer] = args;
    MaskPipe.of(renderer).begin(instructions);
    super.collectRenderablesSimple(...args);
  }
}
