import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { GoodsJson } from '#game/model/network/wire/goods';
import type { NewsItem, Person, Player } from './State';
import type { World } from './World';

const { NewsEvent, TeamEvent } = SocketCustomEvent;

const FEED_LENGTH = 50;

export function isClaimable({ reward, claimed }: NewsItem): boolean {
  return reward !== undefined && !claimed;
}

/** Each person's feed, oldest first. */
export class News {
  constructor(private readonly world: World) {}

  add(to: Person, type: NewsMessageType, { from, reward }: { from?: Player; reward?: GoodsJson }): void {
    const { news } = to.account;
    const id = this.world.createId('n');
    const sender = from && { id: from.id, name: from.name, avatarUrl: from.avatarUrl, avatarId: from.avatarId };
    // A full feed forgets its oldest message, but never one that still holds a reward.
    const forgettable = news.findIndex((item) => !isClaimable(item));
    if (news.length >= FEED_LENGTH && forgettable >= 0) news.splice(forgettable, 1);
    news.push({ id, type, time: this.world.now, sender, reward, claimed: false, seen: false });

    const isPresent = type === NewsMessageType.PLAYER_PRESENT;
    const event = isPresent ? TeamEvent.SERVER_TEAM_PLAYER_SENT_PRESENT : NewsEvent.SERVER_NEWS_ADDED;
    this.world.pushes.push({ players: [to.id] }, event, { newsMessageId: id });
  }
}
