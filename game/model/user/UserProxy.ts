/*
 * Keeps the player's account record in memory and two counters of use, logins and launch status,
 * in local storage. Most methods read or change a field of the record, which setData replaces as a
 * whole before it announces the change. The login platform is looked up at each use, since it may
 * not be registered yet, and the code that needs it copes with its absence.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import type { SegmentationType } from '#game/constants/user/SegmentationType';
import type { SegmentationUserType } from '#game/constants/user/SegmentationUserType';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import { UserStatus } from '#game/constants/user/UserStatus';
import { SocialNetworkProxy } from '#game/model/social/SocialNetworkProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { isSameId } from '#game/utils/isSameId';
import { AvatarVO } from './vo/AvatarVO';
import type { UserCredentialsVO } from './vo/UserCredentialsVO';
import type { UserDataVO } from './vo/UserDataVO';

/** Who the player is on the servers. The record is empty until the first login, and each login replaces it whole. */
export class UserProxy extends ModelProxy {
  static readonly NAME = ProxyNames.USER;

  private data: UserDataVO = {};
  private tempNickname: string | null | undefined;

  constructor() {
    super(UserProxy.NAME);
  }

  get firstLogin(): boolean | undefined {
    return this.data.firstLogin;
  }

  get accountAttached(): boolean | undefined {
    return this.data.accountAttached;
  }

  get socialConnectionRewardAvailable(): boolean | undefined {
    return this.data.socialConnectionRewardAvailable;
  }

  get credentials(): readonly UserCredentialsVO[] {
    return this.data.credentials ?? [];
  }

  get credentialsCount(): number {
    return this.credentials.length;
  }

  /**
   * A missing or unreadable count is taken as 0.
   */
  get loginsPerformed(): number {
    return Number(this.storage.get(LocalStorageKey.LOGINS_PERFORMED)) || 0;
  }

  setData(data: UserDataVO): void {
    // Read before the record is replaced, because the notification hands the old segments to its
    // receivers, or null if there were none.
    const previousSegments = this.data.segmentationType ?? null;
    // The object is kept, not copied, so the setters below write into the one that the caller
    // passed.
    this.data = data;
    this.loginPlatform?.setCustomToke(data.customToken);
    // Sent last, so that receivers who read this proxy already find the new record.
    this.sendNotification(UserNotifications.HANDLE_DATA_UPDATED, previousSegments);
  }

  getUserId(): string | null {
    return this.data.id ?? null;
  }

  isMe(userId: string | null | undefined): boolean {
    return isSameId(userId, this.data.id);
  }

  getSessionId(): string | undefined {
    return this.data.sessionId;
  }

  getNickname(): string {
    return this.data.nickname ?? '';
  }

  /**
   * Changes the record only: it sends no notification and stores nothing on the device.
   */
  setNickname(nickname: string): void {
    this.data.nickname = nickname;
  }

  /** Holds a requested name apart, so that the record only ever shows one that the server has accepted. */
  setTempNickname(nickname?: string | null): void {
    this.tempNickname = nickname;
  }

  applyTempNickname(): void {
    // Null and undefined leave the nickname as it is, but an empty string would be applied. The
    // held name is then dropped, so a second call changes nothing.
    if (this.tempNickname != null) this.setNickname(this.tempNickname);
    this.tempNickname = undefined;
  }

  getAvatarUrl(): string | undefined {
    return this.data.avatarUrl;
  }

  setAvatarUrl(avatarUrl: string): void {
    this.data.avatarUrl = avatarUrl;
  }

  /** The login platform's picture, or else the account's, by which everybody else knows the player. */
  getAvatar(): AvatarVO {
    // An empty picture address from the platform also falls back to the account's.
    return new AvatarVO(this.loginPlatform?.getUserInfo()?.avatarUrl || this.data.avatarUrl);
  }

  getCredentials(type: SocialPlatformType): UserCredentialsVO | undefined {
    return this.credentials.find(({ credentialType }) => credentialType === type);
  }

  addCredentials(credential: UserCredentialsVO): void {
    // Builds a new list, so one read earlier does not grow. A second credential of the same type
    // is kept, but getCredentials goes on finding the first.
    this.setCredentials([...this.credentials, credential]);
  }

  setCredentials(credentials: UserCredentialsVO[] | undefined): void {
    this.data.credentials = credentials;
  }

  getSegmentationUserType(kind: SegmentationType): SegmentationUserType | undefined {
    return this.data.segmentationType?.[kind];
  }

  getSegmenationData(): UserDataVO['segmentationType'] {
    return this.data.segmentationType;
  }

  /** Also counts the launch, so it is called once, at start-up. */
  readUserStatus(): UserStatus {
    // The status moves one step per launch and the value from before the move is returned. A
    // stored NEW is answered as NEW while SECOND_SESSION is written; the next launch answers
    // SECOND_SESSION and writes RETURNING, which then stays.
    const stored = Number(this.storage.get(LocalStorageKey.USER_STATUS));
    const next = stored === UserStatus.NEW ? UserStatus.SECOND_SESSION : UserStatus.RETURNING;
    if (next !== stored) this.storage.set(LocalStorageKey.USER_STATUS, next);
    // A stored value that UserStatus does not contain is answered as RETURNING.
    return stored in UserStatus ? stored : UserStatus.RETURNING;
  }

  incrementLoginsCount(): void {
    // The first call writes 1, since a missing count reads as 0.
    this.storage.set(LocalStorageKey.LOGINS_PERFORMED, this.loginsPerformed + 1);
  }

  /** None until the player has chosen how to log in. */
  private get loginPlatform(): SocialNetworkProxy | undefined {
    return this.facade.findProxy(SocialNetworkProxy);
  }

  private get storage(): LocalStorageProxy {
    return this.facade.retrieveProxy(LocalStorageProxy);
  }
}
