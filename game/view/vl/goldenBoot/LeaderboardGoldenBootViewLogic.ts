/*
 * Supplies what the shared leaderboard base needs for this ranking: the prefab of a line, the view
 * logic around its node and the events to pass on. A tap on a line's team button leaves the list
 * as the list's own event, so listeners need not know the lines.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { LeaderboardGoldenBootLineViewVO } from '#game/model/goldenBoot/vo/LeaderboardGoldenBootLineViewVO';
import { eventName } from '#game/utils/Event';
import { AbstractLeaderboardViewLogic } from '#game/view/vl/leaderboard/AbstractLeaderboardViewLogic';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';
import { LeaderboardGoldenBootLineViewLogic as Line } from './LeaderboardGoldenBootLineViewLogic';

/** The ranking of players by the boots that they have won this season. */
export class LeaderboardGoldenBootViewLogic extends AbstractLeaderboardViewLogic<
  LeaderboardGoldenBootLineViewVO,
  Line
> {
  static readonly TEAM_INFO_CLICKED = eventName<string>('teamInfoClicked');

  protected readonly _linePrefab = AssetsNames.GOOLDEN_BOOT_LEADERBOARD_LINE;

  protected createLineViewLogic(node: Node): Line {
    return new Line(node);
  }

  protected override registerLineEvents(line: Line): void {
    // The base class registers its own line events here, and they would be lost without this call.
    super.registerLineEvents(line);
    this.forward(
      line.teamButton,
      TeamInfoButtonViewLogic.INFO_CLICKED,
      LeaderboardGoldenBootViewLogic.TEAM_INFO_CLICKED,
    );
  }
}
