/*
 * Shows one competition's cup with its label, claim button, flag and emblem. The constructor
 * copies the state it needs, fills the node once and then poses it. From then on only the waiting
 * flag and the claim button change: the reveal plays its clip and ends in setSeen, which clears
 * the flag and poses the trophy again. setSeen can also be called directly to skip the reveal.
 */
import { Animation } from '#engine/animation/Animation';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { MatchType } from '#game/constants/contest/MatchType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { LobbyPlayerSeasonTrophyVO } from '#game/model/lobby/vo/LobbyPlayerSeasonTrophyVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { inTurn, playClip, run } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';
import { trophyPicture } from '#game/view/vl/trophy/places';

const ANIMATION_NAME = 'ShelfTrophyAppear';

/** A competition's place on a shelf. Its lamp is lit once it holds a trophy that the player has seen. */
export class LobbyPlayerTrophyViewLogic extends ViewLogic {
  static readonly CLICKED = 'clicked';

  readonly type: MatchType;

  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly claimButton = this.viewData.require('UIContent/Button');
  /** Shows under the cup until that has faded in. */
  private readonly silhouette = new ResourceLoader(this.viewData.require('AnimationContent'));
  private readonly emblem = new TeamAvatarViewLogic(this.viewData.require('UIContent/Details/TeamAvatar'));
  /**
   * The trophy counts as seen only when the clip has ended, so isNew stays true while it plays.
   */
  private readonly reveal = inTurn(
    playClip(this.animation, ANIMATION_NAME),
    run(() => this.setSeen()),
  );
  /**
   * Tested against null, so a place of 0 would still count as a trophy.
   */
  private readonly isPlaced: boolean;
  private isWaiting: boolean;

  constructor(trophy: LobbyPlayerSeasonTrophyVO) {
    super(BundleAssetsLoader.instantiate(AssetsNames.SEASON_TROPHY));
    this.type = trophy.type;
    this.isPlaced = trophy.place !== null;
    this.isWaiting = trophy.isNew;
    this.dispatchOnTap(this.claimButton, LobbyPlayerTrophyViewLogic.CLICKED);
    this.fill(trophy);
    // Needs the type and both flags, which is why it comes after they are set.
    this.pose();
  }

  get isNew(): boolean {
    return this.isWaiting;
  }

  setClaimed(): void {
    this.claimButton.active = false;
  }

  setSeen(): void {
    this.isWaiting = false;
    this.pose();
  }

  playRelealAnimation(): void {
    // Stopped first, so that a second call starts the reveal from its beginning.
    this.reveal.stop();
    this.reveal.play();
  }

  private fill({ type, place, title, hasReward, region, teamAvatar }: LobbyPlayerSeasonTrophyVO): void {
    const cup = this.viewData.require('AnimationContent');
    // The cup and its glow take the same picture, chosen by competition and place.
    new ResourceLoader(cup.require('Cup'), cup.require('Glow')).loadResource(trophyPicture(type, place));
    setLabel(this.viewData, 'Label', title);
    this.claimButton.active = hasReward;

    const details = this.viewData.require('UIContent/Details');
    new CountryFlagViewLogic(details.require('FlagContent/Flag')).loadFlag(region);
    this.emblem.setData(teamAvatar);
    // The details show with a flag or an emblem, the separator only between both. With a region
    // and no team, the flag stands alone without a separator.
    details.active = Boolean(region || teamAvatar);
    details.require('FlagContent').active = Boolean(region);
    details.require('Separator').active = Boolean(region && teamAvatar);
  }

  /** A new trophy waits in the first pose of its reveal; any other stands in the last. */
  private pose(): void {
    AnimationUtils.prepareComplexAnimator(this.animation, this.isWaiting, ANIMATION_NAME);
    // With null for the place it loads the competition's picture without a place. Once the trophy
    // has been seen, undefined clears it.
    this.silhouette.loadResource(this.isWaiting ? trophyPicture(this.type, null) : undefined);
    for (const name of ['Lamp', 'Shine']) this.viewData.require(name).active = this.isPlaced;
    // A new trophy with a place has both Lamp and LampOff on; when it has been seen, LampOff goes
    // and the lamp shows lit. An empty place keeps only LampOff.
    this.viewData.require('LampOff').active = this.isWaiting || !this.isPlaced;
  }
}
