import type { Reporter, SerializedError, TestCase, TestModule } from 'vitest/node';

const AGAIN = /^Again: (.*)/;
/** All crossings take many minutes. */
const SIGN_OF_LIFE = 500;

/** Tells of each failing crossing in one line, which also runs it alone. */
export class CrossingsReporter implements Reporter {
  private crossings = 0;
  private failures = 0;

  onTestCaseResult(test: TestCase): void {
    const { state, errors } = test.result();
    if (state === 'skipped') return;
    this.crossings++;
    if (this.crossings % SIGN_OF_LIFE === 0) console.log(`${this.crossings} crossings have been made.`);
    const [error] = errors ?? [];
    if (!error) return;
    this.failures++;
    const [fault, again = ''] = error.message.split('\n');
    console.log(`${again.match(AGAIN)?.[1] ?? test.name}  # ${fault}`);
  }

  /** A process that dies takes crossings along that nobody has told of. */
  onTestRunEnd(modules: readonly TestModule[], unhandled: readonly SerializedError[]): void {
    const errors = [...unhandled, ...modules.flatMap((module) => module.errors())];
    for (const { message, stack } of errors) console.log(stack ?? message);
    console.log(`${this.failures} of ${this.crossings} crossings strand the player.`);
  }
}
