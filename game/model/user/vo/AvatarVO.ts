/** A player's picture. */
export class AvatarVO {
  constructor(
    public url?: string | null,
    /** The number of a built-in picture. */
    public skinId?: number | null,
    /** The premium frame shows until this time. */
    public premiumUntil?: number | null,
    public fadeIn = true,
  ) {}
}
