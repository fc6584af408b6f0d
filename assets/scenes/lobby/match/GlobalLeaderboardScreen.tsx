/*
 * Lays out the global team ranking: a shade, a banner with the title, and a table with three extra
 * column heads. The table receives its rank and name heads as text keys and the level, wins and
 * league heads as children. No rows are given here.
 */
import { Halo, Image, iconPath, Title } from '#kit';
import { Page } from '../screens';
import { Banner, ColumnHead, Shade, Table } from './rankingParts';

/**
 * The table's top of 174 leaves 24 below a banner height of 150, so a taller banner needs a lower
 * table.
 */
export const GlobalLeaderboardScreen = () => (
  <Page name="GlobalLeaderboardScreen">
    <Shade />
    <Banner name="Header" height={150}>
      <Halo x={-400} size={200} opacity={70} />
      <Image src={iconPath('Globe')} x={-400} size={116} />
      <Title textKey="scene.lobby.globalLeaderboard.title" align="left" x={-310} width={760} />
    </Banner>
    <Table
      top={174}
      rankKey="scene.lobby.globalLeaderboard.headerRank"
      nameKey="scene.lobby.globalLeaderboard.headerTeam"
    >
      <ColumnHead textKey="scene.lobby.globalLeaderboard.headerLevel" x={130} />
      <ColumnHead textKey="scene.lobby.globalLeaderboard.headerWins" x={280} />
      <ColumnHead textKey="scene.lobby.globalLeaderboard.headerLeague" x={436} />
    </Table>
  </Page>
);
