import type { Reporter, TestCase } from 'vitest/node';

declare module 'vitest' {
  interface TaskMeta {
    /** Every place of the game, and whether this seed got there. */
    visited?: Record<string, boolean>;
  }
}

/** The rarest places are reached by one seed in a hundred, so this many miss only what has no way in. */
const SEEDS_TO_GET_EVERYWHERE = 1000;
const RAREST_TOLD = 12;

/** Tells where the seeds of a run got least often, and fails a long run that missed a place. */
export class PlacesReporter implements Reporter {
  private readonly visits = new Map<string, number>();
  private seeds = 0;

  onTestCaseResult(test: TestCase): void {
    const { visited } = test.meta();
    if (!visited) return;
    this.seeds++;
    for (const [place, wasThere] of Object.entries(visited)) {
      this.visits.set(place, (this.visits.get(place) ?? 0) + Number(wasThere));
    }
  }

  onTestRunEnd(): void {
    const places = [...this.visits].sort(([, a], [, b]) => a - b);
    const missed = places.filter(([, visits]) => visits === 0).map(([place]) => place);
    const rarest = places.slice(missed.length, missed.length + RAREST_TOLD);
    console.log(`${this.seeds} seeds got into ${places.length - missed.length} of ${places.length} places.`);
    console.log(`Least often: ${rarest.map(([place, visits]) => `${place} (${visits})`).join(', ')}`);
    if (missed.length === 0) return;
    console.log(`Never: ${missed.join(', ')}`);
    if (this.seeds >= SEEDS_TO_GET_EVERYWHERE) process.exitCode = 1;
  }
}
