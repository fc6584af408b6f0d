/*
 * Checks the words of a team's chat, stores them with the team and pushes them to its members.
 * Players' messages and system lines meet in `post`, which stamps them with an id, the time and
 * the player's current name and picture.
 */
import type { ChatSystemMessage } from '#game/constants/chat/ChatSystemMessage';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import type { ChatMessageJson } from '#game/model/network/wire/chat';
import { Refusal } from '../Refusal';
import { isBlank, tidy } from './nicknames';
import type { Player, Team } from './State';
import type { World } from './World';

const HISTORY_LENGTH = 50;
const MAX_TEXT_LENGTH = 500;

/** The words of a message as they are shown to others. */
export function readMessage(text: string): string {
  // The limit applies to the text as sent, so spaces that `trim` would remove count too.
  if (isBlank(text) || text.length > MAX_TEXT_LENGTH) {
    throw new Refusal(`A message has 1 to ${MAX_TEXT_LENGTH} characters`);
  }
  return tidy(text.trim());
}

/** One room for each team. */
export class Chat {
  constructor(private readonly world: World) {}

  say(writer: Player, text: string, wantsSpecial = false): void {
    const team = this.world.teams.of(writer);
    if (!team) throw new Refusal('Only members of a team can chat');
    // A member who isn't captain may ask for a special message; it is posted as a plain one, not
    // refused.
    this.post(team, writer, { text: readMessage(text), isSpecial: wantsSpecial && team.captainId === writer.id });
  }

  /** A system line about a player. */
  note(team: Team, subject: Player, systemMessage: ChatSystemMessage): void {
    // Goes around `readMessage`, which would refuse the blank text.
    this.post(team, subject, { text: '', isSpecial: false, systemMessage });
  }

  private post(
    team: Team,
    player: Player,
    content: Pick<ChatMessageJson, 'text' | 'isSpecial' | 'systemMessage'>,
  ): void {
    const line: ChatMessageJson = {
      id: this.world.createId('c'),
      room: team.id,
      userId: player.id,
      nickname: player.name,
      avatar: player.avatarUrl,
      timestamp: this.world.now,
      ...content,
    };
    // The 51st line pushes out the oldest.
    if (team.chat.push(line) > HISTORY_LENGTH) team.chat.shift();
    this.world.pushes.push({ chatRoom: team.memberIds }, SocketCustomEvent.ChatEvent.SERVER_SEND_CHAT_MESSAGE, line);
  }
}
