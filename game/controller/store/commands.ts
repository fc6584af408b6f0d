import type { CommandList } from '#engine/framework/SimpleCommand';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { HandleGetStoreConfigErrorCommand } from './HandleGetStoreConfigErrorCommand';
import { HandleGetStoreConfigResponseCommand } from './HandleGetStoreConfigResponseCommand';

export const storeCommands: CommandList = [
  [PurchaseNotifications.HANDLE_GET_STORE_CONFIG_RESPONSE, HandleGetStoreConfigResponseCommand],
  [PurchaseNotifications.HANDLE_GET_STORE_CONFIG_ERROR, HandleGetStoreConfigErrorCommand],
];
