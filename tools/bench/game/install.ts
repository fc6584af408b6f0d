// Runs in the game's page, before the page's own scripts.
import { Probe } from './Probe';

declare global {
  interface Window {
    probe: Probe;
    moveWorld(date: number): Promise<void>;
  }
}

// The game shows its engine once it has booted, before its first frame.
Object.defineProperty(window, 'engine', {
  configurable: true,
  set(engine) {
    Object.defineProperty(window, 'engine', { value: engine });
    queueMicrotask(() => {
      window.probe = new Probe(window);
    });
  },
});
