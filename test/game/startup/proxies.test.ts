/*
 * Pins the exact order in which proxies are registered on each build, and the class that ends up
 * handling payments.
 */
import { expect, it, vi } from 'vitest';
import { facade } from '#engine/framework/Facade';
import { BuildTypePlatform } from '#game/constants/application/BuildTypePlatform';
import { ProxyNames } from '#game/constants/ProxyNames';
import { assembleGame } from '#test/support/game';

it.each([
  { build: 'web', platform: BuildTypePlatform.BROWSER, count: 57, payments: 'WebPaymentProxy' },
  { build: 'instant games', platform: BuildTypePlatform.BROWSER, count: 57, payments: 'PaymentsProxy' },
  { build: 'iOS', platform: BuildTypePlatform.IOS, count: 61, payments: 'NativePaymentProxy' },
  { build: 'Android', platform: BuildTypePlatform.ANDROID, count: 63, payments: 'NativePaymentProxy' },
  { build: 'Amazon', platform: BuildTypePlatform.AMAZON, count: 63, payments: 'NativePaymentProxy' },
])('registers $count proxies in order on the $build build', ({ build, platform, count, payments }) => {
  if (build === 'instant games') vi.stubGlobal('FBInstant', {});
  const register = vi.spyOn(facade, 'registerProxy');
  assembleGame({ settings: { platform } });
  // The declaration order of ProxyNames is the expected order: a count of 57 takes its first 55
  // names and then the two timers. Names that only some builds register must therefore stay at the
  // end, or the slice no longer matches.
  expect(register.mock.calls.map(([proxy]) => proxy.proxyName)).toEqual([
    ...Object.values(ProxyNames).slice(0, count - 2),
    'matchTimer',
    'segmentTimer',
  ]);
  expect(facade.retrieveProxy(ProxyNames.PAYMENTS).constructor.name).toBe(payments);
});
