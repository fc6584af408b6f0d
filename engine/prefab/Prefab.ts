import { Asset } from '../assets/Asset';
import { assetName } from '../assets/assetName';
import type { Component } from '../core/Component';
import { Node } from '../core/Node';
import { Color } from '../math/Color';
import type { Children } from './jsx-runtime';
import { NodeData } from './NodeData';
import { dependenciesOf, resolveSetting } from './Ref';

/** A node tree as data, of which any number of instances can be built. */
export class Prefab extends Asset {
  private readonly root: NodeData;
  private paths: readonly string[] | undefined;
  private instances: WeakRef<Node>[] = [];

  constructor(root: Children) {
    super();
    if (!(root instanceof NodeData)) throw new Error('The root of a prefab is one node');
    this.root = root;
  }

  override get dependencies(): readonly string[] {
    const collect = ({ components, children }: NodeData): string[] => [
      ...components.flatMap(({ Class, settings }) => [...(Class.dependencies ?? []), ...dependenciesOf(settings)]),
      ...children.flatMap(collect),
    ];
    this.paths ??= [...new Set(collect(this.root))];
    return this.paths;
  }

  /** An instance may outlive the last reference, and its clips and materials look their pictures up as they go. */
  override get isInUse(): boolean {
    return super.isInUse || this.instances.some(isAlive);
  }

  /** The instance is detached: its components load when it joins the running scene. */
  instantiate(): Node {
    const unset = new Map<Component, object>();
    const root = build(this.root, unset);
    // Settings come last, since they may refer to any node or component of the tree.
    for (const [component, settings] of unset) write(component, settings, component.node);
    root.name ||= assetName(this.path);
    this.instances = [...this.instances.filter(isAlive), new WeakRef(root)];
    return root;
  }
}

const isAlive = (instance: WeakRef<Node>) => instance.deref()?.isValid === true;

function build(data: NodeData, unset: Map<Component, object>): Node {
  const node = new Node();
  write(node, data.settings, node);
  for (const { Class, settings } of data.components) unset.set(node.addComponent(Class), settings);
  for (const child of data.children) node.addChild(build(child, unset));
  return node;
}

function write(target: Node | Component, settings: object, node: Node): void {
  for (const [key, setting] of Object.entries(settings)) {
    if (setting === undefined) continue;
    const isColor = typeof setting === 'string' && Reflect.get(target, key) instanceof Color;
    const value = isColor ? Color.fromHex(setting) : resolveSetting(setting, node);
    if (!Reflect.set(target, key, value)) throw new Error(`"${key}" of "${node.name}" cannot be set`);
  }
}
