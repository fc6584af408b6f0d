/*
 * Fills one row of the points list with a player's avatar, team frame, name, place and score. Each
 * call writes all of them, so the same row can be given to another player.
 */
import type { UpperUIGoalPointsStatsPlayerVO } from '#game/model/matchUI/vo/UpperUIGoalPointsStatsPlayerVO';
import { NumberParser } from '#game/utils/NumberParser';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { showTeam } from './showTeam';

export class UpperUIGoalPointsStatsLineViewLogic extends ViewLogic {
  private readonly avatar = new AvatarLoader(this.viewData.require('Avatar/Sprite'), this.viewData.require('Premium'));

  setData({ avatar, name, isMyTeam, position, score }: UpperUIGoalPointsStatsPlayerVO): void {
    this.avatar.load(avatar);
    showTeam(this.viewData.require('AvatarFrame'), isMyTeam);
    setLabel(this.viewData, 'NameLabel', name);
    setLabel(this.viewData, 'PositionLabel', `${position}.`);
    // Rounded before it is formatted: 12.4 is passed on as 12 and 12.5 as 13.
    setLabel(this.viewData, 'ScoreLabel', NumberParser.parseNumber(Math.round(score)));
  }
}
