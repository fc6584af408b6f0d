/*
 * Reads each switch from the shared settings at the moment of access, so values applied after
 * import are seen.
 */
import { settings } from './Settings';

/** The build's switches. */
export const EnvironmentConfig = {
  get currentEnvironment() {
    return settings.environment;
  },
  get debug() {
    return settings.debug;
  },
  get platform() {
    return settings.platform;
  },
  get forceDesktopScreenRatio() {
    return settings.forceDesktopScreenRatio;
  },
};
