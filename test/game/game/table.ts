/*
 * Gives the turn tests a common start: a seat in a quiet match with chosen balances, plus the
 * contest model and the controller's view. Both lookups ask the shared facade at the moment of the
 * call, so they need an assembled game.
 */
import { facade } from '#engine/framework/Facade';
import type { GoodsType } from '#game/constants/score/GoodsType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameControllerMediator } from '#game/view/mediators/game/GameControllerMediator';
import type { GameControllerViewLogic } from '#game/view/vl/game/GameControllerViewLogic';
import { enterQuietMatch } from '#test/support/match';
import type { Table } from '#test/support/minigame';

export const contests = (): ContestProxy => facade.retrieveProxy(ContestProxy);

export function gameScreen(): GameControllerViewLogic {
  const mediator = facade.retrieveMediator(GameControllerMediator);
  if (!mediator) throw new Error('The lobby is not shown');
  return mediator.viewLogic;
}

/** A new guest with these balances in his first match, in which nobody else moves. */
export async function sitDown(...balances: [GoodsType, number][]): Promise<Table> {
  const table = await enterQuietMatch(({ switches }) => {
    for (const balance of balances) switches.setBalance(...balance);
  });
  // Entering the match sends notifications too; dropping them lets a test count from zero.
  table.recorder.clear();
  return table;
}
