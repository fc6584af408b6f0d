/*
 * Shows the team's chat, keeps its rows in order and within a limit, and sends what the player
 * types. Messages enter through `addMessage` or `addMessages`, and both go through
 * `createNewMessage`, which either redraws a known row or inserts a new one by time. The list and
 * `_messageMap` hold the same rows and have to change together. Updates about a player or the
 * captain go to the rows already there, and a tap on the send button leaves as an event.
 */
import type { Node } from '#engine/core/Node';
import { EditBox } from '#engine/text/EditBox';
import { Toggle } from '#engine/ui/Toggle';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { CHAT_LENGTH } from '#game/constants/chat/chatLength';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { LobbyChatMessageVO } from '#game/model/chat/vo/LobbyChatMessageVO';
import type { LobbyChatSendMessageVO } from '#game/model/chat/vo/LobbyChatSendMessageVO';
import type { LobbyChatTeamCaptainUpdatedVO } from '#game/model/chat/vo/LobbyChatTeamCaptainUpdatedVO';
import type { LobbyChatUsernameUpdatedVO } from '#game/model/chat/vo/LobbyChatUsernameUpdatedVO';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import type { UpdatePlayerOnlineVO } from '#game/model/team/vo/UpdatePlayerOnlineVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { isSameId } from '#game/utils/isSameId';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { discard } from '#game/view/vl/core/discard';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractLobbyScreenViewLogic } from '#game/view/vl/lobby/AbstractLobbyScreenViewLogic';
import { Direction, DynamicScrollContainerViewLogic } from '#game/view/vl/scroll/DynamicScrollContainerViewLogic';
import { LobbyChatMessageViewLogic } from './LobbyChatMessageViewLogic';

/** How far the list and its button stand above the screen's lower edge. The captain's toggle needs a line more. */
const MEMBER_MARGINS = { list: 240, button: 255 };
/**
 * Both values are 100 above the member's, 240 to 340 and 255 to 355, so the button keeps its
 * distance of 15 over the list's edge.
 */
const CAPTAIN_MARGINS = { list: 340, button: 355 };

/** The team's chat, newest at the bottom. Rows come and go also while it is hidden. */
export class LobbyChatScreenViewLogic extends AbstractLobbyScreenViewLogic {
  static readonly MESSAGE_SEND_CLICKED = eventName<LobbyChatSendMessageVO>('messageSending');

  readonly type = OverlayScreenType.CHAT;

  private readonly toBeginningButton = this.viewData.require('ToBeginningButton');
  private readonly list = DynamicScrollContainerViewLogic.over<LobbyChatMessageViewLogic>(
    this.viewData.require('ScrollView'),
    Direction.TOP_TO_BOTTOM,
    this.toBeginningButton,
  );
  private readonly editBox = this.viewData.requireComponent(EditBox, 'Composer/EditBox');
  private readonly sendButton = this.viewData.requireComponent(ButtonAnimatedComponent, 'Composer/SendButton');
  private readonly specialToggle = this.viewData.requireComponent(Toggle, 'SpecialToggle/CheckBox');
  /**
   * Keyed by the message id as a string. It tells a repeated message from a new one, and its size
   * decides whether the note about an empty chat shows.
   */
  private readonly _messageMap = new Map<string, LobbyChatMessageViewLogic>();
  /**
   * The number of rows that `showNewest` leaves standing. `addMessages` can raise it above
   * `CHAT_LENGTH`, but never sets it lower.
   */
  private _length = CHAT_LENGTH;
  private _enabled = true;
  private _playersOnline = 0;
  private _playersTotal = 0;

  constructor(node: Node) {
    super(node);
    this.editBox.node.on(EditBox.TEXT_CHANGED, this.updateSendButton, this);
    this.onTap(this.sendButton.node, this.onSendClicked);
    this.onTap('SpecialToggle/Label', this.flipSpecialToggle);
    // Brings the button in line with the text box before the first change of text.
    this.updateSendButton();
  }

  override setState(state: LobbySetActiveScreenVO): void {
    super.setState(state);
    // `isActive` is read after the base class has taken the new state. Rows may have been added
    // while the screen was hidden, so layout and mask are brought up to date when it opens.
    if (!this.isActive) return;
    this.list.updateLayout();
    this.list.updateMaskSize();
  }

  /** A reader who has scrolled back stays where he is, unless the message is his own. */
  addMessage(message: LobbyChatMessageVO): void {
    // A message that only redrew its row, or failed, must not move the list.
    if (!this.createNewMessage(message)) return;
    // The button back to the newest line serves as the sign that the reader has scrolled away.
    // While it shows, another player's message leaves the old rows in place as well, since only
    // `showNewest` trims the list.
    if (message.isMyMessage || !this.isActive || !this.toBeginningButton.active) this.showNewest();
    else this.list.fixScroll();
    this.list.updateLayout();
  }

  /** @param messages all that the chat keeps */
  addMessages(messages: readonly LobbyChatMessageVO[]): void {
    // The limit grows with the batch, because `showNewest` would otherwise remove rows that were
    // just added. With five messages more than `CHAT_LENGTH`, all of them stay.
    this._length = Math.max(messages.length, CHAT_LENGTH);
    // The filter does the work itself: each message is drawn here, and those that needed a new row
    // are kept.
    const added = messages.filter((message) => this.createNewMessage(message));
    if (added.length === 0) return;
    this.showNewest();
    this.list.updateLayout();
  }

