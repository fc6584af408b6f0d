/** Competitions and parts of the interface that the server switches on per player. */
export enum FeatureType {
  CUP = 1,
  ADD_FRIENDS_UI = 2,
  WINNERS_CUP = 3,
  EUROPEAN_LEAGUE = 4,
  NATIONAL_CHAMP = 5,
  NATIONAL_CUP = 6,
  SKILL_POINTS_UI = 7,
  LEVEL_BONUS_UI = 8,
  QUICK_MATCH = 9,
  PENALTY_GAME = 10,
  WORLD_CUP = 11,
}

const LOBBY_BUTTONS: readonly FeatureType[] = [
  FeatureType.CUP,
  FeatureType.ADD_FRIENDS_UI,
  FeatureType.WINNERS_CUP,
  FeatureType.EUROPEAN_LEAGUE,
  FeatureType.NATIONAL_CHAMP,
  FeatureType.NATIONAL_CUP,
  FeatureType.WORLD_CUP,
];

export function isLobbyButton(type: FeatureType): boolean {
  return LOBBY_BUTTONS.includes(type);
}
