import type { GamePlayerAvatarVO } from '#game/model/game/vo/GamePlayerAvatarVO';

const rank = ({ isBot, online }: GamePlayerAvatarVO): number => (isBot ? 0 : 2) + (online ? 1 : 0);

/** Whoever most deserves a place on the pitch comes last: people after bots, online after offline, then by points. */
export function sortTeamPlayers(team: readonly GamePlayerAvatarVO[]): GamePlayerAvatarVO[] {
  return [...team].sort((a, b) => rank(a) - rank(b) || (a.totalScore ?? 0) - (b.totalScore ?? 0));
}
