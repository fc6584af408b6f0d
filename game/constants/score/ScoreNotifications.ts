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
