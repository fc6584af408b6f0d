export class NicknameConfirmEditDataVO {
  constructor(
    /** As typed, not trimmed. */
    readonly name: string,
    /** The player's view type; only the lobby's edit screen offers a choice. */
    public face?: number,
  ) {}
}
