const faults: unknown[] = [];

/** Runs one of a frame's many jobs. What it throws is kept for the frame's end, so that the others still run. */
export function shielded<T>(job: () => T): T | undefined {
  try {
    return job();
  } catch (error) {
    faults.push(error);
    return undefined;
  }
}

export function throwFaults(): void {
  if (faults.length === 0) return;
  const errors = faults.splice(0);
  throw errors.length === 1 ? errors[0] : new AggregateError(errors, errors.join('; '));
}
