import type { SlotActionType } from '#game/constants/game/SlotActionType';
import type { DuelMinigameInfoVO } from '#game/model/minigame/duel/vo/DuelMinigameInfoVO';
import type { GateShotInfoVO } from '#game/model/minigame/gateShot/vo/GateShotInfoVO';
import type { PassMinigameInfoVO } from '#game/model/minigame/pass/vo/PassMinigameInfoVO';
import type { PresentInfoVO } from '#game/model/minigame/present/vo/PresentInfoVO';

/** What a turn leads to. Only the block that belongs to the type is set. */
export interface GoActionVO {
  type: SlotActionType;
  presentInfo: PresentInfoVO[] | null;
  gateShotInfo: GateShotInfoVO | null;
  passInfo: PassMinigameInfoVO | null;
  duelInfo: DuelMinigameInfoVO | null;
}
