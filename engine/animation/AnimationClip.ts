import { Sprite } from '../2d/Sprite';
import type { Component, ComponentType } from '../core/Component';
import type { Node } from '../core/Node';
import { Color } from '../math/Color';
import { Vec3 } from '../math/Vec3';
import { dependenciesOf, type Setting } from '../prefab/Ref';
import { picture } from '../prefab/refs';
import { Clip, type ClipSettings } from './Clip';
import { type KeyData, Track } from './Track';

type Keys<T> = readonly KeyData<T>[];
type NumberProperty = { [Name in keyof Node]: Node[Name] extends number ? Name : never }[keyof Node];
type Triple = readonly [x: number, y: number, z?: number];

interface ComponentTracks {
  readonly type: ComponentType;
  readonly tracks: Readonly<Record<string, Keys<unknown>>>;
}

/** What a clip does to one node. */
export interface NodeTracks extends Partial<Record<NumberProperty, Keys<number>>> {
  readonly position?: Keys<Triple>;
  readonly active?: Keys<boolean>;
  readonly color?: Keys<Color | string>;
  /** Paths of pictures for the node's sprite; they are loaded with the clip. */
  readonly spriteFrame?: Keys<string>;
  /** Made with `tracksOf`. */
  readonly components?: readonly ComponentTracks[];
}

export interface ClipData extends ClipSettings {
  /** Seconds; by default the time of the last key or event. */
  readonly duration?: number;
  /** The tracks of the animated node itself. */
  readonly self?: NodeTracks;
  /** The tracks of the nodes below it, by path. */
  readonly paths?: Readonly<Record<string, NodeTracks>>;
}

export const tracksOf = <T extends Component>(
  type: ComponentType<T>,
  tracks: { readonly [Name in keyof T]?: Keys<Setting<T[Name]>> },
): ComponentTracks => ({ type, tracks: tracks as ComponentTracks['tracks'] });

const convert = <From, To>(keys: Keys<From>, to: (value: From) => To): Keys<To> =>
  keys.map(([seconds, value, ease]) => [seconds, to(value), ease]);

function readTracks(path: string, data: NodeTracks): Track[] {
  const { position, color, spriteFrame, components = [], ...plain } = data;
  const own = {
    ...(position && { position: convert(position, (triple) => new Vec3(...triple)) }),
    ...(color && { color: convert(color, Color.from) }),
    ...plain,
  };
  const ofSprite = tracksOf(Sprite, spriteFrame ? { spriteFrame: convert(spriteFrame, picture) } : {});
  return [{ type: undefined, tracks: own }, ofSprite, ...components].flatMap(({ type, tracks }) =>
    Object.entries<Keys<unknown>>(tracks).map(([property, keys]) => new Track(path, type, property, keys)),
  );
}

/**
 * Key frames for a node tree. A key is [seconds, value, easing of the way there]:
 *
 *   export default new AnimationClip('Pop', {
 *     self: { scale: [[0, 0], [0.3, 1, 'backOut']] },
 *     paths: { 'Card/Glow': { opacity: [[0.1, 255], [0.5, 0]] } },
 *     events: [[0.3, 'tick']],
 *   });
 */
export class AnimationClip extends Clip {
  readonly tracks: readonly Track[];

  constructor(name: string, { duration, self = {}, paths = {}, ...settings }: ClipData) {
    const tracks = [['', self] as const, ...Object.entries(paths)].flatMap(([path, data]) => readTracks(path, data));
    super(name, duration ?? Math.max(0, ...tracks.map(({ keys }) => keys.at(-1)?.frame ?? 0)), settings);
    this.tracks = tracks;
  }

  override get dependencies(): readonly string[] {
    return dependenciesOf(this.tracks.flatMap(({ keys }) => keys.map(({ value }) => value)));
  }
}
