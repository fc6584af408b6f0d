/*
 * Passes a list of features from its own response to the FeatureProxy, the same setter that the
 * game configuration fills from its feature field.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import type { FeatureVO } from '#game/model/feature/vo/FeatureVO';

export class HandleFeatureLevelsResponseCommand extends SimpleCommand<FeatureVO[]> {
  execute({ body }: Notification<FeatureVO[]>): void {
    this.facade.retrieveProxy(FeatureProxy).setFeatureData(body);
  }
}
