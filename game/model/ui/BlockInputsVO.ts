/** One input block. While it is active, only the taps that it lists reach their commands. */
export class BlockInputsVO {
  constructor(
    readonly name: string,
    /** Keeps a loading overlay on screen when that is taken away; draws nothing itself. */
    readonly haveScreenOverlay = false,
    readonly allowedNotifications?: readonly string[],
  ) {}
}
