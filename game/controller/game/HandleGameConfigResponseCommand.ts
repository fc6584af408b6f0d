/*
 * Splits one configuration answer among the proxies that need it. The body is partial, so a
 * section may be missing, and the sections differ in how that is met: emojis become an empty list,
 * the team is left out, and the others are handed over even if undefined. Their setters therefore
 * have to accept undefined.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ApplicationProxy } from '#game/model/application/ApplicationProxy';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import type { GameConfigVO } from '#game/model/game/vo/GameConfigVO';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import { SocialConfigProxy } from '#game/model/social/SocialConfigProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';

/** Hands each piece of the game configuration to its holder. */
export class HandleGameConfigResponseCommand extends SimpleCommand<Partial<GameConfigVO>> {
  execute({ body: config }: Notification<Partial<GameConfigVO>>): void {
    const features = this.facade.retrieveProxy(FeatureProxy);
    features.setFeatureData(config.feature);
    features.setAvailableEmojis(config.availalbeEmojis ?? []);
    this.facade.retrieveProxy(GoProcessProxy).setMultiplierConfig(config.mutliplier);
    this.facade.retrieveProxy(PlayerProxy).setConfig(config.player);
    // Without a team section the TeamProxy is not called and keeps the configuration it has.
    if (config.team) this.facade.retrieveProxy(TeamProxy).setTeamConfig(config.team);
    this.facade.retrieveProxy(PitchProxy).setConfig(config.pitch);
    this.facade.retrieveProxy(ApplicationProxy).setMinRequiredVersion(config.minRequiredVersion);
    this.facade.retrieveProxy(SocialSharingProxy).setConfig(config.referral);
    this.facade.retrieveProxy(SocialConfigProxy).setConfig(config.social);
  }
}
