/*
 * Draws one sprite or one particle system as a single three.js mesh whose geometry is rebuilt on
 * each update that has a sprite frame. The frame's triangles get uvs relative to the picture, pass
 * through a MeshBuilder and replace the old geometry, while the Surface is kept until the blending
 * changes. Points stay in the node's own space, and the caller writes the node's transform into
 * the mesh's matrix. Without a sprite frame no mesh is returned, but the resources stay until
 * dispose().
 */
import * as THREE from 'three';
import type { Sprite } from '../../2d/Sprite';
import { MeshBuilder } from '../../3d/MeshBuilder';
import { Material } from '../../assets/Material';
import type { SpriteFrame } from '../../assets/SpriteFrame';
import { Color } from '../../math/Color';
import type { Rect } from '../../math/geometry';
import { Transform } from '../../math/Transform';
import { Vec3 } from '../../math/Vec3';
import { ParticleSystem } from '../../particles/ParticleSystem';
import { type SpriteShape, spriteGeometry, type Triangles, UNIT_BOX, WHOLE_PICTURE } from '../spriteGeometry';
import { pictureArea } from '../textures';
import { geometryOf } from './convert';
import type { Drawable, Placement } from './Drawable';
import { Surface } from './Surface';

/** Flat pictures in a 3D space: a sprite lies in its node's x-y plane, particles face the camera. */
export class PictureDrawable implements Drawable {
  private readonly mesh = new THREE.Mesh(new THREE.BufferGeometry(), surfaceOf(false));

  constructor(private readonly component: Sprite | ParticleSystem) {
    // The bounding sphere set in update() has no extent, so culling would drop the picture as soon
    // as its node's origin left the view.
    this.mesh.frustumCulled = false;
  }

  update(placement: Placement): THREE.Mesh[] {
    const { component, mesh } = this;
    const { spriteFrame, additive } = component;
    if (!spriteFrame) return [];
    // Depth writing and additive output follow from the finish given to the constructor, so other
    // blending needs a new Surface.
    if (additive !== (mesh.material.finish.blend === 'add')) {
      mesh.material.dispose();
      mesh.material = surfaceOf(additive);
    }
    const builder = new MeshBuilder();
    const isSwarm = component instanceof ParticleSystem;
    if (isSwarm) addParticles(builder, component, spriteFrame, placement);
    else addTriangles(builder, trianglesOf(spriteFrame, component.node.box, component));
    // three.js keeps the buffers of a geometry that is merely replaced, so they would pile up with
    // each update.
    mesh.geometry.dispose();
    mesh.geometry = geometryOf(builder.data);
    // Sorted by its node's place, pictures of one plane keep the order of the tree.
    mesh.geometry.boundingSphere = new THREE.Sphere(new THREE.Vector3(), 0);
    mesh.material.read(isSwarm ? Material.SPRITE : component.material, placement.color, spriteFrame);
    return [mesh];
  }

  dispose(): void {
    this.mesh.geometry.dispose();
    this.mesh.material.dispose();
  }
}

const surfaceOf = (additive: boolean) =>
  new Surface({ unlit: true, doubleSided: true, blend: additive ? 'add' : 'alpha' });

/** With places in the picture, as a mesh has them, instead of places in the texture. */
function trianglesOf(frame: SpriteFrame, box: Rect, shape: SpriteShape): Triangles {
  const triangles = spriteGeometry(frame, box, shape);
  const area = pictureArea(frame);
  // Even entries are u, odd ones v. With an area of x 0.5 and width 0.25, a u of 0.625 becomes
  // (0.625 - 0.5) / 0.25 = 0.5; the shader maps it back with diffuseArea.
  return { ...triangles, uvs: triangles.uvs.map((value, index) => (value - area[index % 2]) / area[2 + (index % 2)]) };
}

function addTriangles(builder: MeshBuilder, triangles: Triangles, place = Transform.IDENTITY, color = Color.WHITE) {
  const { positions, uvs, indices } = triangles;
  const vertices = indices.map((index) => ({
    at: place.apply({ x: positions[2 * index], y: positions[2 * index + 1] }),
    uv: [uvs[2 * index], uvs[2 * index + 1]] as const,
  }));
  // Indices were resolved to one vertex each, so six of them give two separate polygons.
  for (let first = 0; first < vertices.length; first += 3) builder.polygon(vertices.slice(first, first + 3), { color });
}

function addParticles(builder: MeshBuilder, system: ParticleSystem, frame: SpriteFrame, { transform, eye }: Placement) {
  const quad = trianglesOf(frame, UNIT_BOX, WHOLE_PICTURE);
  // The eye's axes as seen from the turned node: the mesh's matrix applies the node's rotation
  // again, which cancels out and leaves the particles facing the camera.
  const { xAxis, yAxis, zAxis } = transform.withoutScale().invertRotation().multiply(eye);
  for (const { position, angle, width, height, color } of system.particles) {
    const own = Transform.compose(Vec3.ZERO, new Vec3(0, 0, angle), new Vec3(width, height, 1));
    // The particle's size and spin apply first, in the plane of the quad; then it is turned to the
    // eye and moved to its position.
    addTriangles(builder, quad, new Transform(xAxis, yAxis, zAxis, position).multiply(own), color);
  }
}
