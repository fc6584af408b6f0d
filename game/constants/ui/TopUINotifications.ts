export const TopUINotifications = {
  TEAM_INFO_CLICKED: 'teamInfoClicked',
} as const;
