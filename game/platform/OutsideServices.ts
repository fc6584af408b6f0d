export interface FirebaseAnalytics {
  logEvent(name: string, params: object): void;
}

export interface FacebookAppEvents {
  logEvent(name: string, params: object | undefined): Promise<void>;
  /** The link of the advertisement that led to this installation. */
  getDeferredApplink(): Promise<unknown>;
}

interface AttributionOptions {
  readonly devKey: string;
  /** Seconds to wait for the answer to the tracking prompt of iOS. */
  readonly waitForATTUserAuthorization: number;
  readonly isDebug: boolean;
  readonly onInstallConversionDataListener: boolean;
}

export interface Attribution {
  initSdk(options: AttributionOptions): Promise<unknown>;
}

export interface Messaging {
  hasPermission(): Promise<boolean>;
  requestPermission(): Promise<void>;
  getToken(): Promise<string>;
  subscribe(topic: string): Promise<void>;
  unsubscribe(topic: string): Promise<void>;
}

export interface CrashReporter {
  isEnabled(): Promise<boolean>;
  generateTestCrash(): void;
  hasCrashedInLastSession(): Promise<boolean>;
}

/** What a phone build reports to. Any call may throw, fail, answer late or never. */
export interface OutsideServices {
  analytics: FirebaseAnalytics;
  appEvents: FacebookAppEvents;
  attribution: Attribution;
  messaging?: Messaging;
  crashes?: CrashReporter;
}
