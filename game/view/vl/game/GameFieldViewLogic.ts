import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { GamePlayerAvatarVO } from '#game/model/game/vo/GamePlayerAvatarVO';
import type { PrototypeControllerVO } from '#game/model/game/vo/PrototypeControllerVO';
import { isSameId } from '#game/utils/isSameId';
import { DelayViewAction } from '#game/view/vl/actions/DelayViewAction';
import { AbstractGameFieldViewLogic } from './AbstractGameFieldViewLogic';
import { GameFieldColumnControllerViewLogic } from './GameFieldColumnControllerViewLogic';
import type { GameFieldFormation } from './GameFieldFormation';
import { GameFieldFormationFactory } from './GameFieldFormationFactory';
import { GameFieldPassControllerViewLogic } from './GameFieldPassControllerViewLogic';
import { GameFieldVersusControllerViewLogic } from './GameFieldVersusControllerViewLogic';
import { GamePlayerAvatarViewLogic } from './GamePlayerAvatarViewLogic';
import { keepApart } from './keepApart';
import { sortTeamPlayers } from './sortTeamPlayers';

type Avatar = GamePlayerAvatarViewLogic;

/** The pitch from above. The player advances with his distance, and both teams shift with him. */
export class GameFieldViewLogic extends AbstractGameFieldViewLogic {
  static readonly MAX_PLAYERS_PER_TEAM = 8;

  readonly passController = new GameFieldPassControllerViewLogic(this.playersContainer);
  readonly versusController = new GameFieldVersusControllerViewLogic(this.playersContainer);

  private readonly columnController = new GameFieldColumnControllerViewLogic(this.targets);
  private readonly rivalsWayBack = new DelayViewAction(GamePlayerAvatarViewLogic.TWEEN_DURATION);
  private myFormation!: GameFieldFormation;
  private enemyFormation!: GameFieldFormation;
  private walkingToBench: Avatar[] = [];
  /** The team whose change waits for the locks; a later one takes its place. */
  private pendingUpdate: { isMyTeam: boolean } | undefined;

  constructor(node: Node) {
    super(node);
    this.passController.addEventListener(
      GameFieldPassControllerViewLogic.UPDATE_LOCK_REMOVED,
      this.applyPendingUpdate,
      this,
    );
    this.versusController.addEventListener(
      GameFieldVersusControllerViewLogic.VERSUS_STAGED,
      ({ data: rival }) => this.spreadPlayers(undefined, rival),
      this,
    );
    // A column whose height changes puts its players back in the places that it has for them.
    for (const target of this.targets.children) {
      target.on(NodeEventType.SIZE_CHANGED, () => this.spreadPlayers(() => true));
    }
  }

  /** A pass or a versus is being shown, which a change of the teams would tear apart. */
  get updateLocked(): boolean {
    return this.passController.passLock || this.versusController.versusLock;
  }

  override setPlayers(players: readonly Avatar[]): void {
    super.setPlayers(players);
    this.passController.setPlayers(players);
    this.versusController.setPlayers(players);
  }

  override setMyPlayer(player: Avatar | undefined): void {
    super.setMyPlayer(player);
    this.passController.setMyPlayer(player);
    this.versusController.setMyPlayer(player);
  }

  override updateMyPlayerScore(distance: number): void {
    const { data, myPlayer } = this;
    if (!data || !myPlayer) return;
    const movedForward = distance >= myPlayer.score;
    myPlayer.updateScore(distance);
    const moved = this.placeMyPlayer(data, myPlayer, false);
    if (distance === 0) {
      this.myFormation = GameFieldFormationFactory.getRandomFormation(true, data.tutorialFormation);
      this.enemyFormation = GameFieldFormationFactory.getRandomFormation(false, data.tutorialFormation);
    }
    for (const isMyTeam of [true, false]) {
      for (const [record, entry] of this.lineUp(data, isMyTeam)) {
        const player = this.findPlayer(record.userId);
        if (player) this.place(data, player, entry, false);
      }
    }
    this.settlePlayers();
    this.passController.processMovement(movedForward, moved);
  }

