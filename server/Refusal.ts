import { NetworkCodes } from '#game/constants/network/NetworkCodes';

/** The code of a refusal that the client has no name for: a malformed request, a right that the player lacks. */
export const REFUSED = -1;

/** Thrown to turn a request down; it becomes the `service` block of the answer. */
export class Refusal extends Error {
  constructor(
    description: string,
    readonly code: number = REFUSED,
  ) {
    super(description);
  }
}

/** For what a player can ask for in good faith, as his client shows a team or its match of before. It then looks anew. */
export const outdated = (description: string) => new Refusal(description, NetworkCodes.TEAM_HAS_CHANGED);
