import { Notifier } from './Notifier';

/** A named model object. It sends notifications but never listens to any. */
export class ModelProxy extends Notifier {
  constructor(readonly proxyName: string) {
    super();
  }

  onRegister(): void {}

  onRemove(): void {}

  /** The application starts over. What was under way is dropped here; what is known stays until it is fetched again. */
  onReload(): void {}
}
