/*
 * Keeps the list of contests and the ids of the current match and segment, and answers questions
 * about the current ones by looking those ids up in the list. Contests enter it all at once
 * through setContests, at the end through addContest, or in the order of announcement through
 * announceContest followed by addAnnouncedContest. Views for the lobby and the pitch are composed
 * on demand from a contest and the team, user, season and pitch proxies. Events of the game socket
 * leave as notifications, and the list itself is not changed by the handlers here.
 */
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { convertComplexToMain, MatchType } from '#game/constants/contest/MatchType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { ProxyNames } from '#game/constants/ProxyNames';
import { QuickMatchNotifications } from '#game/constants/quickMatch/QuickMatchNotifications';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { TeamSocketNotifications } from '#game/constants/team/TeamSocketNotifications';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { PitchProxy } from '#game/model/game/PitchProxy';
import type { FinishSegmentVO } from '#game/model/game/vo/FinishSegmentVO';
import type { GoalInfoVO } from '#game/model/game/vo/GoalInfoVO';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import type { DistanceProgressBarVO } from '#game/model/matchUI/vo/DistanceProgressBarVO';
import type { SocketHandlers } from '#game/model/network/socket/AbstractSocketContainerProxy';
import { AbstractSocketContainerProxy } from '#game/model/network/socket/AbstractSocketContainerProxy';
import type { AbstractSocketProxy } from '#game/model/network/socket/AbstractSocketProxy';
import type { GameSocketClientMessage } from '#game/model/network/socket/messages';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';
import { createEmptyTeamView, type TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { isSameId } from '#game/utils/isSameId';
import { TimeUtils } from '#game/utils/TimeUtils';
import { createNamelessPlayer } from './createNamelessPlayer';
import type { ContestMatchGoalVO } from './vo/ContestMatchGoalVO';
import type { ContestSegmentVO } from './vo/ContestSegmentVO';
import type { ContestVO } from './vo/ContestVO';
import type { SegmentDataVO } from './vo/SegmentDataVO';

/**
 * How many finished, visible contests without a reward forgetPast leaves in the list.
 */
const LISTED_RESULTS = 3;

/** The matches of the player's team, and which of them is being played. Relays the game socket's contest events. */
export class ContestProxy extends AbstractSocketContainerProxy {
  static readonly NAME = ProxyNames.CONTEST;

  currentMatchId: string | undefined;
  /**
   * Indexes the segments of the current contest. It can be 0, so it has to be compared with
   * undefined and not tested for truth.
   */
  currentSegmentId: number | undefined;
  /** Whom the player faces in the current segment. */
  currentOpponentUserId: string | undefined;
  /** The match whose reward for the result is being claimed. */
  contestRewardClaimingId: string | undefined;
  /** The match whose start bonus is being checked or claimed. */
  contestLiveRewardClaimingId: string | undefined;
  /** The player's distance that the contest already counts and the screen does not show yet. */
  myPlayerTemporaryScoreDecrement = 0;

  private list: ContestVO[] = [];
  /**
   * Only setContests sets it, so adding or removing a single contest does not make the list look
   * fresh.
   */
  private listedAt: number | undefined;
  /** The ids of the matches that the socket has announced. One that is announced again moves to the end. */
  private announced: string[] = [];

  constructor() {
    super(ContestProxy.NAME);
  }

  get contests(): readonly ContestVO[] {
    return this.list;
  }

  /** Milliseconds since the whole list was last set; 0 while there is none. */
  get listAge(): number {
    return this.listedAt === undefined ? 0 : TimeUtils.currentTime() - this.listedAt;
  }

  /**
   * The id of the opposing team, whereas currentOpponentUserId names a single player.
   */
  get currentMatchOpponent(): string | undefined {
    return this.getCurrentContest()?.teamId;
  }

  get currentMatchMyTeam(): string | undefined {
    return this.getCurrentContest()?.myTeamId;
  }

  /**
   * The array is kept and not copied: later additions and removals change the one that the caller
   * passed.
   */
  setContests(contests: ContestVO[]): void {
    this.list = contests;
    this.listedAt = TimeUtils.currentTime();
  }

  /**
   * Does not look for a record with the same id. If there is one, getContest goes on finding the
   * earlier of the two.
   */
  addContest(contest: ContestVO): void {
    this.list.push(contest);
  }

  /**
   * Has to come before addAnnouncedContest, which reads the contest's place from this order.
   */
  announceContest(matchId: string): void {
    this.announced = [...this.announced.filter((id) => !isSameId(id, matchId)), matchId];
  }

  /** Takes the place of an earlier record, and stands before every match that was announced later. */
  addAnnouncedContest(contest: ContestVO): void {
    this.removeContest(contest.matchId);
    // An id that was never announced gives -1. The slice below then starts at 0, so the contest
    // lands before all the announced ones.
    const place = this.announced.findIndex((id) => isSameId(id, contest.matchId));
    const isLater = ({ matchId }: ContestVO) => this.announced.slice(place + 1).some((id) => isSameId(id, matchId));
    // With A, B and C announced and X, A, C in the list, B has place 1 and only C is later. B goes
    // in at index 2, which gives X, A, B, C. When nothing later is listed, the result is -1 and
    // the contest is appended.
    const next = this.list.findIndex(isLater);
    this.list.splice(next < 0 ? this.list.length : next, 0, contest);
  }

  removeContest(matchId: string): void {
    const contest = this.getContest(matchId);
    if (contest) this.list.splice(this.list.indexOf(contest), 1);
  }

  /** A lobby that stays open hears of ever new matches. Of those that are over and paid, the last results stay listed. */
  forgetPast(): void {
    const isInUse = ({ matchId }: ContestVO) =>
      this.isCurrentMatch(matchId) || isSameId(matchId, this.contestRewardClaimingId);
    // Unfinished contests, those that still have a reward, the current match and the one whose
    // reward is being claimed are not past, and stay whatever their number.
    const past = this.list.filter((contest) => contest.finished && !contest.hasReward && !isInUse(contest));
    // The last ones by their place in the list, not by time. Hidden ones are sorted out before the
    // count, so they take up no slot and are all removed: of the visible A, B, C, D and the hidden
    // E, the list keeps B, C and D.
    const results = past.filter(({ hidden }) => !hidden).slice(-LISTED_RESULTS);
    // Filtering the list itself, instead of joining the two groups, keeps the contests in their
    // order.
    this.list = this.list.filter((contest) => !past.includes(contest) || results.includes(contest));
  }

  getContest(matchId: string | undefined): ContestVO | undefined {
    return this.list.find((contest) => isSameId(contest.matchId, matchId));
  }

  /**
   * Leaves both claiming ids alone, so a claim that is under way outlives it. A reload drops the
   * one for the result as well.
   */
  cleanUp(): void {
    this.currentMatchId = undefined;
    this.currentSegmentId = undefined;
    this.list = [];
    this.listedAt = undefined;
    this.announced = [];
  }

  override onReload(): void {
    this.cleanUp();
    this.contestRewardClaimingId = undefined;
  }

  isCurrentMatch(matchId: string | undefined): boolean {
    return isSameId(matchId, this.currentMatchId);
  }

  /**
   * Both ids have to agree, since a segment id counts only within its own contest and can occur in
   * another match too.
   */
  isCurrentSegment(matchId: string | undefined, segmentId: number | undefined): boolean {
    return this.isCurrentMatch(matchId) && isSameId(segmentId, this.currentSegmentId);
  }

  getCurrentContest(): ContestVO | undefined {
    return this.getContest(this.currentMatchId);
  }

  getCurrentContestSegment(): ContestSegmentVO | undefined {
    return this.currentSegmentId === undefined ? undefined : this.getCurrentContest()?.segments[this.currentSegmentId];
  }

  /**
   * Writes into the body that is passed and returns that same object. A matchId or segmentId
   * already in it is overwritten, even with undefined when no match is current.
   */
  fillCurrentSegmentData<Body extends object>(body: Body): Body & Partial<SegmentDataVO> {
    return Object.assign(body, { matchId: this.currentMatchId, segmentId: this.currentSegmentId });
  }

  getMyScore(): number {
    return this.getCurrentMatchScore(this.user.getUserId() ?? '', true);
  }

  /** For a training match. In a real one, distance comes only by the server's events. */
  incrementMyScore(metres: number): void {
    const [contest, userId] = [this.getCurrentContest(), this.user.getUserId()];
    // The metres are dropped when there is no current match or no known user, and by the optional
    // call below also when there is no current segment.
    if (!contest || !userId) return;
    const { pitchLength } = this.facade.retrieveProxy(PitchProxy);
    const { selectedMultiplier } = this.facade.retrieveProxy(GoProcessProxy);
    this.getCurrentContestSegment()?.incrementScore(
      contest.isMyTeamLeft,
      userId,
      metres,
      pitchLength,
      selectedMultiplier,
    );
  }

  /** A player's distance in the current segment, under the multiplier that is selected now. */
  getCurrentMatchScore(userId: string, isMyTeam: boolean): number {
    const contest = this.getCurrentContest();
    const segment = this.getCurrentContestSegment();
    if (!contest || !segment) return 0;
    // A penalty has one distance for the whole contest, so the user, his side and the multiplier
    // play no part.
    if (segment.isPenalty) return contest.penaltyDistance ?? 0;
    const { selectedMultiplier } = this.facade.retrieveProxy(GoProcessProxy);
    // The second argument is true for a player on the left of the view. For an opponent while my
    // team is on the right, false equals false and gives true.
    return segment.getParticipantScore(userId, isMyTeam === contest.isMyTeamLeftForView, selectedMultiplier);
  }

  createContestView(contest: ContestVO): LobbyMatchVO {
    // A type that has no main counterpart is shown as a league match.
    const matchType = convertComplexToMain(contest.matchType) ?? MatchType.LEAGUE;
    const createSide = (onLeft: boolean): TeamViewVO | undefined => {
      // An unset flag counts as false and puts my team on the right: only the call for the right
      // side then finds the two equal.
      const isMyTeam = onLeft === Boolean(contest.isMyTeamLeftForView);
      const id = isMyTeam ? contest.myTeamId : contest.teamId;
      if (id == null) return undefined;
      // A team that is not known yet gets an empty view with its id. isMyTeam comes after the
      // spread, so that it wins over whatever the view says.
      return { ...(this.teams.getTeam(id)?.createView() ?? createEmptyTeamView(id)), isMyTeam };
    };
    // The match ends with the time range of its last segment. Without such a range the end equals
    // the start.
    return {
      id: contest.matchId,
      matchType,
      title: this.facade.retrieveProxy(FeatureProxy).getMatchTitle(matchType, ' '),
      region: this.teams.getTeam(contest.myTeamId)?.region,
      timeStart: contest.matchStart,
      timeEnd: contest.getLastSegment()?.timeRange?.[1] ?? contest.matchStart,
      teamL: createSide(true),
      teamR: createSide(false),
      ...this.placeInSeason(contest.matchStart),
      finished: contest.finished,
      hasReward: contest.hasReward,
      goalsL: contest.getTeamGoals(true).length,
      goalsR: contest.getTeamGoals(false).length,
    };
  }

  createDistanceProgressBarData(): DistanceProgressBarVO {
    // The face that he has on the pitch, where a player without a picture gets a character.
    const member = this.teams.getTeam(this.currentMatchMyTeam)?.getPlayer(this.user.getUserId());
    // Without a record in the team the user's own avatar is taken, and without a current contest
    // my team counts as the left one.
    return {
      playerAvatar: member?.avatar ?? this.user.getAvatar(),
      isMyTeamLeft: this.getCurrentContest()?.isMyTeamLeftForView ?? true,
      pitchZones: this.facade.retrieveProxy(PitchProxy).zones,
    };
  }

  createSegmentCloseData(matchOver: boolean, penalty: boolean): FinishSegmentVO {
    return { matchOver, penalty };
  }

  /** A striker who has left the team is shown as a nameless player. */
  createGoalInfo(
    { distance, minute }: ContestMatchGoalVO,
    isMyTeam: boolean,
    striker?: TeamPlayerVO,
    assist?: TeamPlayerVO,
  ): GoalInfoVO {
    const { name, avatar } = striker ?? createNamelessPlayer();
    // A missing assist stays undefined, unlike a missing striker, for whom somebody is made up.
    const assistPlayer = assist && { name: assist.name, avatar: assist.avatar };
    return { distance, minute, isMyTeam, mainPlayer: { name, avatar }, assistPlayer };
  }

  updateSegmentMessageData(segment: ContestSegmentVO): void {
    segment.closed = true;
  }

  /** Whoever acts in a contest is online, whatever his team's record says. */
  processContestOnline(contest: ContestVO, playerId: string): void {
    if (this.user.isMe(playerId)) return;
    // Searches both teams for a record that has him as offline. If he is online already, or listed
    // in neither team, nothing is found and no notification goes out.
    const teamId = [contest.myTeamId, contest.teamId].find((id) => {
      const player = this.teams.getTeam(id)?.getPlayer(playerId);
      return player && !player.online;
    });
    if (teamId === undefined) return;
    this.sendNotification(TeamSocketNotifications.SOCKET_PLAYER_GOING_ONLINE, { playerId, teamId });
  }

  /** The room is joined again after every reconnection, until another takes its place. */
  joinQuickMatchRoom(teamId: string | null | undefined, otherTeams: string[]): void {
    const message: GameSocketClientMessage = { teamId, otherTeams };
    this.connection.joinRoom(SocketCustomEvent.ClientEvent.CLIENT_JOIN_QUICK_MATCH_ROOM, message, true);
  }

  protected get connection(): AbstractSocketProxy {
    return this.sockets.gameSocket;
  }

  protected get socketHandlers(): SocketHandlers {
    // The player's region is read when an event arrives and not when the handlers are made, so a
    // region that becomes known later still counts.
    const isMyRegion = (region: string) => isSameId(region, this.facade.retrieveProxy(PlayerProxy).globalRegion);
    return {
      contestCreated: this.forwardAndCount(ContestNotifications.CONTEST_CREATED),
      contestSegmentClosed: this.forwardAndCount(ContestNotifications.CONTEST_SEGMENT_CLOSED),
      contestSegmentUpdate: this.forward(ContestNotifications.CONTEST_UPDATED),
      contestEmojiUpdate: this.forward(ContestNotifications.CONTEST_EMOJI_UPDATED),
      contestFinished: this.forwardAndCount(ContestNotifications.CONTEST_FINISHED),
      contestGoalStrike: this.forwardAndCount(ContestNotifications.CONTEST_GOAL),
      contestPlayerRemoved: this.forwardAndCount(ContestNotifications.CONTEST_PLAYER_REMOVED),
      seasonOver: ({ globalRegion }) => {
        // The end of another region's season is dropped without a trace.
        if (isMyRegion(globalRegion)) this.sendNotification(SeasonNotifications.SEASON_ENDED, true);
      },
      // Logged for every region, but passed on only for the player's own.
      contestQuickMatchAnnouncement: (event) => {
        console.log(`New Announcement; ${event.globalRegion}`);
        if (isMyRegion(event.globalRegion))
          this.sendNotification(QuickMatchNotifications.HANDLE_NEW_ANNOUNCEMENT, event);
      },
    };
  }

  /**
   * Names the opponents from the list as it stands at this moment. A contest that is added later
   * is not part of the message.
   */
  protected override joinSocketRoom(): void {
    const message: GameSocketClientMessage = {
      teamId: this.teams.getMyTeam()?.id,
      otherTeams: this.list.map(({ teamId }) => teamId),
    };
    this.connection.joinRoom(SocketCustomEvent.ClientEvent.CLIENT_JOIN_ROOM, message);
  }

  /** A season shorter than a day counts as one day, and the days before its start count as those of the last one. */
  private placeInSeason(matchStart: number): Pick<LobbyMatchVO, 'seasonDay' | 'seasonDuration'> {
    const season = this.facade.retrieveProxy(SeasonProxy);
    const wholeDays = (duration: number) => Math.floor(duration / TimeUtils.MS_PER_DAY);
    // Without the lower bound a duration of 0 would turn the remainder below into NaN.
    const seasonDuration = Math.max(wholeDays(season.seasonDuration), 1);
    // In a season of 7 days, a match 2.5 days after the start gives 2. One half a day before it
    // gives -1, as floor rounds down and % keeps the sign.
    const day = wholeDays(matchStart - season.seasonStart) % seasonDuration;
    // Adding the duration before the second % lifts a negative day into the range: -1 becomes 6
    // and is shown as day 7, while 2 stays 2 and is shown as day 3. Days thus run from 1 to
    // seasonDuration.
    return { seasonDuration, seasonDay: ((day + seasonDuration) % seasonDuration) + 1 };
  }

  private get teams(): TeamProxy {
    return this.facade.retrieveProxy(TeamProxy);
  }

  private get user(): UserProxy {
    return this.facade.retrieveProxy(UserProxy);
  }
}
