/*
 * Tells whether the loading scene or the lobby is current. The name is read anew at each call, not
 * kept.
 */
import { facade } from '#engine/framework/Facade';
import { MediatorNames } from '#game/constants/MediatorNames';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';

const isCurrent = (name: string) => facade.retrieveProxy(CurrentSceneProxy).getCurrentSceneName() === name;

export const isOnLoadingScene = () => isCurrent(MediatorNames.LOADING_SCENE);
export const isOnLobbyScene = () => isCurrent(MediatorNames.LOBBY_SCENE);
