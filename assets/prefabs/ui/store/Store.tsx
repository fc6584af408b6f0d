/*
 * Lays out the store from the top down: title, personal offer, tabs, and a scrolling grid that
 * starts without any products. Widgets pin the parts to the screen, and their margins are sums of
 * the same constants: the offer begins at 260, the tabs at 600 and the list at 716. A change of
 * one height therefore moves what stands below it.
 */
import { Mask } from '#engine/2d/Mask';
import { Animation } from '#engine/animation/Animation';
import { BlockInput } from '#engine/input/BlockInput';
import { nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { ModifiedScrollComponent } from '#game/view/component/ModifiedScrollComponent';
import { GoldButton, Image, Layer, NightBackground, Row, SCREEN, sample, skinPath, Tab, Text, TextLooks } from '#kit';
import Loading from '../../../animations/Loading';
import { OfferGift, OfferGround } from './offer';

/**
 * Two tabs of 500 with a gap of 20 fill it exactly. So do three product cards of 324 with gaps of
 * 24, so a wider card or gap would leave two to a row.
 */
const WIDTH = 1020;
const MARGIN = (SCREEN.width - WIDTH) / 2;
const BANNER_TOP = 260;
/** With the gap below the picture: the tabs and the list move up by all of it when there is no offer. */
const BANNER_HEIGHT = 340;
/**
 * Shared by the ground and the sprite, so that the sprite covers the ground exactly. Raised by 20,
 * it touches the top of the 340 high box and leaves 40 free below.
 */
const PICTURE = { y: 20, width: WIDTH, height: 300 };
const TAB = { width: 500, height: 104 };
/** The last cards scroll clear of the lobby's navigation bar. */
const LIST_END = 290;

/**
 * The buy button is a child of the sprite, so it moves and hides with it. The spinner is its
 * sibling and can show while the sprite is hidden.
 */
const banner = (
  <node name="PersonalOffer" width={WIDTH} height={BANNER_HEIGHT}>
    <Widget top={BANNER_TOP} />
    <node name="Ground" {...PICTURE}>
      <OfferGround />
      <Mask />
      <OfferGift x={-215} />
    </node>
    <Image name="Sprite" {...PICTURE}>
      <GoldButton name="ButtonBuy" text={sample('FOR ONLY $1.99')} fontSize={52} x={280} y={-60} width={400} />
    </Image>
    <Image name="LoadingAnimation" src={skinPath('Spinner')} x={280} y={PICTURE.y} active={false}>
      <Animation clips={[Loading]} />
    </Image>
  </node>
);

/**
 * "Layout" is anchored at its top, so the grid grows downward as cards are added. The scroll
 * component finds it by that name.
 */
export default (
  <Layer>
    <BlockInput />
    <NightBackground />
    <node name="TopLine" width={WIDTH} height={100}>
      <Widget top={150} />
      <Text look={TextLooks.title} textKey="popup.store.title" align="left" x={10 - WIDTH / 2} width={WIDTH - 20} />
    </node>
    {banner}
    <Row name="Tabs" height={TAB.height} spacing={20}>
      <Widget top={BANNER_TOP + BANNER_HEIGHT} />
      <Tab name="TabEnergy" textKey="popup.store.tabEnergy" {...TAB} selected />
      <Tab name="TabGold" textKey="popup.store.tabGold" {...TAB} />
    </Row>
    <node name="Content" anchorY={1} width={SCREEN.width}>
      <Widget top={BANNER_TOP + BANNER_HEIGHT + TAB.height + 12} bottom={0} />
      <Mask />
      <ModifiedScrollComponent content={nodeAt('Layout')} />
      <node name="Layout" anchorY={1} width={SCREEN.width}>
        <Layout
          type="grid"
          spacingX={24}
          spacingY={52}
          paddingLeft={MARGIN}
          paddingRight={MARGIN}
          paddingTop={44}
          paddingBottom={LIST_END}
        />
      </node>
    </node>
  </Layer>
);
