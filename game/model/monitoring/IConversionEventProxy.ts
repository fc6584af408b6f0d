/** The way to one analytics service. */
export interface IConversionEventProxy {
  /** Drops an event without a name, and never throws. */
  logEvent(name: string | undefined, params?: object): void;
}
