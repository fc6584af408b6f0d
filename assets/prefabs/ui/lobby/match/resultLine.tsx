/*
 * Draws one place of a standing: a medal and place label on the left, then either the team or a
 * notice that results are pending. "TeamHeader" and "EmptyTeam" have the same position and size,
 * and the second starts hidden, so they are meant to be swapped as whole nodes. `height` sizes
 * just the outer node; the background stays 190 high, so a height of 210 leaves 20 between stacked
 * rows. Names, stats and the notice share the left edge -226, which clears the 150 wide emblem
 * ending at -330 + 75 = -255.
 */
import {
  Caption,
  Colors,
  FitText,
  Flag,
  Glyph,
  Halo,
  Image,
  iconPath,
  ListRow,
  OneOf,
  Pressable,
  RANKING_LINE,
  Row,
  sample,
  TeamLogo,
  Title,
} from '#kit';
import { matchArt } from './parts';
import { Stat } from './teamHeaders';

/**
 * Picked by index, so the order is the order of the places: index 0 is "Medal_1".
 */
const MEDALS = [iconPath('Medal_1'), iconPath('Medal_2'), iconPath('Medal_3')];

/** A team's place in the final standing of a cup, on a row of that height. */
export const ResultLine = ({ height }: { height: number }) => (
  <node width={RANKING_LINE.width} height={height}>
    <ListRow name="Background" width={RANKING_LINE.width} height={190} />
    <node name="PlaceMarker" x={-420} y={24} width={112} height={112}>
      <OneOf of={MEDALS} />
    </node>
    <Title name="PlaceLabel" text={sample('1ST')} x={-420} y={-58} fontSize={44} width={140} />
    <node name="TeamHeader" x={90} width={820} height={190}>
      <Halo name="LogoGlow" x={-330} size={220} active={false} />
      <Pressable name="ClickTarget" x={-330} width={150} height={150}>
        <TeamLogo size={150} />
      </Pressable>
      <Row name="NameGroup" anchorX={0} x={-226} y={30} height={64} spacing={10}>
        <Glyph name="MyTeamMarker" of="Person" size={44} color={Colors.gold} active={false} />
        <FitText name="NameLabel" text={sample('NORTH STAR')} fontSize={56} maxWidth={460} />
      </Row>
      <Row name="Stats" anchorX={0} x={-226} y={-36} height={40} spacing={12}>
        <Stat name="StarsLabel" glyph="Star" color={Colors.gold} text={sample('248')} fontSize={38} />
        <Stat name="MembersLabel" glyph="Person" color={Colors.muted} text={sample('18/20')} fontSize={38} />
      </Row>
      <Flag x={350} size={76} />
    </node>
    <node name="EmptyTeam" x={90} width={820} height={190} active={false}>
      <Image src={matchArt('UnknownTeam')} x={-330} size={150} />
      <Caption textKey="scene.lobby.tournament.resultsPending" align="left" x={-226} fontSize={50} width={600} />
    </node>
  </node>
);
