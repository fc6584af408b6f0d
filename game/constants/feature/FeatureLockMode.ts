/** What a control does while its feature is off. */
export enum FeatureLockMode {
  LOCK = 1,
  HIDE = 2,
}
