/*
 * Binds the notifications of the group and playoff screen to the commands that answer them.
 * Opening leads from OPEN to UPDATE, which picks a tab and sends UPDATE_GROUP_SCREEN or
 * UPDATE_PLAYOFF_SCREEN. A click on a tab joins the same path at that last step, so both ways fill
 * the content through the same two commands. The responses and errors of the server have
 * notifications of their own, kept apart from those of the screen.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { GroupPlayoffNotifications } from '#game/constants/cup/GroupPlayoffNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { CloseGroupPlayoffScreenCommand } from './CloseGroupPlayoffScreenCommand';
import { HandleGroupPlayoffGroupClickedCommand } from './HandleGroupPlayoffGroupClickedCommand';
import { HandleGroupPlayoffGroupDayClickedCommand } from './HandleGroupPlayoffGroupDayClickedCommand';
import { HandleGroupPlayoffGroupResponseCommand } from './HandleGroupPlayoffGroupResponseCommand';
import { HandleGroupPlayoffMatchPlayClickedCommand } from './HandleGroupPlayoffMatchPlayClickedCommand';
import { HandleGroupPlayoffOpenClickedCommand } from './HandleGroupPlayoffOpenClickedCommand';
import { HandleGroupPlayoffPlayoffDayClickedCommand } from './HandleGroupPlayoffPlayoffDayClickedCommand';
import { HandleGroupPlayoffResponseCommand } from './HandleGroupPlayoffResponseCommand';
import { HandleGroupPlayoffResponseErrorCommand } from './HandleGroupPlayoffResponseErrorCommand';
import { HandleGroupPlayoffTabClickedCommand } from './HandleGroupPlayoffTabClickedCommand';
import { OpenGroupPlayoffScreenCommand } from './OpenGroupPlayoffScreenCommand';
import { UpdateGroupPlayoffGroupScreenCommand } from './UpdateGroupPlayoffGroupScreenCommand';
import { UpdateGroupPlayoffPlayoffCommand } from './UpdateGroupPlayoffPlayoffCommand';
import { UpdateGroupPlayoffScreenCommand } from './UpdateGroupPlayoffScreenCommand';

const { GroupPlayoffScreen } = LobbySceneNotifications;

/**
 * Each entry pairs a notification with the class that handles it. The commands send notifications
 * and don't call one another, so a step whose entry is removed would no longer reach its command
 * from here. CLOSE_CLICKED is also the notification that OpenGroupPlayoffScreenCommand gives to
 * showPage, so the two places have to agree.
 */
export const groupPlayoffCommands: CommandList = [
  [GroupPlayoffScreen.OPEN_CLICKED, HandleGroupPlayoffOpenClickedCommand],
  [GroupPlayoffScreen.CLOSE_CLICKED, CloseGroupPlayoffScreenCommand],
  [GroupPlayoffScreen.MATCH_PLAY_CLICKED, HandleGroupPlayoffMatchPlayClickedCommand],
  [GroupPlayoffScreen.OPEN, OpenGroupPlayoffScreenCommand],
  [GroupPlayoffScreen.TAB_CLICKED, HandleGroupPlayoffTabClickedCommand],
  [GroupPlayoffScreen.UPDATE, UpdateGroupPlayoffScreenCommand],
  [GroupPlayoffScreen.UPDATE_GROUP_SCREEN, UpdateGroupPlayoffGroupScreenCommand],
  [GroupPlayoffScreen.UPDATE_PLAYOFF_SCREEN, UpdateGroupPlayoffPlayoffCommand],
  [GroupPlayoffScreen.PLAYOFF_DAY_BUTTON_CLICKED, HandleGroupPlayoffPlayoffDayClickedCommand],
  [GroupPlayoffScreen.GROUP_DAY_BUTTON_CLICKED, HandleGroupPlayoffGroupDayClickedCommand],
  [GroupPlayoffScreen.GROUP_SELECT_CLICKED, HandleGroupPlayoffGroupClickedCommand],
  [GroupPlayoffNotifications.HANDLE_RESPONSE, HandleGroupPlayoffResponseCommand],
  [GroupPlayoffNotifications.HANDLE_ERROR, HandleGroupPlayoffResponseErrorCommand],
  [GroupPlayoffNotifications.HANDLE_GROUP_RESPONSE, HandleGroupPlayoffGroupResponseCommand],
];
