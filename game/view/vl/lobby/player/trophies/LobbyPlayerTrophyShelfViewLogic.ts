/*
 * Creates its own node from a bundle asset and fills it with one season's data. Each setData
 * throws the old trophies away and builds new ones, spaced, scaled and sorted to fit the cabinet.
 * Afterwards the shelf finds trophies by type to mark them claimed, and passes reveal and seen
 * calls only to those that are still new. Claim taps go up with season and type.
 */
import { Layout } from '#engine/ui/Layout';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MatchType } from '#game/constants/contest/MatchType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { LobbyPlayerClaimTrophyVO } from '#game/model/lobby/vo/LobbyPlayerClaimTrophyVO';
import type { LobbyPlayerSeasonTrophyVO } from '#game/model/lobby/vo/LobbyPlayerSeasonTrophyVO';
import type { LobbyPlayerTrophyShelfVO } from '#game/model/lobby/vo/LobbyPlayerTrophyShelfVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { setLabel } from '#game/view/vl/label/setLabel';
import { DynamicScrollItemViewLogic } from '#game/view/vl/scroll/DynamicScrollItemViewLogic';
import { LeagueIconLoader } from '#game/view/vl/team/LeagueIconLoader';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';
import { LobbyPlayerTrophyViewLogic } from './LobbyPlayerTrophyViewLogic';

/** A competition that is not listed stands before them all. */
const TROPHY_SEQUENCE = [
  MatchType.LEAGUE,
  MatchType.WINNERS_CUP,
  MatchType.CUP,
  MatchType.NATIONAL_CUP,
  MatchType.NATIONAL_CHAMPIONSHIP,
];
/**
 * With the map below, fuller rows take about the same width: 4 at 260 make 1040, 5 at 210 make
 * 1050, 6 at 180 make 1080.
 */
const DEFAULT_LAYOUT_SPACING = 260;
/** By the number of trophies. */
const LAYOUT_SPACING_MAP: Partial<Record<number, number>> = { 5: 210, 6: 180 };

/** One season: its number, the team and goals of that time, and a row of trophies. */
export class LobbyPlayerTrophyShelfViewLogic extends DynamicScrollItemViewLogic {
  static readonly TROPHY_CLICKED = eventName<LobbyPlayerClaimTrophyVO>('trophyClicked');

  private readonly row = this.viewData.requireComponent(Layout, 'Layout');
  private readonly leagueIcon = new LeagueIconLoader(this.viewData.require('TopLayout/League/LeagueIcon'));
  private readonly emblem = new TeamAvatarViewLogic(this.viewData.require('TopLayout/StatsBack/TeamAvatar'));
  private trophies: LobbyPlayerTrophyViewLogic[] = [];
  /**
   * Stays 0 until setData has run.
   */
  private seasonId = 0;

  constructor() {
    super(BundleAssetsLoader.instantiate(AssetsNames.SEASON_TROPHY_SHELF));
  }

  get id(): number {
    return this.seasonId;
  }

  get season(): number {
    return this.seasonId;
  }

  setData({ seasonId, league, goals, teamAvatar, trophies }: LobbyPlayerTrophyShelfVO): void {
    // Set before the trophies are built, because addTrophy copies it into the claim data.
    this.seasonId = seasonId;
    setLabel(this.viewData, 'TopLayout/SeasonLabel', I18n.get('scene.lobby.trophy.season', { value: seasonId }));
    // No goals are shown as a dash, not as 0.
    setLabel(this.viewData, 'TopLayout/StatsBack/Label', goals > 0 ? goals : '-');
    this.leagueIcon.loadLeague(league);
    this.emblem.setData(teamAvatar);

    // The view logics are freed first, while their nodes still exist; the row is emptied after
    // that.
    for (const trophy of this.trophies) trophy.free();
    this.row.node.destroyAllChildren();
    this.row.spacingX = LAYOUT_SPACING_MAP[trophies.length] ?? DEFAULT_LAYOUT_SPACING;
    const cabinetWidth = this.viewData.require('Cabinet').width;
    // Only ever shrinks. Six trophies need 6 * 180 = 1080, so a cabinet 900 wide gives a scale of
    // about 0.83. With no trophies the division gives Infinity and the scale stays 1.
    this.row.node.scale = Math.min(1, cabinetWidth / (this.row.spacingX * trophies.length));
    // Sorted as a copy, since sort works in place and would reorder the caller's data. Nodes are
    // added in the sorted order.
    this.trophies = [...trophies]
      .sort((a, b) => TROPHY_SEQUENCE.indexOf(a.type) - TROPHY_SEQUENCE.indexOf(b.type))
      .map((trophy) => this.addTrophy(trophy));
  }

  setTrophyClaimed(type: MatchType): void {
    // Does nothing when this season has no trophy of that type.
    this.trophies.find((trophy) => trophy.type === type)?.setClaimed();
  }

  playRevealAnimation(): void {
    for (const trophy of this.trophies) if (trophy.isNew) trophy.playRelealAnimation();
  }

  setTrophySeen(): void {
    for (const trophy of this.trophies) if (trophy.isNew) trophy.setSeen();
  }

  private addTrophy(data: LobbyPlayerSeasonTrophyVO): LobbyPlayerTrophyViewLogic {
    const trophy = new LobbyPlayerTrophyViewLogic(data);
    // Made once per trophy, so a tap reports the season the trophy was built for.
    const claim = { season: this.seasonId, type: data.type };
    trophy.addEventListener(LobbyPlayerTrophyViewLogic.CLICKED, () =>
      this.dispatchEvent(new Event(LobbyPlayerTrophyShelfViewLogic.TROPHY_CLICKED, claim)),
    );
    this.row.node.addChild(trophy.viewData);
    return trophy;
  }
}
