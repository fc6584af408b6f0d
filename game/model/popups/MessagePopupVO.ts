/** The general dialog. Its texts are shown as they are: the opener looks them up. */
export class MessagePopupVO {
  title = '';
  text = '';
  buttonText = 'OK';
  /** A list is sent name by name, without the body. */
  okNotification: string | readonly string[] | undefined;
  okNotificationBody: unknown;
  hasSecondButton = false;
  secondaryButtonText = '';
  secondaryNotification: string | undefined;
  seconadryNotificationBody: unknown;
  hasCloseButton = false;
  closeButtonNotification: string | undefined;
  /** The confirm button is red: what it does cannot be undone. */
  destructive = false;
  /** The confirm button leaves the popup open. */
  persistent = false;
  /** Off: the popup goes over the canvas, and so over a loading overlay that is already there. */
  addToCanvas = true;
  /** Takes the place of every open popup instead of queuing, and nothing covers it. Its button must reload. */
  urgent = false;

  constructor(fields: Partial<MessagePopupVO> = {}) {
    Object.assign(this, fields);
  }
}
