import type { ComponentClass } from '../core/Component';

/** One component tag of a prefab. It belongs to the `<node>` that it stands in. */
export class ComponentData {
  constructor(
    readonly Class: ComponentClass,
    readonly settings: Readonly<Record<string, unknown>>,
  ) {}
}
