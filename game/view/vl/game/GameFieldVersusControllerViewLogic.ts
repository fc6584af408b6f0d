import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { Event, eventName } from '#game/utils/Event';
import { isSameId } from '#game/utils/isSameId';
import { MathUtils } from '#game/utils/MathUtils';
import { NodePool } from '#game/utils/NodePool';
import { DelayViewAction } from '#game/view/vl/actions/DelayViewAction';
import { recycle } from '#game/view/vl/core/discard';
import { AbstractGamePlayerAvatarsContainerViewLogic } from './AbstractGamePlayerAvatarsContainerViewLogic';
import { GameAvatarGlowViewLogic } from './GameAvatarGlowViewLogic';
import { GamePlayerAvatarViewLogic } from './GamePlayerAvatarViewLogic';

type Avatar = GamePlayerAvatarViewLogic;

/** Brings the rival of a duel face to face with the player. */
export class GameFieldVersusControllerViewLogic extends AbstractGamePlayerAvatarsContainerViewLogic {
  static readonly VERSUS_MIN_TARGETS_COUNT = 4;
  /** Comes with the rival, who is on his way to the player. */
  static readonly VERSUS_STAGED = eventName<Avatar>('versusStaged');

  /** Until the rival is back in his place, or off the field. */
  versusLock = false;

  /** The rival of the last versus that was staged. */
  private versusPlayer: string | undefined;
  private readonly rivalsWayBack = new DelayViewAction(GamePlayerAvatarViewLogic.TWEEN_DURATION);
  private readonly pool = new NodePool(BundleAssetsLoader.requirePrefab(AssetsNames.GAME_AVATAR_GLOW), 2);
  private glows: GameAvatarGlowViewLogic[] = [];

  /** The glows lie on the grass, below every avatar. */
  get glowCount(): number {
    return this.glows.length;
  }

  startVersus(userId: string): void {
    const me = this.myPlayer;
    const rival = this.findPlayer(userId);
    if (!me || !rival) return;
    this.rivalsWayBack.stop();
    this.versusPlayer = userId;
    this.versusLock = true;
    rival.positionModified = true;
    rival.showVersusLabel();
    rival.viewData.setSiblingIndex(me.viewData.siblingIndex - 1);
    for (const player of [rival, me]) {
      this.playGlow(player);
      player.tweenScaleTo(player.getVersusScale());
    }
    // Close to the goal, his place would lie beyond the screen's edge.
    const { x, y } = this.viewData.toLocal(me.getVersusTargetWorld());
    const reach = (this.viewData.width - rival.viewData.height) / 2;
    rival.place = { x: MathUtils.clamp(x, -reach, reach), y };
    rival.tweenPositionTo(rival.place);
    this.dispatchEvent(new Event(GameFieldVersusControllerViewLogic.VERSUS_STAGED, rival));
  }

  /** Lets go of the rival, if he is still on the field, and gives him. */
  endVersus(onRivalBack: () => void): Avatar | undefined {
    this.myPlayer?.tweenScaleTo(this.myPlayer.getNormalScale());
    const rival = this.findPlayer(this.versusPlayer);
    if (!rival) return undefined;
    rival.hideVersusLabel();
    // Timed, not tied to his arrival: the distance won in the duel sends him elsewhere on the way.
    this.rivalsWayBack.play(() => {
      this.versusLock = false;
      onRivalBack();
    });
    return rival;
  }

  /** Nothing waits any longer for a rival who leaves the field. */
  removePlayer({ id }: Avatar): void {
    if (isSameId(id, this.versusPlayer)) this.versusLock = false;
  }

  /** The nearest opponents: at least four, and with them all who are as near as the last of these. */
  getVersusTargets(excludedId: string | undefined): string[] {
    const gap = ({ columnId }: Avatar) => Math.abs(columnId - (this.myPlayer?.columnId ?? 0));
    const rivals = this.players
      .filter(({ id, isMyTeam }) => !isMyTeam && !isSameId(id, excludedId))
      .sort((a, b) => gap(a) - gap(b));
    const last = rivals.at(GameFieldVersusControllerViewLogic.VERSUS_MIN_TARGETS_COUNT - 1);
    return rivals.filter((rival) => !last || gap(rival) <= gap(last)).map(({ id }) => id);
  }

  clear(): void {
    this.rivalsWayBack.stop();
    this.versusLock = false;
    this.versusPlayer = undefined;
    for (const glow of this.glows) this.releaseGlow(glow);
  }

  private playGlow(player: Avatar): void {
    const node = this.pool.get();
    this.viewData.insertChild(node, 0);
    node.position = player.position;
    player.setFollower(node);
    const glow = new GameAvatarGlowViewLogic(node);
    this.glows.push(glow);
    glow.playGlow(player.isLeft, () => {
      player.removeFollower(node);
      this.releaseGlow(glow);
    });
  }

  private releaseGlow(glow: GameAvatarGlowViewLogic): void {
    this.glows = this.glows.filter((other) => other !== glow);
    recycle(glow, this.pool);
  }
}
