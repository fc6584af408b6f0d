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

/** The phone under the web view. Each plugin may be missing. */
export interface PhoneBridge {
  /** Settles when the plugins may be used. */
  ready(): Promise<void>;
  on(event: 'pause' | 'resume', listener: () => void): void;
  safeArea?: SafeAreaPlugin;
  clipboard?: ClipboardPlugin;
}
