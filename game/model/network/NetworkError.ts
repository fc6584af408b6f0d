/** Why a request failed: the body of its fail notification. */
export class NetworkError {
  constructor(
    /** One of the server's `NetworkCodes`, or an `ErrorCode` of the client. */
    readonly code: number,
    /** For logs only; never shown to the player. */
    readonly message: string,
    public requestType = '',
  ) {}
}
