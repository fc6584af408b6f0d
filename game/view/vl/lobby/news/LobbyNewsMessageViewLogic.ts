/*
 * Fills one row of the news feed from a message record: sender, text, reward button and bubble.
 * setData runs the update steps, lays the tree out and then places the button by the header's
 * width. A row may serve one message after another, so the steps also write the empty and hidden
 * cases and leave nothing of the last message behind. The seen and time getters read through to
 * the record, and a tap sends out nothing but the message id.
 */
import type { TextKey } from '#assets/i18n/tables';
import type { Point } from '#engine/math/geometry';
import { Layout } from '#engine/ui/Layout';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { LobbyNewsMessageVO } from '#game/model/news/vo/LobbyNewsMessageVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { TimeParser } from '#game/utils/TimeParser';
import { Colors } from '#game/view/Colors';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { setLabel } from '#game/view/vl/label/setLabel';
import { DynamicScrollItemViewLogic } from '#game/view/vl/scroll/DynamicScrollItemViewLogic';

/**
 * The numbers are assigned to selectedSprite on the body, so they must match the order of the
 * sprites set up there.
 */
enum Bubble {
  PLAIN = 0,
  HIGHLIGHTED = 1,
  CAPTAIN = 2,
  SYSTEM = 3,
}

/**
 * These go to selectedSprite on the reward button, and must match its sprites in the same way.
 */
enum ButtonLook {
  INACTIVE = 0,
  CLAIM = 1,
  REQUESTS = 2,
}

/**
 * Shown when a record brings no text of its own. A type that is missing here and has no text
 * either gets an empty label.
 */
const FIXED_TEXTS: Partial<Record<NewsMessageType, TextKey>> = {
  [NewsMessageType.PLAYER_PRESENT]: 'scene.lobby.news.message.present',
  [NewsMessageType.SYSTEM_PRESENT]: 'scene.lobby.news.message.present',
  [NewsMessageType.GATE_SHOT_GOAL]: 'scene.lobby.news.message.gateShotGoal',
  [NewsMessageType.GATE_SHOT_MISS]: 'scene.lobby.news.message.gateShotMiss',
  [NewsMessageType.REFERRAL_REWARD]: 'scene.lobby.news.message.referralReward',
  [NewsMessageType.OPPONENT_LOST_DUEL]: 'scene.lobby.news.message.opponentLostDuel',
  [NewsMessageType.OPPONENT_WON_DUEL]: 'scene.lobby.news.message.opponentWonDuel',
  [NewsMessageType.CAPTAIN_JOIN_REQUEST]: 'scene.lobby.news.message.joinTeamRequest',
  [NewsMessageType.PLAYER_TEAM_REQUEST_ACCEPTED]: 'scene.lobby.news.message.teamRequestAccepted',
  [NewsMessageType.PLAYER_TEAM_REQUEST_REJECTED]: 'scene.lobby.news.message.teamRequestRejected',
};

/** From this width on the header would reach under the button, which then moves down. */
const HEADER_THRESHOLD = 560;
const BUTTON_DEFAULT_Y = -10;
const BUTTON_OFFSET_Y = -50;
const TEXT_WIDTH = { besideButton: 550, alone: 820 };

const isFromSystem = ({ type }: LobbyNewsMessageVO) =>
  type === NewsMessageType.SYSTEM_PRESENT || type === NewsMessageType.SYSTEM_MESSAGE;
const isFromCaptain = ({ type }: LobbyNewsMessageVO) => type === NewsMessageType.CAPTAIN_MESSAGE;

/** One message of the news feed. */
export class LobbyNewsMessageViewLogic extends DynamicScrollItemViewLogic {
  static readonly BUTTON_CLICKED = eventName<string>('buttonClicked');

  id = '';

  private readonly body = this.viewData.require('Body');
  private readonly header = this.body.require('Header');
  private readonly button = this.body.require('Reward/Button');
  private readonly icon = new ResourceLoader(this.button.require('Layout/Icon'));
  private readonly picture = new AvatarLoader(
    this.viewData.require('Sender/Avatar/Mask/Sprite'),
    this.viewData.require('Sender/Avatar/Premium'),
  );
  /**
   * Read once, before updateText first recolours the label, so that a row can go back from the
   * captain's green to its normal colour.
   */
  private readonly normalTextColor = this.body.require('TextLabel').color;
  private record: LobbyNewsMessageVO | undefined;

  /**
   * A row that has not had a record yet counts as unseen, and its time as 0.
   */
  get seen(): boolean {
    return Boolean(this.record?.seen);
  }

  get time(): number {
    return this.record?.time ?? 0;
  }

  get flyingIconSource(): Point {
    return this.icon.getNode().worldPosition;
  }

  /** The row keeps the very record, and marks it seen when it leaves the list. */
  setData(record: LobbyNewsMessageVO): void {
    this.record = record;
    // Kept as a string because the click event carries a string.
    this.id = String(record.messageId);
    this.updateSender(record);
    this.updateText(record);
    this.updateReward(record);
    this.updateButton(record);
    this.updateBubble(record);
    Layout.updateTree(this.viewData);
    // Read after the layout update, since the texts set above can change the header's width. At
    // 559 the button stays at -10, and from 560 on it goes to -50.
    this.button.y = this.header.width < HEADER_THRESHOLD ? BUTTON_DEFAULT_Y : BUTTON_OFFSET_Y;
  }

