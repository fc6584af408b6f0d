/*
 * Names the notifications that update the score display and its counters, and types the bodies of
 * six of them. Amounts travel as `GoodsRewardVO` or, for goods added through an icon, as
 * `GoodsIncrementVO`.
 */
import type { GoodsIncrementVO } from '#game/model/score/vo/GoodsIncrementVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { ScoreViewVO } from '#game/model/score/vo/ScoreViewVO';

export const ScoreNotifications = {
  UPDATE_VIEW_SCORE: 'updateViewScore',
  HANDLE_GET_SCORE_RESPONSE: 'handleGetScoreResponse',
  BACK_BUTTON_CLICKED: 'scoreBackButtonClicked',
  STAMINA_SCORE_UPDATED: 'scoreStaminaUpdated',
  UPDATE_SCORE_MEDIATOR: 'updateScoreMediator',
  SET_VISIBLE: 'scoreSetVisible',
  ADD_GOODS_VIA_ICON: 'updateGoodsViaIcon',
  UPDATE_COUNTER: 'scoreUpdateCounter',
  SET_BUTTON_ACTIVE: 'scoreSetButtonActive',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * The response is an array of goods and may be empty, while UPDATE_COUNTER below carries a
     * single one.
     */
    [ScoreNotifications.HANDLE_GET_SCORE_RESPONSE]: GoodsRewardVO[];
    [ScoreNotifications.UPDATE_SCORE_MEDIATOR]: ScoreViewVO;
    [ScoreNotifications.SET_VISIBLE]: boolean;
    [ScoreNotifications.ADD_GOODS_VIA_ICON]: GoodsIncrementVO;
    [ScoreNotifications.UPDATE_COUNTER]: GoodsRewardVO;
    [ScoreNotifications.SET_BUTTON_ACTIVE]: boolean;
  }
}
