/**
 * The rules of a turn. The numbers are tuned together: "test/server/balance.test.ts" lets a scripted newcomer play
 * on them, and says what he should find.
 */

import { SlotActionType } from '#game/constants/game/SlotActionType';
import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { DuelMinigameCardChances } from '#game/constants/minigame/duel/DuelMinigameCardChances';
import { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import type { MultiplierJson, PitchJson } from '#game/model/network/wire/config';
import type { GoodsJson } from '#game/model/network/wire/goods';
import { energy, experience, goalPoints, levelOf, metres, shields } from '../rules';
import type { Player } from '../State';

const { LOW, EXP_SMALL, EXP_BIG, ENERGY, SHIELD } = SlotSymbolType;
const { PRESENT, PASS_MINIGAME, DUEL_MINIGAME, GATE_SHOT_MINIGAME } = SlotSymbolType;
const { DRIBBLE, SHOT, PASS, INTERCEPT, BLOCK, TACKLE } = DuelMinigameCards;

// The pitch

export const PITCH_LENGTH = 100;
export const SHOOTING_DISTANCE = 67;
export const PENALTY_DISTANCE = 89;

/** A distance on a border lies in the earlier zone. */
export const ZONES: NonNullable<PitchJson['zones']> = [
  { range: [0, 33], availableMinigames: [PRESENT, PASS_MINIGAME] },
  { range: [33, SHOOTING_DISTANCE], availableMinigames: [PRESENT, PASS_MINIGAME, DUEL_MINIGAME] },
  { range: [SHOOTING_DISTANCE, PITCH_LENGTH], availableMinigames: [PASS_MINIGAME, DUEL_MINIGAME, GATE_SHOT_MINIGAME] },
];

// Stakes and bonuses

const LADDER = [
  [1, 1],
  [2, 1],
  [3, 5],
  [5, 7],
  [10, 10],
  [15, 12],
  [25, 18],
  [50, 25],
];

export const STAKES: MultiplierJson[] = LADDER.map(([multiplier, levelRequired], rung) => ({
  multiplier,
  levelRequired,
  staminaRequired: rung === 0 ? 0 : 5 * multiplier,
  goodsBonus: rung === 0 ? [] : [metres(rung / 50), experience(rung / 20)],
}));

export const isStakeOpenTo = (player: Player, stake: number) =>
  STAKES.some(({ multiplier, levelRequired }) => multiplier === stake && levelRequired <= levelOf(player));

export function levelBonus(level: number): GoodsJson[] {
  return [goalPoints(level / 100), metres(level / 200), experience(level / 100)];
}

/** From kick-off on. */
export const LIVE_BONUS = [metres(0.1), experience(0.1)];
export const QUICK_MATCH_BONUS = [experience(0.25)];

/**
 * Skills change odds and never amounts: attack outwits a glove, speed saves a pass, defence turns a lost duel.
 * This is the chance that a skill of so many points does so.
 */
export function skillEdge(points: number): number {
  return (0.5 * points) / (points + 15);
}

// The cards

/** Stands for any minigame card of the zone, which pays nothing short of three. */
export const IDLE_CARD = '?';

type Weights = [ownZone: number, midfield: number, finalZone: number, penalty: number];

/** What can be dealt, in any order of its cards, and how often. */
export const HANDS: Record<string, Weights> = {
  LLL: [7, 6, 0, 0],
  LLC: [12, 10, 2, 0],
  LLO: [6, 5, 1, 0],
  'LL?': [10, 8, 0, 0],
  'LC?': [14, 12, 10, 0],
  'LO?': [6, 6, 6, 0],
  'L??': [8, 8, 0, 0],
  'C??': [3, 4, 16, 20],
  'CO?': [3, 4, 10, 15],
  CCC: [5, 5, 5, 6],
  OOO: [2, 2, 2, 3],
  EEC: [3, 3, 3, 3],
  EEE: [2, 2, 2, 2],
  SSS: [3, 3, 3, 0],
  PPP: [4, 3, 0, 0],
  KKK: [7, 5, 2, 0],
  VVV: [0, 9, 5, 0],
  GGG: [0, 0, 28, 46],
};

/** A minigame that the player has never met comes so many times more often. */
export const NOVELTY = 6;

/** What one, two and three cards of a kind pay at stake 1, before any bonus. */
export const CARD_PAY: Partial<Record<SlotSymbolType, [GoodsJson, GoodsJson, GoodsJson]>> = {
  [LOW]: [metres(5), metres(10), metres(20)],
  [EXP_SMALL]: [experience(5), experience(10), experience(25)],
  [EXP_BIG]: [experience(10), experience(20), experience(50)],
  [ENERGY]: [energy(0), energy(2), energy(5)],
  [SHIELD]: [shields(0), shields(0), shields(1)],
};

/** Three of these cards open a minigame. */
export const MINIGAMES = {
  [GATE_SHOT_MINIGAME]: SlotActionType.GATE_SHOT_MINIGAME,
  [PASS_MINIGAME]: SlotActionType.PASS_THE_BALL,
  [DUEL_MINIGAME]: SlotActionType.DUEL_MINIGAME,
  [PRESENT]: SlotActionType.PRESENT,
} as const;

// The minigames

export const GATE_SHOT = {
  targets: [0, 1, 2],
  /** A simulated keeper has one of these numbers of gloves, each on a target of its own. */
  gloves: [0, 1, 1, 1, 1, 2],
  scored: [goalPoints(14), experience(25)],
  saved: [experience(8)],
};

/** The targets that the client shows for so many team-mates. */
export const PASS_TARGETS: Record<number, number[]> = { 2: [1, 2], 3: [0, 3, 4], 4: [0, 1, 2, 3], 5: [0, 1, 2, 3, 4] };

export interface PassOption {
  fail?: boolean;
  gateShot?: boolean;
  pay: GoodsJson[];
}

/** One option for each team-mate of a stage. A miss ends the game. */
export const PASS_STAGES: PassOption[][] = [
  [
    { pay: [metres(6)] },
    { pay: [metres(5), experience(5)] },
    { pay: [metres(8), experience(4)] },
    { pay: [metres(4), energy(1)] },
    { fail: true, pay: [] },
  ],
  [
    { pay: [metres(8), experience(8)] },
    { pay: [metres(10), experience(6)] },
    { pay: [metres(6), energy(2)] },
    { fail: true, pay: [] },
  ],
  [{ gateShot: true, pay: [metres(12), experience(12)] }, { pay: [metres(15), energy(3)] }, { fail: true, pay: [] }],
];

export const DUEL = {
  /**
   * `opposite` is the one card that stops it. As the help says, who loses with it drops back by `setback` metres, and
   * who wins with it may go on to a gate shot.
   */
  cards: [
    { type: DRIBBLE, opposite: TACKLE, pay: [metres(18), experience(10)], setback: 5, gateShotChance: 0.2 },
    { type: SHOT, opposite: BLOCK, pay: [goalPoints(6), experience(10)], setback: 5, gateShotChance: 0 },
    { type: PASS, opposite: INTERCEPT, pay: [metres(10), experience(25)], setback: 0, gateShotChance: 0 },
  ],
  odds: {
    [DuelMinigameCardChances.LOW]: 0.3,
    [DuelMinigameCardChances.MID]: 0.5,
    [DuelMinigameCardChances.HIGH]: 0.7,
    [DuelMinigameCardChances.VERY_HIGH]: 0.9,
  },
  lost: [experience(5)],
};

/** `viewType` is the size of the picture. A gift without goods is a gate shot. */
export const GIFTS: { pay?: GoodsJson; viewType?: number }[] = [
  { pay: experience(15), viewType: 1 },
  { pay: experience(30), viewType: 2 },
  { pay: experience(60), viewType: 3 },
  { pay: energy(2), viewType: 1 },
  { pay: energy(4), viewType: 2 },
  { pay: energy(8), viewType: 3 },
  { pay: metres(10), viewType: 1 },
  { pay: metres(20), viewType: 2 },
  { pay: metres(30), viewType: 3 },
  {},
  {},
];

// Goals

/** The goal bar by league, the top one first. A match takes that of its lower team. */
export const POINTS_PER_GOAL = [400, 300, 250, 200, 150, 100];
/** The bar of a penalty segment, as a share of that. */
export const PENALTY_BAR = 0.3;

export const SIMULATED = {
  /** How likely a player takes a turn in one step of the world. */
  turnChance: 1 / 6,
  /** Metres. */
  run: [4, 14],
  hitChance: 0.55,
  /** What those three come to for each player. */
  hitsPerHalf: 3.5,
  /** How often a side in ordinary form fills its bar in a half. */
  barsPerHalf: 1.15,
  /** A side's form in a half lies up to this far below or above 1. */
  formSpread: 1,
  /** What it gains by having twice the other side's stars. */
  formPerDoubling: 0.15,
} as const;
