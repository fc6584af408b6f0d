/*
 * Opens the match info window from the lobby and reads its two pages, the rules and the rewards,
 * as the player would see them. The first test sends the click notification itself for one
 * competition after another and closes the window after each, so a window that stayed open would
 * spoil the next round. The second changes the league's data before it presses the real button,
 * then reads the rules that are left.
 */
import { describe, expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { playFor, until } from '#test/support/backend';
import { tap } from '#test/support/engine';
import { enterQuietLobby, press, requireShown, textAt, textIn } from '#test/support/road';
import { isAllowed } from '#test/support/scene';

const linesOf = (page: string) => requireShown(`${page}/ScrollView/Mask/Content`).children;
const rules = () => linesOf('RulesPage').map((line) => textIn(line, 'Label'));
const isOpen = () => facade.hasMediator(MediatorNames.MATCH_INFO_WINDOW);

async function open(type: MatchType): Promise<void> {
  facade.sendNotification(LobbySceneNotifications.MatchScreen.MATCH_INFO_CLICKED, type);
  await until(() => isOpen() && isAllowed());
}

async function close(): Promise<void> {
  // The second tap meets a window that is already on its way out, and must not keep it from
  // leaving within the limit.
  tap(requireShown('Content/CloseBigButton'));
  tap(requireShown('Content/CloseButton'));
  await until(() => !isOpen(), 1000);
}

describe('the rules window', () => {
  it('tells the rules and the rewards of each competition', async () => {
    await enterQuietLobby();
    for (const [type, count, kind] of [
      [MatchType.NATIONAL_CHAMPIONSHIP, 5, 'all-play-all'],
      [MatchType.CUP, 3, '2 stages'],
      [MatchType.WINNERS_CUP, 3, '2 stages'],
      [MatchType.WORLD_CUP, 2, '2 stages'],
      [MatchType.NATIONAL_CUP, 3, 'play-off type'],
      [MatchType.LEAGUE, 6, 'all-play-all'],
    ] as const) {
      await open(type);
      expect([rules().length, rules()[0]]).toEqual([count, expect.stringContaining(kind)]);
      expect(rules().at(-1)).toMatch(/^Top \d+ teams .* for \w+ \w+\.$/);
      // The pages do not go round: a step left from the first stays at 01, and the second step
      // right stays at 02.
      tap(requireShown('PageSwitch/LeftButton'));
      expect(textAt('PageSwitch/PageLabel')).toBe('01 / 02');
      tap(requireShown('PageSwitch/RightButton'));
      tap(requireShown('PageSwitch/RightButton'));
      expect(textAt('PageSwitch/PageLabel')).toBe('02 / 02');
      const places = linesOf('RewardsPage').map((line) => [
        textIn(line, 'PlaceLabel'),
        line.require('Trophy').active,
        line.require('Winner').active,
      ]);
      expect(places).toEqual([
        ['1st PLACE', true, true],
        ['2nd PLACE', true, false],
        ['3rd PLACE', true, false],
        ...(kind === 'all-play-all' ? [['4th - 6 PLACES', false, false]] : []),
      ]);
      await close();
    }
  });

  it('leaves out a rule whose number is missing, and takes no close tap while it appears', async () => {
    await enterQuietLobby();
    const league = facade.retrieveProxy(FeatureProxy).getFeatureByMatchType(MatchType.LEAGUE);
    // Zero and undefined both count as missing. After the two opening lines, only the promotion of
    // 3 teams may still give a rule.
    Object.assign(league ?? {}, { promotion: 3, demotion: 0, pointsPerDraw: undefined, topPlaces: undefined });
    await press('Content/League/InfoButton');
    await until(isOpen);
    await playFor(150);
    // This tap comes 150 ms after the window is there. Had it counted, no rules would be left to
    // read 2000 ms later.
    tap(requireShown('Content/CloseBigButton'));
    await playFor(2000);
    expect(rules().slice(2)).toEqual(['Top 3 teams are promoted to the higher division.']);
  });
});
