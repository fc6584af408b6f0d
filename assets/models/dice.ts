/** Chance that is the same in every build: a number from 0 up to 1 for each list of numbers. */
export function dice(...seeds: number[]): number {
  return seeds.reduce((roll, seed) => Math.abs(Math.sin(roll * 91.7 + seed * 12.9898 + 4.1) * 43758.5453) % 1, 0);
}
