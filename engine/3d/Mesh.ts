import { Asset } from '../assets/Asset';
import { MeshBuilder, type MeshData } from './MeshBuilder';
import type { Skeleton } from './Skeleton';

/** Triangles made by code. They are built when first drawn, so a model costs nothing without a renderer. */
export class Mesh extends Asset {
  private built: MeshData | undefined;

  /** @param skeleton the one whose bones the vertices name */
  constructor(
    private readonly build: (builder: MeshBuilder) => void,
    private readonly skeleton?: Skeleton,
  ) {
    super();
  }

  get data(): MeshData {
    if (!this.built) {
      const builder = new MeshBuilder(this.skeleton);
      this.build(builder);
      this.built = builder.data;
    }
    return this.built;
  }
}
