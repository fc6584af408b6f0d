/**
 * A player's first three minutes. Each training teaches one thing a turn and ends in a goal.
 * Cards: L metres, C and O experience, E energy, S a glove, K a pass, G a shot.
 */
import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TutorialAnnotationPosition } from '#game/constants/tutorial/TutorialAnnotationPosition';
import { TutorialScrollLobbyDirection } from '#game/constants/tutorial/TutorialScrollLobbyDirection';
import type { LevelUpJson } from '#game/model/network/wire/player';
import type { GeneralPlayerJson } from '#game/model/network/wire/team';
import type { TutorialMatchJson, TutorialModuleJson } from '#game/model/network/wire/tutorial';
import { GATE_SHOT } from '../play/tables';
import { experience, goalPoints, valueIn } from '../rules';
import {
  enterMatch,
  go,
  hint,
  leaveMatch,
  lesson,
  levelUp,
  pass,
  remark,
  say,
  scroll,
  shot,
  steps,
} from './storyboard';

const { TOP, CENTER, BOTTOM, BOTTOM_EDGE } = TutorialAnnotationPosition;
const { UP, DOWN } = TutorialScrollLobbyDirection;
const { PASS_MINIGAME, GATE_SHOT_MINIGAME } = SlotSymbolType;

const POINTS_PER_SHOT = valueIn(GATE_SHOT.scored, GoodsType.GOAL_POINTS);

/** Alone against the keeper: distance, experience, energy, and a shot that cannot miss. */
const firstTraining = (level2: LevelUpJson) =>
  steps(
    [say(lesson('welcome', CENTER))],
    [enterMatch(hint('enterMatch1st', BOTTOM))],
    [say(lesson('firstTrainingExplanation', BOTTOM))],
    [say(hint('clickGo1st', CENTER)), go('LLL', lesson('distanceExplanation', BOTTOM))],
    [go('OOO', hint('experienceExplanation', TOP))],
    [go('LOL')],
    [say(hint('letsContinuePlaying', CENTER)), go('EEE', hint('energyExplanation', TOP))],
    [go('LLL', lesson('firstGateShotAvailable', BOTTOM_EDGE))],
    [
      go('GGG'),
      // Its experience completes the first level.
      shot(
        { gloves: 0, reward: [goalPoints(POINTS_PER_SHOT), experience(40)], kickOff: true },
        hint('gateShotExplanation', BOTTOM_EDGE),
      ),
    ],
    [say(lesson('firstGateShotSuccess', CENTER))],
    [leaveMatch(), levelUp(level2)],
  );

/** With a team: passes, a setback and its remedy, and a goal that takes two shots. */
const secondTraining = () =>
  steps(
    [scroll(DOWN), say(remark('trainingCamp', BOTTOM)), scroll(UP)],
    [enterMatch(hint('enterMatch2nd', BOTTOM))],
    [say(lesson('otherPlayersOnField', BOTTOM))],
    [go('KKK'), pass(0, 2, hint('passExplanation', BOTTOM_EDGE)), pass(1, 1), pass(2, 1)],
    [say(hint('firstPassCompleted', CENTER)), go('LLL', lesson('secondGateShotAvailable', BOTTOM_EDGE))],
    [
      go('GGG'),
      shot({ gloves: 1, saved: true }, hint('gateShotExplanation', BOTTOM_EDGE), remark('gateShotFailed', BOTTOM_EDGE)),
    ],
    [say(hint('newGoalMotivation', CENTER)), go('SSS', hint('shieldsExplanation', TOP))],
    [go('GGG'), shot({ gloves: 1 })],
    [say(lesson('secondGateShotSuccess', CENTER))],
    [go('GGG'), shot({ gloves: 2, kickOff: true })],
    [say(lesson('secondModuleFinalGoal', CENTER))],
    [say(lesson('tutorialCompleted', CENTER))],
  );

/** A match has the number of its module and of its formation. */
function match(id: number, playersL: number, playersR: number, shotsPerGoal: number): TutorialMatchJson {
  const bar = { current: 0, max: shotsPerGoal * POINTS_PER_SHOT };
  const passes = playersL > 1 ? [PASS_MINIGAME] : [];
  return {
    id,
    formation: id,
    startPosition: 20,
    playersL,
    playersR,
    goalPointsL: bar,
    goalPointsR: bar,
    availableMinigames: [passes, passes, [...passes, GATE_SHOT_MINIGAME]].map((minigames, sector) => ({
      sector,
      minigames,
    })),
  };
}

const MATCHES = [match(1, 1, 1, 1), match(2, 5, 4, 2)];

function trainee(name: string, avatarId: number, viewType: number): GeneralPlayerJson {
  return { id: `trainee${name}`, name, level: 1, avatarId, viewType };
}

// Their portraits are none that a newcomer can have, or he would play against his double.
const MATES = [trainee('Kofi', 3, 1), trainee('Lena', 21, 2), trainee('Mateo', 4, 3), trainee('Amara', 24, 4)];
const RIVALS = [trainee('Bruno', 8, 5), trainee('Greta', 25, 2), trainee('Omar', 1, 3), trainee('Rosa', 22, 4)];

export function trainingCamp(me: GeneralPlayerJson, levelUpTo: (level: number) => LevelUpJson): TutorialModuleJson[] {
  return [firstTraining(levelUpTo(2)), secondTraining()].map((steps, index) => ({
    module: index + 1,
    steps,
    // The lobby lists the trainings that are still to come, too.
    match: MATCHES.slice(index),
    myTeam: [me, ...MATES],
    // The client picks the keeper among them all, so there are no more than play.
    enemyTeam: RIVALS.slice(0, MATCHES[index].playersR),
  }));
}
