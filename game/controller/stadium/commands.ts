/*
 * Binds the creation and the removal of the stadium's view; creation sends REMOVE_VIEW itself, so
 * it relies on both entries.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import { CreateStadiumViewCommand } from './CreateStadiumViewCommand';
import { RemoveStadiumViewCommand } from './RemoveStadiumViewCommand';

export const stadiumCommands: CommandList = [
  [StadiumNotifications.CREATE_VIEW, CreateStadiumViewCommand],
  [StadiumNotifications.REMOVE_VIEW, RemoveStadiumViewCommand],
];
