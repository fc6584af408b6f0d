/*
 * Finds one drawable component per node at construction and puts the same picture on all of them.
 * `loadResource` records the path, requests the picture and lets the answer through to
 * `setPicture` only while that path is still the latest. A bundle picture that fails leads on to
 * `defaultResource`, which a subclass may override; a remote request carries that fallback with
 * it.
 */
import { Mask } from '#engine/2d/Mask';
import { Sprite } from '#engine/2d/Sprite';
import { SkinnedMeshRenderer } from '#engine/3d/SkinnedMeshRenderer';
import { type TweenChain, tween } from '#engine/animation/TweenChain';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import type { Node } from '#engine/core/Node';
import { BundleAssetsLoader, type Picture } from '#game/model/assets/BundleAssetsLoader';

type Target = Sprite | Mask | SkinnedMeshRenderer;

const FADE_IN_SECONDS = 0.2;

const targetOf = (node: Node): Target =>
  node.getComponent(Sprite) ?? node.getComponent(Mask) ?? node.requireComponent(SkinnedMeshRenderer);

/** Shows one picture, from the bundle or from an address, on every node it was given. */
export class ResourceLoader {
  protected readonly _components: readonly Target[];
  protected _hasFadeInAnimation = false;
  private _url: string | undefined;
  private _defaultUrl: string | undefined;
  private readonly fades = new Map<Node, TweenChain<Node>>();

  constructor(...nodes: readonly (Node | undefined)[]) {
    // Absent nodes are dropped, so `getNode` counts only those present: after (undefined, a),
    // index 0 is a.
    this._components = nodes.flatMap((node) => (node ? targetOf(node) : []));
  }

  /** The path or address last asked for. */
  get url(): string | undefined {
    return this._url;
  }

  /** The bundle's picture that stands in when a load fails. */
  get defaultResource(): string | undefined {
    return this._defaultUrl;
  }

  setDefaultUrl(path: string | undefined): void {
    this._defaultUrl = path;
  }

  getNode(index = 0): Node {
    return this._components[index].node;
  }

  /** Without a path, clears the targets. */
  loadResource(path: string | null | undefined, remote = false): void {
    // A repeated path does nothing, even while its first request is under way. This also ends the
    // fallback: a default that itself fails is asked for once more and stops here instead of going
    // round for ever.
    if (path && path === this._url) return;
    this._url = path || undefined;
    const onAnswer = (picture?: Picture) => {
      // A reused list line may have asked for another picture since.
      if (path !== this._url) return;
      // A remote answer without a picture clears the targets, as the default was already part of
      // that request.
      if (picture || remote) this.setPicture(picture);
      else this.loadDefault();
    };
    if (!path) this.setPicture(undefined);
    else if (remote) BundleAssetsLoader.loadRemote(path, this.defaultResource, onAnswer, 0);
    else BundleAssetsLoader.loadAsset(path, onAnswer, SpriteFrame);
  }

  loadDefault(): void {
    this.loadResource(this.defaultResource);
  }

  protected setPicture(picture: Picture | undefined, fadesIn = this._hasFadeInAnimation): void {
    const frame = picture instanceof Texture ? new SpriteFrame(picture) : picture;
    for (const target of this._components) {
      // A node may have been destroyed while the picture was loading.
      if (!target.node.isValid) continue;
      if (target instanceof SkinnedMeshRenderer) {
        target.material.setProperty('diffuseTexture', picture);
        continue;
      }
      target.spriteFrame = frame;
      if (frame && target instanceof Sprite && fadesIn) this.fadeIn(target.node);
    }
  }

  private fadeIn(node: Node): void {
    // Two fades running on one node would both write its opacity, so the earlier one stops first.
    this.fades.get(node)?.stop();
    node.opacity = 0;
    this.fades.set(node, tween(node).to(FADE_IN_SECONDS, { opacity: 255 }).start());
  }
}
