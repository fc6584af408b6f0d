/*
 * Fills a window with a trophy, the season, league and region it was won in, the team and the
 * rewards. `setData` spreads one value object over labels, image loaders and two lasting child
 * views. The reward list also answers where a flying icon starts, so that question concerns the
 * rewards last set.
 */
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { TrophyRewardWindowVO } from '#game/model/trophy/vo/TrophyRewardWindowVO';
import { I18n } from '#game/utils/I18n';
import { ResourceLoader } from '../../ResourceLoader';
import { CountryFlagViewLogic } from '../flags/CountryFlagViewLogic';
import { setLabel } from '../label/setLabel';
import { RewardListViewLogic } from '../rewards/RewardListViewLogic';
import { LeagueIconLoader } from '../team/LeagueIconLoader';
import { TeamAvatarViewLogic } from '../team/TeamAvatarViewLogic';
import { AbstractWindowAnimatedUIViewLogic } from '../ui/AbstractWindowAnimatedUIViewLogic';
import { placeText, trophyPicture } from './places';

export class TrophyRewardWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly OK_CLICKED = 'okClicked';

  private readonly content = this.viewData.require('Content');
  /**
   * The emblem and the reward list are kept for the life of the window, the latter because
   * `getFlyingIconSource` needs it after `setData` has returned.
   */
  private readonly emblem = new TeamAvatarViewLogic(this.content.require('Team/Emblem/TeamAvatar'));
  private readonly rewards = new RewardListViewLogic(this.content.require('Rewards'));

  setData({ title, type, place, season, league, region, teamAvatar, teamName, rewards }: TrophyRewardWindowVO): void {
    setLabel(this.content, 'TitleLabel', title);
    setLabel(this.content, 'Season/SeasonLabel', I18n.get('popup.trophyReward.season', { value: season }));
    // Places 1 to 3 have texts of their own: place 2 uses the key `popup.trophyReward.place_2`,
    // while place 5 uses `popup.trophyReward.place_n` with 5 as its value.
    setLabel(this.content, 'PlaceLabel', placeText('trophyReward', place));
    setLabel(this.content, 'Team/NameLabel', teamName);
    // This loader and the two below are made anew on every call and not kept, as nothing else in
    // the window uses them.
    new LeagueIconLoader(this.content.require('Season/LeagueIcon')).loadLeague(league);
    new CountryFlagViewLogic(this.content.require('Season/Flag')).loadFlag(region);
    // The picture follows the same rule as the text: any place beyond 3 asks for the icon of place
    // 0.
    new ResourceLoader(this.content.require('Trophy')).loadResource(trophyPicture(type, place));
    this.emblem.setData(teamAvatar);
    this.rewards.setData(rewards);
  }

  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return this.rewards.getFlyingIconSource(type);
  }

  protected override registerListeners(): void {
    this.dispatchAndLockOnTap('Content/OkButton', TrophyRewardWindowViewLogic.OK_CLICKED);
  }
}
