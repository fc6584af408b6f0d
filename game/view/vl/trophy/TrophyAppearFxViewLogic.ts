/*
 * Plays the appearance of a trophy with its picture, place and title, and reports when the
 * animation is over. The constructor prepares the animation and ties the height of the content to
 * that of the trophy; `playAnimation` then fills in the data and starts the clip. The picture may
 * arrive while the clip is running, and the size listener adjusts the layout then.
 */
import { Animation } from '#engine/animation/Animation';
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { TrophyAppearFxVO } from '#game/model/trophy/vo/TrophyAppearFxVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { Event } from '#game/utils/Event';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import { ResourceLoader } from '../../ResourceLoader';
import { playClip } from '../actions/viewSteps';
import { ViewLogic } from '../core/ViewLogic';
import { setLabel } from '../label/setLabel';
import { placeText, topPlace, trophyPicture } from './places';

const ANIMATION_NAME = 'TrophyAppear';

/** Holds one new trophy up to the whole screen. */
export class TrophyAppearFxViewLogic extends ViewLogic {
  static readonly ANIMATION_COMPLETED = 'animationCompleted';

  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly content = this.viewData.require('Layout/Content');
  private readonly trophy = this.content.require('Trophy');
  private readonly picture = new ResourceLoader(this.trophy, this.trophy.require('TrophyGlow'));
  /**
   * Made once and played on each call of `playAnimation`. It needs `animation`, so it comes after
   * it.
   */
  private readonly appearance = playClip(this.animation, ANIMATION_NAME);

  constructor(node: Node) {
    super(node);
    AnimationUtils.prepareComplexAnimator(this.animation, true, ANIMATION_NAME);
    // The trophy takes the size of its picture when that arrives.
    this.trophy.on(NodeEventType.SIZE_CHANGED, this.fitContent, this);
    // The listener reports later changes only, so the size the trophy already has is applied here.
    this.fitContent();
  }

  playAnimation({ place, title, matchType }: TrophyAppearFxVO): void {
    this.picture.loadResource(trophyPicture(matchType, place));
    setLabel(this.viewData, 'Layout/PlaceLabel', placeText('trophyAppear', place));
    setLabel(this.viewData, 'Layout/TitleLabel', title);
    // Places 1, 2 and 3 pick sprites 0, 1 and 2. For place 7 `topPlace` gives 0, and the maximum
    // turns the resulting -1 into 0, the sprite of first place.
    this.content.requireComponent(MultiSpriteComponent, 'Glow').selectedSprite = Math.max(topPlace(place) - 1, 0);
    // Starts without awaiting the picture, so the completion event tells of the clip and not of
    // the loading.
    this.appearance.play(() => this.dispatchEvent(new Event(TrophyAppearFxViewLogic.ANIMATION_COMPLETED)));
  }

  private fitContent(): void {
    // Height alone is copied; the width of the content stays as laid out.
    this.content.height = this.trophy.height;
  }
}
