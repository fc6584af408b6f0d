/** The group of a user in one experiment. */
export enum SegmentationUserType {
  A = 'A',
  B = 'B',
}
