import type { ChatMessageJson } from '#game/model/network/wire/chat';
import type { NewsMessageJson } from '#game/model/network/wire/news';
import { get, lookUp, post, Service } from '../http/Route';
import type { NewsItem, Person } from '../world/State';
import type { World } from '../world/World';

export const messageRoutes = [
  // The room that the body names is not consulted: a player reads the chat of the own team, or none.
  lookUp(Service.CHAT, '/getMessages', ({ world, me }): ChatMessageJson[] => world.teams.of(me)?.chat ?? []),

  get(Service.GAME, '/news/getAllMessages', ({ world, me }) =>
    me.account.news.map((item) => newsAnswer(world, item, me)),
  ),

  lookUp(Service.GAME, '/news/getMessage', ({ world, me, body }) =>
    newsAnswer(world, world.news.get(me, body.text('messageId')), me),
  ),

  post(Service.GAME, '/news/markSeen', ({ world, me }) => world.news.markSeen(me)),

  post(Service.GAME, '/news/claimMessage', ({ world, me, body, requestId }) => {
    const claim = world.news.claim(me, body.text('messageId'), body.optionalText('matchId'));
    if (claim.action) me.account.turnId = requestId;
    return claim;
  }),

  post(Service.GAME, '/news/sendCaptainMessage', ({ world, me, body }) =>
    world.news.addressTeam(me, body.text('text')),
  ),
];

/** The sender comes as he is now, since a newcomer's first news is older than his name. One who has gone stays as he was. */
function newsAnswer(world: World, item: NewsItem, owner: Person): NewsMessageJson {
  const { id, type, time, reward, action, multiplier, text, claimed, seen } = item;
  const sender = world.players.find(item.sender?.id) ?? item.sender;
  return {
    messageId: id,
    userId: owner.id,
    timestamp: time,
    type,
    reward,
    action,
    multiplier,
    message: text,
    senderId: sender?.id,
    senderNickname: sender?.name,
    senderAvatar: sender?.avatarUrl,
    senderAvatarId: sender?.avatarId,
    premiumUntil: sender?.premiumUntil ?? 0,
    claimed,
    seen,
  };
}
