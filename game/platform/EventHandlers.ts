/**
 * Keeps handlers by event name and runs them in order of registration.
 */
type Handler = (payload: never) => void;

/** The listening half of a socket connection. */
export class EventHandlers {
  private readonly handlers = new Map<string, readonly Handler[]>();

  on<Payload>(event: string, handler: (payload: Payload) => void): void {
    // Builds a new array each time, so a handler added during a dispatch first runs at the next
    // one.
    this.handlers.set(event, [...(this.handlers.get(event) ?? []), handler]);
  }

  off(event: string): void {
    this.handlers.delete(event);
  }

  protected dispatch(event: string, payload: unknown): void {
    for (const handler of this.handlers.get(event) ?? []) handler(payload as never);
  }
}
