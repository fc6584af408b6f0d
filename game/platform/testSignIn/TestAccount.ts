import type { KeyValueStore } from '../KeyValueStore';

export type SignInService = 'Facebook' | 'Google' | 'Apple';

export interface TestIdentity {
  readonly id: string;
  readonly givenName: string;
  readonly familyName: string;
  readonly picture?: string;
}

export type SignInChoice = TestIdentity | 'cancel' | 'fail' | 'silent';

/** Puts the sign-in dialog before whoever plays. */
export type SignInDialog = (service: SignInService) => Promise<SignInChoice>;

/** Who is signed in to one stand-in service. As with the real ones, that outlasts the page. */
export class TestAccount {
  constructor(
    private readonly service: SignInService,
    private readonly storage: KeyValueStore,
    private readonly dialog: SignInDialog,
  ) {}

  get current(): TestIdentity | undefined {
    return JSON.parse(this.storage.getItem(this.key) ?? 'null') ?? undefined;
  }

  /** The same at every sign-in, so that the back-end knows the player again. */
  tokenOf({ id }: TestIdentity): string {
    return `test-${this.service.toLowerCase()}-${id}`;
  }

  /** Gives nothing when the player cancels. */
  async signIn(): Promise<TestIdentity | undefined> {
    const choice = await this.dialog(this.service);
    if (choice === 'cancel') return undefined;
    if (choice === 'silent') return new Promise(() => {});
    if (choice === 'fail') throw new Error(`The ${this.service} test sign-in failed, as chosen`);
    this.storage.setItem(this.key, JSON.stringify(choice));
    return choice;
  }

  async signOut(): Promise<void> {
    this.storage.removeItem(this.key);
  }

  private get key(): string {
    return `testSignIn.${this.service}`;
  }
}
