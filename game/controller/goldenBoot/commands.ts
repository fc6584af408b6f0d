import type { CommandList } from '#engine/framework/SimpleCommand';
import { GoldenBootNotifications } from '#game/constants/goldenBoot/GoldenBootNotifications';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { HandleGoldenBootSeasonResponseCommand } from './HandleGoldenBootSeasonResponseCommand';
import { UpdateGoldenSkinsCommand } from './UpdateGoldenSkinsCommand';

export const goldenBootCommands: CommandList = [
  [GoldenBootNotifications.HANDLE_SEASON_RESPONSE, HandleGoldenBootSeasonResponseCommand],
  [GoldenSkinNotificiations.UPDATE, UpdateGoldenSkinsCommand],
];
