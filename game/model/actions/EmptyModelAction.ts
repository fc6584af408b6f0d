import { ModelAction } from './ModelAction';

/** Fills a place in a list that is built by a condition. */
export class EmptyModelAction extends ModelAction {
  override execute(): void {
    this.makeCompleteCallback();
  }
}
