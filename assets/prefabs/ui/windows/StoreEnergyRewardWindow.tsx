/*
 * Lays out the energy reward popup: a light burst, a halo and a store product icon share the
 * centre y 230, with the text, the amount and the button stacked below them.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BodyText, Halo, Headline, Image, LightBurst, PrimaryButton, sample, WindowFrame } from '#kit';

export default (
  <WindowFrame height={920}>
    <LightBurst y={230} size={1000} />
    <Halo y={230} size={560} />
    <Image src={AssetsNames.getStoreProductIcon(3, 4)} y={230} scale={1.5} />
    <BodyText textKey="popup.storeEnergyReward.text" fontSize={54} y={-20} width={840} height={70} />
    <Headline name="RewardLabel" text={sample('150 ENERGY')} fontSize={130} y={-136} width={860} />
    <PrimaryButton textKey="popup.storeEnergyReward.button" y={-330} width={640} />
  </WindowFrame>
);
