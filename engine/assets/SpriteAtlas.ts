import { Asset } from './Asset';
import type { SpriteFrame } from './SpriteFrame';

/** The pictures of one folder, by their names within it. */
export class SpriteAtlas extends Asset {
  constructor(private readonly frames: ReadonlyMap<string, SpriteFrame>) {
    super();
  }

  getSpriteFrame(name: string): SpriteFrame | undefined {
    return this.frames.get(name);
  }
}
