/*
 * Turns a tutorial module into the data that the rest of the game works with. The module is stored
 * in the tutorial proxy and the step counter goes back to 0, then its player lists become teams
 * and its matches become contests. The teams must be known before the contests are built, because
 * each contest's line-ups are taken from the team proxy by createSegment. Fixed ids from
 * TutorialProxy tie contests and teams together.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { ContestParticipantVO } from '#game/model/contest/vo/ContestParticipantVO';
import { ContestSegmentVO } from '#game/model/contest/vo/ContestSegmentVO';
import { ContestVO } from '#game/model/contest/vo/ContestVO';
import { PitchProxy } from '#game/model/game/PitchProxy';
import { GeolocationProxy } from '#game/model/geolocation/GeolocationProxy';
import { TeamColors } from '#game/model/team/TeamColors';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { GeneralPlayerVO } from '#game/model/team/vo/GeneralPlayerVO';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';
import { TeamVO } from '#game/model/team/vo/TeamVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import type { TutorialMatchVO } from '#game/model/tutorial/vo/TutorialMatchVO';
import type { TutorialModuleVO } from '#game/model/tutorial/vo/TutorialModuleVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { I18n } from '#game/utils/I18n';
import { RandomUtils } from '#game/utils/RandomUtils';
import { TimeUtils } from '#game/utils/TimeUtils';

const EMOJI_COUNT = 7;

/** Starts a module, whose teams and matches exist on this device only but look like any others to the screens. */
export class ParseTutorialModuleCommand extends SimpleCommand<TutorialModuleVO | null | undefined> {
  execute({ body: module }: Notification<TutorialModuleVO | null | undefined>): void {
    const tutorial = this.facade.retrieveProxy(TutorialProxy);
    tutorial.setData(module);
    tutorial.currentStepId = 0;
    // The loose comparison treats null and undefined alike: either one switches the tutorial off.
    tutorial.setTutorialActive(module != null);
    // Without a module the known teams and contests are left untouched.
    if (!module) return;

    const teams = this.facade.retrieveProxy(TeamProxy);
    if (module.myTeam) {
      // The same team object goes to both proxies, so a change made through one is seen through
      // the other unless they copy it.
      const team = this.createTeam(TutorialProxy.MY_TEAM_ID, I18n.get('tutorial.myTeamName'), module.myTeam);
      teams.addKnownTeam(team);
      tutorial.setMyTeam(team);
    }
    if (module.enemyTeam) {
      teams.addKnownTeam(
        this.createTeam(TutorialProxy.ENEMY_TEAM_ID, I18n.get('tutorial.enemyTeamName'), module.enemyTeam),
      );
    }
    // Empty entries of the match list vanish here, since flatMap flattens their empty arrays away:
    // [a, null, b] gives two contests.
    const contests = module.match.flatMap((match) => (match ? this.createContest(match) : []));
    // Called even when the list is empty.
    this.facade.retrieveProxy(ContestProxy).setContests(contests);
  }

  /**
   * Builds a full team around the bare player list, with a random avatar and uniform. The colours
   * come from that avatar, so the two agree.
   */
  private createTeam(id: string, name: string, players: readonly GeneralPlayerVO[]): TeamVO {
    const team = new TeamVO();
    team.id = id;
    team.name = name;
    team.avatar = TeamAvatarVO.generateRandomAvatar();
    team.colors = team.avatar.colors;
    team.uniform = RandomUtils.getRandomNumber(1, TeamColors.UNIFORM_COLOR_COUNT);
    team.region = this.facade.retrieveProxy(GeolocationProxy).region ?? '';
    team.players = players.map((player) => this.createMember(player));
    // Comes after the players have been assigned, as a team's level can only be worked out from
    // members it already has.
    team.processLevel();
    return team;
  }

  /**
   * Fills in what the module does not tell about a player. Each one is marked as a bot and online,
   * and isMe is decided by comparing the id with the user's, so the player can appear among the
   * members.
   */
  private createMember({ avatar, id, level, name, viewType }: GeneralPlayerVO): TeamPlayerVO {
    return Object.assign(new TeamPlayerVO(), {
      avatar,
      id,
      level,
      name,
      viewType,
      isBot: true,
      isCaptain: false,
      isTrainee: false,
      isMe: this.user.isMe(id),
      online: true,
      lastSeen: TimeUtils.currentTime(),
    });
  }

  private createContest(match: TutorialMatchVO): ContestVO {
    const contest = new ContestVO();
    // The module's match id is appended to a fixed prefix, so match 3 gets MATCH_ID followed by 3.
    // The bare id is also kept in tutorialModule.
    contest.matchId = `${TutorialProxy.MATCH_ID}${match.id}`;
    contest.matchType = MatchType.TRAINING;
    contest.finished = false;
    contest.myTeamId = TutorialProxy.MY_TEAM_ID;
    contest.teamId = TutorialProxy.ENEMY_TEAM_ID;
    contest.tutorialFormation = match.formation;
    contest.tutorialModule = match.id;
    contest.segments = [this.createSegment(match)];
    // The player's team is on the left, which createSegment relies on when it puts getMyTeam into
    // participantsL.
    contest.isMyTeamLeft = true;
    contest.isMyTeamLeftForView = true;
    return contest;
  }

  private createSegment(match: TutorialMatchVO): ContestSegmentVO {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const segment = new ContestSegmentVO();
    // The single segment starts at 0 and has no end, so it covers the whole match however long the
    // player takes.
    segment.timeRange = [0, Number.POSITIVE_INFINITY];
    segment.participantsL = this.lineUp(teams.getMyTeam(), match.playersL);
    segment.participantsR = this.lineUp(teams.getTeam(TutorialProxy.ENEMY_TEAM_ID), match.playersR);
    segment.goalPointsL = match.goalPointsL;
    segment.goalPointsR = match.goalPointsR;
    // A missing start position counts as 0. The pitch length is read from its proxy at this
    // moment.
    segment.incrementScore(
      true,
      this.user.getUserId() ?? '',
      match.startPosition ?? 0,
      this.facade.retrieveProxy(PitchProxy).pitchLength,
      1,
    );
    return segment;
  }

  /**
   * Takes the first members in list order: a count of 3 from a team of five gives players 0, 1 and
   * 2. A count above the team's size gives the whole team, and an unknown team gives an empty
   * line-up.
   */
  private lineUp(team: TeamVO | undefined, count: number): ContestParticipantVO[] {
    return (team?.players ?? []).slice(0, count).map(({ id }) => {
      const participant = new ContestParticipantVO(id);
      // The user's own participant keeps its default emoji.
      if (!this.user.isMe(id)) participant.emoji = RandomUtils.getRandomNumber(1, EMOJI_COUNT);
      return participant;
    });
  }

  private get user(): UserProxy {
    return this.facade.retrieveProxy(UserProxy);
  }
}
