/*
 * Fills a team's ranking line for a league table: medals in the rank column, stars under the name,
 * and games, wins, draws, losses and points on the right. The backgrounds are passed as variants,
 * so the line can change its look without another prefab.
 */
import {
  Colors,
  Figure,
  Glyph,
  Halo,
  Image,
  iconPath,
  RANKING_COLUMNS,
  sample,
  skinPath,
  TeamRankingLine,
  Text,
  Variants,
} from '#kit';

/** In the order of `LeagueLeaderboardTeamState`. */
const BACKGROUNDS = (['Row', 'RowUp', 'RowDown'] as const).map(skinPath);
/**
 * Each entry serves as node name and as icon name. All three medals are built inactive, one on top
 * of the other, so at most one should be switched on.
 */
const MEDALS = ['Medal_1', 'Medal_2', 'Medal_3'] as const;

/**
 * The title is raised to y 20 to make room for the stars at about -28.
 */
export default (
  <TeamRankingLine
    title={{ y: 20, width: 370 }}
    left={
      <node name="Medals" x={RANKING_COLUMNS.rank}>
        {MEDALS.map((medal) => (
          <Image name={medal} src={iconPath(medal)} size={92} active={false} />
        ))}
      </node>
    }
    center={
      <>
        <Halo name="MyTeamGlow" x={RANKING_COLUMNS.picture} size={190} opacity={190} active={false} />
        <Glyph name="Star" of="Star" x={RANKING_COLUMNS.name + 16} y={-27} size={36} color={Colors.gold} />
        <Text
          name="LabelStars"
          text={sample('148')}
          align="left"
          fontSize={34}
          color={Colors.gold}
          x={RANKING_COLUMNS.name + 40}
          y={-28}
        />
      </>
    }
    right={
      <>
        <Figure name="LabelGames" text={sample('12')} x={145} />
        <Figure name="LabelWins" text={sample('7')} x={215} />
        <Figure name="LabelDraws" text={sample('3')} x={285} />
        <Figure name="LabelLosses" text={sample('2')} x={355} />
        <Figure name="LabelPoints" text={sample('24')} x={440} decisive />
      </>
    }
  >
    <Variants of={BACKGROUNDS} />
  </TeamRankingLine>
);
