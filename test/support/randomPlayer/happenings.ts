import type { Backend } from '#server/Backend';
import type { Random } from '#server/world/Random';
import type { Person } from '#server/world/State';
import { MINIGAME_HANDS } from '#tools/bench/game/tour';

export function dealMinigames({ switches }: Backend, random: Random): void {
  switches.nextTurns(...random.sample(MINIGAME_HANDS, 4));
}

/** What the world does once in an hour or a week, and a few minutes of play would never meet. */
export const HAPPENINGS: Record<string, (backend: Backend, random: Random) => void> = {
  'minigames are dealt': dealMinigames,
  'the match ends': ({ switches, world }) => {
    if (world.timetable.running().includes(switches.match)) switches.finishMatch();
  },
  'a quick match starts': ({ switches }) => switches.announceQuickMatch({ atOnce: true }),
  'the season ends': ({ switches }) => switches.endSeason(),
  'somebody applies': ({ switches: { team, teams }, world }) => {
    if (team.needsApproval && world.teams.freePlaces(team) > 0) teams.addApplicant();
  },
};

/** The one on whom the switches act. Every happening supposes that he has a team. */
export const newestPerson = ({ world }: Backend): Person | undefined => world.accounts.all().at(-1);
