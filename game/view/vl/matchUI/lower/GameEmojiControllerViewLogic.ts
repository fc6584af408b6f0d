/*
 * Folds and unfolds a list of emoji buttons, built once from the given ids, and shows the chosen
 * emoji on the button that opens it. A tap on that button only raises an event; nothing here calls
 * open() or close(), so the owner has to. Both run through one shared action, and while it plays,
 * taps on the opener and on the list are dropped. A choice changes the icon, goes out as an event
 * and does not fold the list by itself.
 */
import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import type { Rect } from '#engine/math/geometry';
import { Layout } from '#engine/ui/Layout';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GameEmojiControllerVO } from '#game/model/matchUI/vo/GameEmojiControllerVO';
import { Event, eventName } from '#game/utils/Event';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { fadeTo } from '#game/view/vl/actions/fadeTo';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GameEmojiButtonViewLogic } from './GameEmojiButtonViewLogic';

/** Milliseconds. */
const ANIMATION_DURATION = 200;
const FADE_DURATION = 100;
/**
 * The background's height while the list is folded: set at the start and returned to by close().
 */
const BACK_MIN_HEIGHT = 158;
/** How much higher the background is than the list. */
const BACK_HEIGHT_DELTA = 36;

const growTo = (node: Node, height: number) => tweenTo(node, { height }, ANIMATION_DURATION, Easing.Quadratic.InOut);

/** A button with the player's emoji, which unfolds into the list of all. It takes no tap while it moves. */
export class GameEmojiControllerViewLogic extends ViewLogic {
  /** Comes with the emoji's id, or with none. */
  static readonly EMOJI_SELECTED = eventName<number | undefined>('emojiSelected');
  static readonly OPEN_CLICKED = 'openClicked';

  private readonly openButton = this.viewData.require('OpenButton');
  private readonly icon = new ResourceLoader(this.openButton.require('Icon'));
  private readonly back = this.viewData.require('EmojiBack');
  private readonly mask = this.viewData.require('Mask');
  private readonly list = this.mask.require('Layout');
  private readonly buttons: GameEmojiButtonViewLogic[] = [];
  private action: ViewAction | undefined;

  constructor(node: Node, { availableEmojis }: GameEmojiControllerVO) {
    super(node);
    // The entry that takes the emoji off comes first, so ids 3 and 7 make three buttons: none, 3,
    // 7.
    for (const id of [undefined, ...availableEmojis]) this.addButton(id);
    // Must follow the adding of the buttons, since open() takes the list's height as its target.
    this.list.requireComponent(Layout).updateLayout();
    this.icon.setDefaultUrl(AssetsNames.DEFAULT_EMOJI);
    // The same folded state that close() ends in, set without a move.
    this.mask.active = false;
    this.mask.height = 0;
    this.back.height = BACK_MIN_HEIGHT;
    this.onTap(this.openButton, () => {
      if (!this.isMoving) this.dispatchEvent(new Event(GameEmojiControllerViewLogic.OPEN_CLICKED));
    });
  }

  setId(id: number | undefined): void {
    if (id === undefined) this.icon.loadDefault();
    else this.icon.loadResource(AssetsNames.getGameEmoji(id));
  }

  /** In world space. */
  getBouningBoxes(): Rect[] {
    return [this.list.worldBox];
  }

  /**
   * With a list 400 high the mask grows to 400 and the background to 436. The opener fades in half
   * the time that the growing takes.
   */
  open(): void {
    const { height } = this.list;
    this.move(this.mask, this.openButton, [
      fadeTo(this.openButton, 0, FADE_DURATION),
      growTo(this.mask, height),
      growTo(this.back, height + BACK_HEIGHT_DELTA),
    ]);
  }

  close(): void {
    this.move(this.openButton, this.mask, [
      fadeTo(this.openButton, 255, ANIMATION_DURATION),
      growTo(this.mask, 0),
      growTo(this.back, BACK_MIN_HEIGHT),
    ]);
  }

  /**
   * Before the first move there is no action, which counts as standing still.
   */
  private get isMoving(): boolean {
    return this.action?.isPlaying() ?? false;
  }

  /**
   * The node that comes is switched on before the steps, or its part of the move would not be
   * seen; the one that goes is switched off only after them, for the same reason. The previous
   * move is stopped first, so that two do not pull at the same heights.
   */
  private move(coming: Node, going: Node, steps: ViewAction[]): void {
    this.action?.stop();
    coming.active = true;
    this.action = atOnce(...steps);
    this.action.play(() => {
      going.active = false;
    });
  }

  private addButton(id: number | undefined): void {
    const button = new GameEmojiButtonViewLogic(BundleAssetsLoader.instantiate(AssetsNames.GAME_EMOJI_BUTTON));
    button.setId(id);
    button.addEventListener(GameEmojiButtonViewLogic.CLICKED, ({ data }) => this.choose(data), this);
    this.list.addChild(button.viewData);
    this.buttons.push(button);
  }

  private choose(id: number | undefined): void {
    // A tap in mid-move changes neither the icon nor the selection.
    if (this.isMoving) return;
    this.setId(id);
    this.dispatchEvent(new Event(GameEmojiControllerViewLogic.EMOJI_SELECTED, id));
  }
}
