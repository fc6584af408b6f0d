/**
 * Numbers the states of a socket connection from 1, so no state is falsy.
 */
export enum SocketStatus {
  UNINITIALIZED = 1,
  CONNECTED = 2,
  ERROR = 3,
  CLOSED = 4,
}
