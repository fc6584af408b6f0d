import { facade } from '#engine/framework/Facade';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { goodsTotal } from '#game/model/score/goodsTotal';
import { goodsValue } from '#game/model/score/goodsValue';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { bookBalance } from './bookBalance';

interface Claim {
  /** The energy after the claim, a level-up's included. Not every answer tells it. */
  readonly stamina?: number | null;
  readonly timeToStaminaUpdate?: number | null;
  readonly levelUp?: LevelUpResponseVO | null;
}

/**
 * Books what a claim, a turn or a minigame has brought. The counters follow when the icons land, the level-up's window
 * when it is asked for.
 */
export function creditClaim(rewards: readonly GoodsRewardVO[], { stamina, timeToStaminaUpdate, levelUp }: Claim): void {
  const score = facade.retrieveProxy(ScoreProxy);
  const refills = facade.retrieveProxy(StaminaProxy);
  const movesCountdown = timeToStaminaUpdate != null || levelUp != null;
  const mayLackRefill = stamina == null && movesCountdown && refills.isRefillDue;
  // Dealt before this claim, perhaps, the turn would bring the energy of that time back.
  const willBeOverwritten = facade.retrieveProxy(NetworkProxy).haveRequest(RequestType.GO);
  // The level-up's window pays all its rewards but the energy.
  const levelUpEnergy = goodsValue(levelUp?.rewards, GoodsType.STAMINA);
  // A refill shows at once, so it comes before the energy that icons will bring.
  if (stamina != null) bookBalance(GoodsType.STAMINA, stamina - goodsTotal(rewards, GoodsType.STAMINA) - levelUpEnergy);
  for (const { type, value } of rewards) {
    if (type === GoodsType.GOLDEN_BOOT) facade.retrieveProxy(GoldenBootProxy).bootsIncrement += value;
    if (type === GoodsType.SHIELD) facade.retrieveProxy(PlayerProxy).shields += value;
    else score.addGoods(type, value);
  }
  score.addGoods(GoodsType.STAMINA, levelUpEnergy);
  // After the energy, since the countdown runs only while that is short.
  if (timeToStaminaUpdate != null) refills.setTimeToUpdate(timeToStaminaUpdate);
  // The new countdown leads to the next refill, so nobody else would ask for this one.
  if (mayLackRefill || willBeOverwritten) facade.sendNotification(StaminaNotifications.TIMER_UPDATED, 0);
  facade.sendNotification(LevelNotifications.HANDLE_LEVEL_UP_DATA, levelUp);
}
