/*
 * Shows the kit's parts on one page for a look at them outside the game: a score row and tabs at
 * the top, the pages below, and a reward window over them. The values are fixed samples;
 * KitPageComponent supplies the behaviour by finding the nodes by name.
 */
import { Canvas } from '#engine/2d/Canvas';
import { GoodsType } from '#game/constants/score/GoodsType';
import { AdaptiveCanvasComponent } from '#game/view/component/AdaptiveCanvasComponent';
import {
  Badge,
  BEYOND_ANY_SCREEN,
  goodsPath,
  Medallion,
  NightBackground,
  Pill,
  ProgressBar,
  Row,
  Surface,
  Tab,
} from '#kit';
import { figuresPage } from './figuresPage';
import { KitPageComponent } from './KitPageComponent';
import { listsPage } from './listsPage';
import { partsPage } from './partsPage';
import { rewardWindow } from './rewardWindow';

/**
 * BarOverStadium comes before NightBackground and so lies beneath it. Its lower edge is at y 696,
 * which puts both the tabs at 772 and the score row at 888 in front of it.
 */
export default (
  <node name="KitScene">
    <node name="Canvas">
      <Canvas />
      <AdaptiveCanvasComponent />
      <KitPageComponent />
      <Surface name="BarOverStadium" skin="Bar" y={696} anchorY={0} width={BEYOND_ANY_SCREEN} height={800} />
      <NightBackground />
      <Row name="Score" y={888} spacing={20}>
        <Surface skin="Pill" width={470} height={76}>
          <Medallion x={-197} text="12" />
          <ProgressBar x={32} width={364} progress={0.6} />
        </Surface>
        <Pill icon={goodsPath(GoodsType.STAMINA)} text="84/100" width={260} />
        <Pill icon={goodsPath(GoodsType.GOLD)} text="1 250" width={250} />
      </Row>
      <Row name="Tabs" y={772} spacing={18}>
        <Tab name="Parts" text="PARTS" width={328} selected />
        <Tab name="Lists" text="LISTS" width={328}>
          <Badge x={138} y={34} text="4" />
        </Tab>
        <Tab name="Figures" text="3D" width={328} />
      </Row>
      <node name="Pages">
        {partsPage}
        {listsPage}
        {figuresPage}
      </node>
      {rewardWindow}
    </node>
  </node>
);
