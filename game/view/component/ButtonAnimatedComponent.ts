import { Sprite } from '#engine/2d/Sprite';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { AnimationState } from '#engine/animation/AnimationState';
import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import { AudioClip } from '#engine/audio/AudioClip';
import { Component } from '#engine/core/Component';
import { NodeEventType } from '#engine/core/events';
import { Node } from '#engine/core/Node';
import type { NodeEvent } from '#engine/core/NodeEvent';
import { Widget } from '#engine/ui/Widget';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { AudioUtils } from '#game/utils/AudioUtils';
import { setSpriteGray } from './GraySpriteComponent';
import { HandCursor } from './HandCursor';

type SpriteGroup = {
  readonly primary?: SpriteFrame;
  readonly secondary?: SpriteFrame;
};

const GLOW = 'Glow';
const BUTTON = 'button';

/**
 * What makes a node feel like a button: the press animation, the tap sound and the hand cursor.
 * It does not handle taps and holds none back; views listen for the touch end and ask `interactable` themselves.
 */
export class ButtonAnimatedComponent extends Component {
  /** The node that takes the touches, if not this one. */
  target: Node | undefined = undefined;
  /** A press lights the button up with a copy of its sprite. */
  glow = true;
  handCursor = true;
  hasAnimation = true;
  animationIn = 'ButtonPressIn';
  animationOut = 'ButtonPressOut';
  /** Empty for none. */
  soundPress = 'tap_btn';
  spriteGroups: readonly SpriteGroup[] = [];

  private _interactable = true;
  private _lastTouchStartInteractibility = true;
  private _autoGrayEnabled = false;
  private group = 0;
  private isSecondary = false;
  /** There once an animated button is set up. */
  private animation: Animation | undefined;
  private sound: AudioClip | undefined;
  private inPressCycle = false;
  private isReleasePending = false;

  get interactable(): boolean {
    return this._interactable;
  }
  set interactable(value: boolean) {
    this._interactable = value;
    if (this._autoGrayEnabled) setSpriteGray(this.node, !value);
  }

  /** Whether the button was interactable when the current or last touch began. */
  get lastTouchStartInteractibility(): boolean {
    return this._lastTouchStartInteractibility;
  }

  /** Switched on, it first shows at the next write of `interactable`. */
  get enableAutoGray(): boolean {
    return this._autoGrayEnabled;
  }
  set enableAutoGray(value: boolean) {
    this._autoGrayEnabled = value;
    if (!value) setSpriteGray(this.node, false);
  }

  setSprite(group: number, secondary = false): void {
    this.group = group;
    this.isSecondary = secondary;
    if (this.animation) this.showSpriteGroup();
  }

  /** The press-in clip always runs to its end first, so that even the quickest tap shows. */
  unpress(): void {
    if (this._interactable) AudioUtils.play(this.sound);
    const { animation } = this;
    if (!animation || !this.inPressCycle || animation.isPlaying(this.animationOut)) return;
    if (animation.isPlaying(this.animationIn)) this.isReleasePending = true;
    else this.play(this.animationOut);
  }

  protected override onLoad(): void {
    if (!this.enabled) return;
    const touched = this.target ?? this.node;
    if (this.hasAnimation) this.setUpAnimation();
    if (this.handCursor) touched.addComponent(HandCursor);
    if (this.soundPress) this.loadSound();
    touched.on(NodeEventType.TOUCH_START, this.onTouchStart, this);
    touched.on(NodeEventType.TOUCH_END, this.onTouchOver, this);
    touched.on(NodeEventType.TOUCH_CANCEL, this.onTouchOver, this);
  }

  protected override onEnable(): void {
    this.inPressCycle = this.isReleasePending = false;
    this.animation?.stop();
    this.animation?.pose(this.animationOut, Number.POSITIVE_INFINITY);
  }

  protected override onDestroy(): void {
    (this.target ?? this.node).offOwner(this);
    this.animation?.off(Animation.FINISHED);
  }

  private setUpAnimation(): void {
    if (!this.node.find(GLOW)) this.node.addChild(this.createGlow());
    const animation = this.node.addComponent(Animation);
    animation.on(Animation.FINISHED, this.onClipFinished, this);
    for (const name of [this.animationIn, this.animationOut]) {
      BundleAssetsLoader.loadAsset(
        `animations/${name}`,
        (clip) => clip && this.isValid && animation.addClip(clip),
        AnimationClip,
      );
    }
    this.animation = animation;
    this.showSpriteGroup();
  }

  private loadSound(): void {
    const keep = (sound?: AudioClip) => {
      if (this.isValid) this.sound = sound;
    };
    BundleAssetsLoader.loadAsset(`audio/ui/${this.soundPress}`, keep, AudioClip);
  }

  private createGlow(): Node {
    const { color, width, height, anchorX, anchorY } = this.node;
    const glow = Object.assign(new Node(GLOW), { color, active: false });
    const sprite = this.node.getComponent(Sprite);
    if (!this.glow || !sprite) return glow;
    const { spriteFrame, type, sizeMode, trim } = sprite;
    glow.addComponent(Sprite, { spriteFrame, type, sizeMode, trim, additive: true });
    // The button may yet be stretched, or grow with its text.
    glow.addComponent(Widget, { top: 0, bottom: 0, left: 0, right: 0 });
    return Object.assign(glow, { width, height, anchorX, anchorY });
  }

  private showSpriteGroup(): void {
    const frame = this.spriteGroups[this.group]?.[this.isSecondary ? 'secondary' : 'primary'];
    if (!frame) return;
    const glow = this.glow ? this.node.find(GLOW) : undefined;
    for (const sprite of [this.node.getComponent(Sprite), glow?.getComponent(Sprite)]) {
      if (sprite) sprite.spriteFrame = frame;
    }
  }

  private onTouchOver(event: NodeEvent): void {
    if (event.claim(BUTTON)) this.unpress();
  }

  private onTouchStart(event: NodeEvent): void {
    if (!event.claim(BUTTON)) return;
    this._lastTouchStartInteractibility = this._interactable;
    if (!this.animation || !this._interactable) return;
    this.inPressCycle = true;
    this.isReleasePending = false;
    this.play(this.animationIn);
  }

  private onClipFinished({ name }: AnimationState): void {
    if (name === this.animationOut) this.inPressCycle = false;
    else if (this.isReleasePending) this.play(this.animationOut);
    this.isReleasePending = false;
  }

  /** A clip that has not arrived is done without. */
  private play(clip: string): void {
    if (this.animation?.getClip(clip)) this.animation.play(clip);
  }
}
