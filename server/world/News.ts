import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { NewsClaimJson } from '#game/model/network/wire/news';
import { Refusal } from '../Refusal';
import { readMessage } from './Chat';
import { openSegment, sideOf } from './matches';
import type { Position } from './play/Pitch';
import { type Gift, isPerson, type Match, type NewsItem, type Person, type Player } from './State';
import type { World } from './World';

const { NewsEvent, TeamEvent } = SocketCustomEvent;

const FEED_LENGTH = 50;

type Content = Gift & { from?: NewsItem['sender']; text?: string };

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
  file(to: Person, type: NewsMessageType, { from, ...content }: Content): string {
    const { news } = to.account;
    const id = this.world.createId('n');
    const sender = from && {
      id: from.id,
      name: from.name,
      avatarUrl: from.avatarUrl,
      avatarId: from.avatarId,
      premiumUntil: from.premiumUntil,
    };
    // A full feed forgets its oldest message, but never one that still holds a reward.
    const forgettable = news.findIndex((item) => !isClaimable(item));
    if (news.length >= FEED_LENGTH && forgettable >= 0) news.splice(forgettable, 1);
    news.push({ id, type, time: this.world.now, sender, ...content, claimed: false, seen: false });
    return id;
  }

  /** Whoever leaves so many rewards lying would only get a longer and longer feed. */
  isFull({ account }: Person): boolean {
    return account.news.filter(isClaimable).length >= FEED_LENGTH;
  }

  get(owner: Person, messageId: string): NewsItem {
    const item = owner.account.news.find(({ id }) => id === messageId);
    if (!item) throw new Refusal('No such message');
    return item;
  }

  markSeen(owner: Person): void {
    for (const item of owner.account.news) item.seen = true;
  }

  /** The captain's word goes to every person in his team. */
  addressTeam(captain: Player, words: string): void {
    const { teams } = this.world;
    const team = teams.of(captain);
    if (team?.captainId !== captain.id) throw new Refusal('Only the captain can address the team');
    const text = readMessage(words);
    for (const member of teams.members(team).filter(isPerson)) {
      this.add(member, NewsMessageType.CAPTAIN_MESSAGE, { from: captain, text });
    }
  }

  /** Pays a gift's goods, or opens its minigame: in the match that the player is in, if that can still be played. */
  claim(owner: Person, messageId: string, currentMatchId?: string): NewsClaimJson {
    const { wallets, turns } = this.world;
    const item = this.get(owner, messageId);
    if (!isClaimable(item)) throw new Refusal('The message holds nothing to claim');
    const { reward, action, multiplier = 1 } = item;
    const position = action && this.findPosition(owner, multiplier, currentMatchId);
    item.claimed = true;
    const opened = action && position && turns.open(position, action);
    if (opened && owner.account.action) owner.account.action.giftId = messageId;
    return {
      messageId,
      messageReward: reward,
      levelUp: reward && wallets.grant(owner, reward),
      action: opened,
      matchId: position?.match.id,
      segmentId: position?.segmentId,
      ...wallets.stamina(owner),
    };
  }

  /** The whistle ends a minigame on the client. One that was a gift comes again as a new message, in place of the old shot. */
  returnUnplayedGifts(match: Match): void {
    for (const owner of this.world.accounts.all()) {
      const { action: held, news } = owner.account;
      if (held?.matchId !== match.id || !match.segments[held.segmentId].closed) continue;
      const gift = news.find(({ id }) => id === held.giftId);
      if (!gift) continue;
      held.giftId = undefined;
      held.isReturned = true;
      const { type, sender, action, multiplier } = gift;
      this.add(owner, type, { from: sender, action, multiplier });
    }
  }

  private findPosition(player: Person, stake: number, currentMatchId?: string): Position<Person> {
    const { timetable, teams, pitch } = this.world;
    const team = teams.of(player);
    if (team) timetable.plan(team);
    const current = timetable.running().find((match) => match.id === currentMatchId && sideOf(match, player));
    const match = current ?? (team && timetable.fixturesOf(team.id).at(0));
    if (!match) throw new Refusal('There is no match to play it in');
    return pitch.positionOf(player, match.id, openSegment(match), stake);
  }
}
