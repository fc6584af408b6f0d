import type { OutsideServices } from '../OutsideServices';

/** For a phone build opened in a browser: every report is taken and goes nowhere. */
export const quietServices: OutsideServices = {
  analytics: { logEvent() {} },
  appEvents: { async logEvent() {}, async getDeferredApplink() {} },
  attribution: { initSdk: async () => 'no attribution in a browser' },
};
