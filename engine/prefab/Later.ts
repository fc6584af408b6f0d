/*
 * Rewrites prefab data so that sprites no longer name their pictures as dependencies. The walk
 * goes through lists and nodes down to the components and builds new data, leaving what it was
 * given unchanged. A sprite's reference is swapped for one without a path, or dropped in favour of
 * a LaterPicture beside the sprite; both ways end in fetchPicture.
 */
import { Sprite } from '../2d/Sprite';
import { SpriteFrame } from '../assets/SpriteFrame';
import { engine } from '../core/Engine';
import { ComponentData } from './ComponentData';
import type { Children } from './jsx-runtime';
import { fetchPicture, LaterPicture } from './LaterPicture';
import { NodeData } from './NodeData';
import { Ref } from './Ref';

type Moment = 'built' | 'shown';

/**
 * For parts that are hidden at first: the prefab does not wait for their sprites' pictures. Those are fetched when
 * it is built, or only when each sprite is first shown.
 */
export const Later = ({ when = 'built', children }: { when?: Moment; children?: Children }): Children =>
  postpone(children, when);

function postpone(data: Children, when: Moment): Children {
  if (data instanceof NodeData) return postponeNode(data, when);
  if (data instanceof ComponentData) return postponeComponent(data, when);
  return Array.isArray(data) ? data.map((child) => postpone(child, when)) : data;
}

function postponeNode({ settings, components, children }: NodeData, when: Moment): NodeData {
  return new NodeData(
    settings,
    components.flatMap((component) => postponeComponent(component, when)),
    children.map((child) => postponeNode(child, when)),
  );
}

function postponeComponent(data: ComponentData, when: Moment): ComponentData[] {
  const { spriteFrame, ...settings } = data.settings;
  // A frame that is not a reference with a path gives nothing to put off.
  if (data.Class !== Sprite || !(spriteFrame instanceof Ref) || !spriteFrame.path) return [data];
  const { path } = spriteFrame;
  if (when === 'shown') return [new ComponentData(Sprite, settings), new ComponentData(LaterPicture, { path })];
  return [new ComponentData(Sprite, { ...data.settings, spriteFrame: laterPicture(path) })];
}

/**
 * Having no path, it is skipped by dependenciesOf. Resolving it starts the fetch; a sprite that
 * still has no frame when the picture arrives gets it then.
 */
const laterPicture = (path: string) =>
  new Ref((node) => {
    fetchPicture(node, path);
    return engine.assets.get(path, SpriteFrame);
  });
