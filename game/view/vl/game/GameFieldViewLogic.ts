/*
 * Runs the pitch by joining three controllers, for columns, passes and duels, which share one list
 * of avatars and one player. A change of distance or of a team first puts avatars into columns,
 * then goes through settlePlayers, which spreads them, orders their drawing and tries any change
 * that had to wait. Team changes wait while a pass or a duel holds its lock, and are tried again
 * when a ball lands, when a rival's way back is over, or whenever the pitch settles.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { GamePlayerAvatarVO } from '#game/model/game/vo/GamePlayerAvatarVO';
import type { PrototypeControllerVO } from '#game/model/game/vo/PrototypeControllerVO';
import { AbstractGameFieldViewLogic } from './AbstractGameFieldViewLogic';
import { GameFieldColumnControllerViewLogic } from './GameFieldColumnControllerViewLogic';
import { GameFieldPassControllerViewLogic } from './GameFieldPassControllerViewLogic';
import { GameFieldTeam } from './GameFieldTeam';
import { GameFieldVersusControllerViewLogic } from './GameFieldVersusControllerViewLogic';
import type { GamePlayerAvatarViewLogic } from './GamePlayerAvatarViewLogic';

type Avatar = GamePlayerAvatarViewLogic;

const { UPDATE_LOCK_REMOVED } = GameFieldPassControllerViewLogic;
const { VERSUS_STAGED } = GameFieldVersusControllerViewLogic;

/** The pitch from above. The player advances with his distance, and both teams shift with him. */
export class GameFieldViewLogic extends AbstractGameFieldViewLogic {
  readonly passController = new GameFieldPassControllerViewLogic(this.playersContainer);
  readonly versusController = new GameFieldVersusControllerViewLogic(this.playersContainer);

  private readonly columnController = new GameFieldColumnControllerViewLogic(this.targets);
  /**
   * Both teams are set while the pitch is built and replaced as a whole when the player is back at
   * distance 0.
   */
  private myTeam!: GameFieldTeam;
  private enemyTeam!: GameFieldTeam;
  /** No longer among the players, but still the field's to free. */
  private walkingToBench: Avatar[] = [];
  /** The team whose change waits for the locks; a later one takes its place. */
  private pendingUpdate: { isMyTeam: boolean } | undefined;

  constructor(node: Node) {
    super(node);
    this.passController.addEventListener(UPDATE_LOCK_REMOVED, this.applyPendingUpdate, this);
    this.versusController.addEventListener(VERSUS_STAGED, ({ data: rival }) =>
      this.columnController.spreadPlayers(undefined, rival),
    );
  }

  /** A pass or a versus is being shown, which a change of the teams would tear apart. */
  get updateLocked(): boolean {
    // The end of a pass lock is announced by an event, that of a versus lock by the callback given
    // to endVersus. Both lead to applyPendingUpdate.
    return this.passController.passLock || this.versusController.versusLock;
  }

  override setPlayers(players: readonly Avatar[]): void {
    super.setPlayers(players);
    this.columnController.setPlayers(players);
    this.passController.setPlayers(players);
    this.versusController.setPlayers(players);
  }

  override setMyPlayer(player: Avatar | undefined): void {
    super.setMyPlayer(player);
    this.columnController.setMyPlayer(player);
    this.passController.setMyPlayer(player);
    this.versusController.setMyPlayer(player);
  }

  override updateMyPlayerScore(distance: number): void {
    const { data, myPlayer } = this;
    if (!data || !myPlayer) return;
    // Compared before updateScore overwrites the old distance; an equal distance counts as
    // forward. The line-ups below read the new one from the shared record.
    const movedForward = distance >= myPlayer.score;
    myPlayer.updateScore(distance);
    const moved = this.placeMyPlayer(myPlayer, false);
    if (distance === 0) {
      // Back at his own end, both teams take up new formations.
      this.myTeam = new GameFieldTeam(data, true);
      // Only the formations are new. Without a call to rank, the lists keep their order, so nobody
      // is substituted here.
      this.enemyTeam = new GameFieldTeam(data, false);
    }
    for (const [{ userId }, position] of [...this.myTeam.lineUp(), ...this.enemyTeam.lineUp()]) {
      const player = this.findPlayer(userId);
      // Someone in the line-up may have no avatar yet. He is passed over, since only
      // updateTeamPlayers brings newcomers in from the bench.
      if (player) this.columnController.updateCommonPlayerColumn(player, position, false);
    }
    // Settling comes before the passing: a pass started by processMovement would take the lock,
    // and a waiting change would have to wait for its landing.
    this.settlePlayers();
    this.passController.processMovement(movedForward, moved);
  }

  getVersusTargets(): string[] {
    return this.versusController.getVersusTargets(this.data?.opponent?.userId);
  }

  returnFromVersus(): void {
    // The callback runs later, when the way back is over and the lock is gone; the lines below run
    // at once. The rival gets his column place back first, so that the spreading, now without him
    // as a lead, works from it.
    const rival = this.versusController.endVersus(() => this.settlePlayers());
    if (!rival) return;
    this.columnController.returnPlayerToSourcePosition(rival);
    this.columnController.spreadPlayers();
  }

