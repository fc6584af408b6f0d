/*
 * Lays out the player's screen as a tree of named nodes, with one page for the profile and its
 * skills and another for changing the look and the name. The pages and their larger pieces are JSX
 * constants, evaluated when the module loads, so the constants they read must be declared above
 * them. PlayerContent then joins the two finished pages. On the info page, shared heights divide
 * the vertical space: header and tabs take the top, the shelf takes the bottom, and the abilities
 * block stretches between them.
 */
import type { TextKey } from '#assets/i18n/tables';
import { Mask } from '#engine/2d/Mask';
import { Figure3D } from '#engine/3d/Figure3D';
import { Animation } from '#engine/animation/Animation';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ClipBreaksComponent } from '#game/view/component/ClipBreaksComponent';
import {
  AvatarLayers,
  Caption,
  Choice,
  Colors,
  Flag,
  Glyph,
  glyphPath,
  goodsPath,
  Halo,
  IconButton,
  Image,
  InputField,
  iconPath,
  LeagueIcon,
  LightBurst,
  Name,
  Panel,
  Pill,
  PrimaryButton,
  Row,
  ScrollList,
  SecondaryButton,
  Stretch,
  Surface,
  Tab,
  TeamLogo,
  Text,
  Title,
  Well,
} from '#kit';
import { pop } from '../../animations/pop';
import { Footballer } from '../../models/footballer/index';
import { InfoButton } from '../../prefabs/ui/lobby/match/parts';
import { MARGIN, OverlayScreen, Page } from './screens';

const WIDTH = 1020;
const HEADER_HEIGHT = 204;
const TABS_HEIGHT = 88;
/**
 * 204 + 88 + 16 = 308 from the top. The abilities and the trophy list both start here, so a change
 * to the header or the tabs moves both.
 */
const TAB_CONTENT_TOP = HEADER_HEIGHT + TABS_HEIGHT + 16;
/**
 * The trophy node stands 12 above the bottom edge and so ends at 594. The abilities stop at 582 +
 * 24 = 606, which leaves a gap of 12.
 */
const SHELF_HEIGHT = 582;

/** The figure stands on the left, the panels on the right. */
const STAGE = { x: -308, width: 540 };
/**
 * Spans -90 to 510, so the right edge falls on WIDTH / 2. The stage spans -578 to -38 and
 * therefore reaches 52 under the panels.
 */
const PANELS = { x: 210, width: 600 };
/**
 * Spans -116 to 328 vertically, while LEVEL_BONUS spans -328 to -132. The pair is centred with 16
 * between them, so a taller panel needs the other one moved or shortened.
 */
const SKILLS = { y: 106, height: 444 };
const LEVEL_BONUS = { y: -230, height: 196 };

const GRAYS_OUT = { enableAutoGray: true };

const header = (
  <node name="Header" width={WIDTH} height={HEADER_HEIGHT}>
    <Widget top={0} />
    <AvatarLayers x={-422} size={176} ringColor={Colors.gold} />
    <Row name="NameLayout" anchorX={0} x={-312} y={46} height={80} spacing={16}>
      <Title name="NicknameLabel" fontSize={68} />
      <Flag name="CountryFlag" src={undefined} size={64} />
    </Row>
    <TeamLogo name="TeamAvatar" x={-280} y={-46} size={76} />
    <Row name="TeamLayout" anchorX={0} x={-232} y={-46} height={60} spacing={10}>
      <Name name="Label" color={Colors.text} />
      <LeagueIcon size={60} />
    </Row>
    <node name="Stats" y={-54}>
      <Pill name="Level" icon={goodsPath(GoodsType.EXPERIENCE)} x={214} width={170} height={68} />
      <Pill name="Goals" icon={iconPath('Ball')} x={416} width={188} height={68} />
    </node>
    <IconButton name="SettingsButton" glyph="Gear" kind="quiet" x={350} y={42} size={96} />
  </node>
);

/**
 * Two tabs of 502 and the 16 between them fill the 1020 exactly. The spacing of the Tabs row has
 * to stay equal to the 16 subtracted here.
 */
const TAB = { width: (WIDTH - 16) / 2, height: TABS_HEIGHT };

const tabs = (
  <Row name="Tabs" height={TABS_HEIGHT} spacing={16}>
    <Widget top={HEADER_HEIGHT} />
    <Tab name="TabProfile" textKey="scene.lobby.player.profileTitle" selected {...TAB} />
    <Tab name="TabHistory" textKey="scene.lobby.player.historyTitle" {...TAB} />
  </Row>
);

