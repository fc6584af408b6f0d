/*
 * Connects the log notification with its command; AdminTestCommnad is not part of this list.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { DebugNotifications } from '#game/constants/debug/DebugNotifications';
import { ReportDebugLogCommand } from './ReportDebugLogCommand';

export const debugCommands: CommandList = [[DebugNotifications.REPORT_LOG, ReportDebugLogCommand]];
