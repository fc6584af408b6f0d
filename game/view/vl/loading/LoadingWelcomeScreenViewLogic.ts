/*
 * Greets the player in the division and turns a tap on the continue button into an event, which
 * the loading scene passes on while this screen is active.
 */
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { AbstractLoadingScreenViewLogic } from './AbstractLoadingScreenViewLogic';

export class LoadingWelcomeScreenViewLogic extends AbstractLoadingScreenViewLogic {
  static readonly CONTINUE_CLICKED = 'continueClicked';

  readonly type = LoadingSceneScreenType.WELCOME_TO_DIVISION;

  protected override registerListeners(): void {
    this.dispatchOnTap('ContinueButton', LoadingWelcomeScreenViewLogic.CONTINUE_CLICKED);
  }
}
