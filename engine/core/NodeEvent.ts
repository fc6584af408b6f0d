import type { Node } from './Node';

/** An event that travels down to its target (capture) and, if it bubbles, back up to the root. */
export class NodeEvent {
  /** Both are set by `dispatchEvent`, before any listener runs. */
  target!: Node;
  currentTarget!: Node;
  propagationStopped = false;

  constructor(
    readonly type: string,
    readonly bubbles = true,
  ) {}

  /** The other listeners of the current node and phase still run. */
  stopPropagation(): void {
    this.propagationStopped = true;
  }
}
