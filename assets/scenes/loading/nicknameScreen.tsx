/*
 * The screen for entering a nickname: title, logo, a panel with the input field, and a button to
 * confirm. It starts hidden, and so does the label for an invalid name.
 */
import { Colors, Image, InputField, Layer, Panel, PrimaryButton, Text, Title } from '#kit';

/**
 * The label has no text of its own, so whoever shows it must fill it. It fits between the field,
 * which ends at -92, and the panel's edge at -190.
 */
export const nicknameScreen = (
  <Layer name="NicknameGroup" active={false}>
    <Title textKey="scene.loading.nickname.labelTop" y={760} width={900} fontSize={84} />
    <Image name="GameTitle" src="textures/loading/Logo" y={440} width={900} height={558} />
    <Panel name="NameEntry" y={-40} width={920} height={380}>
      <Title textKey="scene.loading.nickname.nicknameBoxTitle" y={106} width={800} fontSize={60} />
      <InputField y={-26} width={800} height={132} fontSize={64} align="center" />
      <Text
        name="InvalidNameLabel"
        active={false}
        color={Colors.alert}
        y={-140}
        width={840}
        height={88}
        fontSize={44}
      />
    </Panel>
    <PrimaryButton
      name="ConfirmButton"
      textKey="scene.loading.nickname.nextButton"
      y={-370}
      width={640}
      height={134}
      press={{ enableAutoGray: true }}
    />
  </Layer>
);
