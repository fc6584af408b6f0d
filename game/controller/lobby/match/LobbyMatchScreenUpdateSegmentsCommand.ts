import { SimpleCommand } from '#engine/framework/SimpleCommand';

/** The match screen lists matches, not their segments, so a change of these asks nothing of it. */
export class LobbyMatchScreenUpdateSegmentsCommand extends SimpleCommand {
  execute(): void {}
}
