/*
 * Shows a cup's title, picture, countdown, round and status, and runs the dropdown in which a
 * group is chosen. `setData` stores the data that the countdown, the list of groups and the
 * own-group emblem read later, so it comes before the other calls. Opening the dropdown builds one
 * entry per group on pooled nodes; collapsing it returns them. A tap on an entry only raises
 * `GROUP_SELECTED`: the header changes when its owner calls `setCurrentGroup`, which also
 * collapses the list.
 */
import type { Node } from '#engine/core/Node';
import type { Rect } from '#engine/math/geometry';
import { Layout } from '#engine/ui/Layout';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { convertComplexToMain, MatchType } from '#game/constants/contest/MatchType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { tiesInRound } from '#game/model/cup/dayTexts';
import type { GroupHeaderViewVO } from '#game/model/cup/vo/GroupHeaderViewVO';
import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { NodePool } from '#game/utils/NodePool';
import { TimeUtils } from '#game/utils/TimeUtils';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { recycle } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';
import { GroupDropdownViewLogic } from './GroupDropdownViewLogic';

/** With more groups than this, the dropdown scrolls. */
const MAX_PLAIN_GROUPS = 10;
/**
 * Given to the dropdown by hand when it scrolls, since its own layout is then off.
 */
const SCROLL_HEIGHT = 1000;
/** In the order of the pictures. */
const PICTURED_CUPS = [MatchType.CUP, MatchType.WINNERS_CUP, MatchType.WORLD_CUP];

/** The cup's name, the time to its end, the play-off's round, and the choice of the group. */
export class GroupPlayOffHeaderViewLogic extends ViewLogic {
  /**
   * Carries the name of the tapped group.
   */
  static readonly GROUP_SELECTED = eventName<string>('groupSelected');
  static readonly DROPDOWN_OPENED = 'dropdownOpened';

  private readonly details = this.viewData.require('HeadInfoContainer');
  readonly groupsButton = this.details.require('GroupsButtonDropdown');

  private readonly dropdown = this.groupsButton.require('DropdownContent');
  private readonly scroll = this.groupsButton.require('ScrollView');
  private readonly emblem = new TeamAvatarViewLogic(this.groupsButton.require('GroupContainer/YourTeamIcon'));
  private readonly pool = new NodePool(BundleAssetsLoader.requirePrefab(AssetsNames.GROUP_DROPDOWN));
  private data: GroupHeaderViewVO | undefined;
  /** None while the dropdown is closed. */
  private entries: GroupDropdownViewLogic[] | undefined;

  /**
   * The tap is registered here and not in `registerListeners`, which runs before `groupsButton` is
   * initialised.
   */
  constructor(node: Node) {
    super(node);
    this.onTap(this.groupsButton.require('GroupContainer'), this.toggleDropdown);
  }

  get type(): MatchType | undefined {
    return this.data?.type;
  }

  get dropdownActive(): boolean {
    return this.entries !== undefined;
  }

  /**
   * The data is stored first because `timerTick` reads it from the field.
   */
  setData(data: GroupHeaderViewVO): void {
    this.data = data;
    this.timerTick();
    this.details.active = data.tournamentIsAvailable;
    setLabel(this.viewData, 'TitleLabel', data.title);
    setLabel(this.details, 'PlayoffRound/Label', roundText(data));
    this.showStatus(data);
    this.emblem.setData(data.teamAvatar);
    // A type without a picture gives -1, which becomes 0, the picture of `CUP`; `WORLD_CUP` gives
    // 2.
    const picture = Math.max(PICTURED_CUPS.indexOf(convertComplexToMain(data.type)), 0);
    this.viewData.requireComponent(MultiSpriteComponent, 'CupIcon').selectedSprite = picture;
  }

  setCurrentGroup(name: string | undefined): void {
    // The emblem shows only for the player's own group, and only if there is a team avatar.
    this.emblem.viewData.active = !!this.emblemOf(name);
    setLabel(
      this.groupsButton,
      'GroupContainer/GroupLabel',
      I18n.get('popup.groupPlayoffScreen.groupLabel', { value: name }),
    );
    this.collapseGroupDropdown();
  }

