/** One scenario's share of the loading bar. */
export interface LoadingScenarioProgressTrackVO {
  readonly actionName: string;
  readonly persentageRange: readonly [start: number, end: number];
}
