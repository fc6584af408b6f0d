/*
 * Holds the news messages, decides which rewards can be claimed and builds the rows for the
 * screen. A whole feed replaces the list through `setMessages`, while single messages are appended
 * through `pushMessage`. Both keep an id from being held twice when it is already in the list, and
 * both count on the newest message standing last.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { isSameId } from '#game/utils/isSameId';
import type { LobbyNewsMessageVO } from './vo/LobbyNewsMessageVO';
import type { NewsMessageVO } from './vo/NewsMessageVO';

/** The player's news feed, oldest first. */
export class NewsProxy extends ModelProxy {
  static readonly NAME = ProxyNames.NEWS;

  private messages: NewsMessageVO[] = [];

  constructor() {
    super(NewsProxy.NAME);
  }

  getMessages(): readonly NewsMessageVO[] {
    return this.messages;
  }

  /** A claim or a newer message may have overtaken the feed on its way, and stays. */
  setMessages(feed: NewsMessageVO[]): void {
    // For an empty feed the limit is infinity, so held messages are dropped. With a feed ending at
    // 20 and held messages at 10, 20 and 30 that it lacks, those at 20 and 30 stay.
    const newest = feed.at(-1)?.timestamp ?? Number.POSITIVE_INFINITY;
    const later = this.messages.filter(
      ({ messageId, timestamp }) =>
        timestamp >= newest && !feed.some((message) => isSameId(message.messageId, messageId)),
    );
    // Must run before the list is replaced, because `getMessage` still has to find the old copies.
    // It only ever turns the flag on, in the feed's own objects.
    for (const message of feed) message.claimed ||= Boolean(this.getMessage(message.messageId)?.claimed);
    this.messages = [...feed, ...later];
  }

  getMessage(id: string | number): NewsMessageVO | undefined {
    return this.messages.find(({ messageId }) => isSameId(messageId, id));
  }

  hasMessage(id: string | number): boolean {
    return this.getMessage(id) !== undefined;
  }

  /** False for a message that is held already. */
  pushMessage(message: NewsMessageVO): boolean {
    if (this.hasMessage(message.messageId)) return false;
    // Goes to the end without sorting, so the order holds only if messages arrive in order of
    // time.
    this.messages.push(message);
    return true;
  }

  getNewMessagesCount(): number {
    return this.messages.filter(({ seen }) => !seen).length;
  }

  markSeen(): void {
    for (const message of this.messages) message.seen = true;
  }

  canClaimMessageReward({ claimed, reward, action }: NewsMessageVO): boolean {
    // The check against null lets an action with the value 0 count. Goods worth 0 give nothing to
    // claim.
    return !claimed && ((reward?.value ?? 0) > 0 || action != null);
  }

  createMessageView(message: NewsMessageVO): LobbyNewsMessageVO {
    const { claimed, messageId, action, multiplier, type, seen } = message;
    // A join request takes its button from the team's state rather than from a reward. A missed
    // gate shot shows the loss of one shield instead of the message's own reward.
    return {
      avatar: message.senderAvatar,
      buttonAvailable:
        type === NewsMessageType.CAPTAIN_JOIN_REQUEST
          ? this.facade.retrieveProxy(TeamProxy).teamRequestAvailable()
          : this.canClaimMessageReward(message),
      claimed,
      messageId,
      reward: type === NewsMessageType.GATE_SHOT_MISS ? { type: GoodsType.SHIELD, value: -1 } : message.reward,
      text: message.message,
      action,
      multiplier,
      time: message.timestamp,
      type,
      username: message.senderNickname,
      seen,
    };
  }
}
