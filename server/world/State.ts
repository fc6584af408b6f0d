import type { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import type { MatchType } from '#game/constants/contest/MatchType';
import type { SlotActionType } from '#game/constants/game/SlotActionType';
import type { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import type { DuelMinigameCardChances } from '#game/constants/minigame/duel/DuelMinigameCardChances';
import type { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import type { GoodsType } from '#game/constants/score/GoodsType';
import type { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import type { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import type { ChatMessageJson } from '#game/model/network/wire/chat';
import type { GoalJson, GoalPointsJson, ParticipantJson } from '#game/model/network/wire/contest';
import type { GoodsJson } from '#game/model/network/wire/goods';
import type { SkillsJson } from '#game/model/network/wire/player';
import type { TeamAvatarJson } from '#game/model/network/wire/team';
import type { SentReply } from '../http/Repeats';
import type { Competition } from './season/competitions';

/** Raised when the records below change so that an older file no longer fits, even with `defaults.ts`. */
export const STATE_FORMAT = 3;

/** Everything that lasts from one run to the next. Plain data, with maps wherever a client may name the key. */
export interface State {
  format: number;
  /** Up to when the world has been played. */
  time: number;
  lastId: number;
  season: Season;
  players: Map<string, Player>;
  teams: Map<string, Team>;
  matches: Map<string, Match>;
  /** Who has been given the goods of each paid order, by the digest of its token. */
  orders: Map<string, string>;
  /** The latest answers to what has changed the world, oldest first, for the requests that come again. */
  replies: Map<string, SentReply>;
  /** Oldest first. */
  penaltyRooms: PenaltyRoom[];
}

export type TimeRange = [start: number, end: number];

interface Season {
  number: number;
  start: number;
  end: number;
  rooms: Room[];
}

/** Teams that play each other: a league room, a national championship, a cup's group, or a knock-out bracket. */
export interface Room {
  competition: Competition;
  stage: 'table' | 'bracket';
  /** The league's number, the country or the group's name. */
  name: string;
  teamIds: string[];
  rounds: Round[];
}

export interface Round {
  start: number;
  /** Of one that fills a gap: when the next may begin. */
  end?: number;
  fixtures: Fixture[];
  played: boolean;
}

export interface Fixture {
  /** Also that of its match, if it gets one. */
  id: string;
  /** In a bracket a side is empty until it is known, or for good where the other goes through without a game. */
  teamIds: Partial<Record<Side, string>>;
  /** The result. */
  goals?: Record<Side, number>;
}

/** Anybody in the world; one without an account is simulated. */
export interface Player {
  id: string;
  name: string;
  country: string;
  avatarUrl?: string;
  avatarId: number;
  viewType: number;
  experience: number;
  /** This season's golden boots. */
  boots: number;
  /** The stake of the last turn. */
  multiplier: number;
  /** Until when the picture has the frame of the golden pass. */
  premiumUntil: number;
  online: boolean;
  lastSeen: number;
  teamId?: string;
  /** When he came to his team, or to his level if that was later. */
  rankedAt: number;
  account?: Account;
}

export interface Person extends Player {
  account: Account;
}

export interface Account {
  installId?: string;
  credentials: { type: SocialPlatformType; digest: string }[];
  /** Digests, newest last, like `customTokens`. */
  sessions: string[];
  customTokens: string[];
  referralKey: string;
  /** Who has invited him, until he is thanked for it. */
  referrerId?: string;
  goods: Partial<Record<GoodsType, number>>;
  /** When the running wait for more energy began. */
  refillStart: number;
  skills: SkillsJson;
  news: NewsItem[];
  trophies: Trophy[];
  seasonGoals: { season: number; goals: number }[];
  pass: SeasonPass;
  /** Whom the player faces in a match, and whose goal he shoots at. */
  opponentId?: string;
  /** The minigame that waits for the player's choice. */
  action?: OpenAction;
  /** The request that has dealt his last cards or opened a gift's minigame. */
  turnId?: string;
  /** How many personal offers he has closed or bought. */
  offersPassed: number;
  minigamesMet: Minigame[];
  dailyBonus?: DailyBonus;
  /** The date on which a free shot was last offered. */
  dailyBonusOffered?: number;
  /** The season's number for each. */
  freeTransfersUsed: number[];
  recentJoins: number[];
  /** A captain let him in while he was choosing his first team, where no event reaches him. */
  isUnawareOfTeam: boolean;
  /** How many of the tutorial's modules he has played. Absent once it is over. */
  tutorialProgress?: number;
  penaltyEntry?: PenaltyEntry;
  /** Of the last shoot-out. */
  penaltyStake?: number;
}

export interface PenaltyRoom {
  id: string;
  startTs: number;
  finishTs: number;
  /** The simulated players, with the points that they will have at the end. */
  rivals: { id: string; points: number }[];
  entrants: { id: string; points: number; isPaid: boolean }[];
}

/** A shoot-out that has been paid for and not yet reported. */
export interface PenaltyEntry {
  roomId: string;
  stake: number;
  game?: {
    opponentId: string;
    startTs: number;
    /** The role in the first round. */
    mode: PenaltyGameMode;
    roundCount: number;
    /** The mirror image of the opponent's report, once that is in. */
    expected?: string;
  };
}

/** What the golden boot track has given. It lapses with the season. */
export interface SeasonPass {
  /** Milestones. */
  claimed: { free: number[]; premium: number[] };
  skins: GoldenSkinItem[];
  extraShields: number;
}

interface OpenAction {
  matchId: string;
  segmentId: number;
  side: Side;
  stake: number;
  offer: Action;
  /** The message that held it, if it was a gift. */
  giftId?: string;
  /** The whistle has given that back as a new message. */
  isReturned?: boolean;
}

export type Action =
  | { type: SlotActionType.GATE_SHOT_MINIGAME; keeperId?: string }
  | { type: SlotActionType.PASS_THE_BALL; stage: number }
  | { type: SlotActionType.DUEL_MINIGAME; opponentId?: string; strengths: DuelMinigameCardChances[] }
  | { type: SlotActionType.PRESENT; options: { receiverId: string; gift: Gift }[] };

export type Minigame = Action['type'];

/** Goods, or a minigame at a stake. */
export interface Gift {
  reward?: GoodsJson;
  action?: Minigame;
  multiplier?: number;
}

/** The last day that was played: its place in the week, and its number since the epoch. */
export interface DailyBonus {
  day: number;
  date: number;
  prizes: GoodsJson[];
  /** The targets that have been hit. */
  taken: number[];
}

export interface NewsItem extends Gift {
  id: string;
  type: NewsMessageType;
  time: number;
  sender?: Pick<Player, 'id' | 'name' | 'avatarUrl' | 'avatarId' | 'premiumUntil'>;
  /** The sender's own words. */
  text?: string;
  claimed: boolean;
  seen: boolean;
}

export interface Trophy {
  season: number;
  competition: Competition;
  place: number;
  team: Pick<Team, 'id' | 'name' | 'league' | 'region' | 'emblem'>;
  /** The competitions in which the team played that season. */
  entered: Competition[];
  reward: GoodsJson[];
  seen: boolean;
}

export interface Team {
  id: string;
  name: string;
  description: string;
  region: string;
  league: number;
  uniform: number;
  /** Those of the emblem, unless a captain has chosen others. */
  uniformColors?: number[];
  emblem: TeamAvatarJson;
  /** 0 for none. */
  levelLimit: number;
  needsApproval: boolean;
  captainId: string;
  memberIds: string[];
  /** Over all seasons. */
  wins: number;
  applications: Application[];
  lockedOut: { playerId: string; until: number }[];
  chat: ChatMessageJson[];
}

export interface Application {
  playerId: string;
  created: number;
  expires: number;
  status: TeamApplicationStatus;
  fee?: Fee;
}

/** What a change of team has cost: gold, or a free transfer of that season, or nothing. */
export interface Fee {
  gold?: number;
  freeTransferOf?: number;
}

export type Side = 'L' | 'R';
export const SIDES = ['L', 'R'] as const;

export interface Match {
  id: string;
  type: Competition | MatchType.QUICK_MATCH;
  teamIds: Record<Side, string>;
  /** Only in a quick match, whose two teams are made up for the occasion. */
  emblems?: Record<Side, TeamAvatarJson>;
  /** A draw leads to a penalty segment. */
  needsWinner: boolean;
  segments: Segment[];
  finished: boolean;
  /** The people who took part and have not fetched their reward. */
  rewardsDue: string[];
  startBonusPaid: string[];
}

export interface Segment extends Record<Side, Squad> {
  type: ContestSegmentType;
  timeRange: TimeRange;
  closed: boolean;
}

/** What one side has done in one segment. */
export interface Squad {
  /** How well its simulated players are doing; 1 is ordinary. */
  form: number;
  participants: Participant[];
  goals: GoalJson[];
  goalPoints: GoalPointsJson;
}

export interface Participant extends ParticipantJson {
  userId: string;
  multiplierScore: NonNullable<ParticipantJson['multiplierScore']>;
}

export function isPerson(player: Player): player is Person {
  return player.account !== undefined;
}
