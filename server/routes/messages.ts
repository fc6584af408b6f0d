import type { ChatMessageJson } from '#game/model/network/wire/chat';
import type { NewsMessageJson } from '#game/model/network/wire/news';
import { get, post, Service } from '../http/Route';
import { Refusal } from '../Refusal';
import type { NewsItem, Person } from '../world/State';

export const messageRoutes = [
  // The room that the body names is not consulted: a player reads the chat of the own team, or none.
  post(Service.CHAT, '/getMessages', ({ world, me }): ChatMessageJson[] => world.teams.of(me)?.chat ?? []),

  get(Service.GAME, '/news/getAllMessages', ({ me }) => me.account.news.map((item) => newsAnswer(item, me))),

  post(Service.GAME, '/news/getMessage', ({ me, body }) => {
    const messageId = body.text('messageId');
    const item = me.account.news.find(({ id }) => id === messageId);
    if (!item) throw new Refusal('No such message');
    return newsAnswer(item, me);
  }),
];

function newsAnswer(
  { id, type, time, sender, reward, action, multiplier, claimed, seen }: NewsItem,
  owner: Person,
): NewsMessageJson {
  return {
    messageId: id,
    userId: owner.id,
    timestamp: time,
    type,
    reward,
    action,
    multiplier,
    senderId: sender?.id,
    senderNickname: sender?.name,
    senderAvatar: sender?.avatarUrl,
    senderAvatarId: sender?.avatarId,
    premiumUntil: 0,
    claimed,
    seen,
  };
}
