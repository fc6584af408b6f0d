/*
 * Makes the nickname selection one of the loading scene's screens: the base class switches the
 * node on and off, and the selection's own logic runs on that same node.
 */
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { NicknameSelectionViewLogic } from '#game/view/vl/nickname/NicknameSelectionViewLogic';
import { AbstractLoadingScreenViewLogic } from './AbstractLoadingScreenViewLogic';

export class LoadingNicknameSelectionViewLogic extends AbstractLoadingScreenViewLogic {
  readonly type = LoadingSceneScreenType.NICKNAME_SELECTION;
  readonly nicknameController = new NicknameSelectionViewLogic(this.viewData);
}
