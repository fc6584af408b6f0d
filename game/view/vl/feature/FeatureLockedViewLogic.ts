import type { Node } from '#engine/core/Node';
import { FeatureLockMode } from '#game/constants/feature/FeatureLockMode';
import type { FeatureType } from '#game/constants/feature/FeatureType';
import type { FeatureViewVO } from '#game/model/feature/vo/FeatureViewVO';
import { Event } from '#game/utils/Event';
import { ButtonAnimatedComponent } from '../../component/ButtonAnimatedComponent';
import { ViewLogic } from '../core/ViewLogic';

/** A control that is locked or hidden while its feature is off. Until it gets data, it counts as enabled. */
export class FeatureLockedViewLogic extends ViewLogic {
  static readonly CLICKED = 'featureClicked';
  static readonly MODE = FeatureLockMode;

  private isEnabled = true;

  constructor(
    node: Node,
    readonly feature: FeatureType,
    protected readonly mode: FeatureLockMode,
    private readonly lockIcon = node.find('LockIcon'),
  ) {
    super(node);
  }

  set enabled(value: boolean) {
    this.isEnabled = value;
    this.updateView(value);
  }

  /** Gives back the entry of its own feature; without one the control is off. */
  setFeatureData(features: readonly FeatureViewVO[]): FeatureViewVO | undefined {
    const entry = features.find(({ type }) => type === this.feature);
    this.enabled = Boolean(entry?.enabled);
    return entry;
  }

  protected override registerListeners(): void {
    this.onTap(this.viewData, this.onClicked);
  }

  protected updateView(enabled: boolean): void {
    if (this.mode === FeatureLockMode.HIDE) this.viewData.active = enabled;
    else if (this.lockIcon) this.lockIcon.active = !enabled;
    const button = this.viewData.getComponent(ButtonAnimatedComponent);
    if (button) button.interactable = enabled;
  }

  private onClicked(): void {
    if (this.isEnabled) this.dispatchEvent(new Event(FeatureLockedViewLogic.CLICKED));
  }
}
