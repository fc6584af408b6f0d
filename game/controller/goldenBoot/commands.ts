import type { CommandList } from '#engine/framework/SimpleCommand';
import { GoldenBootNotifications } from '#game/constants/goldenBoot/GoldenBootNotifications';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { UpdateGoldenSkinsCommand } from './UpdateGoldenSkinsCommand';
import { HandleGoldenBootSeasonResponseCommand } from './HandleGoldenBootSeasonResponseCommand';

export const goldenBootCommands: CommandList = [
  [GoldenBootNotifications.HANDLE_SEASON_RESPONSE, HandleGoldenBootSeasonResponseCommand],
  [GoldenSkinNotificiations.UPDATE, UpdateGoldenSkinsCommand],
];
