/*
 * Keeps the list of quick matches and answers questions about their rewards from tables that are
 * set separately. Adding a match first prunes the list, then prepares the contest that came with
 * it: the user's side is worked out, both teams are built and made known, and the contest replaces
 * its earlier record. The reward tables start empty, so lookups made before they are set find no
 * set and no multiplier, and an experience bonus of 0.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import type { ContestResultType } from '#game/constants/contest/ContestResultType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { rewardOfPlace } from '#game/model/contest/placeRewards';
import type { ContestParticipantVO } from '#game/model/contest/vo/ContestParticipantVO';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { GoodsBonusVO } from '#game/model/score/vo/GoodsBonusVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { TeamColors } from '#game/model/team/TeamColors';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';
import { TeamVO } from '#game/model/team/vo/TeamVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { I18n } from '#game/utils/I18n';
import { isSameId } from '#game/utils/isSameId';
import { MathUtils } from '#game/utils/MathUtils';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { QuickMatchRewardMultiplierVO } from './vo/QuickMatchRewardMultiplierVO';
import type { QuickMatchRewardSetVO } from './vo/QuickMatchRewardSetVO';
import type { QuickMatchVO } from './vo/QuickMatchVO';

/** The quick matches and their rewards. Each match is also filed as a contest between two made-up teams. */
export class QuickMatchProxy extends ModelProxy {
  static readonly NAME = ProxyNames.QUICK_MATCH;

  /** The least points that earn a player a place and a reward. */
  goalsQualificationBorder = 0;

  private matches: QuickMatchVO[] = [];
  /**
   * The order counts: where ranges overlap, the first set that fits wins.
   */
  private rewardSets: readonly QuickMatchRewardSetVO[] = [];
  private rewardMultipliers: readonly QuickMatchRewardMultiplierVO[] = [];
  private bonuses: readonly GoodsBonusVO[] = [];

  constructor() {
    super(QuickMatchProxy.NAME);
  }

  /**
   * A list handed out earlier does not change, since `addMatch` puts a new array in place instead
   * of altering the old one.
   */
  getMatches(): readonly QuickMatchVO[] {
    return this.matches;
  }

  /** Replaces an earlier record of the match, its contest and its teams. Those whose contest is forgotten go with it. */
  addMatch(match: QuickMatchVO): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const others = this.matches.filter(({ matchId }) => !isSameId(matchId, match.matchId));
    // Only the others are tested for a contest, because the new match gets its own filed on the
    // next line. A match without `contestInfo` is still added, but the next call drops it unless
    // its contest is known by then.
    this.matches = [...others.filter(({ matchId }) => contests.getContest(matchId)), match];
    if (match.contestInfo) this.fileContest(match, match.contestInfo);
  }

  setRewards(sets: readonly QuickMatchRewardSetVO[]): void {
    this.rewardSets = sets;
  }

  getRewardSet(goals: number): QuickMatchRewardSetVO | undefined {
    const sets = this.rewardSets;
    // A fitting range goes before the default, wherever the default stands in the list. With
    // neither, the result is undefined, which `getRewardByPlace` takes as a set without rewards.
    return (
      sets.find(({ goalsRange }) => MathUtils.isInRange(goals, goalsRange)) ?? sets.find(({ isDefault }) => isDefault)
    );
  }

  getRewardByPlace(set: QuickMatchRewardSetVO | undefined, place: number, multiplier: number): GoodsRewardVO[] {
    return rewardOfPlace(set?.rewards ?? [], place, multiplier);
  }

  setRewardMultipliers(multipliers: readonly QuickMatchRewardMultiplierVO[]): void {
    this.rewardMultipliers = multipliers;
  }

  /**
   * Undefined when the result has no entry, so the caller must choose its own fallback.
   */
  getRewardMultiplier(result: ContestResultType): number | undefined {
    return this.rewardMultipliers.find((multiplier) => multiplier.result === result)?.value;
  }

  setBonuses(bonuses: readonly GoodsBonusVO[]): void {
    this.bonuses = bonuses;
  }

  /**
   * Takes the first experience bonus only; several are not added up.
   */
  getXpBonus(): number {
    return this.bonuses.find(({ type }) => type === GoodsType.EXPERIENCE)?.value ?? 0;
  }

  /**
   * Writes into the contest object that came with the match instead of copying it.
   */
  private fileContest(match: QuickMatchVO, contest: ContestVO): void {
    const userId = this.facade.retrieveProxy(UserProxy).getUserId() ?? '';
    const segment = contest.segments.at(0);
    // Gives true for the left side, false for the right, and undefined when the user is on neither
    // or there is no segment. As false is a real answer, the test below compares with undefined. A
    // user on the right gets false, so `myTeamId` becomes `teamR`, `teamId` becomes `teamL` and
    // `isMyTeamLeft` is false.
    const mySide = [true, false].find((isLeft) => segment?.hasParticipant(isLeft, userId));
    if (mySide !== undefined) {
      contest.myTeamId = mySide ? match.teamL : match.teamR;
      contest.teamId = mySide ? match.teamR : match.teamL;
      contest.isMyTeamLeft = mySide;
      // Set for either side, unlike `isMyTeamLeft`, which keeps the real one.
      contest.isMyTeamLeftForView = true;
    }
    for (const isLeft of [true, false]) {
      const team = createTeam(match, isLeft, segment?.getParticipants(isLeft) ?? []);
      team.name = I18n.get(isLeft === mySide ? 'popup.quickMatch.yourTeam' : 'popup.quickMatch.yourOpponent');
      this.facade.retrieveProxy(TeamProxy).addKnownTeam(team);
    }
    const contests = this.facade.retrieveProxy(ContestProxy);
    // The contest must be found under the match's id, as `addMatch` looks it up that way when it
    // decides which matches to keep.
    contests.removeContest(match.matchId);
    contests.addContest(contest);
  }
}

/**
 * Builds a team from one side's participants, taking each player's record from the match. Without
 * a segment the team has no players.
 */
function createTeam(match: QuickMatchVO, isLeft: boolean, participants: readonly ContestParticipantVO[]): TeamVO {
  const team = new TeamVO();
  team.id = isLeft ? match.teamL : match.teamR;
  team.avatar = isLeft ? match.teamAvatarL : match.teamAvatarR;
  team.colors = team.avatar?.colors ?? [];
  // Drawn anew on each call, so filing the same match again may change the uniform.
  team.uniform = RandomUtils.getRandomNumber(1, TeamColors.UNIFORM_COLOR_COUNT);
  // A participant may have deleted his account since.
  team.players = participants.map(
    ({ userId }) =>
      match.players.find(({ id }) => isSameId(id, userId)) ??
      Object.assign(new TeamPlayerVO(), { id: userId, name: I18n.get('game.playerPlaceholderName') }),
  );
  team.processLevel();
  team.updateOnline(match.playersOnline);
  return team;
}
