/*
 * Takes a level-up from a server response into the models: the rewards are queued in LevelProxy,
 * the level and its experience bounds go to PlayerProxy and the energy to StaminaProxy. It opens
 * no window; CheckLevelUpCommand finds the pending level-up later.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';

/**
 * Looked up by the exact level reached, so levels other than 2 and 5 report nothing, and neither
 * does a jump from 4 to 6.
 */
const FUNNEL_EVENTS: Partial<Record<number, string>> = {
  2: MonitoringFunnelEvent.MainGameFlow.SECOND_LEVEL_ACHIEVED,
  5: MonitoringFunnelEvent.MainGameFlow.CONVERSION_LEVEL_UP_5,
};

/** The new level counts at once; its window waits until a flow asks for it. */
export class HandleLevelUpDataCommand extends SimpleCommand<LevelUpResponseVO | null | undefined> {
  execute({ body }: Notification<LevelUpResponseVO | null | undefined>): void {
    if (!body) return;
    this.facade.retrieveProxy(LevelProxy).addLevelUp(body.rewards);
    const player = this.facade.retrieveProxy(PlayerProxy);
    player.level = body.level;
    player.levelBonus = body.levelBonus;
    player.levelStartXp = body.levelStartXp;
    player.nextLevelXp = body.nextLevelXp;
    // This already sets the energy in full, which is why StartLevelUpScenarioCommand skips it when
    // it credits the rewards.
    this.facade.retrieveProxy(StaminaProxy).setData(body.staminaData);
    const event = FUNNEL_EVENTS[body.level];
    if (event) this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, event);
  }
}
