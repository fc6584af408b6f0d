/**
 * Names the scenario start, view creation and two clicks of the sale window.
 */
export const SaleWindowNotifications = {
  CREATE_VIEW: 'saleWindowCreateView',
  START_SCENARIO: 'saleWindowStartScenario',
  BUY_CLICKED: 'saleWindowBuyClicked',
  CLOSE_CLICKED: 'saleWindowCloseClicked',
} as const;
