/*
 * Shows one of two fields, depending on whether the segment is a penalty, and runs the looping
 * crowd sound next to them. setData empties both fields, switches their visibility and gives the
 * data to the one now in use, which getField returns from then on. The sound is independent of the
 * segment: its methods share `loopSoundId`, where undefined means that there is no loop to
 * control.
 */
import { Widget } from '#engine/ui/Widget';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { PrototypeControllerVO } from '#game/model/game/vo/PrototypeControllerVO';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import { AudioUtils } from '#game/utils/AudioUtils';
import { AbstractLobbyScreenViewLogic } from '#game/view/vl/lobby/AbstractLobbyScreenViewLogic';
import type { TutorialHandTarget } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import type { AbstractGameFieldViewLogic } from './AbstractGameFieldViewLogic';
import { GameFieldViewLogic } from './GameFieldViewLogic';
import { PenaltyGameFieldViewLogic } from './PenaltyGameFieldViewLogic';

const CROWD_FADE = 2000;

/** The game screen: its two fields, and the sound of the crowd. */
export class GameControllerViewLogic extends AbstractLobbyScreenViewLogic {
  readonly type = MainScreenType.GAME;
  readonly container = this.viewData.require('Container');

  private readonly field = new GameFieldViewLogic(this.container.require('Field'));
  private readonly penaltyField = new PenaltyGameFieldViewLogic(this.container.require('PenaltyField'));
  private penalty = false;
  private loopSoundId: number | undefined;

  /** None during a penalty segment, which has no passes and no versus. */
  get openPlayField(): GameFieldViewLogic | undefined {
    return this.penalty ? undefined : this.field;
  }

  getField(): AbstractGameFieldViewLogic {
    return this.openPlayField ?? this.penaltyField;
  }

  setData(data: PrototypeControllerVO): void {
    Widget.alignTree(this.container);
    // Clears both fields, because the previous segment may have used the one that is about to be
    // hidden.
    this.clear();
    this.penalty = data.penalty;
    this.field.setActive(!data.penalty);
    this.penaltyField.setActive(data.penalty);
    this.getField().setData(data);
  }

  /** Also while the ball is hidden, so that it is golden when open play returns. */
  loadBallGoldenSkin(skin: GoldenSkinVO | null): void {
    this.field.passController.ballController.loadBallGoldenSkin(skin);
  }

  clear(): void {
    this.penaltyField.clear();
    this.field.clear();
  }

  playAudioLoop(): void {
    // Starts a loop only when no id is held, so repeated calls do not stack sounds. An id of 0
    // also counts as held.
    this.loopSoundId ??= AudioUtils.playLoop(BundleAssetsLoader.getAudio(AudioAssetsNames.STADIUM_LOOP));
  }

  stopAudioLoop(): void {
    AudioUtils.stopAudioClip(this.loopSoundId);
    this.loopSoundId = undefined;
  }

  fadeInAudioLoop(): void {
    // Makes sure there is a loop to fade. One that is already running is kept and faded in.
    this.playAudioLoop();
    AudioUtils.fadeIn(this.loopSoundId, CROWD_FADE);
  }

  fadeOutAudioLoop(): void {
    AudioUtils.fadeOut(this.loopSoundId, CROWD_FADE);
    // The id is given up as soon as the fade begins, so playAudioLoop called during the fade
    // starts a new loop instead of keeping the one that is dying away.
    this.loopSoundId = undefined;
  }

  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget): TutorialHandTarget {
    return target === TutorialAnnotationOverlayViewTarget.GAME_FIELD ? this.container : null;
  }

  override free(): void {
    super.free();
    // Ends the loop together with the screen and forgets its id.
    this.stopAudioLoop();
  }
}