  setEnabled(isEnabled: boolean): void {
    this._enabled = isEnabled;
    this.viewData.require('Unavailable').active = !isEnabled;
    // The note depends on `_enabled` too, so that a disabled chat shows only that it is
    // unavailable and not also that it is empty.
    this.updateEmptyNote();
    this.updateSendButton();
  }

  clearEditbox(): void {
    this.specialToggle.isChecked = false;
    this.editBox.string = '';
    // Called directly, so the button does not depend on whether a text set from code raises
    // `TEXT_CHANGED`.
    this.updateSendButton();
  }

  updateUsername(update: LobbyChatUsernameUpdatedVO): void {
    for (const row of this.rowsOf(update.senderId)) row.updateData(update);
  }

  setOnlinePlayers(count: number): void {
    this._playersOnline = count;
    this.updateCounter();
  }

  setTotalPlayers(count: number): void {
    this._playersTotal = count;
    this.updateCounter();
  }

  /** The counter is left to `setOnlinePlayers`: these events repeat, and also come for quick match teams. */
  setPlayerOnline({ id, online, isMyTeam }: UpdatePlayerOnlineVO): void {
    if (isMyTeam) for (const row of this.rowsOf(id)) row.setOnline(online);
  }

  setTeamCaptain({ captainId, isMe }: LobbyChatTeamCaptainUpdatedVO): void {
    // Every row gets the id, not just the new captain's, since the former captain has to lose his
    // marker.
    for (const row of this.list.items) row.updateCaptainId(captainId);
    this.viewData.require('SpecialToggle').active = isMe;
    const margins = isMe ? CAPTAIN_MARGINS : MEMBER_MARGINS;
    // The margins follow the toggle: only the captain sees it, and the list makes room for it.
    this.list.getNode().requireComponent(Widget).bottom = margins.list;
    this.toBeginningButton.requireComponent(Widget).bottom = margins.button;
  }

  /** False for a message that has its row already, which is only drawn again, and for one that cannot be drawn. */
  private createNewMessage(message: LobbyChatMessageVO): boolean {
    // The error is caught for each message, so one that cannot be drawn does not keep the rest of
    // a batch from appearing.
    try {
      const known = this._messageMap.get(String(message.messageId));
      if (known) known.setData(message);
      else this.addRow(message);
      return !known;
    } catch (error) {
      console.error(error);
      return false;
    }
  }

  /** A refresh may bring what the socket missed before the newest line. */
  private addRow(message: LobbyChatMessageVO): void {
    const row = new LobbyChatMessageViewLogic(BundleAssetsLoader.instantiate(AssetsNames.CHAT_MESSAGE_USER), message);
    // The row goes behind the last one that is not newer, which keeps equal times in order of
    // arrival. With rows at 10, 20 and 30, a message of 20 lands at place 2. One of 5 finds
    // nothing, and -1 + 1 puts it at the top.
    const place = this.list.items.findLastIndex(({ time }) => time <= message.time) + 1;
    this.list.addItemAt(row, place);
    this.chain(place);
    // The row that follows has a new neighbour above it, so its header may have to appear or go.
    // At the end of the list there is none, and `chain` does nothing.
    this.chain(place + 1);
    // The map must have the row before `updateEmptyNote` reads its size.
    this._messageMap.set(row.id, row);
    this.updateEmptyNote();
  }

  /** Nobody reads the oldest rows now, so those too many can go. */
  private showNewest(): void {
    // With a limit of 50 and 52 rows this takes the first two, and with 50 or fewer it takes none.
    // `slice` makes a copy, so removing from the list does not disturb the loop.
    for (const row of this.list.items.slice(0, -this._length)) {
      this.list.removeItem(row.id);
      this._messageMap.delete(row.id);
      discard(row);
    }
    // The row that is now first may have been chained to one just removed, and needs its name and
    // face back.
    this.chain(0);
    this.list.scrollAfterNewItem();
  }

  private chain(place: number): void {
    const [before, row] = [this.list.items[place - 1], this.list.items[place]];
    // Either place may lie outside the list, hence the optional access. A system message is never
    // chained and also breaks a chain, so the next player's message shows its header again.
    row?.setChained(!row.isSystemMessage && !before?.isSystemMessage && isSameId(before?.senderId, row.senderId));
  }

  private updateEmptyNote(): void {
    this.viewData.require('Empty').active = this._enabled && this._messageMap.size === 0;
  }

  private rowsOf(playerId: string): LobbyChatMessageViewLogic[] {
    return this.list.items.filter(({ senderId }) => isSameId(senderId, playerId));
  }

  private updateCounter(): void {
    const counts = { current: this._playersOnline, max: this._playersTotal };
    setLabel(this.viewData, 'Online/Label', I18n.get('scene.lobby.chat.playersOnline', counts));
    this.viewData.require('Online').active = true;
  }

  private updateSendButton(): void {
    // Has to be called after each change of `_enabled` or of the text, as nothing else keeps the
    // button current.
    this.sendButton.interactable = this._enabled && this.editBox.string !== '';
  }

  private flipSpecialToggle(): void {
    this.specialToggle.isChecked = !this.specialToggle.isChecked;
  }

  private onSendClicked(): void {
    // Trimming drops a text of spaces alone, which `updateSendButton` does not tell from a real
    // one.
    const text = this.editBox.string.trim();
    if (!this._enabled || text === '') return;
    const message = { text, isSpecial: this.specialToggle.isChecked };
    // The text stays in the box after the event, and goes when `clearEditbox` is called.
    this.dispatchEvent(new Event(LobbyChatScreenViewLogic.MESSAGE_SEND_CLICKED, message));
  }
}
