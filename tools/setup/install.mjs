// Runs before anything is installed, so it may import nothing but Node itself.
import { execSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = new URL('../../', import.meta.url);
const changedAt = (path) => statSync(new URL(path, root), { throwIfNoEntry: false })?.mtimeMs ?? 0;

// npm writes its own copy of the lock file last, so that copy dates a finished install.
if (changedAt('node_modules/.package-lock.json') < changedAt('package-lock.json')) {
  console.log('Installing packages...');
  execSync('npm ci --no-audit --no-fund', { cwd: fileURLToPath(root), stdio: 'inherit' });
}
