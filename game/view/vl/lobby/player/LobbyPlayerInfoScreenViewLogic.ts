/*
 * Assembles the player's main page from smaller view logics and deals incoming data out to them.
 * The parts are built in field initialisers, and the constructor then turns taps and claims into
 * the page's own events. Profile data, trophy data and single claims arrive through separate
 * methods, so each can be refreshed without the others. The skill and level bonus blocks are also
 * under feature locks, which follow the features in the player's data.
 */
import type { Node } from '#engine/core/Node';
import { FeatureLockMode } from '#game/constants/feature/FeatureLockMode';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { PlayerScreenType } from '#game/constants/lobby/PlayerScreenType';
import { PlayerTabType } from '#game/constants/lobby/PlayerTabType';
import type { LobbyPlayerClaimTrophyVO } from '#game/model/lobby/vo/LobbyPlayerClaimTrophyVO';
import type { LobbyPlayerInfoVO } from '#game/model/lobby/vo/LobbyPlayerInfoVO';
import type { LobbyPlayerTrophiesVO } from '#game/model/lobby/vo/LobbyPlayerTrophiesVO';
import { FeatureLockedMultipleNodesViewLogic } from '../../feature/FeatureLockedMultipleNodesViewLogic';
import { FeatureLockedViewLogic } from '../../feature/FeatureLockedViewLogic';
import { UITabButtonViewLogic } from '../../navigation/UITabButtonViewLogic';
import { Player3DViewLogic } from '../../stadium/Player3DViewLogic';
import { AbstractLobbySubScreenViewLogic } from '../AbstractLobbySubScreenViewLogic';
import { LobbyPlayerHeaderViewLogic } from './LobbyPlayerHeaderViewLogic';
import { LobbyPlayerInfoScreenLevelBonusViewLogic } from './skills/LobbyPlayerInfoScreenLevelBonusViewLogic';
import { LobbyPlayerInfoScreenPlayerSkillViewLogic } from './skills/LobbyPlayerInfoScreenPlayerSkillViewLogic';
import { LobbyPlayerTrophyListViewLogic } from './trophies/LobbyPlayerTrophyListViewLogic';
import { LobbyPlayerTrophyShelfViewLogic } from './trophies/LobbyPlayerTrophyShelfViewLogic';

/** The player screen's main page: a header over the profile tab and the history tab. */
export class LobbyPlayerInfoScreenViewLogic extends AbstractLobbySubScreenViewLogic<PlayerScreenType> {
  static readonly EDIT_CLICKED = 'editClicked';
  static readonly INFO_CLICKED = 'infoClicked';
  static readonly SETTINGS_CLICKED = 'settingsClicked';
  static readonly REWARD_CLAIM_CLICKED = LobbyPlayerTrophyListViewLogic.REWARD_CLAIM_CLICKED;

  readonly type = PlayerScreenType.MAIN;
  /**
   * The at and tab helpers are prototype methods, so initialisers can call them as soon as super
   * has set viewData.
   */
  readonly playerSkillsController = new LobbyPlayerInfoScreenPlayerSkillViewLogic(this.at('PlayerAbilities/Skills'));
  readonly levelBonusController = new LobbyPlayerInfoScreenLevelBonusViewLogic(this.at('PlayerAbilities/LevelBonus'));
  /**
   * The paths after the type are the blocks that belong to the tab: two for the profile, one for
   * the history.
   */
  readonly profileTabButton = this.tab('TabProfile', PlayerTabType.PROFILE, 'PlayerAbilities', 'CurrentSeasonTrophy');
  readonly historyTabButton = this.tab('TabHistory', PlayerTabType.HISTORY, 'TrophyScrollView');

