import type { CommandList } from '#engine/framework/SimpleCommand';
import { GoldenBootNotifications } from '#game/constants/goldenBoot/GoldenBootNotifications';
import { HandleGoldenBootSeasonResponseCommand } from './HandleGoldenBootSeasonResponseCommand';

export const goldenBootCommands: CommandList = [
  [GoldenBootNotifications.HANDLE_SEASON_RESPONSE, HandleGoldenBootSeasonResponseCommand],
];
