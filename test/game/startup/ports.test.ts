import { beforeEach, expect, it, vi } from 'vitest';
import { Environment } from '#game/constants/network/Environment';
import { createBrowserPlatform } from '#game/platform/browser/createBrowserPlatform';
import { noSignIn } from '#game/platform/browser/noSignIn';
import { pageSafeArea } from '#game/platform/browser/pageSafeArea';
import { SandboxStore } from '#game/platform/SandboxStore';
import { applySettings } from '#game/platform/Settings';
import { createTestPlatform } from '#test/support/platform';

beforeEach(() => {
  vi.stubGlobal('navigator', {});
});

it.each([
  [Environment.STAGE1, true],
  [Environment.PRODUCTION, false],
])('in environment %i the stand-ins for sign-in and store serve: %s', (environment, serve) => {
  // The settings must be applied before the platform is created, as the choice is read from them.
  applySettings({ environment });
  const { signIn, store } = createBrowserPlatform();
  expect([signIn !== noSignIn, store instanceof SandboxStore]).toEqual([serve, serve]);
});

it("prefers a phone shell's ports", () => {
  applySettings({ environment: Environment.PRODUCTION });
  const { signIn, store, phone } = createTestPlatform();
  // The shell's phone port is used as the same object, so the missing safe area is filled in on
  // the object passed in.
  phone.safeArea = undefined;
  const ports = createBrowserPlatform({ signIn, store, phone });
  expect([ports.signIn === signIn, ports.store === store, ports.phone === phone]).toEqual([true, true, true]);
  expect(phone.safeArea, 'what it leaves out').toBe(pageSafeArea);
});
