import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { MatchType } from '#game/constants/contest/MatchType';
import { I18n } from '#game/utils/I18n';

const TOP_PLACES = 3;

/** 1 to 3 for the places that have a picture and a text of their own, otherwise 0. */
export const topPlace = (place: number | null | undefined): number => (place && place <= TOP_PLACES ? place : 0);

export const trophyPicture = (type: MatchType, place: number | null): string =>
  AssetsNames.getPlayerSeasonTrophyIcon(type, topPlace(place));

export const placeText = (texts: 'matchInfo' | 'trophyAppear' | 'trophyReward', place: number): string =>
  I18n.get<string>(`popup.${texts}.place_${topPlace(place) || 'n'}`, { value: place });
