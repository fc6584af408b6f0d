import { SimpleCommand } from '#engine/framework/SimpleCommand';

/** Nothing follows from a new own team by itself: whoever has asked for it refreshes the screens. */
export class HandleMyTeamUpdatedCommand extends SimpleCommand {
  execute(): void {}
}
