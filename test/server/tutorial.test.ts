/*
 * Plays the tutorial over the wire as a fresh guest and checks what each module leaves behind in
 * progress, level and wallet. Every test gets a back-end from one helper, whose options let a
 * second back-end take over the data folder of a first. One request both books the current module
 * and hands out the one after it, or null at the end, so the number of requests made decides where
 * a test stands. The last tests hold the script itself against its level-up, its kinds of action
 * and its bubble texts.
 */
import { describe, expect, test } from 'vitest';
import en from '#assets/i18n/en';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TutorialActionType } from '#game/constants/tutorial/TutorialActionType';
import type { PlayerJson } from '#game/model/network/wire/player';
import type { TeamJson } from '#game/model/network/wire/team';
import type { TutorialActionJson, TutorialModuleJson } from '#game/model/network/wire/tutorial';
import type { BackendOptions } from '#server/Backend';
import { energy, experience, gold, shields, valueIn } from '#server/world/rules';
import { go, pass, shot, steps } from '#server/world/tutorial/storyboard';
import { startBackend } from '#test/support/startBackend';
import { WireClient } from '#test/support/WireClient';
import { balance, leagueRoom, temporaryFolder } from './support';

const { STAMINA, EXPERIENCE, SHIELD, GOLD } = GoodsType;

async function newcomer(options: BackendOptions = {}) {
  const backend = await startBackend({ seating: 'tutorial', lively: false, ...options });
  return { backend, client: await WireClient.guest(backend) };
}

const player = (client: WireClient) => client.data<PlayerJson>('/player');
const next = (client: WireClient) => client.data<TutorialModuleJson | null>('/tutorial/next');
/**
 * Promise.all keeps the order of the list, whichever request is answered first, so the expected
 * wallets below can be plain rows of energy, experience, shields and gold.
 */
const wallet = (client: WireClient) =>
  Promise.all([STAMINA, EXPERIENCE, SHIELD, GOLD].map((type) => balance(client, type)));
const actionsOf = (module?: TutorialModuleJson | null) => module?.steps?.flatMap(({ actions }) => actions) ?? [];

describe('the way through the tutorial', () => {
  test('leads by two modules, each paid once, to a first team that costs nothing', async () => {
    const { client } = await newcomer();
    const { tutorial } = await player(client);
    expect(tutorial).toMatchObject({ module: 1, match: [{ id: 1 }, { id: 2 }] });
    expect(tutorial?.myTeam?.[0].id).toBe(client.userId);
    expect(await leagueRoom(client)).toMatchObject({ myTeam: null, matches: [] });

    expect(await next(client)).toMatchObject({ module: 2, match: [{ id: 2 }] });
    expect(await next(client)).toBeNull();
    const earned = await wallet(client);
    // Asked once more after the end, it must neither start over nor pay again: the wallet noted
    // before this request still has to match after the team is joined.
    expect(await next(client)).toBeNull();
    expect((await player(client)).tutorial).toBeNull();

    const [team] = await client.data<TeamJson[]>('/team/getSample');
    await client.data('/team/join', { teamId: team.id });
    expect((await leagueRoom(client)).matches).not.toEqual([]);
    expect(await wallet(client)).toEqual(earned);
  });

  test('goes on at the module that was broken off, also after a restart of the back-end', async () => {
    const dataFolder = temporaryFolder();
    const first = await newcomer({ dataFolder });
    // One request books module 1, so module 2 is the one broken off here and the one the second
    // back-end has to find in the shared folder.
    await next(first.client);
    await first.client.data('/tutorial/sessionCheck');
    await first.backend.stop();

    const second = await newcomer({ dataFolder });
    expect((await player(second.client)).tutorial?.module).toBe(2);
    await second.backend.stop();
  });

  test('a skip ends it, and pays nothing for what is left', async () => {
    const { client } = await newcomer();
    const before = await wallet(client);
    await client.data('/tutorial/skip', { lastStep: 3 });
    expect((await player(client)).tutorial).toBeNull();
    expect(await next(client)).toBeNull();
    expect(await wallet(client)).toEqual(before);
  });
});

/**
 * Four different amounts, so that a wallet shows which kinds were credited and which were left
 * out.
 */
const everything = [energy(4), experience(7), shields(1), gold(9)];

// Both the turn and the shot are offered 4 energy, yet end at 53 and 54: a turn costs one energy
// more than a shot. Gold stays at 100 in each row, although 9 is on offer in three of them.
test.each<[string, TutorialActionJson[], number[]]>([
  ['a turn: energy, experience and shields', [{ ...go('LLL'), reward: everything }], [53, 7, 1, 100]],
  ['a turn that opens a shot: energy alone', [{ ...go('GGG'), reward: everything }], [53, 0, 0, 100]],
  ['a shot: energy and experience', [shot({ gloves: 0, reward: everything })], [54, 7, 0, 100]],
  ['a pass: the scripted option alone', [pass(1, 2)], [52, 0, 0, 100]],
  ['more turns than there is energy: all of it', Array(60).fill(go('LLL')), [0, 0, 0, 100]],
])('booked as the device credits it, %s', async (_, actions, expected) => {
  const { backend, client } = await newcomer();
  // Has to come before the request below, which books the module; the script is cut down to its
  // first module, with the steps of the row.
  backend.switches.rewriteTutorial(([first]) => [{ ...first, steps: steps(actions) }]);
  await next(client);
  expect(await wallet(client)).toEqual(expected);
});

describe('the script', () => {
  test('shows the level-up that its experience brings, and no other', async () => {
    const { client } = await newcomer();
    // Ends when the player has no tutorial left; the last line of the body carries the new state
    // over, so each module is compared with the one before.
    for (let before = await player(client); before.tutorial; ) {
      const shown = actionsOf(before.tutorial).find(({ levelUpData }) => levelUpData)?.levelUpData;
      const goldBefore = (await balance(client, GOLD)) ?? 0;
      await next(client);
      const after = await player(client);
      // Without a level-up on show, the old level is what is expected, so one that the script
      // fails to show makes the test fail.
      const { rewards = [], ...level } = shown ?? { level: before.level };
      expect(after).toMatchObject(level);
      expect(await balance(client, GOLD)).toBe(goldBefore + valueIn(rewards, GOLD));
      before = after;
    }
    expect((await player(client)).level).toBe(2);
  });

  test('uses every kind of action, and only bubbles that have a text', async () => {
    const { client } = await newcomer();
    const actions = [(await player(client)).tutorial, await next(client)].flatMap(actionsOf);
    expect(new Set(actions.map(({ type }) => type))).toEqual(new Set(Object.values(TutorialActionType)));
    for (const { id } of actions.flatMap(({ annotations = [] }) => annotations)) {
      expect(en.tutorial).toHaveProperty(`annotation_${id}`);
    }
  });
});
