export enum MatchType {
  TRAINING = -1,
  LEAGUE = 1,
  NATIONAL_CHAMPIONSHIP = 2,
  CUP = 3,
  WINNERS_CUP = 4,
  NATIONAL_CUP = 5,
  QUICK_MATCH = 6,
  WORLD_CUP = 7,
  WORLD_CUP_GROUP = 8,
  WORLD_CUP_PLAY_OFF = 9,
  CUP_GROUP = 10,
  CUP_PLAYOFF = 11,
  WINNERS_CUP_GROUP = 12,
  WINNERS_CUP_PLAYOFF = 13,
}

/** The competition that a group or play-off match belongs to; any other type is its own competition. */
export function convertComplexToMain(type: MatchType): MatchType {
  switch (type) {
    case MatchType.WORLD_CUP_GROUP:
    case MatchType.WORLD_CUP_PLAY_OFF:
      return MatchType.WORLD_CUP;
    case MatchType.CUP_GROUP:
    case MatchType.CUP_PLAYOFF:
      return MatchType.CUP;
    case MatchType.WINNERS_CUP_GROUP:
    case MatchType.WINNERS_CUP_PLAYOFF:
      return MatchType.WINNERS_CUP;
    default:
      return type;
  }
}
