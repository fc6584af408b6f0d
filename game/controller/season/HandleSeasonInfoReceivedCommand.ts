/*
 * Spreads one season answer over the proxies that keep its parts: season, transfer windows and
 * trophies. It stores and sends nothing, so redrawing is up to whoever asked, as the refresh steps
 * of HandleSeasonEndedCommand do.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import type { GetSeasonResponseVO } from '#game/model/season/vo/GetSeasonResponseVO';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';

export class HandleSeasonInfoReceivedCommand extends SimpleCommand<GetSeasonResponseVO | null> {
  execute({ body: season }: Notification<GetSeasonResponseVO | null>): void {
    // Without a season, the proxies keep what they had.
    if (!season) return;
    this.facade.retrieveProxy(SeasonProxy).setSeasonInfo(season.createInfo());
    this.facade.retrieveProxy(TransferWindowProxy).setData(season.transferWindows);
    const trophies = this.facade.retrieveProxy(TrophyProxy);
    trophies.setTrophies(season.trophies);
    trophies.setGoals(season.seasonGoals);
    trophies.setRewardConfig(season.rewardConfig);
  }
}
