/*
 * Names the team events that arrive over the socket and the updates that the game sends itself,
 * and gives every one of them a payload type. The names that begin with SOCKET_ carry wire shapes
 * or socket messages, while the other three carry the game's own value objects or a number. A
 * handler can thus tell from the name whether it gets server data that still has to be turned into
 * game data.
 */
import type {
  GameSocketCaptainTeamApplicationMessage,
  GameSocketServerMessage,
} from '#game/model/network/socket/messages';
import type {
  MemberEventJson,
  PlayerJoinedJson,
  ProfileEventJson,
  ServerEvents,
} from '#game/model/network/wire/socket';
import type { UpdatePlayerOnlineVO } from '#game/model/team/vo/UpdatePlayerOnlineVO';
import type { UpdateTeamOnlineVO } from '#game/model/team/vo/UpdateTeamOnlineVO';

/**
 * The strings share one prefix because notification names live in a single key space; a new value
 * must differ from those in the other constant files.
 */
export const TeamSocketNotifications = {
  SOCKET_PLAYER_GOING_ONLINE: 'teamSocketPlayerGoingOnline',
  SOCKET_PLAYER_GOING_OFFLINE: 'teamSocketPlayerGoingOffline',
  SOCKET_PLAYER_JOINED: 'teamSocketPlayerJoined',
  SOCKET_PLAYER_LEFT: 'teamSocketPlayerLeft',
  SOCKET_PLAYER_LEVEL_UPDATED: 'teamSocketPlayerLevelUpdated',
  SOCKET_PLAYER_DATA_UPDATED: 'teamSocketPlayerDataUpdated',
  SOCKET_CAPTAIN_UPDATED: 'teamSocketCaptainUpdated',
  SOCKET_TEAM_APPLICATION_CREATED: 'teamSocketApplicationCreated',
  SOCKET_TEAM_APPLICATION_CANCELED: 'teamSocketApplicationCanceled',
  SOCKET_TEAM_APPLICATION_ACCEPTED: 'teamSocketApplicationAccepted',
  SOCKET_TEAM_APPLICATION_REJECTED: 'teamSocketApplicationRejected',
  UPDATE_TEAM_ONLINE: 'teamSocketUpdateTeamOnline',
  PLAYER_ONLINE_UPDATED: 'teamSocketPlayerOnlineUpdated',
  MY_TEAM_PLAYER_COUNT_UPDATED: 'teamSocketPlayerCountUpdated',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Going online, going offline and leaving share one payload type, so the body's type does not
     * tell these events apart; a common handler must look at the notification's name.
     */
    [TeamSocketNotifications.SOCKET_PLAYER_GOING_ONLINE]: MemberEventJson;
    [TeamSocketNotifications.SOCKET_PLAYER_GOING_OFFLINE]: MemberEventJson;
    [TeamSocketNotifications.SOCKET_PLAYER_JOINED]: PlayerJoinedJson;
    [TeamSocketNotifications.SOCKET_PLAYER_LEFT]: MemberEventJson;
    [TeamSocketNotifications.SOCKET_PLAYER_DATA_UPDATED]: ProfileEventJson;
    [TeamSocketNotifications.SOCKET_TEAM_APPLICATION_CREATED]: GameSocketCaptainTeamApplicationMessage;
    [TeamSocketNotifications.SOCKET_TEAM_APPLICATION_ACCEPTED]: GameSocketServerMessage;
    /**
     * Indexing ServerEvents by the event's wire name makes the payload follow the wire definition:
     * a renamed or removed event breaks the build here.
     */
    [TeamSocketNotifications.SOCKET_PLAYER_LEVEL_UPDATED]: ServerEvents['teamPlayerLevelUp'];
    [TeamSocketNotifications.SOCKET_CAPTAIN_UPDATED]: ServerEvents['teamPlayerNewCaptain'];
    [TeamSocketNotifications.SOCKET_TEAM_APPLICATION_CANCELED]: ServerEvents['teamApplicationCanceled'];
    [TeamSocketNotifications.SOCKET_TEAM_APPLICATION_REJECTED]: ServerEvents['teamApplicationRejected'];
    [TeamSocketNotifications.UPDATE_TEAM_ONLINE]: UpdateTeamOnlineVO;
    /**
     * The count travels as a bare number, so zero is a valid body and must not be taken for a
     * missing one by a truth test.
     */
    [TeamSocketNotifications.MY_TEAM_PLAYER_COUNT_UPDATED]: number;
    [TeamSocketNotifications.PLAYER_ONLINE_UPDATED]: UpdatePlayerOnlineVO;
  }
}
