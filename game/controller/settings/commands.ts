/*
 * Pairs the settings and credits-window notifications with the commands that answer them. Opening
 * takes two stages: OPEN reaches the loading command, and LOADED reaches the one that opens the
 * popup. Each click inside the popup has a notification and a command of its own. The credits
 * window likewise splits its start from the creation of its view, so a scenario can be under way
 * before the view exists.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { CreditsWindowNotifications } from '#game/constants/settings/CreditsWindowNotifications';
import { SettingsNotifications } from '#game/constants/settings/SettingsNotifications';
import { CreateCreditsWindowViewCommand } from './CreateCreditsWindowViewCommand';
import { HandleSettingsCreditsClickedCommand } from './HandleSettingsCreditsClickedCommand';
import { HandleSettingsDeleteAccountClickedCommand } from './HandleSettingsDeleteAccountClickedCommand';
import { HandleSettingsFacebookLinkClickedCommand } from './HandleSettingsFacebookLinkClickedCommand';
import { HandleSettingsLogoutClickedCommand } from './HandleSettingsLogoutClickedCommand';
import { HandleSettingsToggleSoundsClickedCommand } from './HandleSettingsToggleSoundsClickedCommand';
import { LoadSettingsPopupCommand } from './LoadSettingsPopupCommand';
import { OpenSettingsPopupCommand } from './OpenSettingsPopupCommand';
import { StartCreditsWindowScenarioCommand } from './StartCreditsWindowScenarioCommand';

/**
 * The start-up table joins the values that each commands.ts exports, so anything exported from
 * here must be a CommandList.
 */
export const settingsCommands: CommandList = [
  [SettingsNotifications.OPEN, LoadSettingsPopupCommand],
  [SettingsNotifications.LOADED, OpenSettingsPopupCommand],
  [SettingsNotifications.TOGGLE_SOUNDS_CLICKED, HandleSettingsToggleSoundsClickedCommand],
  [SettingsNotifications.DELETE_ACCOUNT_CLICKED, HandleSettingsDeleteAccountClickedCommand],
  [SettingsNotifications.FACEBOOK_CLICKED, HandleSettingsFacebookLinkClickedCommand],
  [SettingsNotifications.LOGOUT_CLICKED, HandleSettingsLogoutClickedCommand],
  [SettingsNotifications.CREDITS_CLICKED, HandleSettingsCreditsClickedCommand],
  [CreditsWindowNotifications.START_SCENARIO, StartCreditsWindowScenarioCommand],
  [CreditsWindowNotifications.CREATE_VIEW, CreateCreditsWindowViewCommand],
];
