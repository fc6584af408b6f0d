import { SimpleCommand } from '#engine/framework/SimpleCommand';

/** A developer's hook, empty on purpose: in debug builds it runs whenever the match screen is prepared. */
export class AdminTestCommnad extends SimpleCommand {
  execute(): void {}
}
