import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { send } from '#game/model/actions/steps';
import { I18n } from '#game/utils/I18n';

/** The step that changes the words under the loading bar. */
export const describeProgress = (key: Parameters<typeof I18n.get>[0]): ModelAction =>
  send(LoadingSceneNotifications.SET_LOADING_PROGRESS_DESCRIPTION, I18n.get(key));
