/*
 * Stores the teams that a search found, sends them out as offers, asks for the price anew and
 * hands the teams to noticeAcceptance.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { noticeAcceptance } from '#game/controller/team/catchUp';
import { createSearchOffer } from '#game/controller/team/teamOffers';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamVO } from '#game/model/team/vo/TeamVO';

/** A search also finds teams that would not take the player; their buttons are off. */
export class HandleTeamSearchResponseCommand extends SimpleCommand<TeamVO[] | null> {
  execute({ body }: Notification<TeamVO[] | null>): void {
    // A null answer becomes an empty array, so the search stays in force without hits.
    const found = body ?? [];
    this.facade.retrieveProxy(TeamProxy).setSearchSample(found);
    // A full team is unfit: with 30 of 30 members, 30 < 30 is false.
    const offers = found.map((team) => createSearchOffer(team, team.getCurrentMembers() < team.maxPlayers));
    this.sendNotification(TeamNotifications.SET_SEARCH_RESULT, offers);
    this.sendNotification(TeamNotifications.UPDATE_PRICE);
    noticeAcceptance(found);
  }
}
