/*
 * Gives the group playoff its own command with the inherited behaviour unchanged.
 */
import { HandleScheduleMatchPlayClickedCommand } from '#game/controller/cup/tournament/HandleScheduleMatchPlayClickedCommand';

export class HandleGroupPlayoffMatchPlayClickedCommand extends HandleScheduleMatchPlayClickedCommand {}
