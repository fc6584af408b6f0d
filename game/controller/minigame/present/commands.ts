/*
 * Ties the present notifications to their commands. START_SCENARIO leads to CREATE_VIEW, and
 * SEND_CLICKED to SEND_PRESENT; HANDLE_RESPONSE then gives the scenario one of its last two
 * continues.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { PresentNotifications } from '#game/constants/minigame/present/PresentNotifications';
import { CreatePresentActionViewCommand } from './CreatePresentActionViewCommand';
import { HandlePresentSendClickedCommand } from './HandlePresentSendClickedCommand';
import { HandlePresentSentResponse } from './HandlePresentSentResponse';
import { SendPresentCommand } from './SendPresentCommand';
import { StartPresentScenarioCommand } from './StartPresentScenarioCommand';

/**
 * PLAY_ANIMATION is sent by the click command but has no entry here, so no command from this table
 * answers it.
 */
export const presentCommands: CommandList = [
  [PresentNotifications.START_SCENARIO, StartPresentScenarioCommand],
  [PresentNotifications.CREATE_VIEW, CreatePresentActionViewCommand],
  [PresentNotifications.SEND_PRESENT, SendPresentCommand],
  [PresentNotifications.SEND_CLICKED, HandlePresentSendClickedCommand],
  [PresentNotifications.HANDLE_RESPONSE, HandlePresentSentResponse],
];
