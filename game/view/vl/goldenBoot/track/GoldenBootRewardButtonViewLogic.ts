/*
 * Shows one reward button and reports a tap on it while the reward can be collected. The stored
 * data is the single source of its look: setters and unlock methods change fields through change,
 * which runs setData again, so overlay, lock, label and collect button stay in step. Whether the
 * button sits in the premium row is fixed at construction, whereas whether the pass is owned comes
 * with the data.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoldenBootRewardType } from '#game/constants/goldenBoot/GoldenBootRewardType';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import type { GoldenBootRewardButtonVO } from '#game/model/goldenBoot/vo/GoldenBootRewardButtonVO';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';
import { setLabel } from '#game/view/vl/label/setLabel';

/** One reward of the track: ahead, waiting for the pass, ready to collect or claimed. */
export class GoldenBootRewardButtonViewLogic extends ViewLogic {
  static readonly COLLECT_CLICKED = eventName<GoldenBootRewardIdentifierVO>('collectClicked');

  private readonly collectButton = this.viewData.require('Layout/CollectButton');
  private readonly picture = new GoldenSkinLoader(
    undefined,
    GoldenSkinViewType.PASS,
    this.viewData.require('Layout/Icon'),
  );
  private data: GoldenBootRewardButtonVO | undefined;

  constructor(
    node: Node,
    private readonly isPremium: boolean,
  ) {
    super(node);
    this.onTap(this.collectButton, this.askToCollect);
  }

  /**
   * Serves both the button's visibility and the check on a tap. A premium reward with locked and
   * claimed both false still gives false while isPremiumUnlocked is false, and turns true after
   * unlockPremium; in the free row the pass plays no part.
   */
  get claimAvailable(): boolean {
    return !!this.data && !this.data.locked && !this.data.claimed && !this.needsPass;
  }

  set locked(locked: boolean) {
    this.change({ locked });
  }

  /**
   * Undefined hides the whole button and also clears the stored data, so that later changes have
   * no effect until new data arrives.
   */
  setData(data: GoldenBootRewardButtonVO | undefined): void {
    this.data = data;
    this.viewData.active = !!data;
    if (!data) return;
    this.showState(data);
    this.showPicture(data);
  }

  claimReward(): void {
    this.change({ claimed: true });
  }

  unlockPremium(): void {
    this.change({ isPremiumUnlocked: true });
  }

  getRewardWorldPosition(): Point {
    return this.picture.getNode().worldPosition;
  }

  private get needsPass(): boolean {
    return this.isPremium && !this.data?.isPremiumUnlocked;
  }

  /**
   * Replaces the data with a changed copy, so the object handed to setData is not modified.
   */
  private change(fields: Partial<GoldenBootRewardButtonVO>): void {
    if (this.data) this.setData({ ...this.data, ...fields });
  }

  private showState({ claimed, locked, reward: { type, value } }: GoldenBootRewardButtonVO): void {
    const node = this.viewData;
    // A value of 3 reads "+3" for an extra shield and "3" for other types; a missing value adds
    // nothing.
    const amount = `${type === GoldenBootRewardType.EXTRA_SHIELD ? '+' : ''}${value ?? ''}`;
    const plate = node.require('Layout/RewardValueBack');
    // The plate is hidden for a missing or zero value, but a claimed reward needs it for the
    // claimed text, whatever its value.
    plate.active = claimed || !!value;
    setLabel(plate, 'Label', claimed ? I18n.get('scene.lobby.goldenBoot.rewardClaimed') : amount);
    node.require('LockedOverlay').active = locked;
    // The two covers exclude each other: a locked step shows only its overlay, and the pass lock
    // appears once the step is reached. Free buttons leave this node untouched.
    if (this.isPremium) node.require('PremiumLock').active = !locked && this.needsPass;
    this.collectButton.active = this.claimAvailable;
  }

  private showPicture({ meta, reward: { type, goods, skin } }: GoldenBootRewardButtonVO): void {
    if (type === GoldenBootRewardType.UNLOCK_SKIN && skin) {
      // Has to precede loadSkin, which builds the picture's address from the skin type set here.
      this.picture.setSkinType(skin);
      this.picture.loadSkin(meta);
    } else {
      this.picture.loadResource(AssetsNames.getGoldenBootRewardIcon(this.isPremium, type, goods));
    }
  }

  private askToCollect(): void {
    if (this.data && this.claimAvailable)
      this.dispatchEvent(new Event(GoldenBootRewardButtonViewLogic.COLLECT_CLICKED, this.data.identifier));
  }
}
