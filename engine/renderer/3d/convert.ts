/*
 * Turns the engine's transforms, mesh data and textures into their three.js counterparts. Matrices
 * and geometries are written on demand, whereas textures are shared: textureOf() makes one per
 * engine texture and finds it again in a weak map.
 */
import * as THREE from 'three';
import type { MeshData } from '../../3d/MeshBuilder';
import { Texture } from '../../assets/Texture';
import type { Transform } from '../../math/Transform';
import { takeDecoded } from '../decodedPictures';

/**
 * Matrix4.set takes its values row by row, so the axes end up as columns, with the origin as the
 * last.
 */
export function writeMatrix({ xAxis: x, yAxis: y, zAxis: z, origin: o }: Transform, to: THREE.Matrix4): THREE.Matrix4 {
  return to.set(x.x, y.x, z.x, o.x, x.y, y.y, z.y, o.y, x.z, y.z, z.z, o.z, 0, 0, 0, 1);
}

export function geometryOf(data: MeshData): THREE.BufferGeometry {
  return new THREE.BufferGeometry()
    .setIndex(data.indices)
    .setAttribute('position', new THREE.Float32BufferAttribute(data.positions, 3))
    .setAttribute('normal', new THREE.Float32BufferAttribute(data.normals, 3))
    .setAttribute('uv', new THREE.Float32BufferAttribute(data.uvs, 2))
    .setAttribute('paint', new THREE.Float32BufferAttribute(data.colors, 4))
    .setAttribute('skin', new THREE.Float32BufferAttribute(data.skin, 3));
}

const textures = new WeakMap<Texture, THREE.Texture>();

// Only the GPU copy goes. The entry stays, and three.js uploads the picture again if the texture
// is drawn later.
Texture.events.on('freed', (texture: Texture) => textures.get(texture)?.dispose());

export function textureOf(texture: Texture): THREE.Texture {
  const known = textures.get(texture);
  if (known) return known;
  const bitmap = takeDecoded(texture.image);
  const created = new THREE.Texture(bitmap ?? texture.image);
  // Later uploads, after a loss of the context for instance, take the picture itself.
  created.onUpdate = () => {
    // The image must be swapped before the bitmap is closed, since a closed bitmap has no pixels
    // left to upload.
    created.image = texture.image;
    bitmap?.close();
  };
  created.wrapS = created.wrapT = THREE.RepeatWrapping;
  created.flipY = false;
  // WebGL ignores this flag and flipY for an ImageBitmap, so a decoded bitmap has to arrive
  // premultiplied and unflipped.
  created.premultiplyAlpha = true;
  // The ground is seen at a flat angle.
  created.anisotropy = 4;
  created.needsUpdate = true;
  textures.set(texture, created);
  return created;
}

function plainTexture(value: number): THREE.Texture {
  const texture = new THREE.DataTexture(new Uint8Array(4).fill(value), 1, 1);
  texture.needsUpdate = true;
  return texture;
}

export const WHITE_TEXTURE = plainTexture(255);
export const CLEAR_TEXTURE = plainTexture(0);
