/*
 * Pairs the notifications about joining a team, applying to one and cancelling an application with
 * their commands. The three actions share one path: the clicked notification reaches a handler,
 * which sends the action's own notification, whose command then runs the request. The outcome
 * arrives as a further notification, with separate success and failure commands for joining and
 * applying, and one response command for cancelling.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { ApplyTeamCommand } from './ApplyTeamCommand';
import { CancelTeamApplicationCommand } from './CancelTeamApplicationCommand';
import { HandleApplyTeamClickedCommand } from './HandleApplyTeamClickedCommand';
import { HandleApplyTeamFailureCommand } from './HandleApplyTeamFailureCommand';
import { HandleApplyTeamSuccessCommand } from './HandleApplyTeamSuccessCommand';
import { HandleCancelTeamApplicationClickedCommand } from './HandleCancelTeamApplicationClickedCommand';
import { HandleCancelTeamApplicationResponseCommand } from './HandleCancelTeamApplicationResponseCommand';
import { HandleJoinTeamClickedCommand } from './HandleJoinTeamClickedCommand';
import { HandleJoinTeamFailureCommand } from './HandleJoinTeamFailureCommand';
import { HandleJoinTeamFailureMessageShownCommand } from './HandleJoinTeamFailureMessageShownCommand';
import { HandleJoinTeamSuccessCommand } from './HandleJoinTeamSuccessCommand';
import { JoinTeamCommand } from './JoinTeamCommand';

/**
 * Two paths differ from the plain one. A click on apply can end in the gold shop without
 * APPLY_TEAM being sent, and a refused join passes through a popup, whose button sends
 * HANDLE_JOIN_TEAM_FAILURE_MESSAGE_SHOWN.
 */
export const teamJoinCommands: CommandList = [
  [TeamNotifications.HANDLE_JOIN_TEAM_FAILURE, HandleJoinTeamFailureCommand],
  [TeamNotifications.HANDLE_JOIN_TEAM_SUCCESS, HandleJoinTeamSuccessCommand],
  [TeamNotifications.JOIN_TEAM_CLICKED, HandleJoinTeamClickedCommand],
  [TeamNotifications.JOIN_TEAM, JoinTeamCommand],
  [TeamNotifications.HANDLE_JOIN_TEAM_FAILURE_MESSAGE_SHOWN, HandleJoinTeamFailureMessageShownCommand],
  [TeamNotifications.APPLY_TEAM_CLICKED, HandleApplyTeamClickedCommand],
  [TeamNotifications.APPLY_TEAM, ApplyTeamCommand],
  [TeamNotifications.HANDLE_APPLY_TEAM_FAILURE, HandleApplyTeamFailureCommand],
  [TeamNotifications.HANDLE_APPLY_TEAM_SUCCESS, HandleApplyTeamSuccessCommand],
  [TeamNotifications.CANCEL_TEAM_APPLICATION_CLICKED, HandleCancelTeamApplicationClickedCommand],
  [TeamNotifications.CANCEL_TEAM_APPLICATION, CancelTeamApplicationCommand],
  [TeamNotifications.HANDLE_CANCEL_TEAM_APPLICATION_RESPONSE, HandleCancelTeamApplicationResponseCommand],
];
