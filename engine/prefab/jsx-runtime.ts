/**
 * Turns TSX into prefab data. `<node>` is a node, a component class is a component of the node around it,
 * and a function is a part made of such tags:
 *
 *   <node name="Icon" y={40} width={96} height={96}>
 *     <Sprite spriteFrame={picture('textures/goods/Goods_2')} />
 *   </node>
 */
import { Component, type ComponentClass } from '../core/Component';
import { ComponentData } from './ComponentData';
import { NodeData, type NodeSettings } from './NodeData';
import type { Setting } from './Ref';

export type Children = NodeData | ComponentData | false | undefined | readonly Children[];
export type NodeProps = NodeSettings & { children?: Children };

type Method = (...args: never[]) => unknown;
type SettingKey<T> = Exclude<keyof T, Exclude<keyof Component, 'enabled'>>;
/** The fields of a component that a tag may set. */
export type ComponentProps<T> = { [Key in SettingKey<T> as T[Key] extends Method ? never : Key]?: Setting<T[Key]> };

type Part = (props: never) => Children;

export declare namespace JSX {
  type Element = NodeData | ComponentData | readonly Children[];
  type ElementType = 'node' | ComponentClass | Part;
  type LibraryManagedAttributes<Tag, Props> = Tag extends ComponentClass<infer T> ? ComponentProps<T> : Props;
  interface IntrinsicElements {
    node: NodeProps;
  }
  interface ElementChildrenAttribute {
    children: unknown;
  }
}

const flatten = (children: Children): unknown[] => (Array.isArray(children) ? children.flatMap(flatten) : [children]);

const isComponentClass = (tag: ComponentClass | Part): tag is ComponentClass => tag.prototype instanceof Component;

export function jsx(tag: JSX.ElementType, props: NodeProps & Record<string, unknown>): Children {
  if (tag !== 'node') return isComponentClass(tag) ? new ComponentData(tag, props) : tag(props as never);
  const { children, ...settings } = props;
  const content = flatten(children);
  return new NodeData(
    settings,
    content.filter((item) => item instanceof ComponentData),
    content.filter((item) => item instanceof NodeData),
  );
}

export const Fragment = ({ children }: { children?: Children }): Children => [children];

export { jsx as jsxs, jsx as jsxDEV };