  getVersusTargets(): string[] {
    return this.versusController.getVersusTargets(this.data?.opponent?.userId);
  }

  returnFromVersus(): void {
    this.myPlayer?.tweenScaleTo(this.myPlayer.getNormalScale());
    const rival = this.findPlayer(this.versusController.versusPlayer);
    if (!rival) return;
    rival.hideVersusLabel();
    this.columnController.returnPlayerToSourcePosition(rival);
    this.spreadPlayers();
    // Timed, not tied to his arrival: the distance won in the duel sends him elsewhere on the way.
    this.rivalsWayBack.play(() => {
      this.sortCommonPlayersZIndex();
      this.liftVersusLock();
    });
  }

  override clear(): void {
    this.pendingUpdate = undefined;
    this.rivalsWayBack.stop();
    this.passController.stopPassAction();
    this.passController.ballController.prepare();
    this.versusController.clear();
    this.columnController.clear();
    super.clear();
  }

  protected build(data: PrototypeControllerVO): void {
    this.viewData.require('Pitch').scaleX = data.myTeamLeft ? 1 : -1;
    this.columnController.setData(data.pitchZones, data.myTeamLeft);
    this.myFormation = GameFieldFormationFactory.getRandomFormation(true, data.tutorialFormation);
    this.buildTeam(data, true);
    this.buildEnemyTeam(data);
    const me = this.createAvatar(data.myPlayer, data.myTeamLeft);
    this.passController.initBallPosition(me);
    this.placeMyPlayer(data, me, true);
    this.settlePlayers(() => true);
  }

  protected buildEnemyTeam(data: PrototypeControllerVO): void {
    this.enemyFormation = GameFieldFormationFactory.getRandomFormation(false, data.tutorialFormation);
    if (data.opponent) this.place(data, this.createAvatar(data.opponent, !data.myTeamLeft), 0, true);
    this.buildTeam(data, false);
    this.settlePlayers(({ isMyTeam }) => !isMyTeam);
    this.applyPendingUpdate();
  }

  protected override updateTeam(isMyTeam: boolean): void {
    if (!this.data) return;
    if (this.updateLocked) {
      this.pendingUpdate = { isMyTeam };
      if (isMyTeam) this.passController.returnBallToPlayer(true);
      return;
    }
    this.updateTeamPlayers(this.data, isMyTeam);
    this.applyPendingUpdate();
  }

