import type { Mesh } from '#engine/3d/Mesh';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import type { ClipEventReceiver } from '#engine/animation/ClipPlayer';
import { Component } from '#engine/core/Component';
import type { Color } from '#engine/math/Color';

/** Of one person, in any kit. */
export interface Look {
  readonly skin: Color;
  /** With the hair. */
  readonly face: Mesh;
  /** The same in grief. */
  readonly sadFace: Mesh;
  /** Times that of the model. */
  readonly size: number;
}

/** The event by which a clip of the footballer makes him sad. */
export const FACE_FALLS = 'faceFalls';

/** Makes its 3D footballer take after somebody. */
export class LookComponent extends Component implements ClipEventReceiver {
  /** By the number of the portrait. */
  looks: Readonly<Record<number, Look>> = {};

  private _portrait = 0;

  get portrait(): number {
    return this._portrait;
  }
  set portrait(portrait: number) {
    this._portrait = portrait;
    this.show();
  }

  onAnimationEvent(name: string): void {
    const look = this.looks[this.portrait];
    if (name === FACE_FALLS && look) this.node.requireComponent(MeshRenderer, 'Face').mesh = look.sadFace;
  }

  protected override onLoad(): void {
    this.show();
  }

  private show(): void {
    const look = this.looks[this.portrait];
    if (!look) return;
    for (const renderer of this.node.getComponentsInChildren(MeshRenderer)) {
      renderer.node.scale = look.size;
      renderer.material.setProperty('skinColor', look.skin);
    }
    this.node.requireComponent(MeshRenderer, 'Face').mesh = look.face;
  }
}
