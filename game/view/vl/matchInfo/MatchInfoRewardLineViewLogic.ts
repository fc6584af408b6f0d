/*
 * Shows one line of the reward table: a place or a range of places, a trophy for the top places,
 * and up to two rewards. The trophy decides where the place label stands, and the number of
 * rewards decides how wide the back is.
 */
import type { MatchInfoRewardLineVO } from '#game/model/matchInfo/vo/MatchInfoRewardLineVO';
import { I18n } from '#game/utils/I18n';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { setLabel } from '#game/view/vl/label/setLabel';
import { DynamicScrollItemViewLogic } from '#game/view/vl/scroll/DynamicScrollItemViewLogic';
import { placeText, topPlace, trophyPicture } from '#game/view/vl/trophy/places';
import { MatchInfoRewardViewLogic } from './MatchInfoRewardViewLogic';

/**
 * This array and the next are read at top - 1, so the highest top place takes 0.35 and -305. Both
 * need an entry for whatever topPlace can return above 0.
 */
const TROPHY_SCALES = [0.35, 0.32, 0.28];
const PLACE_LABEL_POSITIONS = [-305, -315, -325];
const DEFAULT_PLACE_LABEL_POSITION = -405;
const BACK_WIDTH = 890;
const REWARD_NODE_OFFSET = 199;

export class MatchInfoRewardLineViewLogic extends DynamicScrollItemViewLogic {
  readonly id = undefined;

  private readonly trophy = new ResourceLoader(this.viewData.require('Trophy'));
  private readonly slots = ['Reward_1', 'Reward_2'].map(
    (name) => new MatchInfoRewardViewLogic(this.viewData.require(name)),
  );

  setData(line: MatchInfoRewardLineVO): void {
    const { matchType, place, rewards } = line;
    const node = this.viewData;
    const top = topPlace(place);
    node.require('Winner').active = place === 1;
    // One reward leaves 890 - 199 = 691 and two leave 492. The count is capped by the slots, so a
    // third reward, which has no slot, takes no more width.
    node.require('BackSplash').width = BACK_WIDTH - REWARD_NODE_OFFSET * Math.min(rewards.length, this.slots.length);
    this.trophy.getNode().active = top > 0;
    if (top > 0) {
      this.trophy.loadResource(trophyPicture(matchType, top));
      this.trophy.getNode().scale = TROPHY_SCALES[top - 1];
    }
    const label = setLabel(node, 'PlaceLabel', placesText(line));
    label.node.x = top > 0 ? PLACE_LABEL_POSITIONS[top - 1] : DEFAULT_PLACE_LABEL_POSITION;
    // Past the end of the rewards, at() gives undefined, which hides the slot. Going through the
    // slots and not the rewards also clears what an earlier line left there.
    for (const [index, slot] of this.slots.entries()) slot.setData(rewards.at(index));
  }
}

function placesText({ place, placeRange }: MatchInfoRewardLineVO): string {
  // A single place wins over a range, and a line with neither shows a dash.
  if (place) return placeText('matchInfo', place);
  return placeRange ? I18n.get('popup.matchInfo.placesRange', { place1: placeRange[0], place2: placeRange[1] }) : '-';
}
