/*
 * Names the notifications for opening, closing and registering popups, and types their bodies. A
 * popup travels in two forms: as a `PopupMediator` when it is opened or registered, and as a
 * string when it is added, removed, shown or closed by name.
 */
import type { Prefab } from '#engine/prefab/Prefab';
import type { PopupMediator } from '#game/view/mediators/popups/PopupMediator';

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

declare module '#engine/framework/Notification' {
  interface Bodies {
    [PopupsNotifications.OPEN_POPUP]: PopupMediator;
    [PopupsNotifications.CLOSE_POPUP_BY_NAME]: string;
    [PopupsNotifications.POPUP_ADDED_TO_SCREEN]: string;
    /**
     * Undefined is accepted, so a handler can't assume there is a prefab.
     */
    [PopupsNotifications.REGISTER_ROOT_PREFAB]: Prefab | undefined;
    [PopupsNotifications.REGISTER_POPUP_MEDIATOR]: PopupMediator;
    [PopupsNotifications.ADD_POPUP_TO_VIEW]: string;
    [PopupsNotifications.REMOVE_POPUP_FROM_VIEW]: string;
  }
}
