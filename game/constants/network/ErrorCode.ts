/** Failures that the client itself detects, as opposed to the `NetworkCodes` of the server. */
export enum ErrorCode {
  EMPTY_RESPONSE_BODY = 1001,
  REQUEST_TIME_OUT = 300,
  NETWORK_ISSUE = 301,
}
