/*
 * Keeps the state of the penalty mode and turns it into view data for the ranking and the game.
 * Requests and commands fill it through the setters, while the socket events pass through the
 * handlers at the end. A start event is parsed and sent on as a notification; it does not set the
 * game or the opponent's socket here, which have setters of their own. Many getters depend on the
 * room, so they fall back to undefined, false or zero until one is set.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ProxyNames } from '#game/constants/ProxyNames';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { rewardOfPlace } from '#game/model/contest/placeRewards';
import { PenaltyGameResponseParser } from '#game/model/network/parsers/penalty/PenaltyGameResponseParser';
import type { SocketHandlers } from '#game/model/network/socket/AbstractSocketContainerProxy';
import { AbstractSocketContainerProxy } from '#game/model/network/socket/AbstractSocketContainerProxy';
import { describeSignal } from '#game/model/network/socket/describeSignal';
import type { GameSocketProxy } from '#game/model/network/socket/GameSocketProxy';
import type { SocketPenaltyServerMessage } from '#game/model/network/socket/messages';
import type { PenaltyStartJson } from '#game/model/network/wire/socket';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { isSameId } from '#game/utils/isSameId';
import { MathUtils } from '#game/utils/MathUtils';
import { Player3DVO } from '../stadium/vo/Player3DVO';
import { TeamColors } from '../team/TeamColors';
import { TeamProxy } from '../team/TeamProxy';
import { UserProxy } from '../user/UserProxy';
import { AvatarVO } from '../user/vo/AvatarVO';
import { SimplePeerController } from './link/SimplePeerController';
import type { LeaderboardPenaltyViewVO, PenaltyLeaderboardScreenVO } from './vo/LeaderboardPenaltyViewVO';
import type { PenaltyGameVO } from './vo/PenaltyGameVO';
import type { PenaltyLeaderboardVO } from './vo/PenaltyLeaderboardVO';
import type { PenaltyRewardSetVO } from './vo/PenaltyRewardSetVO';
import type { PenaltyRoomVO } from './vo/PenaltyRoomVO';
import type { PenaltyStartGameVO, PenaltyUIPlayerVO } from './vo/PenaltyStartGameVO';

/**
 * One shared list, handed out as read-only by `getAssetsList`.
 */
const ASSETS = [AssetsNames.PENALTY_SHOOT_DOT, AssetsNames.PENALTY_UI, AssetsNames.PENALTY_WORLD];

/** The penalty room, the queue and the shoot-out being played. Listens to the game socket's penalty events. */
export class PenaltyGameProxy extends AbstractSocketContainerProxy {
  static readonly NAME = ProxyNames.PENALTY_GAME;

  isInQueue = false;

  private room: PenaltyRoomVO | undefined;
  private game: PenaltyGameVO | undefined;
  private opponentSocket: string | undefined;
  private rewards: GoodsRewardVO[] | undefined;
  private gameResult: boolean | undefined;
  private leaderboard: PenaltyLeaderboardVO | undefined;

  constructor() {
    super(PenaltyGameProxy.NAME);
  }

  getRoomData(): PenaltyRoomVO | undefined {
    return this.room;
  }

  setRoomData(room: PenaltyRoomVO | null | undefined): void {
    // Null and undefined both end as undefined, so the rest of the class has one empty state to
    // test for.
    this.room = room ?? undefined;
  }

  getMultiplier(): number | undefined {
    return this.room?.multiplier;
  }

  setMultiplier(multiplier: number): void {
    // Without a room the choice is dropped silently, so the room must be set first.
    if (this.room) this.room.multiplier = multiplier;
  }

  getQueueDuration(): number | undefined {
    return this.room?.queueDuration;
  }

