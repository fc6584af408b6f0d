/*
 * Collects the contents of the match screen and sends them as one MatchScreen.SET_DATA
 * notification. ContestProxy supplies the matches, and season, team, quick match, penalty game and
 * feature data are added from their own proxies. The tutorial changes the picture: training
 * matches replace the normal list, the penalty game is left out and a locked match is shown with
 * the starting league. The command changes no model data itself, so it can be run again whenever
 * the list needs refreshing.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PenaltyGameNotifications } from '#game/constants/penalty/PenaltyGameNotifications';
import { isScreenShown } from '#game/controller/lobby/isScreenShown';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import type { LobbyQuickMatchViewVO } from '#game/model/lobby/vo/LobbyQuickMatchViewVO';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import type { LobbyPenaltyGameButtonViewVO } from '#game/model/penalty/vo/LobbyPenaltyGameButtonViewVO';
import { QuickMatchProxy } from '#game/model/quickMatch/QuickMatchProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { I18n } from '#game/utils/I18n';

/** Builds the match list. During a game it waits: the way back asks for it again. */
export class LobbyMatchScreenUpdateCommand extends SimpleCommand {
  private readonly contests = this.facade.retrieveProxy(ContestProxy);
  private readonly teams = this.facade.retrieveProxy(TeamProxy);
  private readonly tutorial = this.facade.retrieveProxy(TutorialProxy);

  execute(): void {
    // Without the match screen's mediator there is nobody to receive the data, so nothing is
    // built.
    if (!this.facade.hasMediator(MediatorNames.LOBBY_MATCH_SCREEN) || isScreenShown(MediatorNames.GAME_CONTROLLER))
      return;
    const season = this.facade.retrieveProxy(SeasonProxy);
    const { isTutorialActive } = this.tutorial;
    this.sendNotification(LobbySceneNotifications.MatchScreen.SET_DATA, {
      matches: isTutorialActive ? this.createTrainingMatches() : this.createMatches(),
      quickMatches: this.createQuickMatches(),
      penaltyGame: isTutorialActive ? null : this.createPenaltyGame(),
      tutorialLockedMatch: isTutorialActive ? { league: this.teams.teamCreationStartLeague } : null,
      title: season.createTitleView(),
      seasonEnding: season.isSeasonEnding,
      countryName: this.teams.getMyTeam()?.region,
      features: this.facade.retrieveProxy(FeatureProxy).createView(),
    });
    // Sent on every run that gets this far, even when penaltyGame is null.
    this.sendNotification(PenaltyGameNotifications.UPDATE_MULTIPLIER);
  }

  /**
   * Lists the ordinary matches. Quick matches have a list of their own, and training matches
   * appear only during the tutorial.
   */
  private createMatches(): LobbyMatchVO[] {
    const listed = this.contests.contests.filter(
      ({ hidden, matchId, matchType }) =>
        !hidden && matchType !== MatchType.QUICK_MATCH && !this.tutorial.isTutorialMatch(matchId),
    );
    // The first unfinished match in list order. For finished, open, open it is the second. If all
    // are finished it is undefined, and no entry is marked firstActive.
    const next = listed.find(({ finished }) => !finished);
    return listed.map((contest) => ({ ...this.contests.createContestView(contest), firstActive: contest === next }));
  }

  /**
   * Shows the training matches with only the first one open: index 0 is firstActive, and those
   * after it are locked. The title takes the contest's tutorialModule or, if that is not set, the
   * position counted from 1, so the entry at index 1 gets the number 2.
   */
  private createTrainingMatches(): LobbyMatchVO[] {
    return this.contests.contests
      .filter(({ matchId }) => this.tutorial.isTutorialMatch(matchId))
      .map((contest, index) => ({
        ...this.contests.createContestView(contest),
        title: I18n.get('tutorial.matchTitle', { value: contest.tutorialModule ?? index + 1 }),
        firstActive: index === 0,
        locked: index > 0,
        tutorialMode: true,
      }));
  }

  /**
   * Joins the quick matches with their contests. The comparison with false is deliberate in
   * effect: a match whose contest is not known yields undefined and is dropped, just like a hidden
   * one.
   */
  private createQuickMatches(): LobbyQuickMatchViewVO[] {
    const quickMatches = this.facade.retrieveProxy(QuickMatchProxy);
    // A team that is not loaded counts as having 0 players online.
    const onlineIn = (teamId: string) => this.teams.getTeam(teamId)?.getTeamOnline() ?? 0;
    return quickMatches
      .getMatches()
      .filter(({ matchId }) => this.contests.getContest(matchId)?.hidden === false)
      .map(({ matchId, startTs, finishTs, teamL, teamR }) => ({
        matchId,
        startTs,
        finishTs,
        finished: this.contests.getContest(matchId)?.finished,
        teamL,
        teamR,
        onlineL: onlineIn(teamL),
        onlineR: onlineIn(teamR),
        rewardAvailable: true,
        xpBonus: quickMatches.getXpBonus(),
      }));
  }

  /**
   * Gives the data of the penalty game button, or null as long as there is no room.
   */
  private createPenaltyGame(): LobbyPenaltyGameButtonViewVO | null {
    const penalty = this.facade.retrieveProxy(PenaltyGameProxy);
    const room = penalty.getRoomData();
    if (!room) return null;
    // The fields come from the room, with online renamed to currentOnline, while the player's rank
    // is asked of the proxy separately.
    const { id, startTs, finishTs, online, entryPrice } = room;
    return { id, startTs, finishTs, currentOnline: online, entryPrice, ranking: penalty.getMyRank() };
  }
}
