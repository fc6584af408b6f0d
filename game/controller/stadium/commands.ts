import type { CommandList } from '#engine/framework/SimpleCommand';
import { StadiumNotifications } from '#game/constants/game/StadiumNotifications';
import { CreateStadiumViewCommand } from './CreateStadiumViewCommand';
import { RemoveStadiumViewCommand } from './RemoveStadiumViewCommand';

export const stadiumCommands: CommandList = [
  [StadiumNotifications.CREATE_VIEW, CreateStadiumViewCommand],
  [StadiumNotifications.REMOVE_VIEW, RemoveStadiumViewCommand],
];
