/*
 * Maps the UI notifications to the commands that carry them out. The commands share their state
 * through UserInputProxy and UIProxy rather than calling each other. Setting a context or dropping
 * a close button binding ends by sending UPDATE_CLOSE_BUTTON_VISIBILITY, which comes back through
 * this list to the command that works out the button's state.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TopUINotifications } from '#game/constants/ui/TopUINotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { AddBlockInputsRequestCommand } from './AddBlockInputsRequestCommand';
import { BindCloseButtonNotificationCommand } from './BindCloseButtonNotificationCommand';
import { ClearUIContextCommand } from './ClearUIContextCommand';
import { HandleTopUITeamInfoClickedCommand } from './HandleTopUITeamInfoClickedCommand';
import { RegisterUIWindowCommand } from './RegisterUIWindowCommand';
import { RemoveAllBlocksInputsRequestCommand } from './RemoveAllBlocksInputsRequestCommand';
import { RemoveBlockInputRequestCommand } from './RemoveBlockInputsRequestCommand';
import { SetUIContextCommand } from './SetUIContextCommand';
import { UnbindCloseButtonNotificationCommand } from './UnbindCloseButtonNotificationCommand';
import { UpdateClickBackdropCommand } from './UpdateClickBackdropCommand';
import { UpdateCloseButtonVisibilityCommand } from './UpdateCloseButtonVisibilityCommand';

/**
 * Each entry pairs a notification name with a command class. The names come from two sets of
 * constants, as the click on the team info belongs to the top UI. A command without an entry here
 * is not reached through this list.
 */
export const uiCommands: CommandList = [
  [UINotifications.ADD_BLOCK_INPUTS_REQUEST, AddBlockInputsRequestCommand],
  [UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, RemoveBlockInputRequestCommand],
  [UINotifications.REMOVE_ALL_BLOCKS_INPUTS_REQUEST, RemoveAllBlocksInputsRequestCommand],
  [UINotifications.BIND_CLOSE_BUTTON_NOTIFICATION, BindCloseButtonNotificationCommand],
  [UINotifications.UNBIND_CLOSE_BUTTON_NOTIFICATION, UnbindCloseButtonNotificationCommand],
  [UINotifications.UPDATE_CLOSE_BUTTON_VISIBILITY, UpdateCloseButtonVisibilityCommand],
  [UINotifications.SET_UI_CONTEXT, SetUIContextCommand],
  [UINotifications.CLEAR_UI_CONTEXT, ClearUIContextCommand],
  [UINotifications.REGISTER_UI_WINDOW, RegisterUIWindowCommand],
  [UINotifications.UPDATE_CLICK_BACKDROP, UpdateClickBackdropCommand],
  [TopUINotifications.TEAM_INFO_CLICKED, HandleTopUITeamInfoClickedCommand],
];
