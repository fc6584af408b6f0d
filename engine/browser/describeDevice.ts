/*
 * Works out the system from the user agent and touch points, then builds the engine's device
 * description on that answer.
 */
import type { Device } from '../core/Host';

type Browser = Pick<Navigator, 'userAgent' | 'language' | 'maxTouchPoints'>;

export function describeDevice(browser: Browser, hostName: string): Device {
  const { userAgent, language } = browser;
  const os = systemOf(browser);
  // A user agent with "Macintosh" and 5 touch points gives 'ios', so it counts as mobile even
  // without the word "mobile".
  const isMobile = os === 'android' || os === 'ios' || /mobile/i.test(userAgent);
  return { os, isBrowser: true, isMobile, userAgent, language, hostName };
}

function systemOf({ userAgent, maxTouchPoints }: Browser): Device['os'] {
  if (/android/i.test(userAgent)) return 'android';
  if (/iphone|ipad|ipod/i.test(userAgent)) return 'ios';
  // An iPad calls itself a Mac, but no Mac has a touch screen.
  if (/macintosh/i.test(userAgent)) return maxTouchPoints > 1 ? 'ios' : 'macos';
  return /windows/i.test(userAgent) ? 'windows' : 'other';
}
