/** The pieces that a team's header is put together from. */
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Caption, Colors, Glyph, glyphPath, Image, LeagueIcon, Name, Row, sample, Text, type TextProps } from '#kit';
import { teamPicture } from './marks';

/** Anchored at its left end. `width` is the most that the name may take. */
export const NameGroup = ({ width, fontSize = 54, ...node }: NodeProps & { fontSize?: number }) => (
  <Row name="NameGroup" anchorX={0} spacing={10} {...node}>
    <Name text={sample('Northern Star United')} align="left" fontSize={fontSize} width={width} />
    <LeagueIcon anchorX={0} size={fontSize + 14} />
  </Row>
);

export const Description = (text: TextProps) => (
  <Caption name="DescriptionLabel" text={sample('Friendly, and out for the cup.')} align="left" {...text} />
);

export const LockIcon = (node: NodeProps) => (
  <Glyph name="LockIcon" of="Lock" size={56} color={Colors.gold} active={false} {...node} />
);

const STATS = {
  Stars: { text: '248', width: 92, icon: { src: glyphPath('Star'), color: Colors.gold, size: 46 } },
  Members: { text: '14/20', width: 112, icon: { src: glyphPath('Person'), color: Colors.muted, size: 46 } },
  Online: { text: '6', width: 48, icon: { src: teamPicture('Online'), size: 34 } },
};

/** Anchored at its left end: "StarsLabel", "MembersLabel" and, if wanted, "OnlineLabel", each after its icon. */
export function Stats({ online, ...node }: NodeProps & { online?: boolean }) {
  const shown = Object.entries(STATS).filter(([name]) => online || name !== 'Online');
  return (
    <Row name="Stats" anchorX={0} spacing={6} {...node}>
      {shown.map(([name, { text, width, icon }]) => [
        <Image name={`${name}Icon`} {...icon} />,
        <Text name={`${name}Label`} text={sample(text)} align="left" fontSize={40} width={width} />,
      ])}
    </Row>
  );
}
