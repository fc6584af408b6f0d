/*
 * Draws one row of the chat and keeps its own copy of the message behind it. `setData` is the full
 * redraw, used for the first drawing, for a repeated message and for a changed name or face. It
 * fills the labels, then picks bubble and text, then the side, then the markers, and lays the tree
 * out last. `setOnline` and `updateCaptainId` change one flag in the copy and redraw only the
 * markers.
 */
import type { TextKey } from '#assets/i18n/tables';
import type { Node } from '#engine/core/Node';
import type { Color } from '#engine/math/Color';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { ChatSystemMessage } from '#game/constants/chat/ChatSystemMessage';
import type { LobbyChatMessageVO } from '#game/model/chat/vo/LobbyChatMessageVO';
import type { LobbyChatUsernameUpdatedVO } from '#game/model/chat/vo/LobbyChatUsernameUpdatedVO';
import { I18n } from '#game/utils/I18n';
import { isSameId } from '#game/utils/isSameId';
import { TimeParser } from '#game/utils/TimeParser';
import { Colors } from '#game/view/Colors';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { setLabel } from '#game/view/vl/label/setLabel';
import { DynamicScrollItemViewLogic } from '#game/view/vl/scroll/DynamicScrollItemViewLogic';

/**
 * `paint` uses these numbers as sprite indices on the `Body` node, so they have to keep step with
 * the order of the sprites there.
 */
enum Bubble {
  THEIRS = 0,
  MINE = 1,
  CAPTAIN = 2,
  SYSTEM = 3,
  MINE_AS_CAPTAIN = 4,
}

const { LABEL_GREEN, LABEL_RED } = Colors;

/**
 * The map is partial: a system message whose type has no entry gets no icon and an empty text.
 * `icon` is a sprite index on `SystemIcon`, and leaving and both kinds of kick share number 1.
 */
const SYSTEM_LINES: Partial<Record<ChatSystemMessage, { key: TextKey; color: Color; icon: number }>> = {
  [ChatSystemMessage.USER_JOINED_CHAT]: { key: 'chat.systemPlayerJoined', color: LABEL_GREEN, icon: 0 },
  [ChatSystemMessage.USER_LEFT_CHAT]: { key: 'chat.systemPlayerLeft', color: LABEL_RED, icon: 1 },
  [ChatSystemMessage.NEW_CAPTAIN]: { key: 'chat.systemPlayerPromotedToCaptain', color: LABEL_GREEN, icon: 2 },
  [ChatSystemMessage.USER_KICKED]: { key: 'chat.systemPlayerKicked', color: LABEL_RED, icon: 1 },
  [ChatSystemMessage.USER_KICK_DUE_TO_INACTIVITY]: {
    key: 'chat.systemPlayerKickedInactive',
    color: LABEL_RED,
    icon: 1,
  },
};

/**
 * Both boxes carry the same keys, so that assigning one fully undoes the other when a row is
 * redrawn.
 */
const PLAIN_TEXT_BOX = { x: 0, width: 800 };
const TEXT_BOX_BESIDE_ICON = { x: 50, width: 720 };

/** One message of the chat, a player's or the system's. */
export class LobbyChatMessageViewLogic extends DynamicScrollItemViewLogic {
  /**
   * Taken once, as a string, because the screen uses it as the key of its map. `setData` leaves it
   * alone, so a row must only be given data of the same message.
   */
  readonly id: string;

  private readonly sender = this.viewData.require('Sender');
  private readonly header = this.viewData.require('Header');
  private readonly body = this.viewData.require('Body');
  private readonly picture = new AvatarLoader(
    this.sender.require('Avatar/Mask/Sprite'),
    this.sender.require('Avatar/Premium'),
  );
  /** What changes sides in the player's own messages, with its place in those of others. */
  private readonly mirrored = new Map([...this.sender.children, this.body].map((node) => [node, node.x]));

  constructor(
    node: Node,
    private message: LobbyChatMessageVO,
  ) {
    super(node);
    this.id = String(message.messageId);
    // This has to follow `super`, because the node fields that `setData` uses are filled in right
    // after it returns.
    this.setData(message);
  }

  get senderId(): string {
    return this.message.senderId;
  }

  get time(): number {
    return this.message.time;
  }

