/** The experiments for which the server puts a user into a group. */
export enum SegmentationType {
  MATH = 0,
  TUTORIAL = 1,
}
