import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import type { NodePool } from '#engine/core/NodePool';
import type { Point } from '#engine/math/geometry';
import type { Prefab } from '#engine/prefab/Prefab';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { ViewAction } from '../actions/ViewAction';
import { inTurn, run, wait } from '../actions/viewSteps';
import { ViewLogic } from '../core/ViewLogic';

/**
 * Plays one clip of an effect prefab and then clears itself away:
 *
 *   OneShotEffectViewLogic.spawnEffect(prefab, pool).parent(layer).position(point).start();
 */
export class OneShotEffectViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);
  private _speed = 1;
  private _postDelay = 0;
  private _animations: readonly string[] | undefined;
  private _transform: ((node: Node) => void) | undefined;
  private _onComplete: ((effect: OneShotEffectViewLogic) => void) | undefined;
  private removal: ViewAction | undefined;

  constructor(
    node: Node,
    private readonly pool?: NodePool,
    private readonly prefabToRelease?: Prefab,
  ) {
    super(node);
    this.animation.once(Animation.FINISHED, this.onFinished, this);
  }

  /** @param release gives up one reference to the prefab at the end */
  static spawnEffect(prefab: Prefab, pool?: NodePool, release = false): OneShotEffectViewLogic {
    return new OneShotEffectViewLogic(pool?.get() ?? prefab.instantiate(), pool, release ? prefab : undefined);
  }

  position(point: Point): this {
    this.viewData.position = point;
    return this;
  }

  parent(node: Node): this {
    node.addChild(this.viewData);
    return this;
  }

  rotation(angles: Point): this {
    this.viewData.eulerAngles = angles;
    return this;
  }

  speed(factor: number): this {
    this._speed = factor;
    return this;
  }

  /** The clips to choose from at random; without them, all the node's clips. */
  animations(names: readonly string[]): this {
    this._animations = names;
    return this;
  }

  /** How long the effect stays after its clip. */
  postDelay(milliseconds: number): this {
    this._postDelay = milliseconds;
    return this;
  }

  /** Gets the node just before the effect starts, to write its texts. */
  transform(callback: (node: Node) => void): this {
    this._transform = callback;
    return this;
  }

  onComplete(callback: (effect: OneShotEffectViewLogic) => void): this {
    this._onComplete = callback;
    return this;
  }

  start(): this {
    this._transform?.(this.viewData);
    const name = RandomUtils.getRandomItem(this._animations ?? this.animation.clips.map((clip) => clip.name));
    const state = name ? this.animation.getState(name) : undefined;
    if (!state) {
      this.remove();
      return this;
    }
    if (this._animations || this._speed !== 0) state.speed = this._speed;
    this.animation.play(name);
    return this;
  }

  private onFinished(): void {
    this.removal = inTurn(
      wait(this._postDelay),
      run(() => this.remove()),
    );
    this.removal.play();
  }

  private remove(): void {
    // The node's next user must not finish this effect a second time.
    this.animation.off(Animation.FINISHED, this.onFinished, this);
    this._onComplete?.(this);
    if (this.pool) this.pool.put(this.viewData);
    else this.viewData.destroy();
    if (this.prefabToRelease) BundleAssetsLoader.releaseAsset(this.prefabToRelease);
  }
}
