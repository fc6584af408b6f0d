import type { Component, ComponentClass, ComponentType } from './Component';
import { Change, changedNodes } from './changes';
import { Emitter, type Handler } from './Emitter';
import { NodeEventType } from './events';
import type { NodeEvent } from './NodeEvent';
import { Spatial } from './Spatial';

/** A place in the scene tree. What it shows and does comes from its components. Child order is drawing order. */
export class Node extends Spatial {
  /** The `Change` bits gathered since the last picture. */
  changes = 0;

  private _parent: Node | undefined;
  // Both lists are replaced, never changed, so callers may add and remove while they iterate.
  private _children: readonly Node[] = [];
  private _components: readonly Component[] = [];
  private _active = true;
  private _activeInHierarchy = false;
  private _isValid = true;
  private isStage = false;
  private listeners: Emitter | undefined;
  private captureListeners: Emitter | undefined;

  constructor(public name = '') {
    super();
  }

  /** The root of all that runs: only nodes below it are active in the hierarchy. */
  static createStage(): Node {
    const stage = new Node('Stage');
    stage.isStage = stage._activeInHierarchy = true;
    return stage;
  }

  invalidate(change: number): void {
    if (this.changes === 0) changedNodes.push(this);
    this.changes |= change;
  }

  // The tree

  get parent(): Node | undefined {
    return this._parent;
  }

  get children(): readonly Node[] {
    return this._children;
  }

  get siblingIndex(): number {
    return this._parent?._children.indexOf(this) ?? 0;
  }

  /** Takes the child from its present parent; a child of this node moves to the end. */
  addChild(child: Node): void {
    this.insertChild(child, this._children.length);
  }

  insertChild(child: Node, index: number): void {
    if (!child._isValid || !this._isValid) return;
    if (this.isWithin(child)) throw new Error(`"${child.name}" cannot become its own descendant`);
    const isNew = child._parent !== this;
    if (isNew) child.unlink();
    child._parent = this;
    const children = this._children.filter((other) => other !== child);
    children.splice(index, 0, child);
    this.setChildren(children);
    child.refreshActivity();
    if (isNew) child.emit(NodeEventType.PARENT_CHANGED);
  }

  /** A negative index moves the node to the end, over its siblings. */
  setSiblingIndex(index: number): void {
    this._parent?.insertChild(this, index < 0 ? Number.POSITIVE_INFINITY : index);
  }

  /** Changes the parent and keeps the place, size and angle on screen. */
  reparent(parent: Node): void {
    const { worldPosition, worldScale, worldAngle } = this;
    parent.addChild(this);
    const outer = parent.worldScale;
    this.worldPosition = worldPosition;
    this.scaleX = worldScale.x / (outer.x || 1);
    this.scaleY = worldScale.y / (outer.y || 1);
    this.angle = (worldAngle - parent.worldAngle) * (Math.sign(outer.x * outer.y) || 1);
  }

  /** Detaches the node, which can be added again later. */
  removeFromParent(): void {
    this.unlink();
    this.refreshActivity();
  }

  removeAllChildren(): void {
    for (const child of this._children) child.removeFromParent();
  }

  /** True for the node itself and for everything below it. */
  isWithin(ancestor: Node): boolean {
    return this === ancestor || (this._parent?.isWithin(ancestor) ?? false);
  }

  /** Looks up a relative path such as "A/B/C"; ".." steps up and "" is the node itself. */
  find(path: string): Node | undefined {
    let node: Node | undefined = this;
    for (const name of path.split('/')) {
      if (name === '..') node = node?._parent;
      else if (name) node = node?._children.find((child) => child.name === name);
    }
    return node;
  }

  /** As `find`, for a node that the prefab promises. */
  require(path: string): Node {
    const node = this.find(path);
    if (!node) throw new Error(`"${this.name}" has no node "${path}"`);
    return node;
  }

  /** Visits the node, then its descendants depth first. */
  walk(visit: (node: Node) => void): void {
    visit(this);
    for (const child of this._children) child.walk(visit);
  }

  // Activity and life

  get active(): boolean {
    return this._active;
  }
  set active(value: boolean) {
    if (value === this._active) return;
    this._active = value;
    this.invalidate(Change.ACTIVE);
    this._parent?.emit(NodeEventType.CHILDREN_CHANGED);
    this.refreshActivity();
  }

  get activeInHierarchy(): boolean {
    return this._activeInHierarchy;
  }

  /** False once destroyed. A destroyed node keeps its values and children, so late readers come to no harm. */
  get isValid(): boolean {
    return this._isValid;
  }

