/*
 * Turns the list of features into flat records, in which the wire's `feature` is called
 * `featureType`. The list sits under `config`, so missing data and a missing list end in the same
 * listOf call.
 */
import type { FeatureVO } from '#game/model/feature/vo/FeatureVO';
import type { FeatureListJson } from '#game/model/network/wire/config';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';

export class FeatureParser extends NetworkResponseParser {
  override parseResponse(data: Maybe<FeatureListJson>): FeatureVO[] {
    return listOf(data?.config).map((json) => ({
      featureType: json.feature,
      ...pick(json, 'title', 'shortTitle', 'matchType', 'enabled'),
      ...pick(json, 'demotion', 'promotion', 'topPlaces', 'pointsPerWin', 'pointsPerDraw', 'pointsPerLoss'),
    }));
  }
}
