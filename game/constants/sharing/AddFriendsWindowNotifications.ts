/**
 * Names the view creation and the two clicks of the add-friends window.
 */
export const AddFriendsWindowNotifications = {
  CREATE_VIEW: 'addFriendsPopupCreateView',
  CLOSE_CLICKED: 'addFriendsPopupCloseClicked',
  SHARE_CLICKED: 'addFriendsPopupShareClicked',
} as const;
