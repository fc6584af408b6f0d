/*
 * Mounts the match header, feeds it a match through its view logic and compares the texts that it
 * shows, in their order. Start times are given relative to the engine's clock, so the cases hold
 * whenever the tests run.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MatchType } from '#game/constants/contest/MatchType';
import { TimeParser } from '#game/utils/TimeParser';
import { LobbyMatchSegmentListHeaderViewLogic } from '#game/view/vl/lobby/match/LobbyMatchSegmentListHeaderViewLogic';
import { mountLoaded } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import { MatchHeader } from '../../../assets/prefabs/ui/lobby/match/matchHeader';
import { DAY, MINUTE, match, SECOND, textsIn } from './records';

/**
 * The table is built before the clock can be read, so this marker is swapped for the real text
 * inside the test.
 */
const KICK_OFF = 'the time of the kick-off';

beforeEach(async () => {
  assembleGame();
  await mountLoaded(AssetsNames.TEAM_AVATAR);
});

// The end lies five minutes after the start. A start one minute ago is therefore under way and
// shows LIVE, while a start ten minutes ago ended five minutes back and keeps the score alone.
it.each([
  ['later today', SECOND, [KICK_OFF]],
  ['tomorrow', DAY, [KICK_OFF, 'TOMORROW']],
  ['in three days', 3 * DAY, [KICK_OFF, 'IN 3 DAYS']],
  ['under way', -MINUTE, ['3', ':', '0', 'LIVE']],
  ['over', -10 * MINUTE, ['3', ':', '0']],
])('shows a match that is %s', async (_case, startsIn, middle) => {
  const node = await mountLoaded(<MatchHeader />);
  const timeStart = engine.clock.date() + startsIn;
  const details = { timeEnd: timeStart + 5 * MINUTE, goalsL: 3, goalsR: 0, seasonDay: 2, seasonDuration: 7 };
  new LobbyMatchSegmentListHeaderViewLogic(node).setData(match('m', startsIn, details));
  expect(textsIn(node)).toEqual([
    'Ours',
    'Theirs',
    ...middle.map((text) => text.replace(KICK_OFF, TimeParser.parseToLocaleHours(timeStart, true))),
    '30',
    '52',
    'EUROPEAN LEAGUE - DAY 2/7',
  ]);
});

it.each([
  [MatchType.LEAGUE, 'EUROPEAN LEAGUE - DAY 1/7'],
  [MatchType.NATIONAL_CHAMPIONSHIP, 'THE TITLE'],
])('names the competition of a match of type %i', async (matchType, text) => {
  const node = await mountLoaded(<MatchHeader />);
  // Both cases get a title and season days, so the type alone decides which of them is shown.
  const details = { matchType, title: 'THE TITLE', seasonDay: 1, seasonDuration: 7 };
  new LobbyMatchSegmentListHeaderViewLogic(node).setData(match('m', -MINUTE, details));
  expect(textsIn(node)).toContain(text);
});
