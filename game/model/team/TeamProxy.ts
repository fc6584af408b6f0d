/*
 * Holds the player's team and a map of teams met so far, and turns game socket events into
 * notifications for the rest of the game. Teams from samples and searches go into the map, while
 * the sample and search themselves are kept as id lists and resolved on reading. The own team is
 * held apart from the map, and the tutorial's team can take its place for most questions about "my
 * team". Price and limit getters read the configuration, so setTeamConfig has to run before them.
 */
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { NewsNotifications } from '#game/constants/news/NewsNotifications';
import { ProxyNames } from '#game/constants/ProxyNames';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { QuickMatchNotifications } from '#game/constants/quickMatch/QuickMatchNotifications';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { GetTeamApplicationsResponseParser } from '#game/model/network/parsers/team/GetTeamApplicationsResponseParser';
import { TeamInfoParser } from '#game/model/network/parsers/team/TeamInfoParser';
import type { SocketHandlers } from '#game/model/network/socket/AbstractSocketContainerProxy';
import { AbstractSocketContainerProxy } from '#game/model/network/socket/AbstractSocketContainerProxy';
import type { AbstractSocketProxy } from '#game/model/network/socket/AbstractSocketProxy';
import type {
  GameSocketCaptainTeamApplicationMessage,
  GameSocketServerMessage,
} from '#game/model/network/socket/messages';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { I18n } from '#game/utils/I18n';
import { isSameId } from '#game/utils/isSameId';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { AvatarVO } from '../user/vo/AvatarVO';
import type { TeamConfigVO } from './vo/TeamConfigVO';
import type { TeamPlayerVO } from './vo/TeamPlayerVO';
import type { TeamVO } from './vo/TeamVO';
import type { UpdatePlayerOnlineVO } from './vo/UpdatePlayerOnlineVO';

/** The player's own team and every other team that the client has met. Relays the game socket's team and news events. */
export class TeamProxy extends AbstractSocketContainerProxy {
  static readonly NAME = ProxyNames.TEAM;

  /** The team to which the player has applied last. */
  teamToTransfer: string | undefined;
  /**
   * Back to NONE on reload, so a wizard that was open does not leave its mode behind.
   */
  teamEditMode = TeamEditMode.NONE;
  /** Of the search that is in force. */
  searchText: string | undefined;

  private myTeam: TeamVO | undefined;
  /**
   * Keyed by the id as a string, so a team received with id 7 and one asked for as "7" meet in the
   * same entry.
   */
  private readonly knownTeams = new Map<string, TeamVO>();
  /**
   * Ids instead of records: when addKnownTeam replaces a team, the sample shows the newer record
   * without being rebuilt.
   */
  private sampleIds: string[] | undefined;
  private searchIds: string[] | undefined;
  /** Comes with the game configuration, before any team screen can open. */
  private config!: TeamConfigVO;

  constructor() {
    super(TeamProxy.NAME);
  }

  get teamCreationPriceGold(): number {
    return this.config.createPriceGold;
  }

  get teamUpdatePriceGold(): number {
    return this.config.updatePriceGold;
  }

  get teamClosedTransferPrice(): number {
    return this.config.closedTransferPrice;
  }

  get teamCreationMaxNameLength(): number {
    return this.config.maxNameLength;
  }

  get teamCreationMaxDescriptionLength(): number {
    return this.config.maxDescriptionLength;
  }

  get teamCreationStartLeague(): number {
    return this.config.startLeague;
  }

  /** Whether an application waits for its answer. */
  get hasApplied(): boolean {
    // Looks through the map only, so an application counts just while its team is a known one.
    return [...this.knownTeams.values()].some(({ approvalPending }) => approvalPending);
  }

  setTeamConfig(config: TeamConfigVO): void {
    this.config = config;
  }

  setMyTeam(team: TeamVO | null | undefined): void {
    // Null and undefined both mean "no team". The notification goes out even when the value has
    // not changed, and the map of known teams is not touched.
    this.myTeam = team ?? undefined;
    this.sendNotification(TeamNotifications.MY_TEAM_UPDATED);
  }

  /** The tutorial's training team stands in while the player has none. */
  getMyTeam(): TeamVO | undefined {
    return this.myTeam ?? this.facade.retrieveProxy(TutorialProxy).getMyTeam();
  }

  /** The player's own picture with his premium time, which only the team's record of him knows. */
  createMyAvatar(): AvatarVO {
    const avatar = this.user.getAvatar();
    // Overwrites whatever premium time the picture had; without a team, or without a record of the
    // player in it, the value becomes undefined.
    avatar.premiumUntil = this.getMyTeam()?.getPlayer(this.user.getUserId())?.avatar.premiumUntil;
    return avatar;
  }

