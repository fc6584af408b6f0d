/*
 * Lays out the first step of team creation: name, description, minimum level and access, with the
 * league note and an error line below the panel. Coordinates are absolute within the screen, so
 * moving one field leaves the others where they are.
 */
import type { TextKey } from '#assets/i18n/tables';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { BodyText, Caption, CheckBox, Colors, Divider, InputField, Panel, sample, Text, Title } from '#kit';

const WIDTH = 920;
/**
 * Left edge of the fields, -460, since the screen's origin is its centre.
 */
const LEFT = -WIDTH / 2;

/**
 * Inset by 8 on both sides: it starts at -452 and is 904 wide, so it ends at 452.
 */
const FieldTitle = ({ textKey, y }: { textKey: TextKey; y: number }) => (
  <Caption name="FieldTitle" textKey={textKey} align="left" fontSize={42} x={LEFT + 8} y={y} width={WIDTH - 16} />
);

/**
 * `width` is taken out for the text and does not reach the check box; the remaining props,
 * `checked` among them, do.
 */
const Option = ({ textKey, width, ...box }: NodeProps & { textKey: TextKey; checked?: boolean }) => (
  <CheckBox {...box}>
    <Text textKey={textKey} align="left" x={60} width={width} />
  </CheckBox>
);

/**
 * The level row is packed tightly: the label ends at -292, the box spans -280 to -40, and the
 * option's text starts at 60 + 60 = 120 and ends at 460, the right edge of the fields. The error
 * line starts inactive and has its own space below the league note.
 */
export const infoScreen = (
  <node name="InfoScreen">
    <Title text={sample('CREATE A TEAM')} y={660} width={WIDTH} fontSize={88} />
    <Panel y={30} height={1040} />
    <FieldTitle textKey="popup.teamCreation.info.teamName" y={480} />
    <InputField name="NameBox" placeholder={{ textKey: 'popup.teamCreation.info.fieldName' }} y={386} width={WIDTH} />
    <FieldTitle textKey="popup.teamCreation.info.description" y={270} />
    <InputField
      name="DescriptionBox"
      inputMode="multiline"
      placeholder={{ textKey: 'popup.teamCreation.info.fieldDescription' }}
      fontSize={46}
      y={96}
      width={WIDTH}
      height={272}
    />
    <FieldTitle textKey="popup.teamCreation.info.minimumLevel" y={-100} />
    <Text name="LevelLabel" textKey="popup.teamCreation.info.level" align="left" x={LEFT + 8} y={-194} width={160} />
    <InputField
      name="LevelBox"
      inputMode="numeric"
      maxLength={4}
      placeholder={{ text: '-' }}
      align="center"
      x={-160}
      y={-194}
      width={240}
    />
    <Option name="NoLimitsToggle" textKey="popup.teamCreation.info.noLimits" x={60} y={-194} width={340} checked />
    <Divider y={-296} />
    <Option
      name="AccessLimitedToggle"
      textKey="popup.teamCreation.info.accessLimited"
      x={LEFT + 44}
      y={-390}
      width={800}
    />
    <BodyText name="LeagueLabel" text={sample('NEW TEAM WILL JOIN LEAGUE 5')} y={-556} width={WIDTH} height={56} />
    <BodyText
      name="ErrorLabel"
      textKey="popup.teamCreation.info.errorProfane"
      color={Colors.alert}
      fontSize={40}
      y={-644}
      width={WIDTH}
      height={100}
      active={false}
    />
  </node>
);