  /** Whatever he held up goes on without him. */
  protected override removePlayerFromField(player: Avatar, instant: boolean): void {
    this.setPlayers(this.players.filter((other) => other !== player));
    this.columnController.removePlayer(player);
    this.passController.takeBallFrom(player);
    if (isSameId(player.id, this.versusController.versusPlayer)) this.versusController.versusLock = false;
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

  private buildTeam(data: PrototypeControllerVO, isMyTeam: boolean): void {
    this.sortTeam(data, isMyTeam);
    for (const [record, entry] of this.lineUp(data, isMyTeam)) {
      this.place(data, this.createAvatar(record, isMyTeam === data.myTeamLeft), entry, true);
    }
  }

  private updateTeamPlayers(data: PrototypeControllerVO, isMyTeam: boolean): void {
    const team = this.sortTeam(data, isMyTeam);
    const lineUp = this.lineUp(data, isMyTeam);
    for (const record of team) {
      const substituted = !lineUp.has(record) && this.findPlayer(record.userId);
      if (substituted) this.removePlayerFromField(substituted, false);
    }
    for (const [record, entry] of lineUp) {
      this.place(data, this.findPlayer(record.userId) ?? this.createOnBench(data, record), entry, false);
    }
    this.settlePlayers();
  }

  private sortTeam(data: PrototypeControllerVO, isMyTeam: boolean): GamePlayerAvatarVO[] {
    const side = isMyTeam ? 'myTeam' : 'enemyTeam';
    data[side] = sortTeamPlayers(data[side]);
    return data[side];
  }

  /** The last of a sorted team play, each with his entry of the formation. The player and the opponent count too. */
  private lineUp(
    { myTeam, enemyTeam, opponent }: PrototypeControllerVO,
    isMyTeam: boolean,
  ): Map<GamePlayerAvatarVO, number> {
    const firstEntry = !isMyTeam && opponent ? 1 : 0;
    const places = GameFieldViewLogic.MAX_PLAYERS_PER_TEAM - (isMyTeam ? 1 : firstEntry);
    const playing = (isMyTeam ? myTeam : enemyTeam).slice(-places);
    return new Map(playing.map((record, index) => [record, firstEntry + index]));
  }

  private createOnBench({ myTeamLeft }: PrototypeControllerVO, record: GamePlayerAvatarVO): Avatar {
    const player = this.createAvatar(record, record.isMyTeam === myTeamLeft);
    player.position = this.benchOf(player);
    return player;
  }

  private benchOf({ isLeft }: Avatar): Point {
    return this.targets.require(isLeft ? 'BenchLeft' : 'BenchRight').position;
  }

  private place(
    { myPlayer, pitchLength }: PrototypeControllerVO,
    player: Avatar,
    entry: number,
    instant: boolean,
  ): boolean {
    const formation = player.isMyTeam ? this.myFormation : this.enemyFormation;
    const position = formation.evaluatePosition(entry, pitchLength > 0 ? myPlayer.score / pitchLength : 0);
    return this.columnController.updateCommonPlayerColumn(player, position, instant);
  }

  private placeMyPlayer(data: PrototypeControllerVO, me: Avatar, instant: boolean): boolean {
    return this.myFormation.tutorialFormation
      ? this.place(data, me, this.myFormation.lastIndex, instant)
      : this.columnController.updateMyPlayerColumn(me, instant);
  }

  private settlePlayers(jumps?: (player: Avatar) => boolean): void {
    this.spreadPlayers(jumps);
    this.sortCommonPlayersZIndex();
  }

  /** The columns are narrower than a name, so neighbours make way for one another, and all for the player and his rival. */
  private spreadPlayers(jumps?: (player: Avatar) => boolean, rival?: Avatar): void {
    const { myPlayer: me } = this;
    if (!me) return;
    const leads = rival ? [me, rival] : [me];
    const others = this.players.filter((player) => player !== rival);
    const players = [...leads, ...others.sort(({ place: a }, { place: b }) => a.x - b.x || a.y - b.y)];
    const footprints = players.map(({ footprint }) => footprint);
    const places = keepApart(footprints, this.columnController.reachOf(me), leads.length);
    for (const [index, player] of players.entries()) {
      const { x, y } = places[index];
      if (jumps?.(player)) player.jumpTo({ x, y });
      else if (x !== player.zSortPosition.x || y !== player.zSortPosition.y) player.tweenPositionTo({ x, y });
    }
  }

  /** Lower avatars cover higher ones; the player and the ball stay over them all. */
  private sortCommonPlayersZIndex(): void {
    this.setPlayers([...this.players].sort(({ zSortPosition: a }, { zSortPosition: b }) => b.y - a.y || a.x - b.x));
    this.players.forEach(({ viewData }, index) => {
      viewData.setSiblingIndex(index);
    });
  }

  private liftVersusLock(): void {
    this.versusController.versusLock = false;
    this.applyPendingUpdate();
  }

  private applyPendingUpdate(): void {
    const { data, pendingUpdate } = this;
    if (!data || !pendingUpdate || this.updateLocked) return;
    this.pendingUpdate = undefined;
    this.updateTeamPlayers(data, pendingUpdate.isMyTeam);
  }
}
