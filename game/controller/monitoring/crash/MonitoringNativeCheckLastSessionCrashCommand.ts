import { SimpleCommand } from '#engine/framework/SimpleCommand';

/** The start of the crash report chain, which no build has switched on: none of its commands is registered. */
export class MonitoringNativeCheckLastSessionCrashCommand extends SimpleCommand {
  execute(): void {}
}
