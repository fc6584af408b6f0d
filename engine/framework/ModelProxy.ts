import { Notifier } from './Notifier';

/** A named model object. It sends notifications but never listens to any. */
export class ModelProxy extends Notifier {
  constructor(readonly proxyName: string) {
    super();
  }

  onRegister(): void {}

  onRemove(): void {}
}
