import { onTestFinished } from 'vitest';
import { Backend, type BackendOptions } from '#server/Backend';

/** A back-end that stops with the running test, and fails that test if it has had an internal error. */
export async function startBackend(options: BackendOptions = {}): Promise<Backend> {
  const errors: string[] = [];
  const backend = await Backend.start({ log: (line) => errors.push(line), ...options });
  onTestFinished(async () => {
    await backend.stop();
    if (errors.length > 0) throw new Error(errors.join('\n'));
  });
  return backend;
}
