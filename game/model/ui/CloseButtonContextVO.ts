import type { UIContext } from './UIProxy';

/** A screen's claim on the shared back button: what a tap sends, and in which UI context the button shows. */
export class CloseButtonContextVO {
  constructor(
    readonly notification: string,
    readonly context: UIContext = null,
  ) {}
}
