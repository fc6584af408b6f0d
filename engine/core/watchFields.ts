import type { Component } from './Component';
import { Change } from './changes';

/**
 * Makes plain fields of a component call back when they are given a new value, by default to ask for a new picture.
 * Called from the class's `static` block. The field's initial value does not count as a change.
 */
export function watchFields<T extends Component>(
  Class: { prototype: T },
  fields: readonly (keyof T & string)[],
  changed: (component: T) => void = (component) => component.node.invalidate(Change.LOOK),
): void {
  for (const field of fields) {
    const slot = `_${field}`;
    Object.defineProperty(Class.prototype, field, {
      get(this: Record<string, unknown>) {
        return this[slot];
      },
      set(this: T & Record<string, unknown>, value: unknown) {
        if (slot in this && this[slot] === value) return;
        (this as Record<string, unknown>)[slot] = value;
        if (this.node) changed(this);
      },
    });
  }
}
