/*
 * Gives the wizard's screens their shared switches: shown or hidden, ready or not, and which fold
 * group is open. A subclass with groups hands them to addGroups once they are built; a tap on a
 * header then comes back to unfold.
 */
import { Layout } from '#engine/ui/Layout';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { TeamCreationFoldGroupViewLogic } from './TeamCreationFoldGroupViewLogic';

/** Base of the wizard's screens. Of a screen's fold groups exactly one is open, at first the first. */
export abstract class TeamCreationScreenViewLogic extends ViewLogic {
  static readonly READY_STATE_UPDATED = 'readyStateUpdated';

  private readonly groups: TeamCreationFoldGroupViewLogic[] = [];

  get readyToContinue(): boolean {
    return true;
  }

  setActive(active: boolean): void {
    this.viewData.active = active;
  }

  protected addGroups(groups: TeamCreationFoldGroupViewLogic[], onDataUpdated: () => void): void {
    for (const group of groups) {
      group.addEventListener(TeamCreationFoldGroupViewLogic.CLICKED, () => this.unfold(group), this);
      group.addEventListener(TeamCreationFoldGroupViewLogic.DATA_UPDATED, onDataUpdated, this);
    }
    this.groups.push(...groups);
    // Listening starts only here, so a subclass must draw its first preview itself.
    this.unfold(this.groups[0]);
  }

  private unfold(chosen: TeamCreationFoldGroupViewLogic): void {
    for (const group of this.groups) group.setUnfolded(group === chosen);
    // Runs after the groups have switched, so that the layout sees the final state of their
    // contents.
    Layout.updateTree(this.viewData.require('Groups'));
  }
}
