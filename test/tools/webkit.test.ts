/*
 * Runs `findWebKit` on a pretended machine and checks which kind of browser it settles on and
 * which installers it called. Shell scripts in a one-folder PATH answer for the package tools,
 * while Playwright's launch is mocked within the process. The scripts share one log, `calls`,
 * whose existence also switches the package query from its first answer to its second.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, webkit } from 'playwright-core';
import { expect, it, onTestFinished, vi } from 'vitest';
import { findWebKit } from '#tools/setup/webkit';

interface Machine {
  root?: boolean;
  /** How many of the eight packages are installed at first, and after apt-get. */
  packages?: [number, number];
  /** Whether Playwright's build can be downloaded, and starts. */
  playwright?: boolean;
}

/** A PATH of one folder, whose `npx` and `apt-get` only note that they were called. */
function fakeMachine({ root = true, packages: [before, after] = [0, 0], playwright = false }: Machine) {
  const folder = mkdtempSync(join(tmpdir(), 'kickvale-webkit-'));
  onTestFinished(() => {
    vi.unstubAllEnvs();
    rmSync(folder, { recursive: true });
  });
  const script = (name: string, body: string) =>
    writeFileSync(join(folder, name), `#!/bin/sh\ncd "${folder}"\n${body}\n`, { mode: 0o755 });
  const installed = 'Status: install ok installed\\n';
  // Prints one status line per installed package. Any noted call, of `npx` too, moves the count
  // from `before` to `after`: with [7, 8] the query gives seven lines, then eight once `apt-get`
  // has run.
  script('dpkg-query', `[ -e calls ] && printf '${installed.repeat(after)}' || printf '${installed.repeat(before)}'`);
  // Only `install` as the first argument is noted, so other subcommands do not move the package
  // count.
  script('apt-get', 'case "$1" in install) echo apt-get >> calls; esac');
  script('npx', 'echo npx >> calls');
  vi.stubEnv('PATH', folder);
  // The file stays missing even after `npx` has run, so the mocked launch alone decides whether
  // Playwright's build works.
  vi.spyOn(webkit, 'executablePath').mockReturnValue(join(folder, 'missing'));
  const browser = { close: async () => {} } as Browser;
  vi.spyOn(webkit, 'launch').mockImplementation(() => (playwright ? Promise.resolve(browser) : Promise.reject()));
  vi.spyOn(process as Required<typeof process>, 'getuid').mockReturnValue(root ? 0 : 1000);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const calls = join(folder, 'calls');
  return () => (existsSync(calls) ? readFileSync(calls, 'utf8').trim().split('\n') : []);
}

// Seven of eight packages are not enough: with root the missing one is installed, without root the
// search goes on to Playwright. In the last case both installers run in that order and change
// nothing.
it.skipIf(process.platform === 'win32').each<[string, Machine, string | undefined, string[]]>([
  ["takes Debian's packages", { packages: [8, 8] }, 'debian', []],
  ['installs them where one is missing', { packages: [7, 8] }, 'debian', ['apt-get']],
  ["takes Playwright's build without root", { root: false, packages: [7, 7], playwright: true }, 'playwright', ['npx']],
  ['finds none when nothing helps', {}, undefined, ['apt-get', 'npx']],
])('%s', async (_, machine, found, tried) => {
  const calls = fakeMachine(machine);
  expect(await findWebKit()).toBe(found);
  expect(calls()).toEqual(tried);
});
