import { appendFileSync, mkdirSync } from 'node:fs';
import { dirname } from 'node:path';

/** What clients report about themselves (crashes, debug lines): one JSON line each, or nowhere without a path. */
export class ReportLog {
  constructor(private readonly path?: string) {}

  append(kind: string, time: number, report: unknown): void {
    if (!this.path) return;
    mkdirSync(dirname(this.path), { recursive: true });
    appendFileSync(this.path, `${JSON.stringify({ time: new Date(time), kind, report })}\n`);
  }
}
