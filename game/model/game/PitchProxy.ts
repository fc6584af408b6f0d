/*
 * Keeps the pitch configuration and merges contest participants with team members into the views
 * that stand on the pitch. The configuration is optional: without it the length reads as 0 and
 * there are no zones. The player methods do not use it, so they also work before it is set.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { ContestParticipantVO } from '#game/model/contest/vo/ContestParticipantVO';
import type { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { isSameId } from '#game/utils/isSameId';
import type { GamePlayerAvatarVO } from './vo/GamePlayerAvatarVO';
import type { PitchConfigVO } from './vo/PitchConfigVO';
import type { PitchZoneConfigVO } from './vo/PitchZoneConfigVO';

/** The measures of the pitch, and the players as they stand on it. */
export class PitchProxy extends ModelProxy {
  static readonly NAME = ProxyNames.PITCH;

  private config: PitchConfigVO | undefined;

  constructor() {
    super(PitchProxy.NAME);
  }

  get pitchLength(): number {
    return this.config?.pitchLength ?? 0;
  }

  get zones(): readonly PitchZoneConfigVO[] {
    return this.config?.zones ?? [];
  }

  setConfig(config: PitchConfigVO | undefined): void {
    this.config = config;
  }

  /** A participant who has left the team is left off the pitch. */
  createPlayers(
    participants: readonly ContestParticipantVO[],
    team: TeamVO,
    isMyTeam: boolean,
    excludedUserId?: string,
  ): GamePlayerAvatarVO[] {
    // Keeps the order of the participants; returning an empty array drops one from the result.
    return participants.flatMap(({ userId, totalPoints, emoji }) => {
      const member = team.getPlayer(userId);
      // Points and emoji come from the participant, the name and avatar from the team member. The
      // distance starts at 0.
      return member && !isSameId(userId, excludedUserId)
        ? this.createPlayerView(member, isMyTeam, 0, totalPoints, emoji)
        : [];
    });
  }

  createPlayerView(
    member: TeamPlayerVO,
    isMyTeam: boolean,
    score: number,
    totalScore?: number,
    emoji?: number,
  ): GamePlayerAvatarVO {
    // Copies the fields into a new object, so later assignments to the member's own fields do not
    // show in the view.
    const { id, avatar, isMe, name, online, isBot } = member;
    return { userId: id, avatar, isMe, isMyTeam, name, score, online, isBot, totalScore, emoji };
  }
}
