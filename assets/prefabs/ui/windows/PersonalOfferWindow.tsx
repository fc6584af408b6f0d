/*
 * Shows a personal offer as a gift on its own ground, with buttons to buy and close.
 */
import { CloseButton, GoldButton, Image, LightBurst, sample, WindowFrame } from '#kit';
import { OfferGift, OfferGround } from '../store/offer';

const PICTURE = { width: 940, height: 1000 };

/**
 * Sprite comes last, so its buttons are drawn over the gift.
 */
export default (
  <WindowFrame bare {...PICTURE}>
    <OfferGround />
    <LightBurst y={110} size={900} />
    <OfferGift y={110} scale={1.55} />
    <Image name="Sprite" {...PICTURE}>
      <GoldButton name="ButtonBuy" text={sample('FOR ONLY $1.99')} y={-360} width={720} height={140} />
      <CloseButton name="ButtonClose" x={PICTURE.width / 2 - 39} y={PICTURE.height / 2 - 39} />
    </Image>
  </WindowFrame>
);
