/*
 * Ties the popup notifications to their commands. A message starts at its OPEN, which loads the
 * asset; LOADED then builds the popup and ends in OPEN_POPUP, the entry that queues a ready
 * mediator. When a popup reaches the screen, its name is passed on to the view. Closing all popups
 * runs through CLOSE_POPUP_BY_NAME, once for each popup on screen.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { AddPopupToViewByNameCommand } from './AddPopupToViewByNameCommand';
import { CloseAllPopupsCommand } from './CloseAllPopupsCommand';
import { LoadMessagePopupCommand } from './LoadMessagePopupCommand';
import { OpenMessagePopupCommand } from './OpenMessagePopupCommand';
import { RegisterPopupMediatorCommand } from './RegisterPopupMediatorCommand';
import { RegisterPopupRootCommand } from './RegisterPopupRootCommand';
import { RemovePopupMediatorByNameCommand } from './RemovePopupMediatorByNameCommand';

export const popupsCommands: CommandList = [
  [PopupsNotifications.OPEN_POPUP, RegisterPopupMediatorCommand],
  [PopupsNotifications.CLOSE_ALL_POPUPS, CloseAllPopupsCommand],
  [PopupsNotifications.CLOSE_POPUP_BY_NAME, RemovePopupMediatorByNameCommand],
  [PopupsNotifications.REGISTER_POPUP_ROOT, RegisterPopupRootCommand],
  [PopupsNotifications.POPUP_ADDED_TO_SCREEN, AddPopupToViewByNameCommand],
  [MessagePopupNotifications.OPEN, LoadMessagePopupCommand],
  [MessagePopupNotifications.LOADED, OpenMessagePopupCommand],
];