  isMyTeam(teamId: string | undefined): boolean {
    return isSameId(teamId, this.myTeam?.id);
  }

  isPlayerCaptain(): boolean {
    return this.user.isMe(this.getMyTeam()?.getCaptainId());
  }

  hasTeamMyPlayer(team: TeamVO): boolean {
    // Goes by the member list rather than the team's id, so it also holds for a team that was
    // never set as the own one.
    return team.getPlayer(this.user.getUserId()) !== undefined;
  }

  teamRequestAvailable(): boolean {
    // Requests matter only to the captain of a team whose entry needs approval; without a team the
    // answer is false.
    return Boolean(this.getMyTeam()?.accessLimited) && this.isPlayerCaptain();
  }

  getTeam(teamId: string | undefined): TeamVO | undefined {
    return this.knownTeams.get(String(teamId));
  }

  isTeamKnown(teamId: string | undefined): boolean {
    return this.getTeam(teamId) !== undefined;
  }

  /** Replaces an earlier record, except that of the own team: the live events must go on reaching that one. */
  addKnownTeam(team: TeamVO | null | undefined): void {
    // When the id is that of the own team, the record passed in is discarded and the myTeam object
    // is stored. New data for the own team therefore has to come through setMyTeam first.
    if (team) this.knownTeams.set(String(team.id), this.myTeam && this.isMyTeam(team.id) ? this.myTeam : team);
  }

  setTeamSample(teams: readonly TeamVO[] | null | undefined): void {
    // A missing list is stored as an empty one, so getTeamSample gives undefined only before the
    // first call.
    this.sampleIds = this.remember(teams ?? []);
  }

  getTeamSample(): TeamVO[] | undefined {
    return this.recall(this.sampleIds);
  }

  /** An empty list is a search that found nothing; no list ends the search. */
  setSearchSample(teams: readonly TeamVO[] | null | undefined): void {
    this.searchIds = teams ? this.remember(teams) : undefined;
  }

  getSearchSample(): TeamVO[] | undefined {
    // Undefined means no search is in force, and an empty array means one without results to show.
    return this.recall(this.searchIds);
  }

  removeApplication(): void {
    // Clears the flag on every known team, since the team applied to need not be singled out;
    // hasApplied is false afterwards.
    for (const team of this.knownTeams.values()) team.approvalPending = false;
  }

  createTeamPlayerOnlineUpdatedData(player: TeamPlayerVO, team: TeamVO): UpdatePlayerOnlineVO {
    // A missing online flag is reported as false, and isMyTeam is decided by membership, not by
    // comparing team ids.
    return { id: player.id, online: Boolean(player.online), teamId: team.id, isMyTeam: this.hasTeamMyPlayer(team) };
  }

  generateTutorialOpponent(): string | undefined {
    // The tutorial's enemy team must have been added to the known teams before; otherwise there
    // are no players to draw from.
    return RandomUtils.getRandomItem(this.getTeam(TutorialProxy.ENEMY_TEAM_ID)?.players)?.id;
  }

  /** Tells the player of being kicked. */
  createReloadMessage(): MessagePopupVO {
    // Confirming the popup reloads the application, which starts the player afresh without the old
    // team.
    return new MessagePopupVO({
      title: I18n.get('popup.kick.title'),
      text: I18n.get('popup.kick.text'),
      buttonText: I18n.get('popup.kick.button'),
      okNotification: ApplicationNotifications.RELOAD_APPLICATION,
      addToCanvas: false,
    });
  }

  createAcceptedMessage(teamName: string | undefined): MessagePopupVO {
    // As with the kick message, confirming reloads the application, here so that the player starts
    // in the new team.
    return new MessagePopupVO({
      title: I18n.get('popup.teamApplicationAccepted.title'),
      text: I18n.get('popup.teamApplicationAccepted.text', { value: teamName }),
      buttonText: I18n.get('popup.teamApplicationAccepted.button'),
      okNotification: ApplicationNotifications.RELOAD_APPLICATION,
      addToCanvas: false,
    });
  }

  cleanUp(): void {
    // Sends no notification, unlike setMyTeam. The sample and search ids stay, so both lists read
    // as empty until their teams are added again.
    this.knownTeams.clear();
    this.myTeam = undefined;
  }

  override onReload(): void {
    // Resets the mode alone; forgetting the teams is left to cleanUp.
    this.teamEditMode = TeamEditMode.NONE;
  }

