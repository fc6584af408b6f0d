export interface SafeAreaInsets {
  /** In frame pixels. */
  readonly top: number;
  readonly bottom: number;
}

export interface SafeAreaPlugin {
  /** May throw, and may never answer. */
  getInsets(success: (insets: SafeAreaInsets) => void, failure: (error: unknown) => void): void;
}

export interface ClipboardPlugin {
  copy(text: string): void;
}

export interface InstallReferrerPlugin {
  getReferrer(): Promise<{ readonly referrer?: string } | null | undefined>;
}

export interface ShareOptions {
  readonly message: string;
  readonly url: string;
}

export interface SharingPlugin {
  /** Opens the share sheet, and settles when it has closed. */
  shareWithOptions(options: ShareOptions): Promise<{ readonly completed: boolean; readonly app?: string }>;
}

/** The phone under the web view. Each plugin may be missing. */
export interface PhoneBridge {
  /** Settles when the plugins may be used. */
  ready(): Promise<void>;
  on(event: 'pause' | 'resume', listener: () => void): void;
  safeArea?: SafeAreaPlugin;
  clipboard?: ClipboardPlugin;
  installReferrer?: InstallReferrerPlugin;
  sharing?: SharingPlugin;
}
