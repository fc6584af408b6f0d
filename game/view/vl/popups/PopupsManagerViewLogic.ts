import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { Prefab } from '#engine/prefab/Prefab';
import { PopupRootComponent } from '#game/view/component/PopupRootComponent';
import type { PopupViewLogic } from './PopupViewLogic';

/** Puts each shown popup into the scene, inside a root of its own that dims the screen and takes every touch. */
export class PopupsManagerViewLogic {
  private rootPrefab: Prefab | undefined;
  private readonly roots = new Map<PopupViewLogic, Node>();

  registerRoot(prefab: Prefab | undefined): void {
    this.rootPrefab = prefab;
  }

  addPopup(popup: PopupViewLogic): void {
    const root = this.wrap(popup.getNode());
    this.roots.set(popup, root);
    // The engine's scene, not the game's: the message after a failed scene load comes while none is registered.
    const scene = engine.scenes.current;
    const parent = popup.addToCanvas ? scene?.find('Canvas') : scene;
    if (!parent) return;
    parent.addChild(root);
    popup.onAddedToStage();
  }

  removePopup(popup: PopupViewLogic): void {
    popup.free();
    this.roots.get(popup)?.destroy();
    this.roots.delete(popup);
  }

  /** Should the root have failed to load, a bare popup is better than none. */
  private wrap(content: Node): Node {
    const root = this.rootPrefab?.instantiate().requireComponent(PopupRootComponent);
    root?.setPopupContent(content);
    root?.showPopupOverlay();
    return root?.node ?? content;
  }
}
