/*
 * Takes in a newly announced quick match: the payload is parsed, the match is stored, the match
 * screen is refreshed and the room is joined for both teams.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { QuickMatchResponseParser } from '#game/model/network/parsers/quickMatch/QuickMatchResponseParser';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';

type Payload = ServerEvents['contestQuickMatchAnnouncement'];

export class HandleQuickMatchNewAnnouncementCommand extends SimpleCommand<Payload> {
  execute({ body: { matchInfo } }: Notification<Payload>): void {
    const match = new QuickMatchResponseParser().parseMatch(matchInfo);
    // An announcement that does not parse, or that comes while the feature is unavailable, changes
    // nothing and joins no room.
    if (!match || !this.facade.retrieveProxy(FeatureProxy).isFeatureAvailable(FeatureType.QUICK_MATCH)) return;
    // The match is stored before the screen is told to update, so it is already there to be read.
    this.facade.retrieveProxy(QuickMatchProxy).addMatch(match);
    this.sendNotification(LobbySceneNotifications.MatchScreen.UPDATE);
    this.facade.retrieveProxy(ContestProxy).joinQuickMatchRoom(null, [match.teamL, match.teamR]);
  }
}