/**
 * One skill row, with its value between a minus and a plus button. The child names repeat in all
 * three rows, so a lookup has to start from the row's own name, such as "AttackGroup". The node
 * props are spread last, which lets a caller override the default width and height.
 */
const Skill = ({ icon, textKey, ...node }: NodeProps & { icon: string; textKey: TextKey }) => (
  <Well width={PANELS.width - 32} height={104} {...node}>
    <Image src={icon} x={-230} size={76} />
    <Text name="Title" textKey={textKey} align="left" x={-184} width={168} fontSize={40} color={Colors.text} />
    <IconButton name="ButtonMinus" glyph="Minus" x={44} size={88} press={GRAYS_OUT} />
    <Title name="SkillLabel" x={138} width={92} fontSize={60}>
      <Animation clips={[pop]} />
    </Title>
    <IconButton name="ButtonPlus" glyph="Plus" kind="primary" x={232} size={88} press={GRAYS_OUT} />
  </Well>
);

/**
 * The rows sit 110 apart and are 104 high, which leaves 6 between them. The last one ends at -154
 * - 52 = -206, 16 above the panel's lower edge at -222, so a fourth row would not fit without a
 * taller panel.
 */
const skills = (
  <Panel name="Skills" {...PANELS} {...SKILLS}>
    <Row anchorX={0} x={-276} y={166} height={64} spacing={8}>
      <Image src={goodsPath(GoodsType.SKILL_POINT)} size={56} />
      <Caption textKey="scene.lobby.player.skillPoints" width={200} height={64} />
      <Title name="LabelSkillPointsValue" color={Colors.gold} fontSize={60} width={76} />
    </Row>
    <PrimaryButton
      name="ApplyButton"
      textKey="scene.lobby.player.applyButton"
      x={188}
      y={166}
      width={192}
      height={80}
      press={GRAYS_OUT}
    />
    <Skill name="AttackGroup" icon={iconPath('Fire')} textKey="scene.lobby.player.skillAttack" y={66} />
    <Skill name="DeffendGroup" icon={iconPath('Shield')} textKey="scene.lobby.player.skillDefend" y={-44} />
    <Skill name="SpeedGroup" icon={iconPath('Shoe')} textKey="scene.lobby.player.skillSpeed" y={-154} />
  </Panel>
);

/**
 * The list has two uses: its length sets how many slots are drawn, and every slot receives the
 * whole list as its choice of icons. The icon at position 2 is therefore not tied to slot 2, and
 * adding an icon also adds a slot.
 */
const BONUS_ICONS = [
  goodsPath(GoodsType.EXPERIENCE),
  goodsPath(GoodsType.DISTANCE),
  goodsPath(GoodsType.STAMINA),
  AssetsNames.COMMON_SKIN_GOAL_POINTS,
];

/** A locked hollow, which the bonus covers once the player's level grants it. */
function BonusSlot({ index }: { index: number }) {
  // Subtracting 1.5 centres four slots: indexes 0 to 3 give x = -216, -72, 72 and 216. At a width
  // of 136 they stand 8 apart and end 16 short of the panel's sides. A fifth would be centred at
  // 360, outside the panel. Both surfaces use the same place, so the bonus covers the lock
  // exactly.
  const place = { x: (index - 1.5) * 144, y: -28, width: 136, height: 112 };
  return (
    <>
      <Surface name="Locked" skin="Tile" {...place} opacity={150}>
        <Glyph of="Lock" size={48} color={Colors.placeholder} />
      </Surface>
      <Surface name={`Bonus_${index}`} skin="Rounded" color={Colors.night} {...place}>
        <Choice of={BONUS_ICONS} y={20} size={58} />
        <Text y={-30} fontSize={36} width={120} color={Colors.green} />
      </Surface>
    </>
  );
}

const levelBonus = (
  <Panel name="LevelBonus" {...PANELS} {...LEVEL_BONUS}>
    <Caption name="LevelLabel" align="left" x={-272} y={62} width={470} />
    {BONUS_ICONS.map((_, index) => (
      <BonusSlot index={index} />
    ))}
  </Panel>
);

