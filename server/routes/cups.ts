/*
 * Shows the cups to a player. The national cup is a single bracket, picked by the region of the
 * player's championship; the three others have group tables followed by a play-off, and share one
 * pair of routes. A cup that has no bracket, or that the script has closed, is refused.
 */
import { MatchType } from '#game/constants/contest/MatchType';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import type { GroupPlayoffJson } from '#game/model/network/wire/cup';
import { bracketAnswer, tableAnswer } from '../answers/competitions';
import { get, lookUp, type Route, Service } from '../http/Route';
import { Refusal } from '../Refusal';
import type { GroupCup } from '../world/season/competitions';

export const cupRoutes = [
  get(Service.GAME, '/nationalCup/room', ({ world, me }) => {
    // A team that came too late for the draw still follows the cup of its country.
    const region = world.draw.placeOf(me, MatchType.NATIONAL_CHAMPIONSHIP)?.name;
    // A player without a place in the championship has an undefined region, which matches no room
    // and so ends in the refusal below.
    const bracket = world.calendar.rooms(MatchType.NATIONAL_CUP).find(({ name }) => name === region);
    if (!bracket || world.script.closedCups.has(MatchType.NATIONAL_CUP)) {
      throw new Refusal('There is no national cup', NetworkCodes.NATIONAL_CUP_IS_NOT_AVAILABLE);
    }
    return bracketAnswer(world, bracket);
  }),

  ...groupCupRoutes('/cup', MatchType.CUP),
  ...groupCupRoutes('/winnersCup', MatchType.WINNERS_CUP),
  ...groupCupRoutes('/worldCup', MatchType.WORLD_CUP),
];

/**
 * Makes the two routes of one cup: "/cup" gives "/cup/room" for the first view and "/cup/group"
 * for another table by name.
 */
function groupCupRoutes(path: string, cup: GroupCup): Route[] {
  return [
    get(Service.GAME, `${path}/room`, ({ world, me }): GroupPlayoffJson => {
      const own = world.draw.placeOf(me, cup);
      const groups = world.calendar.rooms(cup, 'table');
      // Takes the first bracket; an empty list leaves `playOff` undefined.
      const [playOff] = world.calendar.rooms(cup, 'bracket');
      if (!playOff || world.script.closedCups.has(cup)) throw new Refusal('This cup is not being played');
      // Names all the groups but sends one table, to keep the rest for `/group`. A player who is
      // in none is shown the first.
      return {
        availableGroups: groups.map(({ name }) => name),
        myGroup: own?.name,
        groups: [tableAnswer(world, own ?? groups[0])],
        playoff: bracketAnswer(world, playOff),
      };
    }),

    lookUp(Service.GAME, `${path}/group`, ({ world, body }) => {
      const wanted = body.text('name');
      const group = world.calendar.rooms(cup, 'table').find(({ name }) => name === wanted);
      if (!group) throw new Refusal('No such group');
      return tableAnswer(world, group);
    }),
  ];
}
