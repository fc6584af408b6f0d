/*
 * Team chat and a player's own news are read and acted on here. News items go through one
 * converter before they leave, and claims are handed to the world's news rules. A claim that
 * brings an action also touches the turn id that guards minigame picks.
 */
import type { ChatMessageJson } from '#game/model/network/wire/chat';
import type { NewsMessageJson } from '#game/model/network/wire/news';
import { get, lookUp, post, Service } from '../http/Route';
import type { NewsItem, Person } from '../world/State';

export const messageRoutes = [
  // The room that the body names is not consulted: a player reads the chat of the own team, or none.
  lookUp(Service.CHAT, '/getMessages', ({ world, me }): ChatMessageJson[] => world.teams.of(me)?.chat ?? []),

  get(Service.GAME, '/news/getAllMessages', ({ me }) => me.account.news.map((item) => newsAnswer(item, me))),

  lookUp(Service.GAME, '/news/getMessage', ({ world, me, body }) =>
    newsAnswer(world.news.get(me, body.text('messageId')), me),
  ),

  post(Service.GAME, '/news/markSeen', ({ world, me }) => world.news.markSeen(me)),

  post(Service.GAME, '/news/claimMessage', ({ world, me, body, requestId }) => {
    const claim = world.news.claim(me, body.text('messageId'), body.optionalText('matchId'));
    // From here on, picks whose request id sorts before this one are refused. It follows the
    // claim, so a claim that throws leaves the former turn id standing.
    if (claim.action) me.account.turnId = requestId;
    return claim;
  }),

  post(Service.GAME, '/news/sendCaptainMessage', ({ world, me, body }) =>
    world.news.addressTeam(me, body.text('text')),
  ),
];

/**
 * An item need not have a sender: its sender fields are then undefined, and premiumUntil falls
 * back to 0.
 */
function newsAnswer(
  { id, type, time, sender, reward, action, multiplier, text, claimed, seen }: NewsItem,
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
