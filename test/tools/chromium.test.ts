/*
 * Runs `findChromium` on a pretended machine, where PATH is one temporary folder of shell scripts
 * that play the browser and the installers. The cases show the order of the search: the setting,
 * PATH, Playwright's download, then the system package. `fakeMachine` must come first, as it
 * replaces PATH and Playwright's path. The `calls` it returns reads the log that the scripts
 * write, which shows what was tried.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { expect, it, onTestFinished, vi } from 'vitest';
import { findChromium } from '#tools/setup/chromium';

interface Machine {
  /** What is there at first, what the download brings and what the package brings: "works", "broken" or nothing. */
  onPath?: string;
  download?: string;
  apt?: string;
  root?: boolean;
}

/** A PATH of one folder, whose `npx` and `apt-get` only note their calls and copy a stand-in browser. */
function fakeMachine({ onPath, download, apt, root = true }: Machine) {
  const folder = mkdtempSync(join(tmpdir(), 'kickvale-chromium-'));
  onTestFinished(() => {
    vi.unstubAllEnvs();
    rmSync(folder, { recursive: true });
  });
  const script = (name: string, body: string) =>
    writeFileSync(join(folder, name), `#!/bin/sh\ncd "${folder}"\n${body}\n`, { mode: 0o755 });
  // Only a command line with "install" that ends in "chromium" is noted, so other calls leave no
  // trace. The copy needs its full path because PATH holds nothing but this folder. With nothing
  // to bring, it fails silently after the call is noted, like a failed download.
  const installer = (name: string, brings: string | undefined, as: string) =>
    script(name, `case "$*" in *install*chromium) echo ${name} >> calls; /bin/cp ${brings} ${as} 2>&-;; esac`);
  script('works', 'exit 0');
  // A shell gives 127 for a command that it cannot find, so this file exists but does not start as
  // a browser.
  script('broken', 'exit 127');
  // The script's body is the word "works" or "broken", which runs that script through PATH and
  // passes on its exit code.
  if (onPath) script('chromium', onPath);
  installer('npx', download, 'downloaded');
  installer('apt-get', apt, 'chromium');
  vi.stubEnv('PATH', folder);
  vi.stubEnv('CHROMIUM_PATH', '');
  // Nothing exists at this path until `npx` has copied a browser there.
  vi.spyOn(chromium, 'executablePath').mockReturnValue(join(folder, 'downloaded'));
  vi.spyOn(process as Required<typeof process>, 'getuid').mockReturnValue(root ? 0 : 1000);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const calls = join(folder, 'calls');
  // The log appears with the first call, so a missing file means no calls.
  return { folder, calls: () => (existsSync(calls) ? readFileSync(calls, 'utf8').trim().split('\n') : []) };
}

const onPosix = it.skipIf(process.platform === 'win32');

// The calls are read after both searches, so an installer that ran again would show up twice.
onPosix.each<[string, Machine, string, string[]]>([
  ['takes the one on PATH', { onPath: 'works' }, 'chromium', []],
  ['passes over a stub on PATH and downloads', { onPath: 'broken', download: 'works' }, 'downloaded', ['npx']],
  ['installs the package when the download fails', { apt: 'works' }, 'chromium', ['npx', 'apt-get']],
  ['or when the download does not start', { download: 'broken', apt: 'works' }, 'chromium', ['npx', 'apt-get']],
])('%s, and installs nothing the second time', (_, machine, found, tried) => {
  const { folder, calls } = fakeMachine(machine);
  expect([findChromium(), findChromium()]).toEqual([join(folder, found), join(folder, found)]);
  expect(calls()).toEqual(tried);
});

onPosix.each<[Machine, string[]]>([
  [{}, ['npx', 'apt-get']],
  [{ apt: 'works', root: false }, ['npx']],
])('says what to install when nothing helps: %j', (machine, tried) => {
  const { calls } = fakeMachine(machine);
  expect(findChromium).toThrow('apt-get install chromium');
  expect(calls()).toEqual(tried);
});

onPosix('takes the setting before all else, and does not pass over a wrong one', () => {
  const { folder } = fakeMachine({ onPath: 'works' });
  // PATH offers a working browser under another name, so the result shows which of the two won.
  vi.stubEnv('CHROMIUM_PATH', join(folder, 'works'));
  expect(findChromium()).toBe(join(folder, 'works'));
  vi.stubEnv('CHROMIUM_PATH', join(folder, 'missing'));
  expect(findChromium).toThrow('CHROMIUM_PATH names');
});
