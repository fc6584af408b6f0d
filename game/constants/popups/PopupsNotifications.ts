export const PopupsNotifications = {
  OPEN_POPUP: 'openPopup',
  CLOSE_ALL_POPUPS: 'closeAllPopups',
  CLOSE_POPUP_BY_NAME: 'closePopupByName',
  REGISTER_POPUP_ROOT: 'registerPopupRoot',
  REGISTER_ROOT_PREFAB: 'registerRootWindowsPrefab',
  REGISTER_POPUP_MEDIATOR: 'registerPopupMediator',
  ADD_POPUP_TO_VIEW: 'addPopupToView',
  REMOVE_POPUP_FROM_VIEW: 'removePopupFromView',
  POPUP_ADDED_TO_SCREEN: 'popupAddedToScreen',
} as const;
