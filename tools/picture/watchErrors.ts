import type { Page } from 'playwright-core';

/** Reports what the page throws and what it logs as an error. */
export function watchErrors(page: Page, report: (message: string) => void): void {
  page.on('pageerror', (error) => report(error.stack || error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') report(`${message.text()} (${message.location().url})`);
  });
}
