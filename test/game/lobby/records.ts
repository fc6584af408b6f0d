/*
 * Supplies the lobby tests with league matches timed against the engine clock, and with the texts
 * they can read back from the node tree.
 */
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { MatchType } from '#game/constants/contest/MatchType';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import { createEmptyTeamView } from '#game/model/team/vo/TeamViewVO';

/**
 * These are milliseconds, the unit of `startsIn`: `match('a', 2 * HOUR)` starts 7,200,000 ms after
 * the engine clock's present time, so moving that clock brings the start nearer.
 */
export const [SECOND, MINUTE, HOUR, DAY] = [1000, 60_000, 3_600_000, 86_400_000];

/** A league match that starts so long from now. */
export const match = (id: string, startsIn = 0, rest: Partial<LobbyMatchVO> = {}): LobbyMatchVO => ({
  id,
  matchType: MatchType.LEAGUE,
  timeStart: engine.clock.date() + startsIn,
  teamL: { ...createEmptyTeamView('ours'), name: 'Ours', teamStars: 30, isMyTeam: true },
  teamR: { ...createEmptyTeamView('theirs'), name: 'Theirs', teamStars: 52 },
  ...rest,
});

/** Every text that a player can read below the node. */
export const textsIn = (node: Node): string[] =>
  node
    .getComponentsInChildren(Label)
    .filter((label) => label.node.activeInHierarchy && label.node.opacity > 0)
    .map(({ string }) => string);
