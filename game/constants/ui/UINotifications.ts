/*
 * Names the requests by which the game blocks input, binds the close button, sets the UI context
 * and registers, shows and hides windows. Many come in opposite pairs, such as adding and removing
 * a block or setting and clearing the context. Several bodies are unions, so one notification
 * serves both a short and a detailed form, and its handler has to tell them apart at run time.
 */
import type { Node } from '#engine/core/Node';
import type { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import type { ClickBackdropVO } from '#game/model/ui/ClickBackdropVO';
import type { CloseButtonContextVO } from '#game/model/ui/CloseButtonContextVO';
import type { CreateUIWindowVO } from '#game/model/ui/CreateUIWindowVO';
import type { RegisterUIWindowVO } from '#game/model/ui/RegisterUIWindowVO';
import type { UIContext } from '#game/model/ui/UIProxy';
import type { ViewLogicMediator } from '#game/view/mediators/core/ViewLogicMediator';

export const UINotifications = {
  ADD_BLOCK_INPUTS_REQUEST: 'addBlockInputsRequest',
  REMOVE_BLOCK_INPUTS_REQUEST: 'removeBlockInputsRequest',
  REMOVE_ALL_BLOCKS_INPUTS_REQUEST: 'removeAllBlockInputsRequest',
  BIND_CLOSE_BUTTON_NOTIFICATION: 'bindCloseButtonNotification',
  UNBIND_CLOSE_BUTTON_NOTIFICATION: 'unbindCloseButtonNotification',
  UPDATE_CLOSE_BUTTON_VISIBILITY: 'updateCloseButtonVisibility',
  SET_UI_CONTEXT: 'setUIContext',
  CLEAR_UI_CONTEXT: 'clearUIContext',
  REGISTER_UI_WINDOW: 'uiRegisterWindow',
  UPDATE_CLICK_BACKDROP: 'uiUpdateClickBackdrop',
  ADD_UI_WINDOW_TO_SCENE: 'uiAddWindowToScene',
  HIDE_UI_WINDOW: 'uiHideUIWindow',
  SHOW_UI_WINDOW: 'uiShowUIWindow',
  PLAY_UI_WINDOW_APPEAR: 'uiPlayWindowAppear',
  PLAY_UI_WINDOW_DISAPPEAR: 'uiPlayWindowDisappear',
  UI_CREATED: 'uiCreated',
  UI_REMOVED: 'uiRemoved',
  SET_CLICK_BACKDROP_DATA: 'uiSetClickBackdropData',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * A block may be added without a body; removal also takes a string, so a caller that holds
     * just a name can lift a block.
     */
    [UINotifications.ADD_BLOCK_INPUTS_REQUEST]: BlockInputsVO | undefined;
    /**
     * The string form and the value object need a typeof test before a field is read.
     */
    [UINotifications.BIND_CLOSE_BUTTON_NOTIFICATION]: CloseButtonContextVO | string;
    [UINotifications.SET_UI_CONTEXT]: UIContext;
    [UINotifications.UPDATE_CLICK_BACKDROP]: ClickBackdropVO | undefined;
    /**
     * Accepts a bare node or a value object that describes the window's creation.
     */
    [UINotifications.ADD_UI_WINDOW_TO_SCENE]: Node | CreateUIWindowVO;
    [UINotifications.PLAY_UI_WINDOW_APPEAR]: string;
    [UINotifications.PLAY_UI_WINDOW_DISAPPEAR]: string;
    [UINotifications.SET_CLICK_BACKDROP_DATA]: ClickBackdropVO | undefined;
    /**
     * Undefined is part of the type, so a handler must test the body before it tells a mediator
     * from a value object.
     */
    [UINotifications.REGISTER_UI_WINDOW]: ViewLogicMediator | RegisterUIWindowVO | undefined;
    [UINotifications.REMOVE_BLOCK_INPUTS_REQUEST]: BlockInputsVO | string | undefined;
    [UINotifications.UI_REMOVED]: string;
    [UINotifications.UI_CREATED]: string;
  }
}
