/*
 * Finds or opens the account behind a login and checks the sessions of later calls. A login is
 * tried as a custom token, then as a known credential, then as a guest account to attach to, and
 * only then becomes a new account. Credentials, sessions and custom tokens are stored as digests
 * and compared as digests, so a lost secret can't be read back from an account. A saved world
 * needs `restore` before the first login, because lookups go through `people` and not through the
 * world's state.
 */
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { Refusal } from '../Refusal';
import { accountDefaults } from './defaults';
import { FACES, withFace } from './faces';
import { nicknameFrom } from './nicknames';
import type { Audience } from './Pushes';
import { CONNECTION_REWARD, REFERRAL_REWARD, STARTING_GOODS, WELCOME_PRESENT } from './rules';
import { type Account, isPerson, type Person } from './State';
import { createSecret, digest } from './secrets';
import type { World } from './World';

/** A player may be logged in on so many devices at once; the oldest login lapses. */
const MAX_LOGINS = 8;
const PICTURE_ADDRESS = /^https?:\/\/\S{1,2000}$/;

// Anybody may open an account and name its country, and each new country gets teams of its own.
const MAX_ACCOUNTS = 300;
const MAX_COUNTRIES = 30;

export interface LoginRequest {
  platform: SocialPlatformType;
  token: string;
  /** The token is one that we handed out, not the platform's. */
  isTokenCustom: boolean;
  /**
   * Names the guest account already played on, so that a first platform login can take it over
   * instead of starting anew.
   */
  guestKey?: string;
  installId?: string;
  name?: string;
  avatar?: string;
  region?: string;
  referrerKey?: string;
}

/**
 * `attached` means that a guest account has just gained its first sign-in platform.
 */
interface Login {
  person: Person;
  outcome: 'known' | 'attached' | 'created';
}

function isGuestPlatform(platform: SocialPlatformType): boolean {
  return platform === SocialPlatformType.GUEST || platform === SocialPlatformType.STAGE_GUEST;
}

export function hasSignInPlatform({ account }: Person): boolean {
  return account.credentials.some(({ type }) => !isGuestPlatform(type));
}

/** The people of the world: their credentials and sessions, and their coming and going. */
export class Accounts {
  private readonly people = new Map<string, Person>();

  constructor(private readonly world: World) {}

  /** Takes up the people of a saved world. None is connected yet, but a page that stood open comes back by itself. */
  restore(): void {
    // Simulated players have no account and stay out of `people`.
    for (const person of [...this.world.state.players.values()].filter(isPerson)) {
      person.online = false;
      Object.assign(person, withFace(person.viewType));
      this.people.set(person.id, person);
      this.world.pushes.markUpToDate(person.id);
    }
  }

  all(): Person[] {
    return [...this.people.values()];
  }

  /** Everybody. Whoever has no socket just then hears it when he is back. */
  audience(): Audience {
    return { players: this.all().map(({ id }) => id) };
  }

  logIn(request: LoginRequest): Login {
    const { platform, token, guestKey } = request;
    // This comes before the custom token, so a guest platform is turned down even with a valid
    // one.
    if (isGuestPlatform(platform) && !this.world.options.guestsAllowed) {
      throw new Refusal('Guest login is not available', NetworkCodes.GUEST_LOGIN_IS_NOT_AVAILABLE);
    }
    // An unknown custom token is refused; it never leads on to a new account.
    if (request.isTokenCustom) return { person: this.ownerOfCustomToken(token), outcome: 'known' };

    const known = this.ownerOfCredential(platform, token);
    if (known) return { person: known, outcome: 'known' };

    // Both guest platforms share one digest realm, so looking under `GUEST` also finds a
    // `STAGE_GUEST` account.
    const guest = guestKey && !isGuestPlatform(platform) && this.ownerOfCredential(SocialPlatformType.GUEST, guestKey);
    // A guest account that already has a sign-in platform is left alone, and the login gets an
    // account of its own. This also keeps the connection reward to one for each account.
    if (guest && !hasSignInPlatform(guest)) return { person: this.attach(guest, request), outcome: 'attached' };
    return { person: this.create(request), outcome: 'created' };
  }

  /** Once the newcomer has chosen his name, by which his friend knows him, or has played on with the one proposed. */
  thankReferrer(newcomer: Person): void {
    const { account } = newcomer;
    const referrer = this.all().find(({ id }) => id === account.referrerId);
    // Cleared before the reward, because clients join their room again after a reconnection and
    // must not earn it twice. A referrer who has since been deleted is not found, and nothing is
    // sent.
    account.referrerId = undefined;
    const bonus = { from: newcomer, reward: REFERRAL_REWARD };
    if (referrer) this.world.news.add(referrer, NewsMessageType.REFERRAL_REWARD, bonus);
  }

  openSession({ account }: Person): string {
    return issueSecret(account.sessions);
  }

