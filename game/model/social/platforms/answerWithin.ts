import { engine } from '#engine/core/Engine';

/** How long a service may take over a call that shows no dialog. */
const QUIET_CALL_TIMEOUT = 15_000;

/** Rejects when the answer does not come in time. */
export function answerWithin<T>(answer: Promise<T>, milliseconds = QUIET_CALL_TIMEOUT): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = engine.clock.after(milliseconds, () => reject(new Error('The sign-in service did not answer')));
    answer.then(resolve, reject).finally(() => timer.cancel());
  });
}
