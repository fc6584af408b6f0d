/*
 * Steps through a range of pages and tells listeners which one is shown. It holds only the current
 * index, counted from 0, while the label shows page numbers counted from the first. Taps and
 * outside calls both go through setActivePage, so the event, the label and the arrows change
 * together.
 */
import type { Node } from '#engine/core/Node';
import { Event, eventName } from '#game/utils/Event';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

const MIN_CHARS = 2;

const pad = (page: number): string => String(page).padStart(MIN_CHARS, '0');

/** Two arrows around "01 / 02". */
export class MatchInfoWindowPageSwitchViewLogic extends ViewLogic {
  /** With the page's index. */
  static readonly PAGE_SWITCHED = eventName<number>('pageSwitched');

  private index = 0;

  constructor(
    node: Node,
    private readonly pageNumbers: readonly [first: number, last: number],
  ) {
    super(node);
    this.onTap('LeftButton', () => this.turn(-1));
    this.onTap('RightButton', () => this.turn(1));
  }

  /**
   * Does not check the index, so the caller must pass one in range. The event goes out even if the
   * page is the one already shown, which lets a first call set up the listeners. With pages 1 to
   * 2, index 1 reads "02 / 02" and turns the right arrow off.
   */
  setActivePage(index: number): void {
    const [first, last] = this.pageNumbers;
    this.index = index;
    this.dispatchEvent(new Event(MatchInfoWindowPageSwitchViewLogic.PAGE_SWITCHED, index));
    setLabel(this.viewData, 'PageLabel', `${pad(first + index)} / ${pad(last)}`);
    this.showArrow('LeftButton', this.hasPage(index - 1));
    this.showArrow('RightButton', this.hasPage(index + 1));
  }

  private hasPage(index: number): boolean {
    const [first, last] = this.pageNumbers;
    // Pages 1 to 2 allow the indexes 0 to 2 - 1 = 1.
    return index >= 0 && index <= last - first;
  }

  private turn(step: number): void {
    if (this.hasPage(this.index + step)) this.setActivePage(this.index + step);
  }

  private showArrow(name: string, isUsable: boolean): void {
    this.viewData.requireComponent(MultiSpriteComponent, `${name}/Icon`).selectedSprite = isUsable ? 0 : 1;
    this.viewData.requireComponent(ButtonAnimatedComponent, name).interactable = isUsable;
  }
}