  issueCustomToken({ account }: Person): string {
    return issueSecret(account.customTokens);
  }

  /**
   * The arguments come straight from a handshake, hence the type checks. An unknown user and a
   * wrong session get the same refusal.
   */
  authenticate(userId: unknown, sessionId: unknown): Person {
    const person = typeof userId === 'string' ? this.people.get(userId) : undefined;
    if (typeof sessionId !== 'string' || !person?.account.sessions.includes(digest(sessionId))) {
      throw new Refusal('Invalid session', NetworkCodes.INVALID_SESSION);
    }
    person.lastSeen = this.world.now;
    return person;
  }

  /**
   * The application and the team go first, while the player can still be looked up, for instance
   * to refund his fee. The sockets close last: by then `authenticate` no longer knows him, so a
   * client that reconnects is refused.
   */
  delete(person: Person): void {
    const { applications, teams, state, pushes } = this.world;
    applications.withdraw(person);
    teams.leave(person);
    this.people.delete(person.id);
    state.players.delete(person.id);
    pushes.disconnect(person.id);
  }

  private ownerOfCredential(platform: SocialPlatformType, token: string): Person | undefined {
    const wanted = credentialOf(platform, token).digest;
    return this.all().find(({ account }) => account.credentials.some((credential) => credential.digest === wanted));
  }

  private ownerOfCustomToken(token: string): Person {
    const wanted = digest(token);
    const owner = this.all().find(({ account }) => account.customTokens.includes(wanted));
    if (!owner) throw new Refusal('Unknown login token', NetworkCodes.USER_NOT_FOUND);
    return owner;
  }

  private attach(guest: Person, { platform, token, avatar }: LoginRequest): Person {
    guest.account.credentials.push(credentialOf(platform, token));
    this.world.wallets.grant(guest, CONNECTION_REWARD);
    this.world.players.edit(guest, { avatarUrl: pictureFrom(avatar) });
    return guest;
  }

  private create(request: LoginRequest): Person {
    const { world } = this;
    // Counts people only; simulated players take up none of the room.
    if (this.people.size >= MAX_ACCOUNTS) throw new Refusal('This world is full');
    const player = world.players.create({
      name: nicknameFrom(request.name) ?? `Player${world.random.between(1000, 9999)}`,
      country: this.countryFor(request.region),
      avatarUrl: pictureFrom(request.avatar),
      ...withFace(world.random.pick(FACES)),
    });
    // Extends the very object that `players.create` returned, so there is one record of the player
    // and not two.
    const person = Object.assign(player, { account: this.createAccount(request) });
    this.people.set(person.id, person);
    world.wallets.grant(person, ...STARTING_GOODS);
    world.news.add(person, NewsMessageType.SYSTEM_PRESENT, { reward: WELCOME_PRESENT });
    // Only the id is noted here; the reward waits for `thankReferrer`. A missing or unknown key
    // leaves it undefined.
    person.account.referrerId = this.all().find(({ account }) => account.referralKey === request.referrerKey)?.id;
    if (world.options.seating === 'tutorial') world.tutorial.begin(person);
    else world.teams.seat(person);

    // Runs last, when the newcomer has his goods and his seat or tutorial.
    world.script.onNewcomer?.(person);
    return person;
  }

  private countryFor(region: string | undefined): string {
    const { teams, options } = this.world;
    const known = new Set([...teams.all().map((team) => team.region), ...this.all().map(({ country }) => country)]);
    // With 29 countries known a new one is still taken as the 30th; after that a new one falls
    // back to the default, while known ones stay open.
    return region !== undefined && (known.has(region) || known.size < MAX_COUNTRIES) ? region : options.country;
  }

  private createAccount({ platform, token, installId }: LoginRequest): Account {
    return {
      installId,
      credentials: [credentialOf(platform, token)],
      referralKey: createSecret().slice(0, 12),
      refillStart: this.world.now,
      ...accountDefaults(),
    };
  }
}

/** The platform is part of the digest, so that no token opens an account of another platform. */
function credentialOf(platform: SocialPlatformType, token: string): Account['credentials'][number] {
  // A guest key opens the same account under either guest platform; `type` still records which one
  // was used.
  const realm = isGuestPlatform(platform) ? SocialPlatformType.GUEST : platform;
  return { type: platform, digest: digest(`${realm}:${token}`) };
}

/**
 * Changes the list it is given and returns the secret itself, which is not kept. `push` returns
 * the new length, so the ninth digest makes 9 > 8 and the oldest drops out.
 */
function issueSecret(digests: string[]): string {
  const secret = createSecret();
  if (digests.push(digest(secret)) > MAX_LOGINS) digests.shift();
  return secret;
}

/**
 * An address that doesn't fit is dropped without failing the login.
 */
function pictureFrom(address = ''): string | undefined {
  return PICTURE_ADDRESS.test(address) ? address : undefined;
}
