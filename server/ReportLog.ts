import { appendFileSync, mkdirSync, renameSync, statSync } from 'node:fs';
import { dirname } from 'node:path';

// Anybody may report, without a session.
const MAX_REPORT_LENGTH = 4096;
const MAX_FILE_BYTES = 512 * 1024;

/**
 * What clients report about themselves (crashes, debug lines): one JSON line each, or nowhere without a path.
 * A full file takes the place of the one before it.
 */
export class ReportLog {
  constructor(private readonly path?: string) {}

  append(kind: string, time: number, whole: unknown): void {
    const { path } = this;
    if (!path) return;
    const report = keepable(whole);
    try {
      mkdirSync(dirname(path), { recursive: true });
      appendFileSync(path, `${JSON.stringify({ time: new Date(time), kind, report })}\n`);
      if (statSync(path).size > MAX_FILE_BYTES) renameSync(path, `${path}.old`);
    } catch {
      // On a full disk a report is lost. That is said once, where the world cannot be saved.
    }
  }
}

function keepable(whole: unknown): unknown {
  try {
    const text = JSON.stringify(whole);
    return text.length > MAX_REPORT_LENGTH ? text.slice(0, MAX_REPORT_LENGTH) : whole;
  } catch {
    return 'A report that is nested too deeply to be written down';
  }
}
