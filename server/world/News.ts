import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { Gift, NewsItem, Person, Player } from './State';
import type { World } from './World';

const { NewsEvent, TeamEvent } = SocketCustomEvent;

const FEED_LENGTH = 50;

type Content = Gift & { from?: Player };

export function isClaimable({ reward, action, claimed }: NewsItem): boolean {
  return (reward !== undefined || action !== undefined) && !claimed;
}

/** Each person's feed, oldest first. */
export class News {
  constructor(private readonly world: World) {}

  /** Files a message and tells its receiver. */
  add(to: Person, type: NewsMessageType, content: Content): void {
    const isPresent = type === NewsMessageType.PLAYER_PRESENT;
    const event = isPresent ? TeamEvent.SERVER_TEAM_PLAYER_SENT_PRESENT : NewsEvent.SERVER_NEWS_ADDED;
    this.world.pushes.push({ players: [to.id] }, event, { newsMessageId: this.file(to, type, content) });
  }

  /** For a message that an event of its own announces. Returns its id. */
  file(to: Person, type: NewsMessageType, { from, ...gift }: Content): string {
    const { news } = to.account;
    const id = this.world.createId('n');
    const sender = from && { id: from.id, name: from.name, avatarUrl: from.avatarUrl, avatarId: from.avatarId };
    // A full feed forgets its oldest message, but never one that still holds a reward.
    const forgettable = news.findIndex((item) => !isClaimable(item));
    if (news.length >= FEED_LENGTH && forgettable >= 0) news.splice(forgettable, 1);
    news.push({ id, type, time: this.world.now, sender, ...gift, claimed: false, seen: false });
    return id;
  }
}
