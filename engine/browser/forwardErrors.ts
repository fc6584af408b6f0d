import { engine } from '../core/Engine';
import { EngineEvent } from '../core/events';

/** Tells the game of its own uncaught errors. The browser's notices and refusals, as of a sound, break no flow. */
export function forwardErrors(): void {
  window.addEventListener('error', ({ error }) => error && engine.events.emit(EngineEvent.UNCAUGHT_ERROR, error));
  window.addEventListener('unhandledrejection', ({ reason }) => {
    if (!(reason instanceof DOMException)) engine.events.emit(EngineEvent.UNCAUGHT_ERROR, reason);
  });
}
