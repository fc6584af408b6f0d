import { Asset } from '../assets/Asset';
import { MeshBuilder, type MeshData } from './MeshBuilder';
import type { Skeleton } from './Skeleton';

/** Triangles made by code. They are built when first drawn, so a model costs nothing without a renderer. */
export class Mesh extends Asset {
  /** @param skeleton the one whose bones the vertices name */
  constructor(
    private readonly shape: (builder: MeshBuilder) => void,
    private readonly skeleton?: Skeleton,
  ) {
    super();
  }

  /** Afresh on each call, since the renderer keeps what it makes of them. */
  build(): MeshData {
    const builder = new MeshBuilder(this.skeleton);
    this.shape(builder);
    return builder.data;
  }
}
