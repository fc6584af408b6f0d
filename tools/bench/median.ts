/** The value that so many of a hundred do not exceed. */
export const percentile = (values: readonly number[], share: number): number =>
  values.toSorted((a, b) => a - b)[Math.floor((values.length * share) / 100)];

export const median = (values: readonly number[]): number => percentile(values, 50);
