import type { Asset, AssetType } from '../assets/Asset';
import { SpriteFrame } from '../assets/SpriteFrame';
import type { Component, ComponentType } from '../core/Component';
import { engine } from '../core/Engine';
import type { Node } from '../core/Node';
import { Ref } from './Ref';

/** An asset of the bundle, loaded together with the prefab. */
export const asset = <T extends Asset>(path: string, type: AssetType<T>): Ref<T> =>
  new Ref(() => engine.assets.get(path, type), path);

export const picture = (path: string): Ref<SpriteFrame> => asset(path, SpriteFrame);

/** A node by its path from the node that holds the setting. */
export const nodeAt = (path: string): Ref<Node> => new Ref((node) => node?.require(path));

export const componentAt = <T extends Component>(path: string, type: ComponentType<T>): Ref<T> =>
  new Ref((node) => node?.requireComponent(type, path));
