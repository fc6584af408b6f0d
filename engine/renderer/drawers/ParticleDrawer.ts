/*
 * Shows a particle system as a pool of meshes in one container, where the mesh at an index shows
 * whichever particle has that index now. `update` adds meshes when particles outnumber them, and
 * throws the pool away when the sprite frame changes, since a mesh gets its frame only when it is
 * made.
 */
import { Container } from 'pixi.js';
import type { SpriteFrame } from '../../assets/SpriteFrame';
import type { ParticleSystem } from '../../particles/ParticleSystem';
import { FrameMesh } from '../FrameMesh';
import { UNIT_BOX } from '../spriteGeometry';
import type { Drawer } from './Drawer';

export class ParticleDrawer implements Drawer {
  readonly view = new Container<FrameMesh>();
  private frame: SpriteFrame | undefined;

  constructor(private readonly system: ParticleSystem) {}

  update(): void {
    const { view, system } = this;
    const { particles, spriteFrame } = system;
    if (spriteFrame !== this.frame) this.dropMeshes();
    this.frame = spriteFrame;
    view.tint = system.node.color.rgb;
    // The box is one unit wide around its centre, so the scale set below is the particle's size in
    // units.
    while (view.children.length < particles.length) view.addChild(new FrameMesh()).show(spriteFrame, UNIT_BOX);
    view.children.forEach((mesh, index) => {
      const particle = particles[index];
      // Spare meshes shrink away: hiding them would have PixiJS sort the whole picture into batches again.
      mesh.scale.set(particle?.width ?? 0, particle?.height ?? 0);
      if (!particle) return;
      mesh.position.set(particle.position.x, particle.position.y);
      mesh.angle = particle.angle;
      mesh.setColor(particle.color);
      mesh.setAdditive(system.additive);
    });
  }

  destroy(): void {
    this.dropMeshes();
    this.view.destroy();
  }

  private dropMeshes(): void {
    // Loops over a copy, because a destroyed mesh leaves its parent's list.
    for (const mesh of [...this.view.children]) mesh.destroy();
  }
}
