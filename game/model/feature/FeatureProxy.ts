import { ModelProxy } from '#engine/framework/ModelProxy';
import type { MatchType } from '#game/constants/contest/MatchType';
import { FeatureType } from '#game/constants/feature/FeatureType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { StringUtils } from '#game/utils/StringUtils';
import type { FeatureViewVO } from './vo/FeatureViewVO';
import type { FeatureVO } from './vo/FeatureVO';

/** Which competitions and parts of the interface the server has switched on, and what the competitions are called. */
export class FeatureProxy extends ModelProxy {
  static readonly NAME = ProxyNames.FEATURE;

  private features: readonly FeatureVO[] = [];
  private emojis: number[] = [];

  constructor() {
    super(FeatureProxy.NAME);
  }

  setFeatureData(features: readonly FeatureVO[] | null | undefined): void {
    this.features = features ?? [];
  }

  setAvailableEmojis(emojis: number[]): void {
    this.emojis = emojis;
  }

  getAvaialbeEmojis(): number[] {
    return this.emojis;
  }

  getFeature(type: FeatureType): FeatureVO | undefined {
    return this.features.find(({ featureType }) => featureType === type);
  }

  getFeatureByMatchType(matchType: MatchType): FeatureVO | undefined {
    return this.features.find((feature) => feature.matchType === matchType);
  }

  isFeatureAvailable(type: FeatureType): boolean {
    return Boolean(this.getFeature(type)?.enabled);
  }

  getAvailableMatchTypes(): MatchType[] {
    return this.features.filter(({ enabled }) => enabled).flatMap(({ matchType }) => matchType ?? []);
  }

  /** For screens: the tutorial and the platform may lock here what the server has switched on. */
  createView(): FeatureViewVO[] {
    const views = this.features.map(({ featureType, enabled, title, matchType }) => ({
      type: featureType,
      enabled: enabled && !(featureType === FeatureType.ADD_FRIENDS_UI && PlatformUtils.isIOS()),
      title: StringUtils.createMatchTitleString(title),
      matchType,
    }));
    this.facade.retrieveProxy(TutorialProxy).processFeatures(views);
    return views;
  }

  /** @param separator " " for one line, "\n" for two */
  getMatchTitle(matchType: MatchType, separator?: string): string | null {
    return StringUtils.createMatchTitleString(this.getFeatureByMatchType(matchType)?.title, separator);
  }

  /** A title cannot hold a full stop, so the tables write abbreviations with a comma. */
  getMatchShortTitle(matchType: MatchType, separator?: string): string | null {
    const title = StringUtils.createMatchTitleString(this.getFeatureByMatchType(matchType)?.shortTitle, separator);
    return title?.replace(',', '.') ?? null;
  }
}
