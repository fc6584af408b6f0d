import { Image, iconPath, LeagueIcon, Panel, Row, Sliced, Surface, sample, TeamLogo, Text, Title, Well } from '#kit';
import { matchArt } from './match/parts';

export default (
  <Panel name="" width={1054} height={600}>
    <node name="TopLayout" y={238} width={1000} height={100}>
      <node name="League" x={-450} width={92} height={92}>
        <LeagueIcon size={92} />
      </node>
      <Title name="SeasonLabel" text={sample('SEASON 12')} align="left" x={-388} fontSize={60} width={560} />
      <Surface name="StatsBack" skin="Pill" x={370} width={260} height={76}>
        <TeamLogo name="TeamAvatar" x={-104} size={92} />
        <Image name="Ball" src={iconPath('Ball')} x={-14} size={48} />
        <Text text="-" x={64} width={96} />
      </Surface>
    </node>
    <Well name="Cabinet" y={14} width={1022} height={324} />
    <node name="Plank" y={-144} width={1034} height={68}>
      <Sliced src={matchArt('Plank')} />
    </node>
    <Row y={-8} height={520} spacing={260} />
  </Panel>
);
