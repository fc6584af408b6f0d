/**
 * What a record holds at first. A world saved by an older back-end gets from here the fields that it lacks,
 * so a new field needs its line here and no new `STATE_FORMAT`.
 */
import { createPass } from './rules';
import type { Account, Player, State, Team } from './State';

export const playerDefaults = () =>
  ({
    experience: 0,
    boots: 0,
    multiplier: 1,
    premiumUntil: 0,
    online: false,
    rankedAt: 0,
  }) satisfies Partial<Player>;

export const accountDefaults = () =>
  ({
    sessions: [],
    customTokens: [],
    goods: {},
    skills: { attack: 0, defend: 0, speed: 0 },
    news: [],
    trophies: [],
    seasonGoals: [],
    pass: createPass(),
    minigamesMet: [],
    freeTransfersUsed: [],
    recentJoins: [],
    isUnawareOfTeam: false,
    offersPassed: 0,
  }) satisfies Partial<Account>;

export const teamDefaults = () => ({ wins: 0, applications: [], lockedOut: [], chat: [] }) satisfies Partial<Team>;

export const stateDefaults = () =>
  ({ matches: new Map(), orders: new Map(), replies: new Map(), penaltyRooms: [] }) satisfies Partial<State>;

export function fillInDefaults(state: State): void {
  fillIn(state, stateDefaults());
  for (const team of state.teams.values()) fillIn(team, teamDefaults());
  for (const player of state.players.values()) {
    fillIn(player, playerDefaults());
    if (player.account) fillIn(player.account, accountDefaults());
  }
}

function fillIn(record: object, defaults: object): void {
  Object.assign(record, { ...defaults, ...record });
}