  destroy(): void {
    if (!this._isValid) return;
    const doomed: Node[] = [];
    this.walk((node) => {
      node._isValid = false;
      doomed.push(node);
    });
    this.removeFromParent();
    for (const node of doomed) {
      for (const component of node._components) component.dispose();
      node.listeners = node.captureListeners = undefined;
    }
  }

  destroyAllChildren(): void {
    for (const child of this._children) child.destroy();
  }

  // Components

  get components(): readonly Component[] {
    return this._components;
  }

  /** The settings are in place before the component loads. */
  addComponent<T extends Component>(Class: ComponentClass<T>, settings?: Partial<T>): T {
    const component = Object.assign(new Class(), { node: this });
    this._components = [...this._components, component];
    Object.assign(component, settings);
    this.invalidate(Change.COMPONENTS);
    component.load();
    component.refreshEnabled();
    return component;
  }

  getComponent<T extends Component>(Class: ComponentType<T>): T | undefined {
    return this._components.find((component): component is T => component instanceof Class);
  }

  /** A component that the prefab promises, on this node or on the one at the path. */
  requireComponent<T extends Component>(Class: ComponentType<T>, path = ''): T {
    const node = this.require(path);
    const component = node.getComponent(Class);
    if (!component) throw new Error(`"${node.name}" has no ${Class.name}`);
    return component;
  }

  /** Those of the node itself come first. */
  getComponentsInChildren<T extends Component>(Class: ComponentType<T>): T[] {
    const found: T[] = [];
    this.walk((node) => found.push(...node._components.filter((one): one is T => one instanceof Class)));
    return found;
  }

  removeComponent(component: Component): void {
    if (component.node !== this) return;
    this._components = this._components.filter((other) => other !== component);
    this.invalidate(Change.COMPONENTS);
    component.dispose();
  }

  // Events

  on(type: string, handler: Handler, owner?: object, capture = false): void {
    this.emitterFor(capture).on(type, handler, owner);
  }

  once(type: string, handler: Handler, owner?: object, capture = false): void {
    this.emitterFor(capture).once(type, handler, owner);
  }

  off(type: string, handler?: Handler, owner?: object, capture = false): void {
    (capture ? this.captureListeners : this.listeners)?.off(type, handler, owner);
  }

  offOwner(owner: object): void {
    this.listeners?.offOwner(owner);
    this.captureListeners?.offOwner(owner);
  }

  get listenerCount(): number {
    return (this.listeners?.count ?? 0) + (this.captureListeners?.count ?? 0);
  }

  hasListener(type: string): boolean {
    return Boolean(this.listeners?.has(type) || this.captureListeners?.has(type));
  }

  /** Calls this node's own listeners only. */
  emit(type: string, ...args: unknown[]): void {
    this.listeners?.emit(type, ...args);
  }

  /** Sends the event down to this node and back up. With `below`, only the nodes under that ancestor hear it. */
  dispatchEvent(event: NodeEvent, below?: Node): void {
    const path: Node[] = [];
    for (let node: Node | undefined = this; node && node !== below; node = node._parent) path.push(node);
    const deliver = (node: Node, listeners: Emitter | undefined) => {
      if (event.propagationStopped) return;
      event.currentTarget = node;
      listeners?.emit(event.type, event);
    };
    event.target = this;
    for (const node of [...path].reverse()) deliver(node, node.captureListeners);
    for (const node of event.bubbles ? path : [this]) deliver(node, node.listeners);
  }

  private emitterFor(capture: boolean): Emitter {
    const key = capture ? 'captureListeners' : 'listeners';
    this[key] ??= new Emitter();
    return this[key];
  }

  private setChildren(children: readonly Node[]): void {
    this._children = children;
    this.invalidate(Change.CHILDREN);
    this.emit(NodeEventType.CHILDREN_CHANGED);
  }

  private unlink(): void {
    const parent = this._parent;
    if (!parent) return;
    this._parent = undefined;
    this.invalidate(Change.UNLINKED);
    parent.setChildren(parent._children.filter((child) => child !== this));
  }

  /** A whole subtree loads before any of it is enabled, so `onEnable` may rely on its neighbours' `onLoad`. */
  private refreshActivity(): void {
    const affected: Component[] = [];
    this.spreadActivity(affected);
    for (const component of affected) component.load();
    for (const component of affected) component.refreshEnabled();
  }

  private spreadActivity(affected: Component[]): void {
    const active = this._active && this._isValid && (this._parent?._activeInHierarchy ?? this.isStage);
    if (active === this._activeInHierarchy) return;
    this._activeInHierarchy = active;
    affected.push(...this._components);
    for (const child of this._children) child.spreadActivity(affected);
  }
}
