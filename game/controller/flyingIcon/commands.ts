/*
 * Covers both ends of a flight: SHOW creates it from a request, and MOVEMENT_COMPLETED brings its
 * reward to the counters when the icon lands.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { HandleFlyingIconMovementCompletedCommand } from './HandleFlyingIconMovementCompletedCommand';
import { ShowFlyingIconCommand } from './ShowFlyingIconCommand';

export const flyingIconCommands: CommandList = [
  [FlyingIconNotifications.SHOW, ShowFlyingIconCommand],
  [FlyingIconNotifications.MOVEMENT_COMPLETED, HandleFlyingIconMovementCompletedCommand],
];