  private readonly header = new LobbyPlayerHeaderViewLogic(this.at('Header'));
  private readonly figure = new Player3DViewLogic(this.at('PlayerAbilities/Stage/Player')).init();
  private readonly history = new LobbyPlayerTrophyListViewLogic(this.at('TrophyScrollView'));
  /**
   * Made without a node of this page: it brings its own viewData, which the constructor hangs
   * under CurrentSeasonTrophy.
   */
  private readonly currentSeason = new LobbyPlayerTrophyShelfViewLogic();
  /**
   * Must stay below the two controllers whose viewData it uses, since fields are filled from top
   * to bottom. The info button is handed to the level bonus lock so that both are locked together.
   */
  private readonly featureLocks = [
    new FeatureLockedViewLogic(this.playerSkillsController.viewData, FeatureType.SKILL_POINTS_UI, FeatureLockMode.HIDE),
    new FeatureLockedMultipleNodesViewLogic(
      this.levelBonusController.viewData,
      FeatureType.LEVEL_BONUS_UI,
      FeatureLockMode.HIDE,
      [this.at('PlayerAbilities/Buttons/InfoButton')],
    ),
  ];

  constructor(node: Node) {
    super(node);
    const { EDIT_CLICKED, INFO_CLICKED, SETTINGS_CLICKED, REWARD_CLAIM_CLICKED } = LobbyPlayerInfoScreenViewLogic;
    this.dispatchOnTap('PlayerAbilities/Buttons/CustomizeButton', EDIT_CLICKED);
    this.dispatchOnTap('PlayerAbilities/Buttons/InfoButton', INFO_CLICKED);
    this.dispatchOnTap('Header/SettingsButton', SETTINGS_CLICKED);
    this.forward(this.history, REWARD_CLAIM_CLICKED);
    // The shelf's event is renamed on the way, so a listener gets claims from the history and from
    // the current season under one name.
    this.forward(this.currentSeason, LobbyPlayerTrophyShelfViewLogic.TROPHY_CLICKED, REWARD_CLAIM_CLICKED);
    this.at('CurrentSeasonTrophy').addChild(this.currentSeason.viewData);
  }

  setData(player: LobbyPlayerInfoVO): void {
    this.header.setData(player);
    this.figure.setData(player.teamColors);
    this.levelBonusController.setData(player.levelBonus, player.level);
    // Repeated with each new set of data, because the player's features may have changed since the
    // last one.
    for (const lock of this.featureLocks) lock.setFeatureData(player.features);
  }

  setActiveTab(tab: PlayerTabType): void {
    this.profileTabButton.setState(tab);
    this.historyTabButton.setState(tab);
    // Runs on each call, also when the profile is chosen, so the history starts at its top the
    // next time it is opened.
    this.history.scrollToTop();
  }

  /**
   * Past seasons and the current one are shown by different parts on different tabs, so the data
   * is split here.
   */
  setTrophiesData({ history, currentSeason }: LobbyPlayerTrophiesVO): void {
    this.history.setData(history);
    this.currentSeason.setData(currentSeason);
  }

  setTrophyClaimed(claim: LobbyPlayerClaimTrophyVO): void {
    this.history.setTrophyClaimed(claim);
    // The history gets each claim together with its season, but the shelf is told only the
    // trophy's type. Without this check a claim for season 4 would also mark the same type on a
    // shelf that shows season 5.
    if (claim.season === this.currentSeason.season) this.currentSeason.setTrophyClaimed(claim.type);
  }

  /** The history tab is the one in view, so only its shelves play their clips. */
  revealTrophies(): void {
    this.history.playRevealAnimation();
    // The current season's shelf belongs to the profile tab, so it is marked as seen without a
    // clip.
    this.currentSeason.setTrophySeen();
  }

  private at(path: string): Node {
    return this.viewData.require(path);
  }

  private tab(name: string, type: PlayerTabType, ...content: string[]): UITabButtonViewLogic<PlayerTabType> {
    // Paths are resolved to nodes here, so a tab can be given as many content blocks as it needs.
    return new UITabButtonViewLogic(this.at(`Tabs/${name}`), type, ...content.map((path) => this.at(path)));
  }
}
