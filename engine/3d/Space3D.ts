import { Library } from '../assets/LibrarySource';
import { Component } from '../core/Component';
import { engine } from '../core/Engine';

/** The nodes below this one are drawn in 3D: their meshes, sprites and particles. The ground lies at its y = 0. */
export abstract class Space3D extends Component {
  static readonly dependencies = [Library.RENDERER_3D];

  /** For one that was added without a prefab, or whose prefab's download failed. */
  protected override onLoad(): void {
    engine.assets.request(Library.RENDERER_3D);
  }
}
