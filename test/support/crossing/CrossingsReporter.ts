import type { Reporter, TestCase } from 'vitest/node';

const AGAIN = /^Again: (.*)/;

/** Tells of each failing crossing in one line, which also runs it alone. */
export class CrossingsReporter implements Reporter {
  private crossings = 0;
  private failures = 0;

  onTestCaseResult(test: TestCase): void {
    const { state, errors } = test.result();
    if (state === 'skipped') return;
    this.crossings++;
    const [error] = errors ?? [];
    if (!error) return;
    this.failures++;
    const [fault, again = ''] = error.message.split('\n');
    console.log(`${again.match(AGAIN)?.[1] ?? test.name}  # ${fault}`);
  }

  onTestRunEnd(): void {
    console.log(`${this.failures} of ${this.crossings} crossings strand the player.`);
  }
}
