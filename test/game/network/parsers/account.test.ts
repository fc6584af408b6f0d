/*
 * Feeds server-shaped data to the parsers for login, player, game configuration, store and golden
 * boot, and compares the game's own objects that come out. The cases pin down renamed fields, the
 * defaults for absent blocks, and what becomes of null entries. Most go through read; parseLevelUp
 * is called directly.
 */
import { describe, expect, it } from 'vitest';
import { GameConfigParser } from '#game/model/network/parsers/game/GameConfigParser';
import { GoldenBootSeasonResponseParser } from '#game/model/network/parsers/goldenBoot/GoldenBootSeasonResponseParser';
import { GetPlayerResponseParser } from '#game/model/network/parsers/player/GetPlayerResponseParser';
import { GetStoreConfigResponseParser } from '#game/model/network/parsers/store/GetStoreConfigResponseParser';
import { LoginResponseParser } from '#game/model/network/parsers/user/LoginResponseParser';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { read } from './read';

const GOLD = { type: 2, value: 50 };

describe('login', () => {
  it('reads user and session from their blocks', () => {
    const user = read(new LoginResponseParser(), {
      userInfo: { userId: 'u1', nickname: 'Ada', segmentationType: { 0: 'A' } },
      sessionInfo: { sessionId: 's1' },
    });
    // The credentials list is filled in although the data has none. Fields of userInfo and
    // sessionInfo end up side by side in one flat object.
    expect(user).toEqual({ id: 'u1', nickname: 'Ada', segmentationType: { 0: 'A' }, credentials: [], sessionId: 's1' });
  });

  it('reads the top level without them', () => {
    // toEqual disregards undefined properties, so this also holds if the parser sets the absent
    // user fields to undefined.
    expect(read(new LoginResponseParser(), { originGuid: 'g', firstLogin: true, customToken: 't' })).toEqual({
      guid: 'g',
      firstLogin: true,
      customToken: 't',
    });
  });
});

describe('player', () => {
  it('gathers level and energy data, and fills in what is missing', () => {
    const player = read(new GetPlayerResponseParser(), {
      level: 9,
      levelStartExp: 800,
      nextLevelExp: null,
      maxStamina: 50,
      staminaUpdate: 5,
      staminaRegenerationTime: 60_000,
      timeToStaminaUpdate: 1200,
      inventory: {},
    });
    // A null nextLevelExp stays null under its new name instead of getting a default, the four
    // stamina fields move into staminaData, and an inventory sent as an object becomes an empty
    // list.
    expect(player).toEqual({
      level: 9,
      levelStartXp: 800,
      nextLevelXp: null,
      staminaData: { maxStamina: 50, nextStamina: 5, staminaRegenerationTime: 60_000, staminaTimer: 1200 },
      levelBonus: [],
      tutorial: null,
      inventory: [],
      skills: {},
    });
  });

  it('passes over a null among the rewards of a level-up', () => {
    // The cast to never gets the null entry past the type check.
    const levelUp = new GetPlayerResponseParser().parseLevelUp({ rewards: [null, GOLD] } as never);
    expect(levelUp?.rewards).toEqual([GOLD]);
  });

  it('reads a tutorial module down to the level-ups inside it', () => {
    // The second action has a type the parser doesn't know; its reward and annotations must be
    // read all the same.
    const actions = [
      { type: 'levelUp', levelUpData: { level: 2 } },
      {
        type: 'unheardOf',
        reward: [GOLD],
        annotations: [{ id: 'welcome', waitClick: true, viewType: 'Hover', npc: 1 }],
      },
    ];
    const { tutorial } = read(new GetPlayerResponseParser(), {
      tutorial: {
        module: 1,
        steps: [{ stepId: 4, actions }],
        myTeam: [{ id: 'bot', avatarId: 4 }],
        match: [null, { id: 1, availableMinigames: [] }],
      },
    });
    // A null in match keeps its place, while the level-up, which came with only a level, gains
    // empty lists. An enemyTeam that wasn't sent reads as null.
    expect(tutorial).toMatchObject({
      steps: [
        {
          stepId: 4,
          actions: [
            { levelUpData: { level: 2, rewards: [], levelBonus: [] }, annotations: null, go: null },
            { rewards: [GOLD] },
          ],
        },
      ],
      myTeam: [{ avatar: new AvatarVO(undefined, 4) }],
      enemyTeam: null,
      match: [null, { id: 1, goalPointsL: {} }],
    });
    // waitClick becomes waitForClick and viewType becomes type; the scenario is added by
    // createAnnotationData, as the data doesn't carry it.
    expect(tutorial?.steps[0].actions[1].annotations?.[0].createAnnotationData()).toEqual({
      annotationId: 'welcome',
      waitForClick: true,
      type: 'Hover',
      npc: 1,
      scenario: 'tutorialScenario',
    });
  });
});

