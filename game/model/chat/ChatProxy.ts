import { ChatNotifications } from '#game/constants/chat/ChatNotifications';
import { CHAT_LENGTH } from '#game/constants/chat/chatLength';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { SocketStatus } from '#game/constants/network/SocketStatus';
import { ProxyNames } from '#game/constants/ProxyNames';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import type { SocketHandlers } from '#game/model/network/socket/AbstractSocketContainerProxy';
import { AbstractSocketContainerProxy } from '#game/model/network/socket/AbstractSocketContainerProxy';
import type { AbstractSocketProxy } from '#game/model/network/socket/AbstractSocketProxy';
import type { ChatMessage, JoinRoomMessage } from '#game/model/network/socket/messages';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { isSameId } from '#game/utils/isSameId';
import type { ChatMessageVO } from './vo/ChatMessageVO';
import type { LobbyChatMessageVO } from './vo/LobbyChatMessageVO';
import type { LobbyChatTeamCaptainUpdatedVO } from './vo/LobbyChatTeamCaptainUpdatedVO';

/** The messages of the team's chat room, and how many of them the player has not seen. */
export class ChatProxy extends AbstractSocketContainerProxy {
  static readonly NAME = ProxyNames.CHAT;

  /** The newest ones, oldest first. */
  private _messages: ChatMessageVO[] = [];
  private _hasErrors = false;
  private _unseenMessageCount = 0;

  constructor() {
    super(ChatProxy.NAME);
  }

  get active(): boolean {
    return this.connection.status === SocketStatus.CONNECTED && !this._hasErrors;
  }

  get unseenMessageCount(): number {
    return this._unseenMessageCount;
  }

  setHasErrors(hasErrors: boolean): void {
    this._hasErrors = hasErrors;
  }

  getMessages(): readonly ChatMessageVO[] {
    return this._messages;
  }

  /** What was pushed to this room while the history was on its way stays, behind it. */
  setMessages(history: ChatMessageVO[]): void {
    const newest = history.at(-1)?.timestamp ?? 0;
    const later = this._messages.filter(
      ({ id, room, timestamp }) =>
        timestamp >= newest && this.teams.isMyTeam(room) && !history.some((message) => isSameId(message.id, id)),
    );
    this._messages = [...history, ...later];
  }

  /** @param countUnseen false while the chat screen is open, so that the message is seen at once */
  pushMessage(message: ChatMessageVO, countUnseen = true): void {
    const length = Math.max(this._messages.length, CHAT_LENGTH);
    this._messages = [...this._messages, message].slice(-length);
    if (!this.messageCausesNotification(message)) return;
    if (countUnseen) this._unseenMessageCount++;
    else this.setLastSeenMessageId(message.id);
  }

  /** There is no local echo: the message shows when the server pushes it back. False while the link is down. */
  sendChatMessage(text: string, isSpecial: boolean): boolean {
    if (!this.connection.isLinkUp) return false;
    const message: ChatMessage = { text, isSpecial };
    this.connection.emit(SocketCustomEvent.ChatEvent.CLIENT_SEND_CHAT_MESSAGE, message);
    return true;
  }

  /** Every system line does, also one about the player. */
  messageCausesNotification({ userId, systemMessage }: ChatMessageVO): boolean {
    return !this.user.isMe(userId) || (systemMessage ?? 0) > 0;
  }

  /** The count stays as it is when the last seen message is not in the history. */
  updateUnseenMessageCount(): void {
    const lastSeenId = this.getLastSeenMessageId();
    const lastSeen = this._messages.find(({ id }) => isSameId(id, lastSeenId));
    if (!lastSeen) return;
    this._unseenMessageCount = this._messages.filter(
      (message) => message.timestamp > lastSeen.timestamp && this.messageCausesNotification(message),
    ).length;
  }

  markMessagesSeen(): void {
    const newest = this._messages.at(-1);
    if (newest) this.setLastSeenMessageId(newest.id);
    this._unseenMessageCount = 0;
  }

  getLastSeenMessageId(): string | null {
    return this.facade.retrieveProxy(LocalStorageProxy).get(LocalStorageKey.LAST_CHAT_MESSAGE_ID);
  }

  setLastSeenMessageId(id: string | number): void {
    this.facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.LAST_CHAT_MESSAGE_ID, id);
  }

  /** A member is shown as he is now, a former one as he was when he wrote. */
  createMessageView(message: ChatMessageVO): LobbyChatMessageVO {
    const member = this.teams.getMyTeam()?.getPlayer(message.userId);
    return {
      messageId: message.id,
      isSystem: message.systemMessage != null,
      systemMessageType: message.systemMessage,
      senderId: message.userId,
      time: message.timestamp,
      isMyMessage: this.user.isMe(message.userId),
      avatar: member?.avatar ?? new AvatarVO(message.avatar),
      username: member?.name ?? message.nickname,
      text: message.text,
      isPlayerOnline: Boolean(member?.online),
      isPlayerCaptain: Boolean(member?.isCaptain),
      isSpecial: message.isSpecial,
    };
  }

  createChatCaptainData(): LobbyChatTeamCaptainUpdatedVO {
    return { captainId: this.teams.getMyTeam()?.getCaptainId(), isMe: this.teams.isPlayerCaptain() };
  }

  override initSocket(): void {
    super.initSocket();
    // The screen may have said that the chat is unavailable.
    this.sendNotification(LobbySceneNotifications.ChatScreen.UPDATE_CHAT);
  }

  protected get connection(): AbstractSocketProxy {
    return this.sockets.chatSocket;
  }

  protected get socketHandlers(): SocketHandlers {
    return {
      serverSendChatMessage: this.forward(ChatNotifications.HANDLE_CHAT_MESSAGE_RECEIVED),
      serverChatError: this.forward(ChatNotifications.HANDLE_CHAT_ERROR_MESSAGE),
    };
  }

  protected override joinSocketRoom(): void {
    const team = this.teams.getMyTeam();
    if (!team) return;
    const message: JoinRoomMessage = {
      roomId: team.id,
      avatar: this.user.getAvatarUrl(),
      nickname: this.user.getNickname(),
    };
    this.connection.joinRoom(SocketCustomEvent.ClientEvent.CLIENT_JOIN_ROOM, message);
  }

  private get teams(): TeamProxy {
    return this.facade.retrieveProxy(TeamProxy);
  }

  private get user(): UserProxy {
    return this.facade.retrieveProxy(UserProxy);
  }
}
