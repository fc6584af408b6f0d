import { Asset } from '../assets/Asset';
import type { Node } from '../core/Node';
import type { Color } from '../math/Color';

/** In prefab data, stands for what exists only once the prefab is loaded or built: an asset, a node, a component. */
export class Ref<T> {
  constructor(
    /** @param node the node whose component holds the setting */
    readonly resolve: (node: Node | undefined) => T | undefined,
    /** The asset that must be loaded for it. */
    readonly path?: string,
  ) {}
}

/** A value as prefab data gives it: itself, a reference to it, a colour as hex text, or a list or record of such. */
export type Setting<T> =
  | T
  | Ref<T>
  | (T extends Color ? string : never)
  | (T extends readonly (infer Item)[] ? readonly Setting<Item>[] : never)
  | (T extends Record<string, unknown> ? { readonly [Key in keyof T]: Setting<T[Key]> } : never);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Lists and records are copied on the way, so no two instances of a prefab share one. */
export function resolveSetting(value: unknown, node?: Node): unknown {
  if (value instanceof Ref) return value.resolve(node);
  if (Array.isArray(value)) return value.map((item) => resolveSetting(item, node));
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, resolveSetting(item, node)]));
}

export function dependenciesOf(value: unknown): string[] {
  if (value instanceof Ref) return value.path ? [value.path] : [];
  // An asset written into the prefab, such as a clip.
  if (value instanceof Asset) return [...value.dependencies];
  return Array.isArray(value) || isRecord(value) ? Object.values(value).flatMap(dependenciesOf) : [];
}
