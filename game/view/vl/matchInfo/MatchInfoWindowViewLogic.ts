/*
 * Runs the window that explains a competition. The page switch decides which of the two pages is
 * in view, and the window only listens to its event and shows the page with that index. New data
 * goes to both pages at once, so turning a page needs no further filling.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { MatchInfoWindowVO } from '#game/model/matchInfo/vo/MatchInfoWindowVO';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';
import { MatchInfoDescriptionListViewLogic } from './MatchInfoDescriptionListViewLogic';
import { MatchInfoRewardListViewLogic } from './MatchInfoRewardListViewLogic';
import { MatchInfoWindowPageSwitchViewLogic } from './MatchInfoWindowPageSwitchViewLogic';

/** The rules of a competition and, on a second page, what its places win. */
export class MatchInfoWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';

  private readonly trophy = new ResourceLoader(this.viewData.require('Content/Trophy'));
  /**
   * The position in this array is the index the page switch sends, and the length is its last page
   * number, so a page added here is counted too.
   */
  private readonly pages = [
    new MatchInfoDescriptionListViewLogic(this.viewData.require('Content/RulesPage')),
    new MatchInfoRewardListViewLogic(this.viewData.require('Content/RewardsPage')),
  ];
  private readonly pageSwitch = new MatchInfoWindowPageSwitchViewLogic(this.viewData.require('Content/PageSwitch'), [
    1,
    this.pages.length,
  ]);
  private readonly closeLatch = this.dispatchOnFirstTap(
    ['Content/CloseButton', 'Content/CloseBigButton'],
    MatchInfoWindowViewLogic.CLOSE_CLICKED,
  );

  constructor(node: Node) {
    super(node);
    // The listener has to stand before setActivePage(0) below, whose event is what shows the first
    // page and hides the other.
    this.pageSwitch.addEventListener(MatchInfoWindowPageSwitchViewLogic.PAGE_SWITCHED, ({ data: shownIndex }) => {
      for (const [index, page] of this.pages.entries()) page.setShown(index === shownIndex);
    });
    this.pageSwitch.setActivePage(0);
  }

  setData(data: MatchInfoWindowVO): void {
    setLabel(this.viewData, 'Content/TitleLabel', data.title);
    // The trophy shown is the one for first place.
    this.trophy.loadResource(AssetsNames.getPlayerSeasonTrophyIcon(data.matchType, 1));
    for (const page of this.pages) page.setData(data);
  }

  /**
   * Locks or unlocks the latch that both close buttons share.
   */
  setLocked(locked: boolean): void {
    this.closeLatch.isLocked = locked;
  }
}
