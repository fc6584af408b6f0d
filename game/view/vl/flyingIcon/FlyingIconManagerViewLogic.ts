/*
 * Turns one flight order into a staggered group of icons and follows each until it lands or is
 * removed. showIcon makes the copies, dress picks their pictures, and launch puts each in a hidden
 * holder and starts its countdown. From there the icon's own events drive it: the first stage's
 * end moves it from the holder to the layer, and the second stage's end calls land. The `icons`
 * map is the shared record of what is under way, and both landing and early removal go through
 * remove. Only the first copy of a group reports to the outside.
 */
import { Node } from '#engine/core/Node';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { FlyingIconEventVO } from '#game/model/flyingIcon/vo/FlyingIconEventVO';
import type { FlyingIconVO } from '#game/model/flyingIcon/vo/FlyingIconVO';
import { ItemInfo } from '#game/model/goldenBoot/ItemInfo';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import { Event, eventName } from '#game/utils/Event';
import { ResourceLoader } from '../../ResourceLoader';
import { DelayViewAction } from '../actions/DelayViewAction';
import type { ViewAction } from '../actions/ViewAction';
import { discard } from '../core/discard';
import { ViewLogic } from '../core/ViewLogic';
import { GoldenSkinLoader } from '../goldenBoot/GoldenSkinLoader';
import { FlyingIconViewLogic } from './FlyingIconViewLogic';

/**
 * Multiplied by the copy's index, so three copies wait 0, 50 and 100.
 */
const MULTI_ICON_DELAY = 50;

/** Where a copy waits for its turn, and the wait. */
interface Launch {
  readonly holder: Node;
  readonly countdown: ViewAction;
}

/** Owns every icon in flight, in the two layers that the lobby's canvas has for them. */
export class FlyingIconManagerViewLogic extends ViewLogic {
  static readonly ICON_MOVEMENT_COMPLETED = eventName<FlyingIconEventVO>('iconMovementCompleted');
  /** Comes with the scenario that waited for an icon which will now never land. */
  static readonly AWAITED_ICON_REMOVED = eventName<string>('awaitedIconRemoved');

  private readonly bottomLayer = this.viewData.require('FlyingIconContainerBottom');
  private readonly overlayLayer = this.viewData.require('FlyingIconContainerOverlay');
  /**
   * An entry lives from launch until remove, so it covers copies still waiting as well as those in
   * the air.
   */
  private readonly icons = new Map<FlyingIconViewLogic, Launch>();
  private readonly goldenSkins = new Map<FlyingIconType, GoldenSkinVO | null | undefined>();

  showIcon(flight: FlyingIconVO): void {
    const prefab = BundleAssetsLoader.getPrefab(flight.prefab);
    const layer = flight.overlayMode ? this.overlayLayer : this.bottomLayer;
    // The flight ends with the icon as a direct child of the layer, so its destination has to be
    // in the layer's own space. The spread leaves the caller's object unchanged.
    const copy = { ...flight, destination: layer.toLocal(flight.destination), iconScale: flight.scale };
    for (let index = 0; prefab && index < flight.count; index++) {
      // Only the first copy is master. The others fly for show, so a reward with a count of 5 is
      // still reported once.
      const icon = new FlyingIconViewLogic({ ...copy, view: prefab.instantiate(), master: index === 0 });
      this.dress(icon);
      this.launch(icon, layer, flight, index * MULTI_ICON_DELAY);
    }
  }

  /** Their rewards are not counted. */
  removeIconsByType(type: FlyingIconType): void {
    // The list is fixed before anything is removed, because remove deletes the map entries that
    // the second loop still needs.
    const removed = [...this.icons].filter(([{ data }]) => data.type === type);
    for (const [icon, { holder }] of removed) {
      this.remove(icon);
      // An icon destroys its holder only in its second stage, so one removed earlier would leave
      // the holder in the layer.
      holder.destroy();
    }
    // Events go out after the whole group is gone. A listener that launches new icons of this type
    // does not lose them to this removal.
    for (const [{ data }] of removed) {
      if (!data.master || !data.scenario) continue;
      this.dispatchEvent(new Event(FlyingIconManagerViewLogic.AWAITED_ICON_REMOVED, data.scenario));
    }
  }

  /** For the icons launched from now on. */
  setGoldenSkin(type: FlyingIconType, skin: GoldenSkinVO | null | undefined): void {
    this.goldenSkins.set(type, skin);
  }

  override free(): void {
    // A Map allows the current key to be deleted during iteration without skipping others, so no
    // copy of the keys is needed.
    for (const icon of this.icons.keys()) this.remove(icon);
    super.free();
  }

  /** A skin shows its own picture; a glove or a ball of the player's own wears the golden one. */
  private dress({ data: { type, payload }, pictures }: FlyingIconViewLogic): void {
    const item = ItemInfo.convertFlyingIconToItem(type);
    // Tested first, so a skin payload never gets the golden picture, even when one is set for its
    // type.
    if (payload.kind === 'skin') {
      const loader = new ResourceLoader(...pictures);
      loader.setDefaultUrl(payload.defaultUrl);
      if (payload.skinUrl) loader.loadResource(payload.skinUrl, true);
      else loader.loadDefault();
    } else if (item && (payload.kind === 'goods' || payload.goldenSkinEnabled)) {
      new GoldenSkinLoader(item, GoldenSkinViewType.SCORE, ...pictures).loadSkin(this.goldenSkins.get(type));
    }
  }

  private launch(icon: FlyingIconViewLogic, layer: Node, { position }: FlyingIconVO, delay: number): void {
    const holder = new Node('FlyingIconHolder');
    // Keeps the copy out of sight until its countdown ends.
    holder.active = false;
    if (position) holder.position = layer.toLocal(position);
    holder.addChild(icon.getNode());
    layer.addChild(holder);
    icon.addEventListener(FlyingIconViewLogic.FIRST_STAGE_COMPLETED, () => {
      // Must come before the second stage, which measures its path from the node's position in the
      // layer and later destroys the holder with all that is still in it.
      icon.getNode().reparent(layer);
      icon.playSecondStage(holder);
    });
    icon.addEventListener(FlyingIconViewLogic.SECOND_STAGE_COMPLETED, () => this.land(icon, layer));
    const countdown = new DelayViewAction(delay);
    // Stored before the countdown plays, so that remove can find and stop it. The listeners are
    // also in place by now, since an icon without an appear animation reports its first stage from
    // within playFirstStage.
    this.icons.set(icon, { holder, countdown });
    countdown.play(() => {
      holder.active = true;
      icon.playFirstStage();
    });
  }

  private land(icon: FlyingIconViewLogic, layer: Node): void {
    const { type, payload, scenario, master } = icon.data;
    // The trail is part of the icon's node, so it has to move to the layer before the icon is
    // discarded.
    icon.leaveTrail(layer);
    this.remove(icon);
    if (!master) return;
    this.dispatchEvent(new Event(FlyingIconManagerViewLogic.ICON_MOVEMENT_COMPLETED, { type, payload, scenario }));
  }

  private remove(icon: FlyingIconViewLogic): void {
    // Without this, a copy removed while waiting would still start its first stage after being
    // discarded.
    this.icons.get(icon)?.countdown.stop();
    this.icons.delete(icon);
    discard(icon);
  }
}
