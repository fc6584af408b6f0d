import { Camera } from './Camera';
import { Space3D } from './Space3D';

/** A camera with the scenes that it sees. */
export interface Shot {
  readonly camera: Camera;
  readonly scenes: readonly Scene3D[];
}

const shown = new Set<Scene3D>();

/**
 * A 3D scene, under all 2D nodes wherever it stands in the tree. One with a camera is seen through that camera;
 * one without is scenery, which every camera sees.
 */
export class Scene3D extends Space3D {
  /** What is to be drawn, from the bottom up: the scene shown last lies on top. */
  static get shots(): Shot[] {
    const scenery = [...shown].filter((scene) => scene.cameras.length === 0);
    return [...shown].flatMap((scene) =>
      scene.cameras
        .filter((camera) => camera.enabledInHierarchy)
        .map((camera) => ({ camera, scenes: [...scenery, scene] })),
    );
  }

  private get cameras(): Camera[] {
    return this.node.getComponentsInChildren(Camera);
  }

  protected override onEnable(): void {
    shown.add(this);
  }

  protected override onDisable(): void {
    shown.delete(this);
  }
}
