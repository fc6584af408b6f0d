/**
 * Names the top bar's team click, whose body is a string.
 */
export const TopUINotifications = {
  TEAM_INFO_CLICKED: 'teamInfoClicked',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [TopUINotifications.TEAM_INFO_CLICKED]: string;
  }
}
