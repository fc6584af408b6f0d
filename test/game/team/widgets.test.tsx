/*
 * Mounts small team views one at a time and checks the nodes they drive, without playing through
 * the game. Each test loads or builds a node, hands it to a view logic, feeds that with data and
 * reads back positions, colours, texts or events. The header, the info button and the price row
 * are also given null, which has to leave them empty or silent.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Mask } from '#engine/2d/Mask';
import { engine } from '#engine/core/Engine';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { TeamColors } from '#game/model/team/TeamColors';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { Colors } from '#game/view/Colors';
import { ExtendedTeamHeaderViewLogic } from '#game/view/vl/team/ExtendedTeamHeaderViewLogic';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';
import { TeamInfoButtonViewLogic } from '#game/view/vl/team/TeamInfoButtonViewLogic';
import { TeamPriceLayoutViewLogic } from '#game/view/vl/team/TeamPriceLayoutViewLogic';
import { Pressable, TeamLogo } from '#kit';
import { advance, mountLoaded, play, tap } from '#test/support/engine';
import { assembleGame } from '#test/support/game';

const EMBLEM = { frame: 1, pattern: 2, symbol: 3, colors: TeamColors.mapColors([4, 5]) };

beforeEach(async () => {
  assembleGame();
  await engine.assets.fetch(AssetsNames.TEAM_AVATAR);
});

// Size and position of the symbol depend on the frame: 6 shrinks it to 0.75, 10 shifts its parent
// to y 8, and 12 changes neither. Mask numbers differ from frame numbers, so frame 12 is cut out
// by mask 2.
it.each([
  { frame: 6, mask: 1, scale: 0.75, y: 0 },
  { frame: 10, mask: 5, scale: 1, y: 8 },
  { frame: 12, mask: 2, scale: 1, y: 0 },
])('fits the symbol into frame $frame', async ({ frame, mask, scale, y }) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const host = await mountLoaded(<TeamLogo />);
  const emblem = new TeamAvatarViewLogic(host);
  emblem.setData({ ...EMBLEM, frame });
  await play();
  const stencil = host.children[0].requireComponent(Mask, 'ContentMask');
  const symbol = stencil.node.require('Content/Symbol');
  expect(stencil.spriteFrame).toBe(engine.assets.get(AssetsNames.getTeamAvatarFrameMask(mask)));
  // EMBLEM names two colours only, and the symbol is expected in the first colour of the list.
  expect([symbol.scale, symbol.parent?.y, symbol.color]).toEqual([scale, y, TeamColors.LIST[0]]);
  // The view has to take away every node it has put under the host, which outlives it.
  emblem.free();
  expect(host.children).toEqual([]);
});

it('shows a team in a header, follows its figures and hides without one', async () => {
  const node = await mountLoaded(AssetsNames.TEAM_SELECTION_LINE);
  const header = new ExtendedTeamHeaderViewLogic(node);
  const stats = () =>
    ['Stars', 'Members', 'Online'].map((name) => node.requireComponent(Label, `Stats/${name}Label`).string);
  const team: TeamViewVO = {
    ...{ id: 'a', name: 'A very long name for so small a team', description: '', countryName: 'Spain' },
    ...{ teamAvatar: EMBLEM, accessLimited: true, isCaptain: false, canJoin: true },
    ...{ teamStars: 40, teamOnline: 3, currentMembers: 14, maxMembers: 20, leagueId: 0 },
  };
  header.setData(team);
  header.updateOnline({ teamId: 'a', online: 5 });
  // Figures for another team must be ignored: the 5 for team a stays, and this 9 does not show.
  header.updateOnline({ teamId: 'b', online: 9 });
  expect(stats()).toEqual(['40', '14/20', '5']);
  expect([node.require('LockIcon').active, node.require('NameGroup/NameLabel').width]).toEqual([true, 410]);

  header.setData(null);
  expect([node.active, header.online, node.require('TeamLogo').children.length]).toEqual([false, 0, 1]);
});

it('asks for the info of a team only while it has one', async () => {
  const node = await mountLoaded(<Pressable width={100} height={100} />);
  const button = new TeamInfoButtonViewLogic(node);
  const asked: unknown[] = [];
  button.addEventListener(TeamInfoButtonViewLogic.INFO_CLICKED, ({ data }) => asked.push(data), asked);
  // Both rounds tap the same node, but the one with null must add nothing, so two taps leave one
  // entry.
  for (const id of ['a', null]) {
    button.setData(id);
    tap(node);
  }
  expect(asked).toEqual(['a']);
});

it('puts a long caption over the price, and a short one beside it', async () => {
  const row = (await mountLoaded(AssetsNames.TEAM_SELECTION_LINE)).require('Buttons/JoinButton/Layout');
  const [caption, price, icon] = row.children;
  // Read before the view touches the row, as the measure for fitting the caption and for its width
  // once the price is gone.
  const room = caption.width;
  const view = new TeamPriceLayoutViewLogic(row);
  // Tells whether caption and price share a height, whether price and icon do, and whether the
  // scaled caption fits its room, with 0.01 to spare for rounding. Positions are read only after
  // advance(), when the new text has been laid out.
  const write = (text: string) => {
    caption.requireComponent(Label).string = text;
    view.setPrice({ price: 300, affordable: false });
    advance();
    return [caption.y === price.y, price.y === icon.y, caption.width * caption.scale <= room + 0.01];
  };
  expect(write('JOIN')).toEqual([true, true, true]);
  expect(write('APPLY TO THIS TEAM')).toEqual([false, true, true]);
  expect(price.color).toEqual(Colors.LABEL_RED);
  view.setPrice(null);
  advance();
  expect(caption.width).toBeCloseTo(room);
  expect([price.active, icon.active]).toEqual([false, false]);
});
