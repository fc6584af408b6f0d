/*
 * Binds the taps on the lower panel, and the refresh of its minigame list, to their commands. The
 * emoji rows work as a group: opening puts up a backdrop that carries EMOJI_CLOSE_CLICKED, and
 * selecting an emoji sends that same notification. A tap outside and a choice therefore close the
 * list through one command, which also updates the backdrop.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { AvailableMinigamesNotifications } from '#game/constants/matchUI/AvailableMinigamesNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { HandleGameEmojiCloseClickedCommand } from './HandleGameEmojiCloseClickedCommand';
import { HandleGameEmojiOpenClickedCommand } from './HandleGameEmojiOpenClickedCommand';
import { HandleGameEmojiSelectedCommand } from './HandleGameEmojiSelectedCommand';
import { HandleGoButtonClickedCommand } from './HandleGoButtonClickedCommand';
import { HandleMultiplierClickedCommand } from './HandleMultiplierClickedCommand';
import { UpdateAvailableMinigamesUICommand } from './UpdateAvailableMinigamesUICommand';

export const lowerPanelCommands: CommandList = [
  [LowerUINotifications.GO_CLICKED, HandleGoButtonClickedCommand],
  [LowerUINotifications.MULTIPLIER_CLICKED, HandleMultiplierClickedCommand],
  [LowerUINotifications.EMOJI_OPEN_CLICKED, HandleGameEmojiOpenClickedCommand],
  [LowerUINotifications.EMOJI_CLOSE_CLICKED, HandleGameEmojiCloseClickedCommand],
  [LowerUINotifications.EMOJI_SELECTED, HandleGameEmojiSelectedCommand],
  [AvailableMinigamesNotifications.UPDATE, UpdateAvailableMinigamesUICommand],
];
