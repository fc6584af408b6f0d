/**
 * Gives the settings view read-only values: sound state, version text and user id.
 */
export interface SettingsViewVO {
  readonly soundsEnabled: boolean;
  readonly versionString: string;
  readonly userId: string;
}
