/*
 * Puts together the loading scene: its screens, the logo, the spinner and the backgrounds. The
 * owner picks a screen by type, and each view decides for itself whether that type is its own.
 * Login and welcome taps travel upwards as events of the scene, so listeners need not know the
 * screens. Progress, descriptions and background changes are passed down to the view concerned.
 * The tutorial asks here where its hand should point.
 */
import type { Node } from '#engine/core/Node';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import type { LoadingSceneLoginVO } from '#game/model/loading/vo/LoadingSceneLoginVO';
import { Event, eventName } from '#game/utils/Event';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { SceneViewLogic } from '#game/view/vl/scene/SceneViewLogic';
import { placeOn, type TargetPlaces } from '#game/view/vl/tutorial/ITutorialHandTargetProvider';
import type { AbstractLoadingScreenViewLogic } from './AbstractLoadingScreenViewLogic';
import { LoadingBackgroundAnimationViewLogic } from './LoadingBackgroundAnimationViewLogic';
import { LoadingBackgroundsViewLogic } from './LoadingBackgroundsViewLogic';
import { LoadingLoginViewLogic } from './LoadingLoginViewLogic';
import { LoadingLogoViewLogic } from './LoadingLogoViewLogic';
import { LoadingNicknameSelectionViewLogic } from './LoadingNicknameSelectionViewLogic';
import { LoadingProgressViewLogic } from './LoadingProgressViewLogic';
import { LoadingTeamSelectionScreenViewLogic } from './LoadingTeamSelectionScreenViewLogic';
import { LoadingWelcomeScreenViewLogic } from './LoadingWelcomeScreenViewLogic';

/** The front of the game: one screen at a time over the stadium. */
export class LoadingSceneViewLogic extends SceneViewLogic {
  /** Comes with the `SocialPlatformType`. */
  static readonly LOGIN_CLICKED = eventName<SocialPlatformType>('loginClicked');
  static readonly WELCOME_CONTINUE_CLICKED = 'welcomeContinueClicked';
  /** The background's slide is over. */
  static readonly ANIMATION_COMPLETED = 'animationCompleted';

  /**
   * Must stay the first of these fields, because the initializers below look up their nodes in it.
   */
  readonly canvas = this.viewData.require('Canvas');
  readonly shopContainer = this.canvas.require('StoreContainer');
  readonly scoreContainer = this.canvas.require('ScoreContainer');

  /**
   * This node is also the first of the backgrounds that fade, so the slide moves it while the
   * fades change its opacity and visibility.
   */
  private readonly slidingBackground = new LoadingBackgroundAnimationViewLogic(this.canvas.require('Background_1'));
  private readonly logo = new LoadingLogoViewLogic(this.canvas.require('Logo'));
  /**
   * A plain node without a logic of its own; setActiveScreen switches it directly.
   */
  private readonly spinner = this.canvas.require('LoadingSpinner');
  private readonly progressScreen = new LoadingProgressViewLogic(this.canvas.require('LoadingProgressGroup'));
  private readonly loginScreen = new LoadingLoginViewLogic(this.canvas.require('LoginGroup'));
  private readonly welcomeScreen = new LoadingWelcomeScreenViewLogic(this.canvas.require('DivisionWelcomeGroup'));
  /**
   * Public, unlike the screens above, so the owner can work with the team selection directly.
   */
  readonly teamSelectionScreen = new LoadingTeamSelectionScreenViewLogic(this.canvas.require('TeamSelectionGroup'));
  readonly nicknameSelectionScreen = new LoadingNicknameSelectionViewLogic(this.canvas.require('NicknameGroup'));
  private readonly backgrounds = new LoadingBackgroundsViewLogic(this.canvas);
  /**
   * Kept so that a new run can stop the one before.
   */
  private slide: ViewAction | undefined;

  constructor(scene: Node, login: LoadingSceneLoginVO) {
    super(scene);
    // Decides at once which login buttons are visible, before a screen is chosen.
    this.loginScreen.setData(login);
    const { LOGIN_CLICKED, WELCOME_CONTINUE_CLICKED } = LoadingSceneViewLogic;
    this.passOn(this.loginScreen, LoadingLoginViewLogic.LOGIN_CLICKED, LOGIN_CLICKED);
    this.passOn(this.welcomeScreen, LoadingWelcomeScreenViewLogic.CONTINUE_CLICKED, WELCOME_CONTINUE_CLICKED);
  }

  /** Null hides them all. */
  setActiveScreen(type: LoadingSceneScreenType | null): void {
    const { progressScreen, loginScreen, welcomeScreen, teamSelectionScreen, nicknameSelectionScreen, logo } = this;
    const views = [progressScreen, loginScreen, welcomeScreen, teamSelectionScreen, nicknameSelectionScreen, logo];
    // All views are told, not just the new one, since each also has to hide itself when the type
    // is not its own.
    for (const view of views) view.setActiveState(type);
    // None of the five screens has this type, so a locked scene shows just the logo and the
    // spinner.
    this.spinner.active = type === LoadingSceneScreenType.LOCKED;
  }

  updateProgress(percent: number): void {
    this.progressScreen.updateProgress(percent);
  }

  updateProgressDescription(text: string): void {
    this.progressScreen.updateProgressDescription(text);
  }

  /**
   * Numbers start at 1, as in the node names; one without a node is ignored.
   */
  fadeBackground(number: number): void {
    this.backgrounds.fadeTo(number);
  }

  playBackgroundAnimation(): void {
    // Two slides at once would both set the x of the same background.
    this.slide?.stop();
    // Built anew for each run, as the target depends on where the background is now.
    this.slide = this.slidingBackground.createBackTransitionAnimation();
    this.slide.play(() => this.dispatchEvent(new Event(LoadingSceneViewLogic.ANIMATION_COMPLETED)));
  }

  getTutorialHandTargetData(target: TutorialAnnotationOverlayViewTarget): TargetPlaces {
    // Places are worked out relative to the canvas, whichever screen the node belongs to.
    const placeOf = (node: Node) => placeOn(this.canvas, node);
    switch (target) {
      case TutorialAnnotationOverlayViewTarget.LOGIN:
        // Gives a list with one place for each button, as does the team selection below; the other
        // two targets give a single place.
        return this.loginScreen.buttons.map(placeOf);
      case TutorialAnnotationOverlayViewTarget.NICKNAME_SELECTION:
        return placeOf(this.nicknameSelectionScreen.nicknameController.button);
      case TutorialAnnotationOverlayViewTarget.TEAM_SELECT:
        return this.teamSelectionScreen.tutorialTeams.map(placeOf);
      case TutorialAnnotationOverlayViewTarget.TEAM_BUTTON:
        return placeOf(this.teamSelectionScreen.selectButton);
      default:
        // Targets that do not belong to this scene have no place here.
        return null;
    }
  }

  /** Raises a screen's event as the scene's own, but only while that screen shows. */
  private passOn(screen: AbstractLoadingScreenViewLogic, from: string, to: string): void {
    // The data goes along unchanged, which is how the platform of a login tap reaches the scene's
    // listeners. An event from a screen that is no longer active is dropped.
    screen.addEventListener(
      from,
      ({ data }) => screen.isActive && this.dispatchEvent(new Event(eventName(to), data)),
      this,
    );
  }
}
