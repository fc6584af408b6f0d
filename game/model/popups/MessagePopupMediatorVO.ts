/** What the buttons of a message popup send. */
export interface MessagePopupMediatorVO {
  readonly okNotification: string | readonly string[] | undefined;
  readonly okBody: unknown;
  readonly secondaryNotification: string | undefined;
  readonly secondaryBody: unknown;
  readonly closeNotification: string | undefined;
  readonly persistent: boolean;
  readonly urgent: boolean;
}
