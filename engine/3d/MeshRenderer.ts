import { Component } from '../core/Component';
import { watchFields } from '../core/watchFields';
import { Material3D } from './Material3D';
import type { Mesh } from './Mesh';

/** Draws a mesh at its node, inside a 3D scene or figure. Under a mirroring scale it still shows its outer faces. */
export class MeshRenderer extends Component {
  mesh: Mesh | undefined = undefined;
  /** Throws its shadows on the ground. */
  castsShadow = false;
  private ownMaterial = new Material3D();

  static {
    watchFields(MeshRenderer, ['mesh', 'castsShadow']);
  }

  /** Its own copy of the material it was given: dressing one figure leaves the others alone. */
  get material(): Material3D {
    return this.ownMaterial;
  }
  set material(material: Material3D) {
    this.ownMaterial = material.clone();
    this.redraw();
  }
}
