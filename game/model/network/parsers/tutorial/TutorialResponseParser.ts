/*
 * Translates one tutorial module into game objects: its steps with their actions, the two line-ups
 * and the match states. The network entry point hands straight over to the public parse, which
 * fans the data out to private helpers, one for each nested wire structure. Rewards, level-ups,
 * players and goal points go on to the parsers held in the fields. No result is kept between
 * calls.
 */
import type { GeneralPlayerJson } from '#game/model/network/wire/team';
import type {
  TutorialActionJson,
  TutorialAnnotationJson,
  TutorialGateShotJson,
  TutorialMatchJson,
  TutorialModuleJson,
  TutorialPassJson,
  TutorialStepJson,
} from '#game/model/network/wire/tutorial';
import type { GeneralPlayerVO } from '#game/model/team/vo/GeneralPlayerVO';
import type { TutorialActionVO } from '#game/model/tutorial/vo/TutorialActionVO';
import { TutorialAnnotationVO } from '#game/model/tutorial/vo/TutorialAnnotationVO';
import type { TutorialGateShotVO } from '#game/model/tutorial/vo/TutorialGateShotVO';
import type { TutorialMatchVO } from '#game/model/tutorial/vo/TutorialMatchVO';
import type { TutorialModuleVO } from '#game/model/tutorial/vo/TutorialModuleVO';
import type { TutorialPassVO } from '#game/model/tutorial/vo/TutorialPassVO';
import type { TutorialStepVO } from '#game/model/tutorial/vo/TutorialStepVO';
import { ContestInfoResponseParser } from '../contest/ContestInfoResponseParser';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { LevelDataParser } from '../player/LevelDataParser';
import { listOf, type Maybe, pick, present } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';
import { TeamPlayerParser } from '../team/TeamPlayerParser';

export class TutorialResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly levels = new LevelDataParser();
  private readonly players = new TeamPlayerParser();
  private readonly contests = new ContestInfoResponseParser();

  override parseResponse(data: Maybe<TutorialModuleJson>): TutorialModuleVO | null {
    return this.parse(data);
  }

  /** Null means that the player has no tutorial left. */
  parse(json: Maybe<TutorialModuleJson>): TutorialModuleVO | null {
    if (!json) return null;
    // A null match passes through the map instead of being dropped, so positions match the wire: a
    // list of match, null, match still has three entries. A missing match list becomes empty,
    // whereas a missing team stays null.
    return {
      module: json.module,
      steps: this.parseSteps(json.steps),
      myTeam: this.parseTeam(json.myTeam),
      enemyTeam: this.parseTeam(json.enemyTeam),
      match: listOf(json.match).map((match) => match && this.parseMatch(match)),
    };
  }

  /**
   * Null players are dropped here, so four entries with one null give three players and the later
   * ones move up; an absent list stays null.
   */
  private parseTeam(list: Maybe<GeneralPlayerJson[]>): GeneralPlayerVO[] | null {
    return list ? present(list.map((json) => this.players.parseGeneralPlayer(json))) : null;
  }

  private parseMatch(json: TutorialMatchJson): TutorialMatchVO {
    // Null zones are kept, unlike null players, so a zone has the same index as in the wire list.
    return {
      ...pick(json, 'id', 'startPosition', 'playersL', 'playersR', 'formation'),
      goalPointsL: this.contests.parseGoalPoints(json.goalPointsL),
      goalPointsR: this.contests.parseGoalPoints(json.goalPointsR),
      availableMinigames: listOf(json.availableMinigames).map((zone) => zone && pick(zone, 'sector', 'minigames')),
    };
  }

  private parseSteps(list: Maybe<TutorialStepJson[]>): TutorialStepVO[] {
    // Steps and actions keep their order and number. Each step must be an object, since
    // destructuring a null would throw, while a step without actions gets an empty list.
    return listOf(list).map(({ stepId, actions }) => ({
      stepId,
      actions: listOf(actions).map((action) => this.parseAction(action)),
    }));
  }

  private parseAction(json: TutorialActionJson): TutorialActionVO {
    // Null annotations are removed first, so parseAnnotation receives real entries only. A missing
    // list ends as null in the result, and an empty one stays an empty list.
    const annotations = json.annotations && present(json.annotations);
    // An absent go, scrollLobby, passMinigame or gateShot ends as null. Reward and level-up data
    // go to their parsers even when missing, so those parsers decide what absence gives.
    return {
      ...pick(json, 'type', 'removeMatch'),
      annotations: annotations?.map((annotation) => this.parseAnnotation(annotation)) ?? null,
      rewards: this.goods.parseArray(json.reward),
      go: json.go ? pick(json.go, 'action', 'combination') : null,
      levelUpData: this.levels.parseLevelUp(json.levelUpData),
      passMinigame: this.parsePass(json.passMinigame),
      gateShot: this.parseGateShot(json.gateShot),
      scrollLobby: json.scrollLobby ? pick(json.scrollLobby, 'direction', 'instant') : null,
    };
  }

  private parseAnnotation(json: TutorialAnnotationJson): TutorialAnnotationVO {
    // Fills a real TutorialAnnotationVO, not a plain literal, so the result keeps the class's
    // methods and defaults. The two key groups share no name, so neither overwrites the other.
    return Object.assign(
      new TutorialAnnotationVO(),
      pick(json, 'id', 'waitClick', 'viewType', 'timeout', 'clickBlockedTime', 'position'),
      pick(json, 'npc', 'npcView', 'npcPosition', 'appear', 'disappear', 'holeAnimation', 'waitDisappear'),
    );
  }

  private parsePass(json: Maybe<TutorialPassJson>): TutorialPassVO | null {
    if (!json) return null;
    // Each target has its own reward, parsed separately, and a missing target list becomes an
    // empty one.
    return {
      ...pick(json, 'finished', 'selected'),
      targets: listOf(json.targets).map((target) => ({
        ...pick(target, 'gateShot', 'fail'),
        reward: this.goods.parseArray(target.reward),
      })),
    };
  }

  private parseGateShot(json: Maybe<TutorialGateShotJson>): TutorialGateShotVO | null {
    if (!json) return null;
    return { ...pick(json, 'opponentShields', 'success', 'returnToZero'), reward: this.goods.parseArray(json.reward) };
  }
}
