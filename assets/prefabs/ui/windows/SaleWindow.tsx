/*
 * Lays out the gold sale popup: product art with a seal, the discount, a tilted plate, the button
 * and a countdown.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import {
  Caption,
  goodsPath,
  Halo,
  Headline,
  Image,
  LightBurst,
  PrimaryButton,
  Surface,
  sample,
  Text,
  TextLooks,
  WindowFrame,
} from '#kit';
import { storePicture } from '../store/offer';

/**
 * The coin is centred on the plate's left edge, -210 being half of its width of 420, so half of it
 * sticks out. Caption and timer are aligned towards each other, ending at -34 and starting at -14,
 * which keeps a gap of 20 whatever their lengths.
 */
export default (
  <WindowFrame closable height={1160}>
    <LightBurst y={330} size={1000} />
    <Halo y={330} size={600} />
    <Image name="Title" src={AssetsNames.getStoreProductIcon(1, 6)} y={330} scale={1.6} />
    <Image name="Seal" src={storePicture('SaleTitle')} x={-280} y={440} size={240} angle={14} />
    <Headline name="PercentLabel" text={sample('30% OFF')} fontSize={170} y={20} width={860} />
    <Surface name="Plate" skin="ProgressGold" y={-140} width={420} height={100} angle={3}>
      <Image src={goodsPath(GoodsType.GOLD)} x={-210} size={130} />
      <Text look={TextLooks.onGold} textKey="popup.sale.gold" fontSize={72} x={20} width={300} />
    </Surface>
    <PrimaryButton textKey="popup.sale.button" y={-320} width={640} height={134} />
    <Caption name="TimerCaption" textKey="popup.sale.endsIn" align="right" fontSize={44} x={-34} y={-476} width={380} />
    <Text name="TimerLabel" text={sample('11 :42 :07')} align="left" fontSize={54} x={-14} y={-476} width={380} />
  </WindowFrame>
);