  /**
   * Does nothing before `setData`. Each unit is taken from the remainder of the larger one:
   * 93,780,000 ms gives 1 day, then 2 hours from the remaining 7,380,000, then 3 minutes from the
   * last 180,000. At zero both the timer and the round box are hidden.
   */
  timerTick(): void {
    if (!this.data) return;
    const { MS_PER_DAY, MS_PER_HOUR, MS_PER_MINUTE } = TimeUtils;
    const left = TimeUtils.timeUntil(this.data.timerEnd);
    for (const box of ['Timer', 'PlayoffRound']) this.details.require(box).active = left > 0;
    setLabel(this.details, 'Timer/TimerDays', Math.floor(left / MS_PER_DAY));
    setLabel(this.details, 'Timer/TimerHours', Math.floor((left % MS_PER_DAY) / MS_PER_HOUR));
    setLabel(this.details, 'Timer/TimerMinutes', Math.floor((left % MS_PER_HOUR) / MS_PER_MINUTE));
  }

  /**
   * Ten groups go straight into the dropdown, eleven into the scroll view. Call it only while
   * closed, because `entries` is replaced without returning the earlier nodes to the pool. With no
   * groups `entries` is an empty array, so `dropdownActive` is still true.
   */
  openGroupDropdown(): void {
    const groups = this.data?.availableGroup ?? [];
    const scrolls = groups.length > MAX_PLAIN_GROUPS;
    this.dropdown.active = groups.length > 0;
    this.scroll.active = scrolls;
    this.dropdown.requireComponent(Layout).enabled = !scrolls;
    if (scrolls) this.dropdown.height = SCROLL_HEIGHT;
    const list = scrolls ? this.scroll.require('Mask/Content') : this.dropdown;
    this.entries = groups.map((name) => this.addEntry(name, list));
    // Laid out at once, because listeners of `DROPDOWN_OPENED` may measure the dropdown straight
    // after this.
    list.requireComponent(Layout).updateLayout();
  }

  /**
   * May be called while closed: there are then no entries to recycle. Recycling frees each entry's
   * listeners and taps before its node goes back to the pool.
   */
  collapseGroupDropdown(): void {
    this.dropdown.active = false;
    this.scroll.active = false;
    for (const entry of this.entries ?? []) recycle(entry, this.pool);
    this.entries = undefined;
  }

  /**
   * Boxes in world space, read anew at each call; ask after opening, when the dropdown has its
   * size.
   */
  getDropdownZone(): Rect[] {
    return [this.dropdown.worldBox, this.groupsButton.worldBox];
  }

  /** In place of the countdown, before the cup has begun and after it is over. */
  private showStatus(data: GroupHeaderViewVO): void {
    // Visible as "coming soon" before the cup is available and as "completed" once it is over. In
    // between the label is still written, but hidden.
    const status = this.viewData.require('Status');
    const hasBegun = data.tournamentIsAvailable;
    status.active = !hasBegun || isOver(data);
    setLabel(status, 'Label', I18n.get(`scene.lobby.tournament.${hasBegun ? 'completed' : 'comingSoon'}`));
  }

  private emblemOf(group: string | undefined): TeamAvatarViewVO | undefined {
    return group === this.data?.myGroup ? this.data?.teamAvatar : undefined;
  }

  private addEntry(name: string, list: Node): GroupDropdownViewLogic {
    // The node may be reused but the view is new, so the listener below holds this entry's own
    // name.
    const entry = new GroupDropdownViewLogic(this.pool.get());
    entry.setData(name, this.emblemOf(name));
    entry.addEventListener(GroupDropdownViewLogic.CLICKED, () =>
      this.dispatchEvent(new Event(GroupPlayOffHeaderViewLogic.GROUP_SELECTED, name)),
    );
    list.addChild(entry.viewData);
    return entry;
  }

  private toggleDropdown(): void {
    if (this.dropdownActive) {
      this.collapseGroupDropdown();
      return;
    }
    this.openGroupDropdown();
    // Raised after the list is built, so that a listener can measure it. Collapsing raises no
    // event.
    this.dispatchEvent(new Event(GroupPlayOffHeaderViewLogic.DROPDOWN_OPENED));
  }
}

/** Before the play-off is drawn there is no time to count down either. */
function isOver({ playoffRound, playoffRoundsTotal, timerEnd }: GroupHeaderViewVO): boolean {
  // All three must hold: a play-off exists, no round is current, and the timer has run out.
  return playoffRoundsTotal > 0 && playoffRound < 0 && timerEnd <= TimeUtils.currentTime();
}

/**
 * Rounds count from 0. With 4 rounds, 0 to 2 show the number of ties from `tiesInRound`, while 3
 * shows the final, as does a negative round.
 */
function roundText({ playoffRound: round, playoffRoundsTotal: count }: GroupHeaderViewVO): string {
  if (round < 0 || round >= count - 1) return I18n.get('scene.lobby.tournament.final');
  return I18n.get('popup.groupPlayoffScreen.currentRound', { value: 1, total: tiesInRound(round, count) });
}