describe('game configuration', () => {
  // Supplies the player and team blocks, without which the parser fails. The spread comes last, so
  // a case can replace either.
  const config = (data: object) => read(new GameConfigParser(), { player: {}, team: {}, ...data });

  it('has defaults for every optional block', () => {
    // The multiplier is sent as an object and still reads as an empty list. The spellings
    // availalbeEmojis and mutliplier are the real property names, so they have to match the parsed
    // object.
    expect(config({ multiplier: {} })).toEqual({
      feature: [],
      availalbeEmojis: [],
      mutliplier: [],
      player: {},
      team: {},
      pitch: {},
      referral: null,
      social: null,
    });
  });

  it('sorts the multipliers by value, equal ones as sent', () => {
    // The index serves as a label for the original position. Sorted by value, 10, 2, 1, 2 becomes
    // 1, 2, 2, 10, which came from positions 2, 1, 3, 0; the two equal values keep the order 1
    // before 3.
    const multiplier = [10, 2, 1, 2].map((value, index) => ({ multiplier: value, levelRequired: index }));
    expect(config({ multiplier }).mutliplier?.map((row) => row.levelRequired)).toEqual([2, 1, 3, 0]);
  });

  it('renames features and team rules', () => {
    expect(
      config({
        feature: { config: [{ feature: 4, enabled: true }] },
        team: { createPrice: 1, updatePrice: 2, nameLength: 3, descriptionLength: 4 },
      }),
    ).toMatchObject({
      feature: [{ featureType: 4, enabled: true }],
      team: { createPriceGold: 1, updatePriceGold: 2, maxNameLength: 3, maxDescriptionLength: 4 },
    });
  });
});

it('gives a store lists to walk and every product a price', () => {
  const store = read(new GetStoreConfigResponseParser(), {
    commonProducts: [
      null,
      { blockId: 1 },
      { blockId: 2, products: [null, { productId: 'pack', type: 1, bestSeller: true }] },
    ],
  });
  // Null is treated differently by level: a null block becomes an object without defined fields,
  // and so without a products list, while a null product stays null in its list. Code that walks
  // either has to allow for this.
  expect(store).toEqual({
    commonBlocks: [
      {},
      { id: 1, products: [] },
      { id: 2, products: [null, { productId: 'pack', productType: 1, isBestSeller: true, price: {}, rewards: null }] },
    ],
    internalBlocks: [],
    allPersonalOffers: [],
    personalOffer: null,
    gamePassProducts: [],
  });
});

it('reads the golden boot ladder', () => {
  const freeReward = { type: 3, claimed: false, goodsReward: { type: 6, value: 1 }, count: 2 };
  const parser = new GoldenBootSeasonResponseParser();
  expect(read(parser, { steps: [{ milestone: 5, freeReward }] }).steps).toEqual([
    { milestone: 5, freeReward, premiumReward: null },
  ]);
  // Steps sent as an object instead of a list give an empty ladder, not an error.
  expect(read(parser, { steps: {} }).steps).toEqual([]);
});
