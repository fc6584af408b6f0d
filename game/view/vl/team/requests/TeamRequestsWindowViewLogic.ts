/*
 * Shows a team's member count, its open slots and a reusable list of rows, one for each pending
 * application. New data refills the rows by position, adding rows when there are too few and never
 * removing any. Taps in a row leave through this view under the row's own event names, so a
 * listener needs to know the window alone.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { TeamRequestsWindowVO } from '#game/model/team/vo/TeamRequestsWindowVO';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamJoinRequestViewLogic } from './TeamJoinRequestViewLogic';

/**
 * The window passes these on unchanged, so its constants and those of the row are the same values,
 * and a listener may use either.
 */
const { ACCEPT_CLICKED, REJECT_CLICKED, CANCEL_CLICKED, INFO_CLICKED, EXPIRED } = TeamJoinRequestViewLogic;

/** The applications to the captain's team. */
export class TeamRequestsWindowViewLogic extends ViewLogic {
  static readonly ACCEPT_CLICKED = ACCEPT_CLICKED;
  static readonly REJECT_CLICKED = REJECT_CLICKED;
  static readonly CANCEL_CLICKED = CANCEL_CLICKED;
  static readonly INFO_CLICKED = INFO_CLICKED;
  static readonly EXPIRED = EXPIRED;
  static readonly CLOSE_CLICKED = 'closeClicked';

  private readonly content = this.viewData.require('Content');
  /** Those beyond the number of applications are hidden, and wait for the next one. */
  private readonly rows: TeamJoinRequestViewLogic[] = [];

  setData({ currentMembers, maxMembers, slotAvailable, requests }: TeamRequestsWindowVO): void {
    // Four members out of five read as "4/5".
    setLabel(this.content, 'Members/Label', `${currentMembers}/${maxMembers}`);
    setLabel(this.content, 'SlotsLabel', I18n.get('scene.lobby.teamRequests.slotsAvailable', { value: slotAvailable }));
    this.content.require('EmptySign').active = requests.length === 0;
    // Rows are added before the filling loop, so that no request is left without one. With three
    // rows and five requests, two more are made.
    while (this.rows.length < requests.length) this.rows.push(this.createRow());
    // The loop runs over the rows and not the requests: with three rows and one request, rows 1
    // and 2 get undefined, which clears what they showed before. A row is tied to a position, so
    // after new data it may stand for another applicant.
    for (const [index, row] of this.rows.entries()) row.setData(requests.at(index));
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('Content/CloseButton', TeamRequestsWindowViewLogic.CLOSE_CLICKED);
  }

  private createRow(): TeamJoinRequestViewLogic {
    const row = new TeamJoinRequestViewLogic(BundleAssetsLoader.instantiate(AssetsNames.TEAM_JOIN_REQUEST));
    this.content.require('ScrollView/Mask/Content').addChild(row.getNode());
    // Forwarding is set up once, when the row is made. Doing it in `setData` would add listeners
    // again to rows that are reused.
    for (const name of [ACCEPT_CLICKED, REJECT_CLICKED, CANCEL_CLICKED, INFO_CLICKED, EXPIRED]) this.forward(row, name);
    return row;
  }
}
