/*
 * Ties the notifications of the invitation window to their commands. START_SCENARIO comes from
 * outside and runs the scenario, which sends CREATE_VIEW itself; the two click rows answer the
 * player's choice.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { LoginInvitationWindowNotifications } from '#game/constants/login/LoginInvitationWindowNotifications';
import { CreateLoginInvitationWindowViewCommand } from './CreateLoginInvitationWindowViewCommand';
import { HandleLoginInvitationWindowCloseClickedCommand } from './HandleLoginInvitationWindowCloseClickedCommand';
import { HandleLoginInvitationWindowLoginClickedCommand } from './HandleLoginInvitationWindowLoginClickedCommand';
import { StartLoginInvitationWindowScenarioCommand } from './StartLoginInvitationWindowScenarioCommand';

/**
 * CREATE_VIEW belongs inside the scenario, which has loaded the window's asset by then.
 */
export const loginInvitationCommands: CommandList = [
  [LoginInvitationWindowNotifications.START_SCENARIO, StartLoginInvitationWindowScenarioCommand],
  [LoginInvitationWindowNotifications.CREATE_VIEW, CreateLoginInvitationWindowViewCommand],
  [LoginInvitationWindowNotifications.LOGIN_CLICKED, HandleLoginInvitationWindowLoginClickedCommand],
  [LoginInvitationWindowNotifications.CLOSE_CLICKED, HandleLoginInvitationWindowCloseClickedCommand],
];
