/** What the team wizard is open for. */
export enum TeamEditMode {
  NONE = -1,
  CREATION = 1,
  UPDATE = 2,
}
