/*
 * Stacks a card carousel, a list of teams and a chat panel down one canvas. Each part is a
 * constant built above the scene, and Widgets pin the parts by their distance from the edges.
 * WidgetsPageComponent sits on the Canvas node and finds the Join buttons, the chat list, the box
 * and the Send button by node path, so renaming or moving those nodes breaks its start.
 */
import { Canvas } from '#engine/2d/Canvas';
import { Mask } from '#engine/2d/Mask';
import { Prefab } from '#engine/prefab/Prefab';
import { asset, componentAt, nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { ScrollView } from '#engine/ui/ScrollView';
import { Widget } from '#engine/ui/Widget';
import { AdaptiveCanvasComponent } from '#game/view/component/AdaptiveCanvasComponent';
import { LoopCarouselComponent } from '#game/view/component/LoopCarouselComponent';
import {
  IconButton,
  Image,
  InputField,
  iconPath,
  ListRow,
  NightBackground,
  Panel,
  Pressable,
  PrimaryButton,
  Row,
  ScrollList,
  Stretch,
  Text,
  Title,
  Well,
} from '#kit';
import { WidgetsPageComponent } from './WidgetsPageComponent';

const CARDS = ['Trophy', 'Ball', 'Gift', 'Crown', 'Fire', 'Stopwatch'] as const;
const TOWNS = ['ASHFORD', 'BRAMLEY', 'CORVALE', 'DUNMORE', 'ELMWICK', 'FOXHOLT'];

/**
 * The icon's name serves three times: as node name, as picture and, in capitals, as caption, so
 * "Ball" shows "BALL".
 */
const card = (icon: (typeof CARDS)[number]) => (
  <Pressable name={icon} skin="Panel" width={320} height={270}>
    <Image src={iconPath(icon)} y={40} size={140} />
    <Text y={-72} text={icon.toUpperCase()} />
  </Pressable>
);

/**
 * References are paths from the node that holds the component: an empty path is that node itself,
 * and '../Dots' is the row beside it. The header ends 410 from the top, 10 above the teams panel.
 */
const carousel = (
  <node name="Header" height={380}>
    <Widget top={30} left={30} right={30} />
    <node name="Carousel" y={40} height={380}>
      <Widget left={0} right={0} />
      <ScrollView content={nodeAt('Mask/Content')} horizontal vertical={false} />
      <LoopCarouselComponent
        layout={componentAt('Mask/Content', Layout)}
        scrollView={componentAt('', ScrollView)}
        scrollIndicatorPrefab={asset('scenes/dev/PageDot', Prefab)}
        indicatorContainer={nodeAt('../Dots')}
      />
      <node name="Mask">
        <Stretch />
        <Mask />
        <Row name="Content" height={380}>
          {CARDS.map(card)}
        </Row>
      </node>
    </node>
    <Row name="Dots" y={-145} spacing={0} />
  </node>
);

/**
 * Towns repeat after six rows while the number goes on, so captions stay distinct: index 7 gives
 * "BRAMLEY 1907", and the last, 39, gives "DUNMORE 1939".
 */
const teamRow = (index: number) => (
  <ListRow name={`Team${index}`} width={916}>
    <Text x={-420} align="left" fontSize={52} text={`${TOWNS[index % TOWNS.length]} ${1900 + index}`} />
    <PrimaryButton name="Join" x={320} width={230} height={96} text="JOIN" press={{ enableAutoGray: true }} />
  </ListRow>
);

/**
 * The well is 12 higher than the list and shares its centre, which leaves a rim of 6 above and
 * below.
 */
const teams = (
  <Panel name="Teams" height={640}>
    <Widget top={420} />
    <Title x={-470} y={248} align="left" text="TEAMS" />
    <Well y={-52} width={960} height={476} />
    <ScrollList y={-52} width={960} height={464}>
      {Array.from({ length: 40 }, (_, index) => teamRow(index))}
    </ScrollList>
  </Panel>
);

/**
 * With both top and bottom set, the panel takes the height left under the teams, which end at
 * 1060. The well stops 170 above the panel's lower edge to make room for the input row.
 */
const chat = (
  <Panel name="Chat">
    <Widget top={1090} bottom={30} />
    <Well width={960}>
      <Widget top={30} bottom={170} />
      <ScrollList width={960} fromBottom spacing={12} widget={{ top: 6, bottom: 6 }} />
      <IconButton name="ToBeginning" glyph="Down" size={96}>
        <Widget right={36} bottom={30} />
      </IconButton>
    </Well>
    <InputField x={-70} width={820} maxLength={120} placeholder={{ text: 'Write to your team' }}>
      <Widget bottom={36} />
    </InputField>
    <IconButton name="Send" glyph="Send" kind="primary" x={424}>
      <Widget bottom={36} />
    </IconButton>
  </Panel>
);

export default (
  <node name="WidgetsScene">
    <node name="Canvas">
      <Canvas />
      <AdaptiveCanvasComponent />
      <WidgetsPageComponent messagePrefab={asset('scenes/dev/ChatLine', Prefab)} />
      <NightBackground />
      {carousel}
      {teams}
      {chat}
    </node>
  </node>
);
