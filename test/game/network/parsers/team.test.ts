/*
 * Checks what the parsers of teams, team updates, applications, news and chat make of partial
 * answers: the order and sums they work out themselves, and whether a missing list becomes null or
 * empty. A team arrives as two lists, members and who is online, which are joined by user id; the
 * view is then created from the joined record.
 */
import { describe, expect, it } from 'vitest';
import { GetChatMessagesResponseParser } from '#game/model/network/parsers/chat/GetChatMessagesResponseParser';
import { GetAllNewsResponseParser } from '#game/model/network/parsers/news/GetAllNewsResponseParser';
import { GetTeamApplicationsResponseParser } from '#game/model/network/parsers/team/GetTeamApplicationsResponseParser';
import { TeamInfoParser } from '#game/model/network/parsers/team/TeamInfoParser';
import { TeamUpdateResponseParser } from '#game/model/network/parsers/team/TeamUpdateResponseParser';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { read } from './read';

describe('a team', () => {
  const team = (data: object) => read(new TeamInfoParser(), data);

  it('lists its members by level, equal ones as sent, and sums the levels itself', () => {
    // The level sent, 999, is ignored in favour of 10 + 3 + 3 = 16. Members a and c share level 3
    // and stay in the order sent.
    const { players, level } = team({
      level: 999,
      players: [
        { id: 'a', level: 3 },
        { id: 'b', level: 10 },
        { id: 'c', level: 3 },
      ],
    });
    expect(players.map(({ id }) => id)).toEqual(['b', 'a', 'c']);
    expect(level).toBe(16);
  });

  it('takes who is online from the online list alone', () => {
    // The flag in b's own row is ignored, because b is not in the online list. The stranger is
    // online but no member, and must not be added to the players.
    const { players } = team({
      players: [
        { id: 'a', level: 2 },
        { id: 'b', level: 1, online: true },
      ],
      online: [
        { userId: 'stranger', online: true },
        { userId: 'a', online: true, lastSeen: 1000 },
      ],
    });
    expect(players.map(({ online, lastSeen }) => [online, lastSeen])).toEqual([
      [true, 1000],
      [undefined, undefined],
    ]);
  });

  it('may have neither members nor an emblem', () => {
    // Here online is an object and not a list, which must not make the parser fail.
    expect(team({ online: {} })).toMatchObject({ players: [], level: 0, avatar: null });
  });

  it('shows its human members, and lets only other humans be edited', () => {
    // The bot is left out of currentMembers, 3 - 1 = 2, but its level counts in teamStars, 5 + 2 +
    // 0 = 7.
    const view = team({
      region: 'Peru',
      botCount: 1,
      players: [
        { id: 'me', level: 5, isMe: true },
        { id: 'bot', level: 2, isBot: true },
        { id: 'new', level: 0 },
      ],
      online: [{ userId: 'me', online: true }],
    }).createView();
    // The player himself and the bot cannot be edited. Level 0 is shown as 1 in the member's row,
    // while the sum of stars still counts it as 0.
    expect(view).toMatchObject({
      countryName: 'Peru',
      currentMembers: 2,
      teamStars: 7,
      teamOnline: 1,
      canJoin: true,
      teamAvatar: TeamAvatarVO.DEFAULT_VIEW,
      members: [
        { index: 1, editable: false },
        { index: 2, editable: false },
        { index: 3, level: 1, editable: true },
      ],
    });
  });
});

it('tells a team update without applications from one with none left', () => {
  const gold = { type: 2, value: 5 };
  const parser = new TeamUpdateResponseParser();
  // Null means that the update says nothing about applications, and an empty list that none are
  // left. Merging the two would lose that difference.
  expect(read(parser, { gold })).toEqual({ gold, team: null, applications: null });
  expect(read(parser, { gold, applications: [] }).applications).toEqual([]);
});

it('reads an answer without its list of applications as an empty one', () => {
  expect(read(new GetTeamApplicationsResponseParser(), {})).toEqual({ applications: [] });
});

it("builds the sender's picture of a news message", () => {
  // No picture address is sent, so the AvatarVO is made from the avatar id and the premium time
  // alone.
  expect(
    read(new GetAllNewsResponseParser(), [{ action: 2, multiplier: 5, senderAvatarId: 3, premiumUntil: 8 }]),
  ).toEqual([{ action: 2, multiplier: 5, reward: null, senderAvatar: new AvatarVO(undefined, 3, 8) }]);
});

it('drops the gaps of a chat history', () => {
  // Unlike the lists that keep a null in its place, a chat history closes up.
  expect(read(new GetChatMessagesResponseParser(), [{ id: 1 }, null, { id: 2, systemMessage: 3 }])).toEqual([
    { id: 1 },
    { id: 2, systemMessage: 3 },
  ]);
});
