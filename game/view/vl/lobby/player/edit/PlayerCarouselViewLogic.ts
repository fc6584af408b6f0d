/*
 * Shows three neighbouring faces and moves the row by one at a tap on an arrow. Its state is an
 * offset into the faces and the figures on view, held in order from left to right. shift adds a
 * fourth figure at the edge and starts the slide; endShift removes the one that went out and moves
 * the offset. Figure nodes are borrowed from a pool and go back to it, while the view logic around
 * them is made anew each time.
 */
import { Easing } from '@tweenjs/tween.js';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { NodePool } from '#game/utils/NodePool';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { PlayerCarouselItemViewLogic } from './PlayerCarouselItemViewLogic';

const LEFT = -1;
const RIGHT = 1;
type Direction = typeof LEFT | typeof RIGHT;

/** Where the figures rest, counted from the middle. */
const SLOTS = [-1, 0, 1];
const OFFSET = 440;
const TIME_SHIFT = 260;
const GLOW_OPACITY = 80;
const GLOW_DURATION = 100;

/** An endless row of faces that slides one at a time. The one in the middle is the player's choice. */
export class PlayerCarouselViewLogic extends ViewLogic {
  private readonly container = this.viewData.require('Mask/Container');
  private readonly glow = this.viewData.require('Mask/Glow');
  private readonly pool = new NodePool(BundleAssetsLoader.requirePrefab(AssetsNames.PLAYER_PREVIEW), SLOTS.length);
  private faces: readonly number[] = [];
  /** The middle figure's index in the faces, before it is wrapped. */
  private offset = 0;
  private figures: PlayerCarouselItemViewLogic[] = [];
  private slide: ViewAction | undefined;

  get selectedFaceId(): number {
    // During a slide this is still the face that was in the middle before, as the offset moves
    // only in endShift.
    return this.faceAt(0);
  }

  /** A face that is not on offer starts the row on its last one, and no face on any. */
  setData(faces: readonly number[], selected: number | null): void {
    this.slide?.stop();
    // A slide left in this field would make shift refuse further taps.
    this.slide = undefined;
    // The stopped slide may have left the glow faded out.
    this.glow.opacity = GLOW_OPACITY;
    this.faces = faces;
    this.offset = selected === null ? RandomUtils.getRandomNumber(0, faces.length - 1) : faces.indexOf(selected);
    // The old nodes go back first, so the new figures can use them again.
    for (const figure of this.figures) this.pool.put(figure.viewData);
    this.figures = SLOTS.map((slot) => this.createFigure(slot));
  }

  protected override registerListeners(): void {
    this.onTap('ButtonLeft', () => this.shift(LEFT));
    this.onTap('ButtonRight', () => this.shift(RIGHT));
  }

  private faceAt(slot: number): number {
    const count = this.faces.length;
    // In JavaScript % keeps the sign, hence the second round. With 5 faces, offset -1 and slot 0
    // give -1, then 4, the last face; offset 4 and slot 1 give 5, then 0. The list must not be
    // empty, since a count of 0 makes the index NaN.
    return this.faces[(((this.offset + slot) % count) + count) % count];
  }

  private createFigure(slot: number): PlayerCarouselItemViewLogic {
    const node = this.pool.get();
    this.container.addChild(node);
    const figure = new PlayerCarouselItemViewLogic(node, this.faceAt(slot));
    figure.position = slot * OFFSET;
    return figure;
  }

  private shift(direction: Direction): void {
    // One slide at a time: endShift expects exactly one figure too many, and a second slide would
    // start from positions between the slots.
    if (this.slide) return;
    const entering = this.createFigure(2 * direction);
    // Keeps the array in order from left to right, on which endShift relies to find the figure
    // that has left.
    this.figures = direction === RIGHT ? [...this.figures, entering] : [entering, ...this.figures];
    // To the right, the new figure goes from 880 to 440 while the others go from 440 to 0, from 0
    // to -440 and from -440 to -880.
    const moves = this.figures.map((figure) =>
      tweenTo(figure, { position: figure.position - direction * OFFSET }, TIME_SHIFT, Easing.Quadratic.InOut),
    );
    // The glow fades out during the first 100 of the slide's 260, and comes back only when the
    // figures stand still.
    this.slide = inTurn(
      atOnce(tweenTo(this.glow, { opacity: 0 }, GLOW_DURATION, Easing.Quadratic.In), ...moves),
      tweenTo(this.glow, { opacity: GLOW_OPACITY }, GLOW_DURATION, Easing.Quadratic.Out),
    );
    this.slide.play(() => this.endShift(direction));
  }

  private endShift(direction: Direction): void {
    const leaving = direction === RIGHT ? this.figures.shift() : this.figures.pop();
    if (leaving) this.pool.put(leaving.viewData);
    // The offset may run past either end of the faces, as faceAt wraps it when reading.
    this.offset += direction;
    this.slide = undefined;
  }
}
