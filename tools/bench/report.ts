/** Prints a row. One that misses its mark says so, and fails the bench. */
export function report(name: string, figures: string, isReached = true): void {
  console.log(`${name.padEnd(19)}${figures}${isReached ? '' : '  MISSED'}`);
  if (!isReached) process.exitCode = 1;
}
