import type { NodeProps } from '#engine/prefab/jsx-runtime';
import {
  Colors,
  Glyph,
  type GlyphName,
  Halo,
  Image,
  Name,
  OneOf,
  Pressable,
  Row,
  sample,
  TeamLogo,
  Text,
  TextLooks,
  type TextProps,
} from '#kit';
import { matchArt } from './parts';

/** -1 for the left team, 1 for the right one. */
export type Side = -1 | 1;

export const SIDES: Side[] = [-1, 1];

export const teamNodeName = (side: Side) => (side < 0 ? 'TeamL' : 'TeamR');
export const sampleTeam = (side: Side) => sample(side < 0 ? 'NORTH STAR' : 'BLUE BOLTS');

interface TeamHeaderProps extends NodeProps {
  side: Side;
  logoY: number;
  logoSize: number;
}

/** An emblem that can be tapped, over the team's name. */
export const TeamHeader = ({ side, logoY, logoSize, children, ...node }: TeamHeaderProps) => (
  <node name={teamNodeName(side)} width={290} height={250} {...node}>
    <Halo name="LogoGlow" y={logoY} size={logoSize * 1.5} active={side < 0} />
    <Pressable name="ClickTarget" y={logoY} width={logoSize} height={logoSize}>
      <TeamLogo size={logoSize} />
    </Pressable>
    <Row name="NameGroup" y={logoY - logoSize / 2 - 24} height={48} spacing={8}>
      <Glyph name="MyTeamMarker" of="Person" size={32} color={Colors.gold} active={side < 0} />
      <Name text={sampleTeam(side)} fontSize={40} maxWidth={250} />
    </Row>
    {children}
  </node>
);

/** A sign and the number beside it, for a row. */
export const Stat = ({ glyph, color, ...text }: TextProps & { glyph: GlyphName }) => (
  <>
    <Glyph name={`${glyph}Icon`} of={glyph} size={30} color={color} />
    <Text fontSize={32} color={Colors.text} {...text} />
  </>
);

/** A header of a schedule, where a team may be unknown yet and gets a badge for its result. */
export const ScheduleTeamHeader = ({ side }: { side: Side }) => (
  <TeamHeader side={side} x={side * 330} logoY={24} logoSize={150}>
    <Image name="UnknownTeamAvatar" src={matchArt('UnknownTeam')} y={24} size={150} active={false} />
    <node name="ResultIcon" y={-30} width={150} height={42} active={false}>
      <OneOf of={[matchArt('TagGold'), matchArt('TagSilver')]} sliced />
      <Text look={TextLooks.onGold} text={sample('WINNER')} fontSize={30} width={132} />
    </node>
  </TeamHeader>
);