  get isSystemMessage(): boolean {
    return this.message.isSystem;
  }

  setData(message: LobbyChatMessageVO): void {
    // The copy is needed because `setOnline` and `updateCaptainId` write into the message, and the
    // caller's object must not change with it.
    this.message = { ...message };
    setLabel(this.header, 'NameLabel', message.username);
    setLabel(this.header, 'TimeLabel', TimeParser.parseToLocaleTimestamp(message.time));
    this.picture.load(message.avatar);
    this.updateBody();
    this.updateSide();
    this.updateMarkers();
    // The layout comes last, when texts, icon and markers are all in their new state.
    Layout.updateTree(this.viewData);
  }

  updateData({ username, avatar }: LobbyChatUsernameUpdatedVO): void {
    // The spread starts from the row's own copy, so online and captain flags set since the message
    // arrived survive. Going through `setData` also rewrites a system line that contains the name.
    this.setData({ ...this.message, username, avatar });
  }

  /** A chained message goes on under the name and face of the one before it. */
  setChained(isChained: boolean): void {
    this.sender.active = this.header.active = !isChained;
  }

  setOnline(isOnline: boolean): void {
    this.message.isPlayerOnline = isOnline;
    this.updateMarkers();
  }

  /** A special message keeps its look until it is drawn again. */
  updateCaptainId(captainId: string | undefined): void {
    // The flag stays in the copy, so a later full redraw, for example after a change of name,
    // picks the bubble by the new captain.
    this.message.isPlayerCaptain = isSameId(this.senderId, captainId);
    this.updateMarkers();
  }

  private updateBody(): void {
    const { isSystem, systemMessageType, isSpecial, isPlayerCaptain, isMyMessage, text, username } = this.message;
    const line = systemMessageType ? SYSTEM_LINES[systemMessageType] : undefined;
    const icon = this.body.require('Sign/SystemIcon');
    icon.active = line !== undefined;
    if (line) icon.requireComponent(MultiSpriteComponent).selectedSprite = line.icon;
    Object.assign(this.body.require('Label'), line ? TEXT_BOX_BESIDE_ICON : PLAIN_TEXT_BOX);

    // The order matters: a system message is drawn as such whatever its other flags say. The
    // captain's look needs both flags, so a special message from a player who is not captain gets
    // the plain bubble, 1 if it is the reader's own and 0 if not.
    if (isSystem) {
      this.paint(Bubble.SYSTEM, line ? I18n.get(line.key, { username }) : '', line?.color);
    } else if (isSpecial && isPlayerCaptain) {
      this.paint(isMyMessage ? Bubble.MINE_AS_CAPTAIN : Bubble.CAPTAIN, text, Colors.LABEL_CAPTAIN_GREEN);
    } else {
      this.paint(isMyMessage ? Bubble.MINE : Bubble.THEIRS, text);
    }
  }

  /**
   * The default colour also applies when `undefined` is passed, as for a system line without an
   * entry. The colour is set on every call, so none is left over from the drawing before.
   */
  private paint(bubble: Bubble, text: string, color = Colors.LABEL_NORMAL): void {
    this.body.requireComponent(MultiSpriteComponent).selectedSprite = bubble;
    setLabel(this.body, 'Label', text).node.color = color;
  }

  private updateSide(): void {
    const { isMyMessage, isSystem } = this.message;
    // Both edges are written each time, so a row that changes sides lets go of the edge it held
    // before.
    const edges = isMyMessage ? { left: undefined, right: 0 } : { right: undefined, left: 0 };
    Object.assign(this.viewData.requireComponent(Widget), edges);
    const isMirrored = isMyMessage && !isSystem;
    // The place is worked out from the stored x and not from the current one, so repeated calls do
    // not flip a node back and forth. A node stored at -300 stands at 300 in the player's own
    // message, however often it is drawn.
    for (const [node, x] of this.mirrored) node.x = isMirrored ? -x : x;
    this.header.requireComponent(Layout).rightToLeft = isMirrored;
  }

  private updateMarkers(): void {
    this.sender.require('OnlineMarker').active = this.message.isPlayerOnline;
    this.header.require('CaptainMarker').active = this.message.isPlayerCaptain;
  }
}
