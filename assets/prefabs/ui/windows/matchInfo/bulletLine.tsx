import { Layout } from '#engine/ui/Layout';
import { BodyText, Image, iconPath, type TextProps } from '#kit';

/** A rule behind a small ball; as high as the text of its child "Label". */
export const BulletLine = ({ name, ...text }: TextProps) => (
  <node name={name} width={890}>
    <Layout paddingTop={8} paddingBottom={8} />
    <BodyText align="left" anchorY={1} x={-350} fontSize={44} width={770} {...text}>
      <Image name="Ball" src={iconPath('Ball')} x={-44} y={-28} size={44} />
    </BodyText>
  </node>
);
