/*
 * Runs the level-up window from its appearance to its disappearance, with a list of rewards and a
 * particle effect. The OK button works only between the two clips: it starts disabled, is enabled
 * when the first ends and is disabled again when the second begins. Both clips report their end
 * with the same event, so a listener has to know which one it started. On the way out the
 * particles are moved out of the window, and a timer destroys them.
 */
import { Animation } from '#engine/animation/Animation';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { LevelUpWindowVO } from '#game/model/level/vo/LevelUpWindowVO';
import { Event } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { setLabel } from '#game/view/vl/label/setLabel';
import { ButtonAnimatedComponent } from '../../component/ButtonAnimatedComponent';
import { AnimationViewAction } from '../actions/AnimationViewAction';
import { AudioViewAction } from '../actions/AudioViewAction';
import type { ViewAction } from '../actions/ViewAction';
import { ViewLogic } from '../core/ViewLogic';
import { RewardListViewLogic } from '../rewards/RewardListViewLogic';

const OK_BUTTON = 'Body/Layout/OkButton';
const PARTICLES_AFTERLIFE = 6000;

/**
 * The owner calls setData for the texts and rewards, then playAppearance, and playDisappearance
 * once OK has been tapped.
 */
export class LevelUpWindowViewLogic extends ViewLogic {
  static readonly OK_CLICKED = 'okClicked';
  static readonly ANIMATION_COMPLETED = 'animationCompleted';

  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly okButton = this.viewData.requireComponent(ButtonAnimatedComponent, OK_BUTTON);
  private readonly rewards = new RewardListViewLogic(
    this.viewData.require('Body/Layout/RewardsLayout'),
    undefined,
    'Layout/',
  );
  /**
   * Undefined if the loader has no such prefab; the window then works without particles.
   */
  private readonly particles = BundleAssetsLoader.getPrefab(AssetsNames.LEVEL_UP_PARTICLES)?.instantiate();
  private action: ViewAction | undefined;

  constructor(node: Node) {
    super(node);
    if (this.particles) node.addChild(this.particles);
    // Keeps the window from being closed while it is still appearing.
    this.okButton.interactable = false;
  }

  setData({ rewards, level }: LevelUpWindowVO): void {
    this.rewards.setData(rewards);
    setLabel(this.viewData, 'Body/LevelLabel', I18n.get('popup.levelUp.level', { value: level }));
  }

  playAppearance(): void {
    new AudioViewAction(AudioAssetsNames.LEVEL_UP_WINDOW).play();
    this.playClip('LevelUpWindowAppear', () => {
      this.dispatchEvent(new Event(LevelUpWindowViewLogic.ANIMATION_COMPLETED));
      this.okButton.interactable = true;
    });
  }

  playDisappearance(): void {
    // Disabled before the clip starts, so a second tap cannot ask for another closing.
    this.okButton.interactable = false;
    this.playClip('LevelUpWindowDisappear', () => {
      // Must come before the event: a listener may free this view on hearing it, and the particles
      // would go with their parent.
      this.leaveParticlesBehind();
      this.dispatchEvent(new Event(LevelUpWindowViewLogic.ANIMATION_COMPLETED));
    });
  }

  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return this.rewards.getFlyingIconSource(type);
  }

  protected override registerListeners(): void {
    this.dispatchOnTap(OK_BUTTON, LevelUpWindowViewLogic.OK_CLICKED);
  }

  private playClip(name: string, done: () => void): void {
    // Both clips run on the same Animation, so the earlier action is stopped before another takes
    // over.
    this.action?.stop();
    this.action = new AnimationViewAction(this.animation, name);
    this.action.play(done);
  }

  /**
   * The confetti goes on falling after this view is freed, so a timer and not an action of its own ends it. Beneath the
   * windows' layer, it is not taken for one that is open.
   */
  private leaveParticlesBehind(): void {
    const { particles } = this;
    if (!particles) return;
    const windows = this.viewData.parent;
    // Inserting at the index of the windows' layer pushes that layer up by one: with the layer at
    // 3, the particles get 3 and the layer 4. If there is no grandparent they are not moved, but
    // the timer still ends them.
    windows?.parent?.insertChild(particles, windows.siblingIndex);
    // The callback uses the local particles and nothing of the view, which may be gone by then.
    // The instance is destroyed before its prefab is released.
    engine.clock.after(PARTICLES_AFTERLIFE, () => {
      particles.destroy();
      BundleAssetsLoader.releasePath(AssetsNames.LEVEL_UP_PARTICLES);
    });
  }
}
