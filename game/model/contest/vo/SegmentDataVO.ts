/** Names a segment in requests. */
export interface SegmentDataVO {
  matchId: string;
  /** The segment's index in its contest. */
  segmentId: number;
}
