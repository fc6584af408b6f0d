import { Figure, OneOf, RANKING_COLUMNS, sample, TeamRankingLine } from '#kit';
import { matchArt } from '../../lobby/match/parts';

/** A line of a group's table. */
export const TeamLine = ({ mine = false }: { mine?: boolean }) => (
  <TeamRankingLine
    name=""
    hot={mine}
    title={{ width: 370 }}
    left={
      <node name="RiseStatus" x={RANKING_COLUMNS.rank - 36} width={36} height={36}>
        <OneOf of={[matchArt('Advances'), matchArt('Stays')]} />
      </node>
    }
    right={
      <>
        <Figure name="GamesLabel" text={sample('3')} x={145} />
        <Figure name="WinsLabel" text={sample('2')} x={215} />
        <Figure name="DrawLabel" text={sample('1')} x={285} />
        <Figure name="LoseLabel" text={sample('0')} x={355} />
        <Figure name="PtsLabel" text={sample('7')} x={440} decisive />
      </>
    }
  />
);
