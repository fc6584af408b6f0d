/*
 * Walks trees of nodes and renders their meshes, sprites and particles with one scene and one
 * camera. paint() sets the camera, lets gather() fill the scene with what the drawables return,
 * renders and empties the scene again. The drawables outlive the picture in a map by component, so
 * GPU resources are reused until freeDetached() disposes them. World matrices are written by hand
 * throughout.
 */
import * as THREE from 'three';
import { Sprite } from '../../2d/Sprite';
import { MeshRenderer } from '../../3d/MeshRenderer';
import type { Component } from '../../core/Component';
import { engine } from '../../core/Engine';
import type { Node } from '../../core/Node';
import type { Transform } from '../../math/Transform';
import { ParticleSystem } from '../../particles/ParticleSystem';
import { writeMatrix } from './convert';
import type { Drawable, Ground } from './Drawable';
import { MeshDrawable } from './MeshDrawable';
import { PictureDrawable } from './PictureDrawable';

/**
 * Apart from the eye, the fields are copied onto the camera by name, so they must be called as in
 * PerspectiveCamera, with fov in degrees.
 */
interface Lens {
  readonly eye: Transform;
  readonly fov: number;
  readonly aspect: number;
  readonly near: number;
  readonly far: number;
}

/** The nodes below a root, as they stand when the root has this transform and this opacity from 0 to 1. */
interface Subject {
  readonly root: Node;
  /**
   * Stands in place of the root's own transform, which is not read; the root's own components are
   * not drawn either.
   */
  readonly transform: Transform;
  readonly alpha: number;
}

/** Draws trees of nodes with three.js. 3D trees are small, so each picture reads them anew. */
export class SpacePainter {
  private readonly scene = new THREE.Scene();
  private readonly camera = new THREE.PerspectiveCamera();
  private readonly drawables = new Map<Component, Drawable>();

  constructor(private readonly three: THREE.WebGLRenderer) {
    // Otherwise three.js would recompute the world matrices while rendering, from positions and
    // rotations that are not set here.
    this.scene.matrixWorldAutoUpdate = this.camera.matrixWorldAutoUpdate = false;
  }

  /** Into the present render target, over what it holds. */
  paint(subjects: readonly Subject[], { eye, ...lens }: Lens, shadowReach = 1): void {
    const { three, scene, camera } = this;
    Object.assign(camera, lens).updateProjectionMatrix();
    // The inverse is what the view is rendered with, and with automatic updates off it has to
    // follow the eye here.
    camera.matrixWorldInverse.copy(writeMatrix(eye, camera.matrixWorld)).invert();
    for (const subject of subjects) this.gather(subject, { height: subject.transform.origin.y, shadowReach }, eye);
    // Colour stays, while depth and stencil go, so that nothing drawn earlier can hide these
    // subjects.
    three.clear(false, true, true);
    three.render(scene, camera);
    // The drawables still hold their meshes; the next picture adds only those that update()
    // returns then.
    scene.clear();
  }

  /** A node may be dropped without being destroyed. Hidden ones keep their shaders, which are slow to make. */
  freeDetached(): void {
    for (const [component, drawable] of this.drawables) {
      if (component.isValid && component.node.isWithin(engine.scenes.stage)) continue;
      drawable.dispose();
      this.drawables.delete(component);
    }
  }

  private gather(parent: Subject, ground: Ground, eye: Transform): void {
    for (const node of parent.root.children) {
      // Node opacity runs from 0 to 255: a parent alpha of 0.5 and an opacity of 51 give 0.1. At 0
      // the whole subtree is skipped.
      const alpha = (parent.alpha * node.opacity) / 255;
      if (!node.active || alpha <= 0) continue;
      const transform = parent.transform.multiply(node.localTransform);
      // Children inherit the alpha but not the colour.
      const placement = { transform, ground, eye, color: node.color.withAlpha(node.color.a * alpha) };
      for (const component of node.components) {
        for (const mesh of this.drawableOf(component)?.update(placement) ?? []) {
          writeMatrix(transform, mesh.matrixWorld);
          this.scene.add(mesh);
        }
      }
      this.gather({ root: node, transform, alpha }, ground, eye);
    }
  }

  private drawableOf(component: Component): Drawable | undefined {
    // A disabled component keeps its entry in the map, so enabling it again costs no new drawable.
    if (!component.enabled) return undefined;
    const drawable = this.drawables.get(component) ?? createDrawable(component);
    if (drawable) this.drawables.set(component, drawable);
    return drawable;
  }
}

function createDrawable(component: Component): Drawable | undefined {
  if (component instanceof MeshRenderer) return new MeshDrawable(component);
  if (component instanceof Sprite || component instanceof ParticleSystem) return new PictureDrawable(component);
}