  setSeen(isSeen: boolean): void {
    if (!this.record) return;
    // This changes the shared record, so the mark outlasts the row and is still there when the
    // message is next shown. The bubble depends on it and is therefore chosen again.
    this.record.seen = isSeen;
    this.updateBubble(this.record);
  }

  protected override registerListeners(): void {
    this.onTap('Body/Reward/Button', this.onButtonClicked);
  }

  private updateSender(record: LobbyNewsMessageVO): void {
    const name = this.header.require('NameLabel');
    if (isFromSystem(record)) {
      setLabel(this.header, 'NameLabel', I18n.get('scene.lobby.news.systemName'));
      name.color = Colors.LABEL_LIGHT_BLUE;
      this.picture.loadBuiltIn(AssetsNames.SYSTEM_AVATAR);
    } else {
      setLabel(this.header, 'NameLabel', record.username ?? '');
      name.color = isFromCaptain(record) ? Colors.LABEL_CAPTAIN_GREEN : Colors.LABEL_NORMAL;
      this.picture.load(record.avatar);
    }
    this.header.require('CaptainMarker').active = isFromCaptain(record);
    setLabel(this.header, 'TimeLabel', TimeParser.parseToLocaleTimestamp(record.time));
  }

  private updateText(record: LobbyNewsMessageVO): void {
    const key = FIXED_TEXTS[record.type];
    const ownText = setLabel(this.body, 'TextLabel', record.text ?? '').node;
    // Only null and undefined count as no text. An empty string keeps this label in view and the
    // fixed one hidden.
    ownText.active = record.text != null;
    ownText.color = isFromCaptain(record) ? Colors.LABEL_CAPTAIN_TEXT_GREEN : this.normalTextColor;
    setLabel(this.body, 'FixedLabel', key ? I18n.get(key) : '').node.active = !ownText.active;
  }

  private updateReward({ reward, action, multiplier = 1, type }: LobbyNewsMessageVO): void {
    // The reward goes first: a record with both a reward and an action shows the reward's value
    // and icon.
    if (reward) {
      this.showReward(reward.value, AssetsNames.getPresentSmallGoodsIcon(reward.type));
    } else if (action != null) {
      // With a multiplier of 3 the label reads x3 and the small icon is the one for 3, while the
      // large icon passed as the fallback is the one for 1. A record without a multiplier counts
      // as 1.
      const icon = AssetsNames.getPresentSmallActionIcon(action, multiplier);
      this.showReward(`x${multiplier}`, icon, AssetsNames.getPresentLargeActionIcon(action, 1));
    } else {
      // Without a gift there is no icon. A join request gets a worded button, and other types an
      // empty label on a button that updateButton hides unless it is available.
      const isRequest = type === NewsMessageType.CAPTAIN_JOIN_REQUEST;
      this.showReward(isRequest ? I18n.get('scene.lobby.news.messageRequestsButton') : '');
    }
  }

  private showReward(text: string | number, icon?: string, fallbackIcon?: string): void {
    setLabel(this.button, 'Layout/Label', text);
    // A row used before may still hold the last message's icon, so the node is hidden when there
    // is none to show.
    this.icon.getNode().active = icon !== undefined;
    this.icon.setDefaultUrl(fallbackIcon);
    this.icon.loadResource(icon);
  }

  private updateButton({ reward, action, buttonAvailable }: LobbyNewsMessageVO): void {
    // A gift keeps its button in view even when it is not available; the button then has the
    // inactive look and does not react. A message without a gift has a button only while it is
    // available.
    const hasGift = reward != null || action != null;
    const activeLook = hasGift ? ButtonLook.CLAIM : ButtonLook.REQUESTS;
    this.button.active = hasGift || buttonAvailable;
    // Has to follow the line above, which decides whether there is a button: the text gets a width
    // of 550 beside it and 820 without it.
    this.body.require('TextLabel').width = this.button.active ? TEXT_WIDTH.besideButton : TEXT_WIDTH.alone;
    this.button.requireComponent(MultiSpriteComponent).selectedSprite = buttonAvailable
      ? activeLook
      : ButtonLook.INACTIVE;
    this.button.requireComponent(ButtonAnimatedComponent).interactable = buttonAvailable;
  }

  private updateBubble(record: LobbyNewsMessageVO): void {
    this.body.requireComponent(MultiSpriteComponent).selectedSprite = bubbleOf(record);
  }

  private onButtonClicked(): void {
    // The record is asked again here, apart from the button's own interactable flag, and a row
    // without a record sends nothing.
    if (this.record?.buttonAvailable) this.dispatchEvent(new Event(LobbyNewsMessageViewLogic.BUTTON_CLICKED, this.id));
  }
}

/**
 * The sender decides before the state does, so captain and system messages keep their bubble
 * whether seen or not. For the rest, a seen message with an unclaimed reward of 50 is highlighted,
 * and turns plain once claimed is set.
 */
function bubbleOf(record: LobbyNewsMessageVO): Bubble {
  if (isFromCaptain(record)) return Bubble.CAPTAIN;
  if (isFromSystem(record)) return Bubble.SYSTEM;
  // A reward worth 0 does not count as a gift here, but an action does whatever its multiplier.
  const holdsGift = !record.claimed && ((record.reward?.value ?? 0) > 0 || record.action != null);
  return !record.seen || holdsGift ? Bubble.HIGHLIGHTED : Bubble.PLAIN;
}
