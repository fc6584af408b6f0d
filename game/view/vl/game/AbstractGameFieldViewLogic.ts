/*
 * Holds the data of one segment and the avatars that show it, and keeps the two in step. setData
 * empties the field, stores the data and lets the subclass build, which gets its avatars through
 * createAvatar. Later updates change the stored record first, then the avatar if that player has
 * one, and those that may affect the line-up end with updateTeam. Records are changed or compared
 * as objects, so their identity matters. Avatar nodes are taken from a pool and handed back on
 * release.
 */
import type { Point } from '#engine/math/geometry';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { FlyingGoalPointIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingGoalPointIconPayloadVO';
import type { GamePlayerAvatarAppearanceUpdate } from '#game/model/game/vo/GamePlayerAvatarAppearanceUpdate';
import type { GamePlayerAvatarVO } from '#game/model/game/vo/GamePlayerAvatarVO';
import type { PrototypeControllerTeamUpdateVO } from '#game/model/game/vo/PrototypeControllerTeamUpdateVO';
import type { PrototypeControllerVO } from '#game/model/game/vo/PrototypeControllerVO';
import type { UpdateGameAvatarEmojiVO } from '#game/model/game/vo/UpdateGameAvatarEmojiVO';
import type { RemovePlayerFromViewVO } from '#game/model/team/vo/RemovePlayerFromViewVO';
import type { UpdatePlayerOnlineVO } from '#game/model/team/vo/UpdatePlayerOnlineVO';
import { isSameId } from '#game/utils/isSameId';
import { NodePool } from '#game/utils/NodePool';
import { recycle } from '#game/view/vl/core/discard';
import { AbstractGamePlayerAvatarsContainerViewLogic } from './AbstractGamePlayerAvatarsContainerViewLogic';
import { GamePlayerAvatarViewLogic } from './GamePlayerAvatarViewLogic';

type Avatar = GamePlayerAvatarViewLogic;

/** Base of both fields: it keeps a segment's records up to date, and makes and releases avatars. */
export abstract class AbstractGameFieldViewLogic extends AbstractGamePlayerAvatarsContainerViewLogic {
  /** Every update is ignored until there is data. */
  protected data: PrototypeControllerVO | undefined;
  protected readonly targets = this.viewData.require('TargetContainer');
  protected readonly playersContainer = this.viewData.require('PlayersContainer');

  private readonly pool = new NodePool(BundleAssetsLoader.requirePrefab(AssetsNames.GAME_PLAYER_AVATAR));

  protected abstract build(data: PrototypeControllerVO): void;

  protected abstract buildEnemyTeam(data: PrototypeControllerVO): void;

  setActive(active: boolean): void {
    this.viewData.active = active;
  }

  setData(data: PrototypeControllerVO): void {
    // clear also drops the data, so it has to come before the assignment. The data in turn must be
    // set before build, because createAvatar compares records with it.
    this.clear();
    this.data = data;
    this.build(data);
  }

  updateMyPlayerScore(distance: number): void {
    this.myPlayer?.updateScore(distance);
  }

  updateEnemyTeam({ team, opponent }: PrototypeControllerTeamUpdateVO): void {
    if (!this.data) return;
    this.data.enemyTeam = team;
    this.data.opponent = opponent;
    // removePlayerFromField replaces `players` with a new array, so this loop goes on over the old
    // one and misses nobody.
    for (const player of this.players) if (!player.isMyTeam) this.removePlayerFromField(player, true);
    this.buildEnemyTeam(this.data);
  }

  updatePlayerData(player: GamePlayerAvatarVO): void {
    const { data } = this;
    if (!data || player.isMe) return;
    const team = player.isMyTeam ? data.myTeam : data.enemyTeam;
    const index = team.findIndex(({ userId }) => isSameId(userId, player.userId));
    // The opponent is kept apart from the team list, so his update replaces that field and adds
    // nothing to the team.
    if (isSameId(player.userId, data.opponent?.userId)) data.opponent = player;
    else team[index < 0 ? team.length : index] = player;
    this.findPlayer(player.userId)?.setData(player);
    this.updateTeam(player.isMyTeam);
  }

  updateTeammateAppearance({ userId, avatar, name }: GamePlayerAvatarAppearanceUpdate): void {
    const record = this.findRecord(userId);
    if (!record) return;
    // Changes the record in place. A new object would no longer be the one that the data holds,
    // and the next avatar made from the data would show the old name.
    Object.assign(record, { avatar, name });
    this.findPlayer(userId)?.setData(record);
  }

  updateTeammateEmoji({ userId, emoji }: UpdateGameAvatarEmojiVO): void {
    const record = this.findRecord(userId);
    if (record) record.emoji = emoji;
    this.findPlayer(userId)?.setEmoji(emoji);
  }

  updatePlayerOnline(update: UpdatePlayerOnlineVO): void {
    const record = this.findRecord(update.id);
    if (!record || !this.isPlaying(update)) return;
    record.online = update.online;
    this.findPlayer(update.id)?.setOnline(update.online);
    this.updateTeam(record.isMyTeam);
  }

  /**
   * The player's own record is never removed. The other one is taken out of the data before its
   * avatar goes, so updateTeam already sees the team without it.
   */
  removePlayerFromView(update: RemovePlayerFromViewVO): void {
    const { data } = this;
    const record = this.findRecord(update.id);
    if (!data || !record || record.isMe || !this.isPlaying(update)) return;
    // findRecord returns the very object held in the data, so comparing by identity is enough here
    // and in the two filters.
    if (record === data.opponent) data.opponent = undefined;
    data.myTeam = data.myTeam.filter((other) => other !== record);
    data.enemyTeam = data.enemyTeam.filter((other) => other !== record);
    const player = this.findPlayer(update.id);
    if (player) this.removePlayerFromField(player, false);
    this.updateTeam(record.isMyTeam);
  }

  /** In world space: the scorer's avatar, or his team's end when he has none. */
  getFlyingIconSource({ isMyTeam, targetId }: FlyingGoalPointIconPayloadVO): Point {
    const teamEnd = this.targets.require(isMyTeam ? 'FlyingIconSourceLeft' : 'FlyingIconSourceRight');
    return (this.findPlayer(targetId)?.viewData ?? teamEnd).worldPosition;
  }

  clear(): void {
    // Avatars are released while the fields still list them, and the fields are emptied
    // afterwards. A second call finds nothing to release, so no node goes back twice.
    for (const player of [...this.players, this.myPlayer]) if (player) this.releaseAvatar(player);
    this.setPlayers([]);
    this.setMyPlayer(undefined);
    this.data = undefined;
  }

  /** Called when something has changed that may decide who of a team plays, and where. */
  protected updateTeam(_isMyTeam: boolean): void {}

  /**
   * The record must be the object from the data, not a copy: identity with `myPlayer` decides
   * whether the avatar becomes the player's own or joins the others.
   */
  protected createAvatar(record: GamePlayerAvatarVO, isLeft: boolean): Avatar {
    const node = this.pool.get();
    this.playersContainer.addChild(node);
    const player = new GamePlayerAvatarViewLogic(node, isLeft, record);
    if (record === this.data?.myPlayer) this.setMyPlayer(player);
    else this.setPlayers([...this.players, player]);
    return player;
  }

  /**
   * Releases at once whatever `_instant` says. Callers pass true when the enemy team is replaced
   * and false when a single player leaves.
   */
  protected removePlayerFromField(player: Avatar, _instant: boolean): void {
    this.setPlayers(this.players.filter((other) => other !== player));
    this.releaseAvatar(player);
  }

  /**
   * Does not touch `players` or `myPlayer`, so the caller has to take the avatar out of them.
   */
  protected releaseAvatar(player: Avatar): void {
    recycle(player, this.pool);
  }

  private findRecord(id: string): GamePlayerAvatarVO | undefined {
    if (!this.data) return undefined;
    const { myPlayer, opponent, myTeam, enemyTeam } = this.data;
    return [myPlayer, opponent, ...myTeam, ...enemyTeam].find((record) => isSameId(record?.userId, id));
  }

  /**
   * An update about the enemy side counts only when it names the team now being faced. One for any
   * other team is ignored.
   */
  private isPlaying({ isMyTeam, teamId }: RemovePlayerFromViewVO): boolean {
    return isMyTeam || isSameId(teamId, this.data?.enemyTeamId);
  }
}
