/**
 * Names the notifications of the settings window, most of them clicks, and types the one body
 * declared here: the boolean sent with TOGGLE_SOUNDS_CLICKED.
 */
export const SettingsNotifications = {
  OPEN: 'settingsOpen',
  LOADED: 'settingsLoaded',
  TOGGLE_SOUNDS_CLICKED: 'settingsToggleSoundsClicked',
  DELETE_ACCOUNT_CLICKED: 'settingsDeleteAccountClicked',
  FACEBOOK_CLICKED: 'settingsFacebookClicked',
  LOGOUT_CLICKED: 'settingsLogoutClicked',
  CREDITS_CLICKED: 'settingsCreditsClicked',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [SettingsNotifications.TOGGLE_SOUNDS_CLICKED]: boolean;
  }
}