/** It takes the height that the header and the shelf leave, and the figure grows with it. */
const abilities = (
  <node name="PlayerAbilities" width={WIDTH}>
    <Widget top={TAB_CONTENT_TOP} bottom={SHELF_HEIGHT + 24} />
    <LightBurst still x={STAGE.x} y={60} size={720} color="#6f9bff" opacity={60} />
    <Halo x={STAGE.x} y={60} size={620} color="#6f9bff" />
    <node name="Stage" {...STAGE}>
      <Widget top={0} bottom={76} />
      <Figure3D viewHeight={2.1} focus={{ x: 0, y: 0.94 }} azimuth={-16} />
      <Footballer plays="simpleIdle">
        <ClipBreaksComponent />
      </Footballer>
    </node>
    {skills}
    {levelBonus}
    <node name="Buttons">
      <Stretch />
      <SecondaryButton
        name="CustomizeButton"
        textKey="scene.lobby.player.customizeButton"
        icon={glyphPath('Edit')}
        x={STAGE.x}
        width={372}
        height={88}
      >
        <Widget bottom={4} />
      </SecondaryButton>
      <InfoButton x={PANELS.x + 252} y={LEVEL_BONUS.y + 62} />
    </node>
  </node>
);

/**
 * Starts inactive and is handed to the trophy list as its floating element, so it is not one of
 * the entries that the list scrolls.
 */
const toBeginningButton = (
  <IconButton name="ToBeginningButton" glyph="Up" active={false}>
    <Widget bottom={40} right={MARGIN} />
  </IconButton>
);

/**
 * Later siblings are drawn over earlier ones, so the header and tabs lie above the abilities'
 * glow. The trophy list comes last and runs from 308 down to the bottom edge, across the area of
 * both the abilities and the season trophy.
 */
const infoScreen = (
  <Page name="InfoScreen">
    {abilities}
    {header}
    {tabs}
    <node name="CurrentSeasonTrophy" height={SHELF_HEIGHT}>
      <Widget bottom={12} />
    </node>
    <ScrollList
      name="TrophyScrollView"
      width={WIDTH}
      padding={6}
      widget={{ top: TAB_CONTENT_TOP, bottom: 0 }}
      floating={toBeginningButton}
    />
  </Page>
);

/**
 * The mask is 12 smaller each way, which keeps 6 of the panel's border clear of the clipped
 * content. The glow of 1000 is taller than the mask's 938, so it is cut at the top and bottom.
 */
const CAROUSEL = { width: WIDTH, height: 950 };

/**
 * The blocks are placed from the page's centre and do not push each other: the carousel spans 665
 * to -285, the name entry -307 to -597 and the confirm button -625 to -755. The label for an
 * invalid name has its own room below the input field, so showing it moves nothing.
 */
const editScreen = (
  <Page name="EditScreen">
    <IconButton name="BackButton" glyph="Back" size={96}>
      <Widget top={12} left={MARGIN} />
    </IconButton>
    <Title textKey="scene.lobby.player.customizeButton" width={760} height={100}>
      <Widget top={10} />
    </Title>
    <Panel name="PlayerCarousel" y={190} {...CAROUSEL}>
      <node name="Mask" width={CAROUSEL.width - 12} height={CAROUSEL.height - 12}>
        <Mask />
        <Halo name="Glow" size={1000} opacity={80} />
        <node name="Container" y={-4} />
      </node>
      <IconButton name="ButtonLeft" glyph="Left" x={-250} />
      <IconButton name="ButtonRight" glyph="Right" x={250} />
    </Panel>
    <Panel name="NameEntry" y={-452} width={WIDTH} height={290}>
      <Caption textKey="scene.loading.nickname.nicknameBoxTitle" y={100} width={900} fontSize={42} />
      <InputField y={0} width={860} height={124} fontSize={64} align="center" />
      <Text
        name="InvalidNameLabel"
        active={false}
        color={Colors.alert}
        y={-100}
        width={960}
        height={70}
        fontSize={36}
      />
    </Panel>
    <PrimaryButton
      name="ConfirmButton"
      textKey="scene.lobby.player.confirmButton"
      y={-690}
      width={640}
      height={130}
      press={GRAYS_OUT}
    />
  </Page>
);

/**
 * Both pages are siblings under one overlay, with the edit page drawn later. Nothing here switches
 * between them.
 */
export const PlayerContent = () => (
  <OverlayScreen name="PlayerContent">
    {infoScreen}
    {editScreen}
  </OverlayScreen>
);
