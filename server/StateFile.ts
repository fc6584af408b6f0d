import { randomUUID } from 'node:crypto';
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
    // With more than the process id, which two containers may have in common.
    const mark = `${process.pid} ${randomUUID()}`;
    writeFileSync(lock, mark);
    // Whoever was writing this may only be suspended, and must not go on in a file of ours.
    rmSync(`${path}.new`, { force: true });
    return new StateFile(path, mark, log);
  }

  /** Whether another back-end has taken the file over, as it may while this one is suspended. */
  isLost = false;
  /** Whether the disk has refused the last write, or a lock since then. */
  isFailing = false;

  private constructor(
    private readonly path: string,
    /** What its lock says. */
    private readonly mark: string,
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

  /**
   * Writes beside the file and renames, so that a crash leaves either the old world or the new one.
   * Returns whether the world is safe. The log hears when that changes.
   */
  write(state: State): boolean {
    const draft = `${this.path}.new`;
    this.attempt(() => {
      if (!this.holdsLock()) return;
      writeFileSync(draft, JSON.stringify(state, flattenMaps), { mode: 0o600, flush: true });
      // Again, since we may have been suspended in the middle.
      if (!this.holdsLock()) return;
      renameSync(draft, this.path);
      if (this.isFailing) this.log('The world is being saved again.');
      this.isFailing = false;
    });
    return !this.isFailing && !this.isLost;
  }

  renewLock(): void {
    this.attempt(() => this.holdsLock());
  }

  release(): void {
    this.attempt(() => {
      if (this.holdsLock()) rmSync(`${this.path}.lock`);
    });
  }

  /** A disk that refuses the lock would refuse the world as well. */
  private attempt(work: () => void): void {
    try {
      work();
    } catch (error) {
      if (!this.isFailing) this.log(`The world cannot be saved, so nobody can change it for now. ${error}`);
      this.isFailing = true;
    }
  }

  /** Renews the lock. One that is gone was another's in the meantime. */
  private holdsLock(): boolean {
    if (this.isLost) return false;
    const lock = `${this.path}.lock`;
    this.isLost = !existsSync(lock) || readFileSync(lock, 'utf8') !== this.mark;
    const now = new Date();
    if (!this.isLost) utimesSync(lock, now, now);
    else this.log(`Another back-end has taken over ${this.path}. This one saves nothing more, and ends.`);
    return !this.isLost;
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
  return Date.now() - renewed < LOCK_LIFE_MS && isOtherProcess(Number.parseInt(readFileSync(lock, 'utf8'), 10));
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
