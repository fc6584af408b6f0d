/*
 * Turns the inventory into a scenario of remote picture loads and reports completion from that
 * scenario's last step, so a sequence that contains this action waits for the pictures.
 */
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ModelAction } from '#game/model/actions/ModelAction';
import { call, runScenario } from '#game/model/actions/steps';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { createLoadInventoryActions } from './createLoadInventoryActions';

/** Loads the season's pictures of every golden skin in the inventory, expired ones included. */
export class LoadInventoryAssetsModelAction extends ModelAction {
  override execute(): void {
    const inventory = this.facade.retrieveProxy(PlayerProxy).getInventory();
    // With nothing to load, the action completes at once and no scenario starts.
    if (inventory.length === 0) {
      this.makeCompleteCallback();
      return;
    }
    const season = this.facade.retrieveProxy(SeasonProxy).createSeasonString();
    const { version } = this.facade.retrieveProxy(GoldenBootProxy);
    // The steps of each item form a nested list, empty for an item without pictures. The closing
    // call is what completes this action; without it the surrounding sequence would never move on.
    runScenario({
      name: ScenarioNames.LOAD_SKINS_SCENARIO,
      steps: [
        inventory.map(({ id }) => createLoadInventoryActions(id, season, version)),
        call(() => this.makeCompleteCallback()),
      ],
    });
  }
}
