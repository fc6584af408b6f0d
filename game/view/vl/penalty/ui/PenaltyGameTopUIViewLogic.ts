/*
 * Shows the two players above the field and a row of dots that records the rounds. setData builds
 * a neutral dot for each round, and each result then colours the next one. The colour is the only
 * record of progress, so results have to arrive in the order of play.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { PenaltyTopUIVO } from '#game/model/penalty/vo/PenaltyStartGameVO';
import { NodePool } from '#game/utils/NodePool';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { PenaltyGamePlayerUIViewLogic } from './PenaltyGamePlayerUIViewLogic';

/**
 * The values are sprite indexes of the dot prefab, so their order must match its sprites.
 */
enum Dot {
  NEUTRAL,
  WON,
  LOST,
}

/** Both players, and a dot for each round. */
export class PenaltyGameTopUIViewLogic extends ViewLogic {
  private readonly myPlayer = new PenaltyGamePlayerUIViewLogic(this.viewData.require('MyPlayer'));
  private readonly opponent = new PenaltyGamePlayerUIViewLogic(this.viewData.require('Opponent'));
  private readonly row = this.viewData.require('Shoots');
  private readonly pool = new NodePool(BundleAssetsLoader.requirePrefab(AssetsNames.PENALTY_SHOOT_DOT));
  private readonly dots: MultiSpriteComponent[] = [];

  setData({ roundCount, myPlayer, opponent }: PenaltyTopUIVO): void {
    // Takes the dots of the last game away first; otherwise they would count towards the new total
    // and keep their results.
    this.clear();
    this.myPlayer.setData(myPlayer);
    this.opponent.setData(opponent);
    while (this.dots.length < roundCount) {
      const dot = this.pool.get();
      this.row.addChild(dot);
      this.dots.push(dot.requireComponent(MultiSpriteComponent));
    }
  }

  setCurrentShootResult(won: boolean): void {
    // The first neutral dot is the current round: after two results it is the third. Once all are
    // coloured, a further result is dropped.
    const dot = this.dots.find(({ selectedSprite }) => selectedSprite === Dot.NEUTRAL);
    if (dot) dot.selectedSprite = won ? Dot.WON : Dot.LOST;
  }

  clear(): void {
    // splice(0) empties the list and returns the old dots, so the loop runs over a separate array.
    for (const dot of this.dots.splice(0)) {
      // Reset before the dot returns to the pool, as setData takes dots from there without setting
      // their sprite.
      dot.selectedSprite = Dot.NEUTRAL;
      this.pool.put(dot.node);
    }
  }
}
