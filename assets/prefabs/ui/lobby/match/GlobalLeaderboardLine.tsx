/*
 * Fills a team's ranking line with two figures, stars and wins, and the league's icon.
 */
import { Colors, Figure, Glyph, Image, iconPath, LeagueIcon, sample, TeamRankingLine } from '#kit';

/**
 * Both figures are left-aligned, so longer numbers grow away from their icons.
 */
export default (
  <TeamRankingLine
    title={{ width: 330 }}
    right={
      <>
        <Glyph name="Star" of="Star" x={98} size={44} color={Colors.gold} />
        <Figure name="LabelStars" text={sample('1480')} align="left" x={126} width={96} />
        <Image name="Trophy" src={iconPath('Trophy')} x={260} size={52} />
        <Figure name="LabelWins" text={sample('312')} align="left" x={292} width={88} />
        <LeagueIcon x={436} size={92} />
      </>
    }
  />
);
