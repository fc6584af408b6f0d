import type { Node } from './Node';

/** An event that travels down to its target (capture) and, if it bubbles, back up to the root. */
export class NodeEvent {
  /** Both are set by `dispatchEvent`, before any listener runs. */
  target!: Node;
  currentTarget!: Node;
  propagationStopped = false;
  private readonly claims = new Map<string, Node>();

  constructor(
    readonly type: string,
    readonly bubbles = true,
  ) {}

  /** True only on the first node that asks in this role, so that of nested buttons the innermost alone answers. */
  claim(role: string): boolean {
    if (!this.claims.has(role)) this.claims.set(role, this.currentTarget);
    return this.claims.get(role) === this.currentTarget;
  }

  /** The other listeners of the current node and phase still run. */
  stopPropagation(): void {
    this.propagationStopped = true;
  }
}
