import { execFile } from 'node:child_process';
import { resolve } from 'node:path';
import { promisify } from 'node:util';

/** A production build beside the usual one, in a process of its own so that the caller's mode does not reach it. */
export async function buildGame(folder: string): Promise<string> {
  const command = ['node_modules/vite/bin/vite.js', 'build', '--outDir', folder];
  await promisify(execFile)(process.execPath, command, { env: { ...process.env, NODE_ENV: 'production' } });
  return resolve(folder);
}
