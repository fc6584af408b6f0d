import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fillInDefaults } from './world/defaults';
import { isState } from './world/isState';
import type { State } from './world/State';

/** A running back-end renews its lock far more often than this. */
const LOCK_LIFE_MS = 10_000;

/** Keeps the world between runs, as one JSON file. */
export class StateFile {
  /** None if another running back-end keeps its world there: the two would overwrite each other's players. */
  static claim(path: string, log: (line: string) => void): StateFile | undefined {
    const lock = `${path}.lock`;
    if (isHeld(lock)) {
      log(`Another back-end holds ${lock}. This one plays a world of its own, which is not saved.`);
      return undefined;
    }
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(lock, `${process.pid}`);
    return new StateFile(path, log);
  }

  private constructor(
    private readonly path: string,
    private readonly log: (line: string) => void,
  ) {}

  /** The stored world, if any. A file that cannot be read is set aside, so that no later write destroys it. */
  read(): State | undefined {
    if (!existsSync(this.path)) return undefined;
    try {
      const state = JSON.parse(readFileSync(this.path, 'utf8'), reviveMaps);
      fillInDefaults(state);
      if (isState(state)) return state;
    } catch {
      // Set aside below, like a file of another format.
    }
    const aside = this.freeName();
    renameSync(this.path, aside);
    this.log(`The saved world could not be read. It is kept as ${aside}, and a new world begins.`);
    return undefined;
  }

  /** Writes beside the file and renames, so that a crash leaves either the old world or the new one. */
  write(state: State): void {
    const draft = `${this.path}.new`;
    mkdirSync(dirname(this.path), { recursive: true });
    writeFileSync(draft, JSON.stringify(state, flattenMaps), { mode: 0o600, flush: true });
    renameSync(draft, this.path);
  }

  renewLock(): void {
    const now = new Date();
    if (existsSync(`${this.path}.lock`)) utimesSync(`${this.path}.lock`, now, now);
  }

  release(): void {
    rmSync(`${this.path}.lock`, { force: true });
  }

  private freeName(): string {
    for (let number = 1; ; number++) {
      const name = `${this.path}.unreadable-${number}`;
      if (!existsSync(name)) return name;
    }
  }
}

/** The process id alone does not tell: after a crash it may have gone to another program. */
function isHeld(lock: string): boolean {
  const renewed = statSync(lock, { throwIfNoEntry: false })?.mtimeMs ?? 0;
  return Date.now() - renewed < LOCK_LIFE_MS && isOtherProcess(Number(readFileSync(lock, 'utf8')));
}

function isOtherProcess(pid: number): boolean {
  try {
    // Signal 0 only asks whether the process exists.
    return pid > 0 && pid !== process.pid && process.kill(pid, 0);
  } catch {
    return false;
  }
}

function flattenMaps(_key: string, value: unknown): unknown {
  return value instanceof Map ? { $map: [...value] } : value;
}

function reviveMaps(_key: string, value: unknown): unknown {
  const entries = (value as { $map?: [unknown, unknown][] } | null)?.$map;
  return entries ? new Map(entries) : value;
}
