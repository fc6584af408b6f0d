/** Which launch of this installation is running: the first, the second or a later one. */
export enum UserStatus {
  NEW = 0,
  SECOND_SESSION = 1,
  RETURNING = 2,
}
