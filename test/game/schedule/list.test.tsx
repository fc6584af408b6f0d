import { beforeEach, expect, it } from 'vitest';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { CupMatchFinalType } from '#game/constants/cup/CupMatchFinalType';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { LobbyScheduleMatchListViewLogic as List } from '#game/view/vl/schedule/LobbyScheduleMatchListViewLogic';
import { LineList } from '#kit';
import { advance, fetchAssets, mountLoaded, sleep, tap } from '#test/support/engine';
import { assembleGame } from '#test/support/game';

const { WIN, LOSS } = ContestResultType;
const { FIRST_PLACE, THIRD_PACE } = CupMatchFinalType;
const PREFABS = [
  AssetsNames.TEAM_AVATAR,
  AssetsNames.SCHEDULE_MATCH_LINE,
  AssetsNames.TOURNAMENT_RESULT_LINE,
  AssetsNames.TOURNAMENT_SEPARATOR,
  AssetsNames.TOURNAMENT_FINAL_SEPARATOR,
];

let list: List;

const team = (id: string, isMyTeam = false): TeamViewVO => ({
  id,
  name: id,
  isMyTeam,
  teamAvatar: TeamAvatarVO.DEFAULT_VIEW,
  description: '',
  countryName: '',
  accessLimited: false,
  isCaptain: false,
  canJoin: false,
});
const match = (fields: Partial<LobbyMatchVO> = {}): LobbyMatchVO => ({
  id: 'match',
  matchType: MatchType.LEAGUE,
  timeStart: 0,
  teamL: team('left'),
  teamR: team('right'),
  ...fields,
});
const lines = () => list.viewData.require('Layout').children;
const shownText = (node: Node, path: string) =>
  node.require(path).activeInHierarchy && node.requireComponent(Label, path).string;
const pictureOf = (node: Node) => node.requireComponent(MultiSpriteComponent).selectedSprite;

beforeEach(async () => {
  assembleGame();
  await fetchAssets(PREFABS);
  list = new List(await mountLoaded(<LineList height={900} y={450} />));
});

const [OVER, OPEN] = [{ finished: true }, { finished: false }];

it.each<[Partial<LobbyMatchVO>[], boolean, string]>([
  [[], false, ''],
  [[OPEN, OPEN], false, 'match match'],
  [[OVER, OVER, OPEN, OPEN], false, 'match match upcoming match match'],
  [[OVER, OVER], false, 'match match'],
  [[{ ...OVER, cupType: THIRD_PACE }, { cupType: FIRST_PLACE }], true, 'title1 match title0 match'],
  [[OVER, OPEN], true, 'match match'],
])('separates %j (last round: %s) as "%s", whatever it showed before', (matches, isFinal, order) => {
  list.setData({ list: [match(OVER), match()] });
  list.setData({ list: matches.map(match), isFinal });
  list.timerTick();
  const kindOf = (line: Node) => {
    if (line.find('TeamL')) return 'match';
    return line.find('Title') ? `title${pictureOf(line.require('Title'))}` : 'upcoming';
  };
  expect(lines().map(kindOf).join(' ')).toBe(order);
});

it.each<[Partial<LobbyMatchVO>, number, (string | false)[], boolean]>([
  [{ ...OVER, result: WIN }, 2, ['WINNER', false], false],
  [{ ...OVER, result: LOSS, teamL: team('mine', true) }, 3, [false, 'WINNER'], false],
  [OVER, 4, ['DRAW', 'DRAW'], false],
  [{}, 0, [false, false], false],
  [{ teamR: team('mine', true) }, 1, [false, false], true],
  [{ teamL: team('mine', true), teamR: undefined }, 0, [false, false], false],
])(
  'shows the result of line %#, and only an open match of my team can be played',
  (fields, background, badges, isPlayable) => {
    const played: string[] = [];
    list.addEventListener(List.PLAY_CLICKED, ({ data }) => played.push(data));
    list.setData({ list: [match(fields)] });
    advance();
    const [line] = lines();
    tap(line);
    expect(['TeamL', 'TeamR'].map((side) => shownText(line, `${side}/ResultIcon/Label`))).toEqual(badges);
    expect([pictureOf(line), line.require('TapToPlayLabel').active, played.length]).toEqual([
      background,
      isPlayable,
      +isPlayable,
    ]);
    expect(shownText(line, 'TeamR/NameGroup/NameLabel') === 'OPPONENT PENDING').toBe(!match(fields).teamR);
  },
);

it('turns the time of the kick-off into a live score', () => {
  list.setData({ list: [match({ timeStart: engine.clock.date() + 5000 })] });
  const state = () =>
    ['TimeGroup/TimeLayout/TimeLabel', 'ScoreGroup/ScoreLabel', 'ScoreGroup/LiveIcon/Label'].map((path) =>
      shownText(lines()[0], path),
    );
  expect(state()).toEqual([expect.stringMatching(/^\d\d:\d\d$/), false, false]);
  sleep(5000);
  list.timerTick();
  expect(state()).toEqual([false, '0 : 0', 'LIVE']);
});

it('reuses its lines with one emblem and one tap each', () => {
  const asked: string[] = [];
  list.addEventListener(List.TEAM_INFO_CLICKED, ({ data }) => asked.push(data));
  list.setData({ list: Array.from({ length: 12 }, () => match()) });
  const firstPage = [...lines()];
  list.setData({ list: Array.from({ length: 12 }, () => match({ teamL: team('next') })) });
  advance();
  tap(lines()[0].require('TeamL/ClickTarget'));
  expect(lines().every((line) => firstPage.includes(line))).toBe(true);
  expect([asked, lines()[0].require('TeamL/ClickTarget/TeamLogo').children.length]).toEqual([['next'], 1]);
});

it('shows a final standing, also a place without a team', () => {
  list.setData({ results: [{ place: 1, team: team('winner') }, { place: 2 }] });
  expect(
    lines().map((line) => [
      shownText(line, 'PlaceLabel'),
      line.require('TeamHeader').active,
      line.require('EmptyTeam').active,
    ]),
  ).toEqual([
    ['1ST', true, false],
    ['2ND', false, true],
  ]);
});
