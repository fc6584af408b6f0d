/*
 * Draws one product card: a choice of backgrounds with the markers on it, an icon, the reward and
 * a button with the price. The card starts with its markers and one of its two icons inactive, so
 * showing a product is a matter of switching nodes on and off and replacing the sample texts.
 */
import type { TextKey } from '#assets/i18n/tables';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { Choice, goodsPath, Image, Pressable, Row, Sliced, sample, Text, TextLooks, Title } from '#kit';
import { storePicture } from './offer';

/**
 * `as const` keeps the literal names. `storePicture` accepts nothing but keys of the picture
 * table, so a plain list of strings would not compile.
 */
const BACKGROUNDS = ['BackType_3_Size_0', 'BackType_1_Size_0', 'BackType_3_Size_2'] as const;

/**
 * `of` gives both the node's name and its picture: "MegaOffer" makes "MegaOfferMarker". Negative
 * margins push it past the upper left corner. The three markers share that place, so two active at
 * once would overlap. The text box of 62 has room for two lines of 29.
 */
const Marker = ({ of, textKey }: { of: 'MegaOffer' | 'BestSeller' | 'BestValue'; textKey: TextKey }) => (
  <node name={`${of}Marker`} width={140} height={76} angle={8} active={false}>
    <Sliced src={storePicture(of)} />
    <Widget top={-26} left={-4} />
    <Text look={TextLooks.button} textKey={textKey} fontSize={30} lineHeight={29} width={120} height={62} />
  </node>
);

/**
 * Both icons stand at the same point, so switch one off when the other goes on. The promotion
 * marker sits at the right corner, away from the others.
 */
export default (
  <node width={324} height={480}>
    <Choice name="BackMultisprite" of={BACKGROUNDS.map(storePicture)}>
      <Marker of="MegaOffer" textKey="popup.store.megaOffer" />
      <Marker of="BestSeller" textKey="popup.store.bestSeller" />
      <Marker of="BestValue" textKey="popup.store.bestValue" />
      <Image name="PromotionMarker" src={storePicture('Promotion')} size={112} angle={-10} active={false}>
        <Widget top={-36} right={-4} />
        <Text look={TextLooks.button} text={sample('-25%')} fontSize={36} width={76} />
      </Image>
    </Choice>
    <Image name="Icon_1" src={AssetsNames.getStoreProductIcon(1, 3)} y={76} active={false} />
    <Image name="Icon_3" src={AssetsNames.getStoreProductIcon(3, 4)} y={76} />
    <Title name="RewardLabel" text={sample('1 500')} y={-78} width={280} />
    <Pressable skin="SmallButtonPrimary" press={{ enableAutoGray: true }} y={-170} width={280} height={96}>
      <Row y={4} spacing={6}>
        <Text look={TextLooks.price} text={sample('250')} fontSize={52} />
        <Image src={goodsPath(GoodsType.GOLD)} size={56} />
      </Row>
    </Pressable>
  </node>
);
