/*
 * Binds the notifications of the tournament page to their commands. A click on a cup stores its
 * type and sends OPEN, whose scenario sends UPDATE, which in turn ends with UPDATE_LIST. A click
 * on a day enters at UPDATE_LIST and leaves the rest of the page as it is.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { CloseTournamentScreenCommand } from './CloseTournamentScreenCommand';
import { HandleScheduleMatchPlayClickedCommand } from './HandleScheduleMatchPlayClickedCommand';
import { HandleTournamentDayClickedCommand } from './HandleTournamentDayClickedCommand';
import { HandleTournamentOpenClicked } from './HandleTournamentOpenClicked';
import { LobbyTournamentUpdateListCommand } from './LobbyTournamentUpdateListCommand';
import { LobbyUpdateTournamentScreenCommand } from './LobbyUpdateTournamentScreenCommand';
import { OpenTournamentScreenCommand } from './OpenTournamentScreenCommand';

const { TournamentScreen } = LobbySceneNotifications;

/**
 * UPDATE_LIST expects a day index as its body, while UPDATE and OPEN need none because their
 * commands read from the proxies.
 */
export const tournamentCommands: CommandList = [
  [TournamentScreen.CLOSE_CLICKED, CloseTournamentScreenCommand],
  [TournamentScreen.DAY_BUTTON_CLICKED, HandleTournamentDayClickedCommand],
  [TournamentScreen.MATCH_PLAY_CLICKED, HandleScheduleMatchPlayClickedCommand],
  [TournamentScreen.OPEN_CLICKED, HandleTournamentOpenClicked],
  [TournamentScreen.OPEN, OpenTournamentScreenCommand],
  [TournamentScreen.UPDATE, LobbyUpdateTournamentScreenCommand],
  [TournamentScreen.UPDATE_LIST, LobbyTournamentUpdateListCommand],
];
