/*
 * Draws the trophy cabinet: a header with league, season and team figures, and below it a well
 * with a plank. The row in front of them is left empty here, for the trophies.
 */
import { Image, iconPath, LeagueIcon, Panel, Row, Sliced, Surface, sample, TeamLogo, Text, Title, Well } from '#kit';
import { matchArt } from './match/parts';

/**
 * Trophies have no width, so the row's spacing of 260 is their distance from centre to centre. Its
 * height of 520 equals theirs.
 */
export default (
  <Panel name="" width={1020} height={582}>
    <node name="TopLayout" y={231} width={966} height={100}>
      <node name="League" x={-433} width={92} height={92}>
        <LeagueIcon size={92} />
      </node>
      <Title name="SeasonLabel" text={sample('SEASON 12')} align="left" x={-371} fontSize={60} width={560} />
      <Surface name="StatsBack" skin="Pill" x={353} width={260} height={76}>
        <TeamLogo name="TeamAvatar" x={-104} size={92} />
        <Image name="Ball" src={iconPath('Ball')} x={-14} size={48} />
        <Text text="-" x={64} width={96} />
      </Surface>
    </node>
    <Well name="Cabinet" y={7} width={988} height={324} />
    <node name="Plank" y={-151} width={1000} height={68}>
      <Sliced src={matchArt('Plank')} />
    </node>
    <Row y={-15} height={520} spacing={260} />
  </Panel>
);