  protected get connection(): AbstractSocketProxy {
    return this.sockets.gameSocket;
  }

  protected get socketHandlers(): SocketHandlers {
    // Gifts from team mates and server news share this handler: listeners get only the message id,
    // not the event.
    const announceNews = ({ newsMessageId }: { newsMessageId: string }) =>
      this.sendNotification(NewsNotifications.SOCKET_NEW_MESSAGE_ADDED, newsMessageId);
    // The keys are the server's event names. Events that need a check or a conversion first go to
    // the private methods below; the others are relayed through the inherited helpers.
    return {
      teamPlayerGoingOnline: this.forward(TeamSocketNotifications.SOCKET_PLAYER_GOING_ONLINE),
      teamPlayerGoingOffline: this.forward(TeamSocketNotifications.SOCKET_PLAYER_GOING_OFFLINE),
      teamPlayerJoinedTeam: this.forwardAndCount(TeamSocketNotifications.SOCKET_PLAYER_JOINED),
      teamPlayerLeft: this.forwardAndCount(TeamSocketNotifications.SOCKET_PLAYER_LEFT),
      teamPlayerLevelUp: this.forwardAndCount(TeamSocketNotifications.SOCKET_PLAYER_LEVEL_UPDATED),
      teamPlayerDataUpdated: this.forwardAndCount(TeamSocketNotifications.SOCKET_PLAYER_DATA_UPDATED),
      teamPlayerSentPresent: announceNews,
      serverNewsAdded: announceNews,
      teamPlayerNewCaptain: this.forwardAndCount(TeamSocketNotifications.SOCKET_CAPTAIN_UPDATED),
      // Reacts only when the player himself is kicked.
      teamPlayerKicked: (event) => this.onKicked(event),
      // The raw application has to be parsed before listeners can use it.
      teamApplicationCreated: (event) => this.onApplicationCreated(event),
      teamApplicationCanceled: this.forward(TeamSocketNotifications.SOCKET_TEAM_APPLICATION_CANCELED),
      // Only the emblem needs parsing here; the rest is copied over.
      teamApplicationAccepted: (event) => this.onApplicationAccepted(event),
      teamApplicationRejected: this.forward(TeamSocketNotifications.SOCKET_TEAM_APPLICATION_REJECTED),
      serverGateShot: this.forward(NewsNotifications.SOCKET_GATESHOT_MESSAGE_ADDED),
      quickMatchPlayerJoined: this.forward(QuickMatchNotifications.PLAYER_JOINED),
    };
  }

  private onKicked({ playerId }: ServerEvents['teamPlayerKicked']): void {
    // The kick of another member passes without any effect here.
    if (this.user.isMe(playerId)) this.sendNotification(MessagePopupNotifications.OPEN, this.createReloadMessage());
  }

  private onApplicationCreated(event: ServerEvents['teamApplicationCreated']): void {
    const application = new GetTeamApplicationsResponseParser().parseApplication(event.application);
    // An application that the parser cannot turn into a record is dropped, so listeners can count
    // on having one.
    if (!application) return;
    const message: GameSocketCaptainTeamApplicationMessage = { application };
    this.sendNotification(TeamSocketNotifications.SOCKET_TEAM_APPLICATION_CREATED, message);
  }

  private onApplicationAccepted(event: ServerEvents['teamApplicationAccepted']): void {
    const { playerId, teamId, teamName } = event;
    // Listeners get a parsed emblem instead of the server's raw form.
    const teamAvatar = new TeamInfoParser().parseAvatar(event.teamAvatar);
    const message: GameSocketServerMessage = { playerId, teamId, teamName, teamAvatar };
    this.sendNotification(TeamSocketNotifications.SOCKET_TEAM_APPLICATION_ACCEPTED, message);
  }

  private remember(teams: readonly TeamVO[]): string[] {
    // Registers the teams first, so that the returned ids can be resolved at once. The ids keep
    // the order of the list.
    for (const team of teams) this.addKnownTeam(team);
    return teams.map(({ id }) => id);
  }

  /** The ids outlive a clean-up; their teams do not. */
  private recall(ids: string[] | undefined): TeamVO[] | undefined {
    // An unknown id yields an empty array, which flatMap removes: ids a, b, c with b unknown give
    // the teams a and c. A missing id list stays undefined instead of becoming empty.
    return ids?.flatMap((id) => this.getTeam(id) ?? []);
  }

  private get user(): UserProxy {
    return this.facade.retrieveProxy(UserProxy);
  }
}