  hasEnoughStaminaToPlay(): boolean {
    const energy = this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.STAMINA);
    // With a multiplier of 3 and an entry price of 5, 15 energy is needed, and exactly 15 is
    // enough. Without a room the answer is false, whatever the balance.
    return this.room !== undefined && energy >= this.room.multiplier * this.room.entryPrice;
  }

  getCurrentGame(): PenaltyGameVO | undefined {
    return this.game;
  }

  setCurrentGame(game: PenaltyGameVO): void {
    this.game = game;
  }

  /** This client's connection of the game socket. */
  getSocketId(): string | undefined {
    // Read from the live connection on each call, so do not keep the result: a socket gets a new
    // id when it reconnects.
    return this.connection.socket?.id;
  }

  getPenaltyOpponentSocket(): string | undefined {
    return this.opponentSocket;
  }

  setPenaltyOpponentSocket(connectionId: string): void {
    this.opponentSocket = connectionId;
  }

  getRewards(): readonly GoodsRewardVO[] | undefined {
    return this.rewards;
  }

  setRewards(rewards: GoodsRewardVO[]): void {
    this.rewards = rewards;
  }

  /** True when the player won the last game. */
  getGameResult(): boolean | undefined {
    return this.gameResult;
  }

  setGameResult(won: boolean): void {
    this.gameResult = won;
  }

  setLeaderboard(leaderboard: PenaltyLeaderboardVO | null): void {
    this.leaderboard = leaderboard ?? undefined;
    // The page's rank is copied into the room because `getMyRank` looks there first. Clearing the
    // page with null leaves the room's rank as it was.
    if (leaderboard) this.setMyRank(leaderboard.myRank);
  }

  setMyRank(rank: number | null | undefined): void {
    if (this.room) this.room.myRank = rank;
  }

  getMyRank(): number | null | undefined {
    // The room wins as soon as there is one, even if its rank is missing; the ranking page is
    // asked only when there is no room.
    return (this.room ?? this.leaderboard)?.myRank;
  }

  getQualificationBorder(): number {
    // Without a border this gives 0, so a ranking line with any score from 0 up counts as
    // qualified.
    return this.room?.qualificationBorder ?? 0;
  }

  getRewardSet(totalPoints: number): PenaltyRewardSetVO | undefined {
    const sets = this.room?.rewardSets ?? [];
    // The first fitting range wins, so the order of the sets matters if ranges overlap. With
    // ranges 0 to 99 and 100 to 199, a total of 150 takes the second set, and 500 takes the
    // default one if there is any.
    return sets.find(({ range }) => MathUtils.isInRange(totalPoints, range)) ?? sets.find(({ isDefault }) => isDefault);
  }

  getRewardByPlace(set: PenaltyRewardSetVO | undefined, place: number): GoodsRewardVO[] {
    // A missing set becomes an empty list, so callers can pass on the result of `getRewardSet`
    // unchecked.
    return rewardOfPlace(set?.rewards ?? [], place);
  }

  createLeaderboardScreenData(): PenaltyLeaderboardScreenVO {
    // The empty object lets the destructuring work without a room; both values are then undefined.
    const { finishTs, entryPrice } = this.room ?? {};
    return { finishTs, entryPrice, leaderboard: this.createLeaderboardView(this.leaderboard) };
  }

  /** Without a room or a fitting reward set, the lines win nothing. */
  createLeaderboardView(page: PenaltyLeaderboardVO | null | undefined): LeaderboardPenaltyViewVO {
    if (!page) return { size: 0, lines: [] };
    // Chosen once for the page from its total points, since all lines share the same set; each
    // line then looks up its own place in it.
    const set = this.getRewardSet(page.totalPoints);
    const myId = this.facade.retrieveProxy(UserProxy).getUserId();
    // Null entries are removed before the mapping, which destructures each entry and would throw
    // on null.
    const lines = (page.standings ?? [])
      .filter((each) => each !== null)
      .map(({ userId, nickname, avatar, premiumUntil, standing, score, country }) => ({
        id: userId,
        name: nickname,
        rank: standing,
        isMy: isSameId(userId, myId),
        avatar: new AvatarVO(avatar, undefined, premiumUntil),
        score,
        country,
        qualified: score >= this.getQualificationBorder(),
        rewards: this.getRewardByPlace(set, standing),
      }));
    // The size is the page's own figure, not the number of lines, which can be smaller because the
    // page holds a part of the ranking or had null entries.
    return { size: page.size, lines };
  }

  getAssetsList(): readonly string[] {
    return ASSETS;
  }

  createMyPlayer(): PenaltyUIPlayerVO {
    const userId = this.facade.retrieveProxy(UserProxy).getUserId();
    // The player's name and avatar come from the team list, so without a team, or before it is
    // loaded, the name is empty and the avatar undefined.
    const me = this.facade.retrieveProxy(TeamProxy).getMyTeam()?.getPlayer(userId);
    return { name: me?.name ?? '', avatar: me?.avatar };
  }

  createOpponent(): PenaltyUIPlayerVO {
    // Gives an empty name rather than failing when no game is set.
    return { name: this.game?.opponentName ?? '', avatar: this.game?.opponentAvatar };
  }

  createGameViewData(): PenaltyStartGameVO | undefined {
    // The caller must handle undefined: without a current game there is no opponent to show.
    if (!this.game) return undefined;
    const {
      isHost,
      mode,
      roundCount,
      singleplayer,
      goalkeeperReactionTime,
      opponentUniform,
      opponentColors,
      opponentAvatar,
    } = this.game;
    // The round count goes out twice, for the game itself and inside `ui`. The player's own figure
    // is built from the team and the portrait, while the opponent's comes entirely from the game
    // data.
    return {
      isHost,
      mode,
      roundCount,
      singleplayer,
      goalkeeperReactionTime,
      ui: { roundCount, myPlayer: this.createMyPlayer(), opponent: this.createOpponent() },
      myPlayer: Player3DVO.of(
        this.facade.retrieveProxy(TeamProxy).getMyTeam(),
        this.facade.retrieveProxy(PlayerProxy).portrait,
      ),
      opponent: new Player3DVO(opponentUniform, TeamColors.mapColors(opponentColors), opponentAvatar.skinId),
    };
  }

  /** The standings stay. Without the queue flag, a queue that is still counting down starts no game. */
  clear(): void {
    SimplePeerController.clear();
    this.isInQueue = false;
    this.game = undefined;
    // With the room gone, `getMyRank` falls back to the rank of the ranking page that is still
    // held.
    this.room = undefined;
    this.rewards = undefined;
    this.gameResult = undefined;
    this.opponentSocket = undefined;
  }

  override onReload(): void {
    // A reload drops the room as well as the game, so `setRoomData` has to be called again before
    // room-based getters give values.
    this.clear();
  }

  protected get connection(): GameSocketProxy {
    // Looked up on every access instead of being stored in a field.
    return this.sockets.gameSocket;
  }

  protected get socketHandlers(): SocketHandlers {
    // Arrow functions keep `this` bound to the proxy when the socket code calls them.
    return {
      penaltyServerSignal: ({ signal }) => {
        SimplePeerController.log(`Received signal ${describeSignal(signal)}`);
        // The peer controller gets the signal whole, while the log above gets only its
        // description.
        SimplePeerController.signal(signal);
      },
      penaltyServerHostStart: (event) => this.onStart('Host start', event),
      penaltyServerPeerStart: (event) => this.onStart('Peer start', event),
      // The payload is ignored: each event stands for exactly one player, so the count drifts if
      // one is missed, until new room data replaces it.
      penaltyServerPlayerGoesOnline: () => this.changeOnline(1),
      penaltyServerPlayerGoesOffline: () => this.changeOnline(-1),
    };
  }

  /** Who opens the peer link is told by the game's `isHost`, not by which of the two events has come. */
  private onStart(logLine: string, { target, gameInfo }: PenaltyStartJson): void {
    SimplePeerController.log(logLine);
    // The wire data is parsed first, so listeners receive the model's form of the game and never
    // the raw JSON. The target is passed on unchanged.
    const message: SocketPenaltyServerMessage = {
      target,
      gameInfo: new PenaltyGameResponseParser().parseGame(gameInfo),
    };
    this.sendNotification(PenaltyGameNotifications.HANDLE_GAME_START_SIGNAL, message);
  }

  private changeOnline(change: number): void {
    // Without a room there is no count to change, and no notification goes out either.
    if (!this.room) return;
    // Kept from going below zero: a departure at 0 leaves 0, and at 5 gives 4. The notification
    // follows the change, so listeners read the new count.
    this.room.online = Math.max(this.room.online + change, 0);
    this.sendNotification(PenaltyGameNotifications.UPDATE_ONLINE);
  }
}
