/*
 * Checks how the feature proxy turns the server's feature list into available features, match
 * titles and button states. Each test calls configure, which assembles a game for one platform and
 * loads the same three features. Availability follows the server's list alone, while the view made
 * from it may be locked further.
 */
import { expect, it } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { MatchType } from '#game/constants/contest/MatchType';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import type { FeatureViewVO } from '#game/model/feature/vo/FeatureViewVO';
import { I18n } from '#game/utils/I18n';
import { assembleGame } from '#test/support/game';
import { standIn } from '#test/support/standIn';

const { CUP, WORLD_CUP, ADD_FRIENDS_UI, QUICK_MATCH } = FeatureType;

function configure(platform = BuildTypePlatform.BROWSER): FeatureProxy {
  assembleGame({ settings: { platform } });
  I18n.init();
  const features = facade.retrieveProxy(FeatureProxy);
  // One feature on, one off, and one without a match type, so each filter has something to leave
  // out.
  features.setFeatureData([
    { featureType: CUP, enabled: true, matchType: MatchType.CUP, title: 'BIG_OLD_CUP', shortTitle: 'B,_O, CUP' },
    { featureType: WORLD_CUP, enabled: false, matchType: MatchType.WORLD_CUP },
    { featureType: ADD_FRIENDS_UI, enabled: true },
  ]);
  return features;
}

it('offers only what the server has sent and switched on', () => {
  const features = configure();
  // QUICK_MATCH was not sent at all, and counts as unavailable just like one that is switched off.
  expect([CUP, WORLD_CUP, QUICK_MATCH].map((type) => features.isFeatureAvailable(type))).toEqual([true, false, false]);
  expect(features.getAvailableMatchTypes()).toEqual([MatchType.CUP]);
});

it('breaks a title at its first mark, and abbreviates a short title at its first comma', () => {
  const features = configure();
  expect(features.getMatchTitle(MatchType.CUP, '\n')).toBe('BIG\nOLD_CUP');
  // From B,_O, CUP the first comma becomes a full stop and the first underscore the given space;
  // the second comma stays.
  expect(features.getMatchShortTitle(MatchType.CUP, ' ')).toBe('B. O, CUP');
  expect(features.getMatchShortTitle(MatchType.LEAGUE, ' ')).toBeNull();
});

it.each([
  [BuildTypePlatform.BROWSER, true],
  [BuildTypePlatform.IOS, false],
])('lets the tutorial and the platform (%s) lock buttons on screen only', (platform, canAddFriends) => {
  const features = configure(platform);
  // Switches the cup off in the view object it is handed. Availability must not change with it, so
  // the views may not share their state with the proxy's data.
  standIn(ProxyNames.TUTORIAL, { processFeatures: ([cup]: FeatureViewVO[]) => Object.assign(cup, { enabled: false }) });
  expect(features.createView().map(({ enabled }) => enabled)).toEqual([false, false, canAddFriends]);
  expect([CUP, ADD_FRIENDS_UI].map((type) => features.isFeatureAvailable(type))).toEqual([true, true]);
});
