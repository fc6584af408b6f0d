/** What a match of a cup's last round is played for. Other matches have no type. */
export enum CupMatchFinalType {
  FIRST_PLACE = 1,
  THIRD_PACE = 2,
}
