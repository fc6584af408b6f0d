/*
 * Turns a mesh renderer into three.js meshes: the body and, if it casts shadows, one more for each
 * light. Every update refreshes geometry, material and bones and hands back the same mesh objects.
 * Body and shadows share the geometry, the tint and one array of bone matrices, so writing these
 * once serves them all. Geometries are also shared between drawables through a cache, while the
 * materials belong to one drawable and go with it.
 */
import * as THREE from 'three';
import type { Mesh } from '../../3d/Mesh';
import type { MeshRenderer } from '../../3d/MeshRenderer';
import { Skeleton } from '../../3d/Skeleton';
import { SkinnedMeshRenderer } from '../../3d/SkinnedMeshRenderer';
import { Transform } from '../../math/Transform';
import { geometryOf, writeMatrix } from './convert';
import type { Drawable, Placement } from './Drawable';
import { PREMULTIPLIED_BLENDING, Surface } from './Surface';
import { SHADOW_FRAGMENT, SHADOW_VERTEX } from './shaders';

/** One shadow for each light: how far it reaches along x and z for a metre of height, and how dark it is. */
const SHADOWS = [
  { slant: [0.34, -0.3], darkness: 0.26 },
  { slant: [-0.5, -0.42], darkness: 0.11 },
  { slant: [0.5, 0.42], darkness: 0.1 },
  { slant: [-0.46, 0.46], darkness: 0.1 },
];

/** Like the meshes they stand for, they are shared and stay. */
const geometries = new WeakMap<Mesh, THREE.BufferGeometry>();
const matrix = new THREE.Matrix4();

type ShadedMesh<Shading extends THREE.Material> = THREE.Mesh<THREE.BufferGeometry, Shading>;

export class MeshDrawable implements Drawable {
  private readonly bones: Float32Array | undefined;
  private readonly body: ShadedMesh<Surface>;
  private shadows: ShadedMesh<THREE.ShaderMaterial>[] = [];

  constructor(private readonly renderer: MeshRenderer) {
    if (renderer instanceof SkinnedMeshRenderer) this.bones = new Float32Array(16 * Skeleton.MOST_BONES);
    this.body = new THREE.Mesh(undefined, new Surface(renderer.material.finish, this.bones));
    // Bones can carry a mesh far out of its bounds.
    this.body.frustumCulled = !this.bones;
  }

  update({ color, ground }: Placement): THREE.Mesh[] {
    const { body } = this;
    const { mesh, material, castsShadow } = this.renderer;
    if (!mesh) return [];
    // A Surface is made for one finish, so a change needs a new one. It gets the same bone array,
    // which the shadows go on using.
    if (body.material.finish !== material.finish) {
      body.material.dispose();
      body.material = new Surface(material.finish, this.bones);
    }
    body.geometry = geometries.get(mesh) ?? geometryOf(mesh.build());
    geometries.set(mesh, body.geometry);
    body.material.read(material, color);
    this.readBones();
    if (!castsShadow) return [body];
    if (this.shadows.length === 0) this.shadows = SHADOWS.map((_, index) => this.createShadow(index));
    for (const shadow of this.shadows) {
      shadow.geometry = body.geometry;
      // Assigned into the existing uniforms, so bones, slant and darkness stay. The tint is taken
      // anew each time, as the body may have got a new Surface.
      Object.assign(shadow.material.uniforms, {
        ground: { value: ground.height },
        reach: { value: ground.shadowReach },
        tint: body.material.uniforms.tint,
      });
    }
    return [body, ...this.shadows];
  }

  dispose(): void {
    // Only the materials, since another drawable of the same mesh may still use the geometry.
    for (const { material } of [this.body, ...this.shadows]) material.dispose();
  }

  private readBones(): void {
    if (!this.bones || !(this.renderer instanceof SkinnedMeshRenderer)) return;
    const { bones } = this.renderer;
    for (let index = 0; index < Skeleton.MOST_BONES; index++) {
      // Slots without a bone get the identity, so nothing old remains in them. A matrix takes 16
      // numbers: bone 2 fills 32 to 47.
      writeMatrix(bones[index] ?? Transform.IDENTITY, matrix).toArray(this.bones, 16 * index);
    }
  }

  /** Each light marks its own stencil bit, so that it darkens a pixel once however many triangles fall on it. */
  private createShadow(light: number): ShadedMesh<THREE.ShaderMaterial> {
    const { slant, darkness } = SHADOWS[light];
    // For light 2 the bit is 4: a pixel holding 3 passes, as that bit is clear, and becomes 7; the
    // next triangle finds it set and fails.
    const bit = 1 << light;
    const material = new THREE.ShaderMaterial({
      vertexShader: SHADOW_VERTEX,
      fragmentShader: SHADOW_FRAGMENT,
      defines: { SKINNED: this.bones !== undefined },
      uniforms: { bones: { value: this.bones }, slant: { value: slant }, darkness: { value: darkness } },
      side: THREE.DoubleSide,
      transparent: true,
      depthWrite: false,
      polygonOffset: true,
      polygonOffsetUnits: -4,
      stencilWrite: true,
      stencilFunc: THREE.NotEqualStencilFunc,
      stencilZPass: THREE.ReplaceStencilOp,
      stencilRef: bit,
      stencilFuncMask: bit,
      stencilWriteMask: bit,
      ...PREMULTIPLIED_BLENDING,
    });
    // A shadow can fall outside the geometry's bounds, so culling by them could drop one that is
    // in view. Order -1 puts it before transparent meshes of order 0.
    return Object.assign(new THREE.Mesh(undefined, material), { frustumCulled: false, renderOrder: -1 });
  }
}
