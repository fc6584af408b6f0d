import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AudioUtils } from '#game/utils/AudioUtils';
import { AbstractLobbyScreenViewLogic } from '#game/view/vl/lobby/AbstractLobbyScreenViewLogic';
import type { TutorialHandTarget } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';

const CROWD_FADE = 2000;

/** The game screen: its two fields, and the sound of the crowd. */
export class GameControllerViewLogic extends AbstractLobbyScreenViewLogic {
  readonly type = MainScreenType.GAME;
  readonly container = this.viewData.require('Container');

  private loopSoundId: number | undefined;

  playAudioLoop(): void {
    this.loopSoundId ??= AudioUtils.playLoop(BundleAssetsLoader.getAudio(AudioAssetsNames.STADIUM_LOOP));
  }

  stopAudioLoop(): void {
    AudioUtils.stopAudioClip(this.loopSoundId);
    this.loopSoundId = undefined;
  }

  fadeInAudioLoop(): void {
    this.playAudioLoop();
    AudioUtils.fadeIn(this.loopSoundId, CROWD_FADE);
  }

  fadeOutAudioLoop(): void {
    AudioUtils.fadeOut(this.loopSoundId, CROWD_FADE);
    this.loopSoundId = undefined;
  }

  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget): TutorialHandTarget {
    return target === TutorialAnnotationOverlayViewTarget.GAME_FIELD ? this.container : null;
  }

  override free(): void {
    super.free();
    this.stopAudioLoop();
  }
}
