import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { GoldenBootSeasonVO } from '#game/model/goldenBoot/vo/GoldenBootSeasonVO';

export class HandleGoldenBootSeasonResponseCommand extends SimpleCommand<GoldenBootSeasonVO> {
  execute({ body: season }: Notification<GoldenBootSeasonVO>): void {
    this.facade.retrieveProxy(GoldenBootProxy).setSeasonInfo(season);
  }
}
