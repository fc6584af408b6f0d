/*
 * Welcomes the player to a division with two lines of text, a trophy and a button to go on, hidden
 * at first. The burst shares the trophy's centre and comes first, so it stays behind.
 */
import { Headline, Image, iconPath, Layer, LightBurst, PrimaryButton, Title } from '#kit';

export const welcomeScreen = (
  <Layer name="DivisionWelcomeGroup" active={false}>
    <LightBurst y={40} size={1100} />
    <Title name="LabelTop" textKey="scene.loading.division.labelTop" y={560} width={960} />
    <Headline name="LabelBottom" textKey="scene.loading.division.labelBottom" y={450} width={960} fontSize={110} />
    <Image src={iconPath('Trophy')} y={40} size={440} />
    <PrimaryButton
      name="ContinueButton"
      textKey="scene.loading.division.buttonContinue"
      y={-520}
      width={640}
      height={134}
    />
  </Layer>
);