  override clear(): void {
    this.pendingUpdate = undefined;
    // The lock goes here without the event that a landing sends, so no team change is set off
    // during clearing.
    this.passController.stopPassAction();
    this.passController.ballController.prepare();
    this.versusController.clear();
    this.columnController.clear();
    super.clear();
  }

  protected build(data: PrototypeControllerVO): void {
    this.viewData.require('Pitch').scaleX = data.myTeamLeft ? 1 : -1;
    this.columnController.setData(data.pitchZones, data.myTeamLeft);
    this.myTeam = this.buildTeam(data, true);
    this.buildEnemyTeam(data);
    const me = this.createAvatar(data.myPlayer, data.myTeamLeft);
    // The ball becomes his follower before he is placed, so it moves along with him to his column.
    this.passController.initBallPosition(me);
    this.placeMyPlayer(me, true);
    this.settlePlayers(() => true);
  }

  protected buildEnemyTeam(data: PrototypeControllerVO): void {
    this.enemyTeam = this.buildTeam(data, false);
    // New opponents appear at their spots at once, while the others walk if they have to make way.
    this.settlePlayers(({ isMyTeam }) => !isMyTeam);
  }

  protected override updateTeam(isMyTeam: boolean): void {
    if (this.updateLocked) {
      this.pendingUpdate = { isMyTeam };
      // A team-mate who is to be substituted may have the ball, so it is called back to the player
      // in the meantime.
      if (isMyTeam) this.passController.returnBallToPlayer(true);
    } else {
      this.updateTeamPlayers(isMyTeam ? this.myTeam : this.enemyTeam);
    }
  }

  /** Whatever he held up goes on without him. */
  protected override removePlayerFromField(player: Avatar, instant: boolean): void {
    // Off the list, he can be neither drawn as a receiver nor sent elsewhere by spreadPlayers. A
    // second walk would cancel the one to the bench, and its callback, which releases him, would
    // not run.
    this.setPlayers(this.players.filter((other) => other !== player));
    this.columnController.removePlayer(player);
    this.passController.takeBallFrom(player);
    this.versusController.removePlayer(player);
    if (instant) {
      this.releaseAvatar(player);
      return;
    }
    this.walkingToBench.push(player);
    player.tweenPositionTo(this.benchOf(player), () => {
      this.walkingToBench = this.walkingToBench.filter((other) => other !== player);
      this.releaseAvatar(player);
    });
  }

  private buildTeam(data: PrototypeControllerVO, isMyTeam: boolean): GameFieldTeam {
    const team = new GameFieldTeam(data, isMyTeam);
    team.rank();
    for (const [record, position] of team.lineUp()) {
      this.columnController.updateCommonPlayerColumn(this.createAvatar(record, team.isLeft), position, true);
    }
    return team;
  }

  private updateTeamPlayers(team: GameFieldTeam): void {
    // The line-up takes the last entries of the list that rank has just sorted, so the order of
    // these two calls matters.
    const members = team.rank();
    const lineUp = team.lineUp();
    for (const record of members) {
      const substituted = !lineUp.has(record) && this.findPlayer(record.userId);
      if (substituted) this.removePlayerFromField(substituted, false);
    }
    // Those who stay only shift. Newcomers start on the bench and walk in, since the settling
    // below lets nobody jump.
    for (const [record, position] of lineUp) {
      const player = this.findPlayer(record.userId) ?? this.createOnBench(record, team);
      this.columnController.updateCommonPlayerColumn(player, position, false);
    }
    this.settlePlayers();
  }

  private createOnBench(record: GamePlayerAvatarVO, { isLeft }: GameFieldTeam): Avatar {
    const player = this.createAvatar(record, isLeft);
    player.position = this.benchOf(player);
    return player;
  }

  private benchOf({ isLeft }: Avatar): Point {
    return this.targets.require(isLeft ? 'BenchLeft' : 'BenchRight').position;
  }

  private placeMyPlayer(me: Avatar, instant: boolean): boolean {
    const { myPosition } = this.myTeam;
    return myPosition
      ? this.columnController.updateCommonPlayerColumn(me, myPosition, instant)
      : this.columnController.updateMyPlayerColumn(me, instant);
  }

  /** Ends every change of the pitch. Whoever left it may have taken a lock along, so what waited for that follows. */
  private settlePlayers(jumps?: (player: Avatar) => boolean): void {
    // Spreading comes first because the sorting goes by where avatars will stand once they arrive.
    this.columnController.spreadPlayers(jumps);
    this.sortCommonPlayersZIndex();
    this.applyPendingUpdate();
  }

  /** Lower avatars cover higher ones; the player and the ball stay over them all. */
  private sortCommonPlayersZIndex(): void {
    this.setPlayers([...this.players].sort(({ zSortPosition: a }, { zSortPosition: b }) => b.y - a.y || a.x - b.x));
    // With two glows on the grass, the avatars take the indexes from 2 upwards, the highest on the
    // pitch first.
    const { glowCount } = this.versusController;
    this.players.forEach(({ viewData }, index) => {
      viewData.setSiblingIndex(glowCount + index);
    });
  }

  private applyPendingUpdate(): void {
    const { pendingUpdate } = this;
    if (!pendingUpdate || this.updateLocked) return;
    // Cleared before the update, which settles the pitch and so comes back here; otherwise the
    // same change would be applied without end.
    this.pendingUpdate = undefined;
    this.updateTeam(pendingUpdate.isMyTeam);
  }
}
