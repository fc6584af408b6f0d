/*
 * Fills the gaps in a season answer with defaults and stores the result in GoldenBootProxy.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import type { GoldenBootSeasonVO } from '#game/model/goldenBoot/vo/GoldenBootSeasonVO';

/** What an answer without data stands for. */
const NO_SEASON: GoldenBootSeasonVO = { passActive: false, seasonId: 0, refillBonus: 0, version: '', steps: [] };

export class HandleGoldenBootSeasonResponseCommand extends SimpleCommand<Partial<GoldenBootSeasonVO>> {
  execute({ body: season }: Notification<Partial<GoldenBootSeasonVO>>): void {
    // Later fields win: an answer of { seasonId: 4 } keeps 4 and takes passActive false and no
    // steps from the defaults. A missing body spreads to nothing, which leaves NO_SEASON's values.
    this.facade.retrieveProxy(GoldenBootProxy).setSeasonInfo({ ...NO_SEASON, ...season });
  }
}
