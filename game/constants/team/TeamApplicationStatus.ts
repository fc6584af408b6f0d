/**
 * Tells a pending team application from an accepted one; a rejected one has no value.
 */
export enum TeamApplicationStatus {
  PENDING = 1,
  ACCEPTED = 2,
}
