import { Sprite } from '../2d/Sprite';
import { SpriteFrame } from '../assets/SpriteFrame';
import { engine } from '../core/Engine';
import { ComponentData } from './ComponentData';
import type { Children } from './jsx-runtime';
import { NodeData } from './NodeData';
import { Ref } from './Ref';

/**
 * For parts that are hidden at first: the prefab does not wait for their sprites' pictures. Those are fetched when
 * it is built, and each is shown as it arrives, unless the sprite has been given another meanwhile.
 */
export const Later = ({ children }: { children?: Children }): Children => postpone(children);

function postpone(data: Children): Children {
  if (data instanceof NodeData) return postponeNode(data);
  return Array.isArray(data) ? data.map(postpone) : data;
}

function postponeNode({ settings, components, children }: NodeData): NodeData {
  return new NodeData(settings, components.map(postponeComponent), children.map(postponeNode));
}

function postponeComponent(data: ComponentData): ComponentData {
  const { spriteFrame } = data.settings;
  if (data.Class !== Sprite || !(spriteFrame instanceof Ref) || !spriteFrame.path) return data;
  return new ComponentData(Sprite, { ...data.settings, spriteFrame: laterPicture(spriteFrame.path) });
}

const laterPicture = (path: string) =>
  new Ref((node) => {
    engine.assets.load(path, SpriteFrame, (error, frame) => {
      const sprite = node?.getComponent(Sprite);
      if (error) console.error(error);
      else if (sprite?.isValid) sprite.spriteFrame ??= frame;
    });
    return engine.assets.get(path, SpriteFrame);
  });
